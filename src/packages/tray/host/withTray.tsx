/*
 * Wraps a screen so that a tray and, if one is given, a chat window lie over it. The screen
 * receives setters, and what it passes to setTrayConfig is kept per tray type and spread onto the
 * tray; until the first such call no tray is drawn. useTrayState holds that configuration together
 * with the tray's type, height and flags, while useAssistantWindow ties the tray's showModal to
 * the window. The window, its content and the tray all close the chat through the same hideModal.
 */
import {
  memo,
  useCallback,
  useEffect,
  useEffectEvent,
  useState,
  type ComponentType,
  type ReactNode,
} from 'react';
import { Animated, Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { outOfReach } from '../focus';
import { defaultNormalTrayHeight } from '../layout';
import { TRAY_TYPES, type AnimatedStyle, type TrayType } from '../types';
import { TrayHoc, type TrayHocProps } from './TrayHoc';
import { useAssistantWindow, type AssistantWindowProps } from './useAssistantWindow';

const { MAIN, SECONDLEVEL } = TRAY_TYPES;

export interface TrayConfiguration extends Omit<TrayHocProps, 'ref'> {
  renderPimoModal?: (window: { hidePimoModal: () => void }) => ReactNode;
  getTrayRef?: TrayHocProps['ref'];
  trayViewContainerStyle?: StyleProp<ViewStyle>;
  trayAnimationStyles?: AnimatedStyle;
}

/** What the wrapped screen is given. */
export interface TrayControls {
  isTrayVisable: boolean;
  /** Merges into what that type has, unless told to replace it. */
  setTrayConfig: (type: TrayType, config: TrayConfiguration, replace?: boolean) => void;
  setTrayVisable: (isVisible: boolean) => void;
  setTrayType: (type: TrayType) => void;
  setTrayHeight: (height: number) => void;
}

interface TrayViewProps extends TrayHocProps {
  setDropTray: (dropTray: boolean) => void;
  hideModal: (withAvatar?: boolean) => void;
}

interface TrayOptions {
  normalTrayHeight?: number;
  trayView?: ComponentType<TrayViewProps>;
  /** The window that the chat opens in. */
  assistantWindow?: ComponentType<AssistantWindowProps>;
}

type Configurations = Partial<Record<TrayType, TrayConfiguration>>;

/**
 * The height given here is only the starting value; a later change comes through setTrayHeight.
 */
function useTrayState(normalTrayHeight: number) {
  const [config, setConfig] = useState<Configurations>();
  const [isTrayVisable, setTrayVisable] = useState(true);
  const [trayType, setTrayType] = useState<TrayType>(MAIN);
  const [trayHeight, setTrayHeight] = useState(normalTrayHeight);
  const [dropTray, setDropTray] = useState(false);
  // Stays undefined until the type first changes while the tray is visible.
  const [upTray, setUpTray] = useState<boolean>();
  // Keeps one identity, so a screen may list it as an effect's dependency. The merge is one level
  // deep: { a: 1, b: 2 } changed by { b: 3 } becomes { a: 1, b: 3 }, or just { b: 3 } with
  // `replace`.
  const setTrayConfig = useCallback<TrayControls['setTrayConfig']>(
    (type, changes, replace) =>
      setConfig((all) => ({ ...all, [type]: replace ? changes : { ...all?.[type], ...changes } })),
    [],
  );

  // The type is compared during render, so React renders again with the new flags before it draws
  // the children. Storing lastType first makes the next comparison equal and ends the repetition.
  // A change made while the tray is hidden is recorded but leaves both flags as they were.
  const [lastType, setLastType] = useState(trayType);
  if (lastType !== trayType) {
    setLastType(trayType);
    if (isTrayVisable) {
      setDropTray(trayType === SECONDLEVEL);
      setUpTray(trayType === MAIN);
      // Going back to the main type empties the second level's notifications; the length check
      // avoids a needless update.
      if (trayType === MAIN && config?.[SECONDLEVEL]?.notifications?.length) {
        setTrayConfig(SECONDLEVEL, { notifications: [] });
      }
    }
  }

  // An effect event reads the latest configuration without being a dependency, so a new
  // configuration does not close the sheet; a change of visibility either way does. On mount there
  // is no configuration yet and nothing is called.
  const closeSheet = useEffectEvent(() => config?.[MAIN]?.toggleModal?.(false));
  useEffect(() => closeSheet(), [isTrayVisable]);

  return {
    config,
    controls: { isTrayVisable, setTrayConfig, setTrayVisable, setTrayType, setTrayHeight },
    view: { trayType, trayHeight, dropTray, upTray, setDropTray, setTrayHeight },
  };
}

type TrayWrapperProps = TrayViewProps & TrayConfiguration & Pick<TrayOptions, 'trayView'>;

/** The layer that moves the whole tray. */
const TrayWrapper = ({
  trayView: TrayView = TrayHoc,
  getTrayRef,
  trayAnimationStyles,
  ...tray
}: TrayWrapperProps) => (
  <Animated.View style={[styles.layer, trayAnimationStyles]}>
    <TrayView ref={getTrayRef} {...tray} />
  </Animated.View>
);

/** Draws the tray and the chat's window over a screen, which configures them through its properties. */
export function withTray<Props extends object>(
  screen: ComponentType<Props>,
  {
    normalTrayHeight = defaultNormalTrayHeight,
    trayView,
    assistantWindow: AssistantWindow,
  }: TrayOptions = {},
) {
  // A sub-tray that opens must not draw the screens again.
  const Screen = memo(screen as ComponentType<object>);

  // Call withTray outside of render: each call makes a new component type, which React would mount
  // afresh, losing the state of the screen and tray.
  return function WithTray(props: Omit<Props, keyof TrayControls>) {
    const { config, controls, view } = useTrayState(normalTrayHeight);
    const { windowRef, isOpen, showModal, hideModal } = useAssistantWindow();
    const main = config?.[MAIN];
    // Both types' settings are merged whatever the current type, and the main one wins wherever
    // both have a key. Only trayViewContainerStyle is taken from the current type alone.
    const options = { ...config?.[SECONDLEVEL], ...main };
    const isShown = !!config && controls.isTrayVisable;
    // A browser's own dialog keeps what is below it out of reach.
    const isCovered = isOpen && Platform.OS !== 'web';

    return (
      <View style={styles.filling}>
        <View
          style={styles.filling}
          {...outOfReach(isCovered || (isShown && !!options.isModalVisible))}
        >
          <Screen {...props} {...controls} />
        </View>
        {isShown && (
          <View
            style={[styles.layer, styles.cut, config[view.trayType]?.trayViewContainerStyle]}
            aria-hidden={isCovered}
          >
            <TrayWrapper
              trayView={trayView}
              normalTrayHeight={normalTrayHeight}
              {...options}
              {...view}
              showModal={showModal}
              hideModal={hideModal}
            />
          </View>
        )}
        {AssistantWindow && (
          <AssistantWindow ref={windowRef} onHideModal={hideModal} trayIcon={main?.trayIcon}>
            {main?.renderPimoModal?.({ hidePimoModal: () => hideModal() })}
          </AssistantWindow>
        )}
      </View>
    );
  };
}

/**
 * The layer spans the whole window, and box-none lets touches outside the tray's own views reach
 * the screen beneath.
 */
const styles = StyleSheet.create({
  filling: { flex: 1 },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  // Most of the tray waits below the window, and a browser would scroll there to follow the focus.
  cut: { overflow: (Platform.OS === 'web' ? 'clip' : 'hidden') as 'hidden' },
});

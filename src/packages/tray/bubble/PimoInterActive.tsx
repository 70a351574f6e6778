/*
 * Shows the assistant's bubble and opens the chat from it. `useBubbleMotion` owns the width and
 * position, and this component tells it when to expand, collapse or move aside, as the tray drops
 * or rises and as the chat opens and closes. Two flags steer the rest: `isPending` keeps a
 * notification on show until the chat is opened, and `isDisabled` blocks presses and is passed on
 * to the motion while the chat is in use. The message beside the button exists only outside the
 * main level.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { TrayBadge } from '@/packages/framework/SubTrayItem/TrayBadge';
import { PositionsProvider, TooltipsIds } from '../tooltips/PositionsProvider';
import { TRAY_TYPES, type ShowModal, type TrayType } from '../types';
import { useBubbleMotion } from './useBubbleMotion';

export interface BubbleProps {
  /** The messages are catalogue keys; of the notifications the first is shown. */
  welcomeMessage?: string;
  notifications?: { message: string }[];
  /** How long each stays, in milliseconds, before the bubble moves aside. */
  welcomeMessageBreakTime?: number;
  notificationsBreakTime?: number;
  /**
   * Gets the bubble's position and a callback, which has to be called when the chat is gone: it
   * brings the bubble back and enables it.
   */
  showModal?: ShowModal;
  trayType?: TrayType;
  dropTray?: boolean;
  upTray?: boolean;
  /** Takes the place of the assistant's picture. */
  trayIcon?: ReactNode;
  customTrayIconStyle?: StyleProp<ViewStyle>;
  /** Counts only at first. */
  disabled?: boolean;
}

/** The assistant's button in the middle of the tray. On the second level it speaks, and can be dragged. */
export function PimoInterActive({
  trayType = TRAY_TYPES.MAIN,
  dropTray = false,
  upTray = false,
  ...props
}: BubbleProps & { style?: StyleProp<ViewStyle>; allowFontScaling?: boolean }) {
  useCatalogueVersion();
  const { name, colors } = useTheme();
  const isMain = trayType === TRAY_TYPES.MAIN;
  // While this is true, a notification takes the place of the welcome message and the badge is
  // drawn.
  const [isPending, setIsPending] = useState(!isMain);
  const [isDisabled, setIsDisabled] = useState(props.disabled ?? false);
  const [seen, setSeen] = useState({ trayType, upTray });
  // Compares with the props of the last render and adjusts the state before painting. A rise
  // enables the bubble and clears the notification; a change of level without a rise makes it
  // pending again on the second level and not on the main one. When `upTray` merely turns false,
  // only `seen` changes. A tray that mounts with `upTray` set does not count as risen.
  if (seen.trayType !== trayType || seen.upTray !== upTray) {
    const hasRisen = upTray && !seen.upTray;
    setSeen({ trayType, upTray });
    if (hasRisen) setIsDisabled(false);
    if (hasRisen || seen.trayType !== trayType) setIsPending(!isMain && !hasRisen);
  }

  const notification = props.notifications?.[0];
  // A notification decides which pause applies, even if its own is undefined; the welcome
  // message's is not used instead.
  const pause = notification ? props.notificationsBreakTime : props.welcomeMessageBreakTime;
  const { sizes, width, position, dragHandlers, expand, collapse, moveAside } = useBubbleMotion(
    pause,
    !isMain && !isDisabled,
  );

  // Effect events call the latest motion functions, so the effects below run only when a flag
  // changes, and on mount. If both flags are set at mount, the expansion is asked for first and
  // the collapse after it.
  const onDrop = useEffectEvent(expand);
  const onRise = useEffectEvent(() => collapse());
  useEffect(() => void (dropTray && onDrop()), [dropTray]);
  useEffect(() => void (upTray && onRise()), [upTray]);

  const frame = useRef<View>(null);
  // The ref is filled by the time effects run. The empty list means one measurement for each
  // mount, and what `measure` returns becomes the effect's cleanup.
  useEffect(
    () => PositionsProvider.measure({ id: TooltipsIds.PIMO, ref: frame.current, isAbsolute: true }),
    [],
  );

  // Disabling comes first, so that another press during the collapse does nothing. The chat opens
  // only after the bubble has collapsed; if that is interrupted, the bubble is enabled again and
  // no chat is shown, though the notification stays cleared. After the chat, a bubble that was
  // aside goes back there, and otherwise it expands if the tray was dropped.
  function openChat() {
    if (isDisabled) return;
    setIsPending(false);
    setIsDisabled(true);
    collapse((finished, wasAside) => {
      if (!finished) return setIsDisabled(false);
      props.showModal?.(true, position, () => {
        if (wasAside) moveAside();
        else if (dropTray) expand();
        setIsDisabled(false);
      });
    });
  }

  // Equal input and output ranges change nothing within the reach; the clamp holds the bubble at
  // its ends. In a window 400 wide, an x of -30 is drawn at 0 and one of 390 at 380.
  const reach = [0, sizes.windowWidth - 20];
  const translateX = position.x.interpolate({
    inputRange: reach,
    outputRange: reach,
    extrapolate: 'clamp',
  });
  // The text fades in over the last hundredth of the width, so it is not seen while squeezed: at
  // an expanded width of 300 it is clear up to 297 and solid at 300.
  const opacity = width.interpolate({
    inputRange: [0.99 * sizes.expanded, sizes.expanded],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  // On the main level the button fills the bubble. On the second it keeps the collapsed width, so
  // the picture stays put while the message takes the room that opens beside it.
  return (
    <View style={[styles.row, props.style]} testID="PimoInteractiveView" {...dragHandlers}>
      <Animated.View
        ref={frame}
        testID="PimoInteractiveAnimatedView"
        style={[
          styles.bubble,
          isMain && { borderWidth: 1, borderColor: colors.borderColorThree },
          {
            width,
            height: sizes.height,
            borderRadius: sizes.radius,
            backgroundColor: colors.cardBackgroundColor,
            transform: [{ translateX }, { translateY: position.y }],
          },
        ]}
      >
        <Touchable
          role="button"
          aria-label={Translator.translate('need_help_section_pimo')}
          onPress={openChat}
          style={[
            styles.button,
            { borderRadius: sizes.radius },
            isMain ? styles.filling : { width: sizes.collapsed },
          ]}
          testID="PimoInteractiveTO"
        >
          {props.trayIcon ? (
            <View style={[styles.customIcon, props.customTrayIconStyle]} testID="TrayCustomIcon">
              {props.trayIcon}
            </View>
          ) : (
            <Icon name={getThemeImages(name).piMo} size={sizes.height - 15} testID="TrayPimoIcon" />
          )}
        </Touchable>
        {!isMain && (
          <Animated.View style={[styles.message, { opacity }]} testID="PimoInteractiveTextView">
            <KRText
              i18nKey={isPending && notification ? notification.message : props.welcomeMessage}
              numberOfLines={2}
              allowFontScaling={props.allowFontScaling}
              style={styles.text}
              testID="PimoMessage"
            />
          </Animated.View>
        )}
        {isPending && notification && <TrayBadge text="!" containerStyle={styles.badge} />}
      </Animated.View>
    </View>
  );
}

/**
 * `overflow` cuts the message off while the bubble is narrow, and `userSelect` keeps a drag from
 * selecting its text in a browser.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', pointerEvents: 'box-none' },
  bubble: { flexDirection: 'row', boxShadow: `0 -2px 6px ${Colors.shadow}` },
  button: { alignItems: 'center', justifyContent: 'center' },
  filling: { flex: 1 },
  customIcon: { marginHorizontal: 9 },
  message: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  text: {
    fontFamily: Fonts.type.KorimoLt,
    fontSize: 18,
    lineHeight: 20,
    letterSpacing: -0.27,
    marginRight: 30,
    userSelect: 'none',
  },
  badge: { left: 50 },
});

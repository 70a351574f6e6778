/*
 * Puts the layers of the tray together and keeps them in step while a sub-tray opens and closes.
 * The owner holds the open state, the active tab and the height; this component asks for changes
 * through `toggleModal` and `setTrayHeight`. It keeps only what the closing sheet still needs: the
 * last tab shown and whether the sheet is on screen. One animation manager links the layers, each
 * of which gets its own styles from it.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { useRefreshTimer } from '@/packages/foundation/hooks/useRefreshTimer';
import { onKeys } from '@/packages/foundation/services/onKeys';
import { Colors, getThemeColors, useTheme } from '@/packages/foundation/themes';
import type { AnimationManager } from '../animations/AnimationManager';
import {
  useAnimationManager,
  useModalAnimation,
  useTabsAnimation,
  useTrayAnimation,
} from '../animations/hooks';
import { defaultNormalTrayHeight } from '../layout';
import { CollapseIcon, Overlay } from '../sheet/layers';
import { TrayLottieContainer } from '../sheet/TrayLottieContainer';
import { TrayModal } from '../sheet/TrayModal';
import { BottomBar, type BarOptions } from './BottomBar';

export interface TrayProps extends BarOptions {
  /** Whether a sub-tray is open. */
  isModalVisible?: boolean;
  /** Asks to close it. */
  toggleModal?: () => void;
  /** The height of the open tray. Its owner is asked for another through `setTrayHeight`. */
  lottieViewHeight?: number;
  setTrayHeight?: (height: number) => void;
  shouldTrayExpand?: boolean;
  shouldTrayCollapse?: boolean;
  expandedTrayHeight?: number;
  normalTrayHeight?: number;
  /**
   * Taken at the first render only; a different one given later is not used.
   */
  animationManager?: AnimationManager;
  /** Called every `refreshInterval` milliseconds. */
  onRefresh?: () => void;
  refreshInterval?: number;
}

/**
 * Turns the flags and heights of the owner into calls of `setTrayHeight`. A height that is
 * undefined asks for nothing, and neither does a flag that goes back to false.
 */
function useHeightRequests(tray: TrayProps) {
  const { shouldTrayExpand, shouldTrayCollapse, normalTrayHeight } = tray;
  // Reads the latest props without being a dependency, so a new `expandedTrayHeight` or callback
  // alone causes no request.
  const ask = useEffectEvent((isExpanded: boolean) => {
    const height = isExpanded ? tray.expandedTrayHeight : normalTrayHeight;
    if (height !== undefined) tray.setTrayHeight?.(height);
  });
  // These effects run in this order on mount, so a tray that starts with `shouldTrayExpand` asks
  // for the normal height first and ends with the expanded one. `void` keeps the result from being
  // taken for a cleanup.
  useLayoutEffect(() => ask(false), [normalTrayHeight]);
  useLayoutEffect(() => void (shouldTrayCollapse && ask(false)), [shouldTrayCollapse]);
  useLayoutEffect(() => void (shouldTrayExpand && ask(true)), [shouldTrayExpand]);
}

/** All that can be seen of the tray. It fills its parent, and lets touches through where it is clear. */
export function Tray(props: TrayProps) {
  const { trayItems = [], isModalVisible = false, activeSubTray = -1, trayPlaceHolders } = props;
  const { upTray = true, dropTray = false, lottieViewHeight = defaultNormalTrayHeight } = props;
  const { colors } = getThemeColors(useTheme().name);
  const room = useWindowDimensions().height - useInsets().top;
  // Keeps the sheet below the top inset: in a window of 800 with an inset of 50, a request for 900
  // gives 750.
  const height = Math.min(lottieViewHeight, room);
  const close = () => props.toggleModal?.();
  useHeightRequests(props);
  useRefreshTimer(props.onRefresh, props.refreshInterval);

  // The sheet leaves with what it held.
  const [shownTab, setShownTab] = useState(activeSubTray);
  const [isSheetShown, setIsSheetShown] = useState(isModalVisible);
  // Setting state while rendering makes React render again before anything is painted, so a new
  // tab never appears with the old contents. An index of -1 is passed over, which leaves the last
  // tab in `shownTab` while the sheet closes.
  if (activeSubTray >= 0 && activeSubTray !== shownTab) setShownTab(activeSubTray);
  // Only opening is handled here. The flag goes back to false when the closing animation finishes;
  // one that is interrupted does not report, so a sheet reopened halfway stays shown.
  if (isModalVisible && !isSheetShown) setIsSheetShown(true);
  const shown = isSheetShown ? trayItems[shownTab] : undefined;

  // Must come before the animation hooks: its layout effect sets the pace, and the one in
  // `useTrayAnimation` starts an animation in the same phase.
  const manager = useAnimationManager(props.animationManager);
  const modal = useModalAnimation(
    isModalVisible,
    { lottieViewHeight: height, onAnimationFinish: setIsSheetShown },
    manager,
  );
  const tabs = useTabsAnimation(activeSubTray, { colors, numberOfTabs: trayItems.length }, manager);
  const { lottieViewAnimation, bottomBarAnimation } = useTrayAnimation(upTray, dropTray, manager);

  // Later layers lie over earlier ones, so the tabs stay above the sheet. Layers that have to last
  // through the closing take `isSheetShown`; the background and the bar take `isModalVisible` and
  // react at once.
  return (
    <View style={styles.tray} testID="tray" {...(isModalVisible && onKeys({ Escape: close }))}>
      {isModalVisible && <StatusBar translucent backgroundColor={Colors.transparent} />}
      <Overlay isVisible={isSheetShown} animation={modal.overlayAnimation} onPress={close} />
      <TrayLottieContainer
        isVisible={isModalVisible}
        height={height}
        animation={lottieViewAnimation}
        heightAnimation={modal.heightAnimation}
      />
      <CollapseIcon isVisible={isSheetShown} animation={modal.collapseIconAnimation} />
      <TrayModal
        isVisible={isSheetShown}
        title={shown?.subTrayTitle}
        content={shown?.content}
        accessibilityID={shown?.subTrayID}
        trayPlaceHolders={trayPlaceHolders}
        lottieViewHeight={height}
        animation={modal.modalAnimation}
        toggleModal={close}
      />
      <BottomBar
        {...props}
        isVisible={isModalVisible}
        tabsAnimation={tabs}
        positionAnimation={bottomBarAnimation}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tray: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
});

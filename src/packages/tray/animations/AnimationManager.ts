/*
 * Keeps the animated values of one tray and turns them into animations and styles. The values run
 * between 0 and 1, and several styles may follow the same one. The `animate…` methods return
 * animations that have not started; the caller starts and stops them. `getTabAnimations` has to
 * run before `animateTabs`, because it creates the values that the other moves.
 */
import { Animated, Easing, Platform } from 'react-native';

import type { ThemeColors } from '@/packages/foundation/themes';
import { SHAPE_CLEARANCE } from '../layout';
import { Tray_Actions_Types, type TrayAction } from '../types';

const { OPEN, CLOSE, CHANGE, SWITCH } = Tray_Actions_Types;

export const ACTION_DURATIONS = Object.freeze({
  [OPEN]: 333,
  [SWITCH]: 200,
  [CHANGE]: 100,
  [CLOSE]: 150,
});

/** For values that only move and fade things; a browser has no such driver. */
export const useNativeDriver = Platform.OS !== 'web';

const between = <Output extends number[] | string[]>(
  value: Animated.Value,
  outputRange: Output,
  inputRange = [0, 1],
) => value.interpolate({ inputRange, outputRange });

const lowered = (translateY: ReturnType<typeof between>) => ({ transform: [{ translateY }] });

export type TabColors = Pick<ThemeColors, 'inactiveTrayItemColor' | 'activeTabColorTwo'>;

/** The values that all parts of one tray move by: `animate…` drives them, `get…` makes styles of them. */
export class AnimationManager {
  private readonly modal = new Animated.Value(0);
  private readonly subTray = new Animated.Value(0);
  private readonly tray = new Animated.Value(1);
  private readonly tabs: Animated.Value[] = [];
  /**
   * Multiplies the durations and delays in `timing`. At 0 a value goes to its end without visible
   * movement; animations made earlier keep their old pace.
   */
  private pace = 1;

  setMotionReduced(isReduced: boolean) {
    this.pace = isReduced ? 0 : 1;
  }

  private timing(
    value: Animated.Value,
    toValue: number,
    duration: number,
    { delay = 0, ...options }: Partial<Animated.TimingAnimationConfig> = {},
  ) {
    return Animated.timing(value, {
      toValue,
      duration: duration * this.pace,
      delay: delay * this.pace,
      useNativeDriver,
      ...options,
    });
  }

  animateModal(isVisible: boolean) {
    return this.timing(this.modal, Number(isVisible), ACTION_DURATIONS[isVisible ? OPEN : CLOSE]);
  }

  animateSubTray(isOpen: boolean, action: TrayAction) {
    // `CHANGE` fades the contents out although the sub-tray is open. A `SWITCH` waits 200 ms and
    // then takes another 200, and without an action the fade lasts 500.
    const toValue = Number(isOpen && action !== CHANGE);
    return this.timing(this.subTray, toValue, action ? ACTION_DURATIONS[action] : 500, {
      easing: Easing.linear,
      delay: action === SWITCH ? 200 : 0,
    });
  }

  animateTabs(activeIndex: number) {
    // An index that fits no tab, such as -1, takes them all to 0, the inactive colour.
    return Animated.parallel(
      this.tabs.map((tab, index) =>
        this.timing(tab, Number(index === activeIndex), 100, { useNativeDriver: false }),
      ),
    );
  }

  animateTray(upTray?: boolean, dropTray?: boolean) {
    // The starting point is set right here, before the animation is started: a rise goes from 0 to
    // 1 in 200 ms, a drop from 1 to 0 in 600. With both flags the value stays at 0. The native
    // driver is off because this value also moves `bottom`, a layout property that the driver
    // cannot animate.
    if (upTray || dropTray) this.tray.setValue(upTray ? 0 : 1);
    return this.timing(this.tray, dropTray ? 0 : 1, dropTray ? 600 : 200, {
      useNativeDriver: false,
    });
  }

  /** @param barHeight what stays in view of the closed tray */
  getModalAnimations(height: number, barHeight: number) {
    // The sheet is clear up to 0.1499 and solid from 0.15, so it appears at a stroke while it
    // rises. The handle covers its whole way by 0.6: with a height of 500 it ends 418 above its
    // start and stays there.
    const { modal } = this;
    return {
      modalAnimation: {
        ...lowered(between(modal, [height, 0])),
        opacity: between(modal, [0, 0, 1, 1], [0, 0.1499, 0.15, 1]),
      },
      overlayAnimation: { opacity: between(modal, [0, 1, 1], [0, 0.6, 1]) },
      collapseIconAnimation: {
        ...lowered(between(modal, [0, 82 - height, 82 - height], [0, 0.6, 1])),
        opacity: between(modal, [0, 0, 1, 1], [0, 0.42, 0.6, 1]),
      },
      heightAnimation: lowered(between(modal, [height - SHAPE_CLEARANCE - barHeight, 0])),
    };
  }

  getSubTrayAnimations(action: TrayAction) {
    // Contents rise into place from 20 below, except on `CLOSE`, when they fade where they are.
    const part = {
      ...lowered(between(this.subTray, [action === CLOSE ? 0 : 20, 0])),
      opacity: between(this.subTray, [0, 1]),
    };
    return {
      descriptionAnimation: part,
      cardsAnimation: part,
      footerAnimation: part,
      headerAnimation: part,
    };
  }

  getTabAnimations(numberOfTabs: number, colors: TabColors) {
    return Array.from({ length: numberOfTabs }, (_, index) => {
      // Made once for each index and then kept, so new colours or another number of tabs do not
      // put a tab back to 0.
      const tab = (this.tabs[index] ??= new Animated.Value(0));
      const color = between(tab, [colors.inactiveTrayItemColor, colors.activeTabColorTwo]);
      return { title: { color }, icon: { tintColor: color } };
    });
  }

  getTrayAnimations() {
    return {
      lottieViewAnimation: { bottom: between(this.tray, [-300, 0]) },
      bottomBarAnimation: lowered(between(this.tray, [300, 0])),
    };
  }
}

export type TabAnimation = ReturnType<AnimationManager['getTabAnimations']>[number];

/** A new manager: each tray has its own. */
export const getAnimationManagerInstance = () => new AnimationManager();

/*
 * Draws the assistant and moves it by animated shift and scale. The setters only store a target in
 * a ref, without a render; the start call then reads the target and animates towards it. The first
 * placement is the exception and jumps straight there.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Animated, Dimensions, Platform, StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { OnBoardingTestIds as ids } from '../testIds';

/** How a view says where the assistant is to stand next. */
export interface PimoControls {
  /** Counts the first time only. */
  initPimo: (x: number, y: number, size: number) => void;
  setPimoX: (x: number) => void;
  setPimoY: (y: number) => void;
  setPimoSize: (size: number) => void;
  /** A picture of the assistant in place of the usual one. */
  setPimoEmoji: (emoji?: PictureSource) => void;
}

export interface PimoHandle extends PimoControls {
  /** Does nothing while the assistant is on its way. */
  startPimoAnimation: () => void;
}

const DURATION = 300;

/** The assistant, who moves along with the onboarding. */
export function OnBoardingPimo({ ref }: { ref?: Ref<PimoHandle> }) {
  // The size the icon is drawn at, fixed by the first placement. Later sizes are reached by
  // scaling: from 90 to 180 the scale goes to 2.
  const [baseSize, setBaseSize] = useState(1);
  const [emoji, setEmoji] = useState<PictureSource>();
  // Kept in state so that the same animated value lasts as long as the component.
  const [shift] = useState(() => new Animated.ValueXY());
  const [scale] = useState(() => new Animated.Value(1));
  // Holds the next target together with two flags: isPlaced lets the first placement through once,
  // isMoving blocks a second start.
  const target = useRef({ x: 0, y: 0, size: 1, baseSize: 1, isPlaced: false, isMoving: false });

  useImperativeHandle(ref, () => {
    const next = target.current;
    // Ignores anything but a number, so a missing value leaves the earlier target in force.
    const setter = (name: 'x' | 'y' | 'size') => (value: unknown) => {
      if (typeof value === 'number') next[name] = value;
    };
    const timing = { duration: DURATION, useNativeDriver: false };
    return {
      // Puts the assistant 50 lower than asked, so a y of 200 becomes 250. The setters add
      // nothing, so a y given to them is used as it is. Size and base size start equal, which fits
      // the initial scale of 1.
      initPimo(x, y, size) {
        if (next.isPlaced) return;
        Object.assign(next, { x, y: y + 50, size, baseSize: size, isPlaced: true });
        shift.setValue({ x: next.x, y: next.y });
        setBaseSize(size);
        setEmoji(undefined);
      },
      setPimoX: setter('x'),
      setPimoY: setter('y'),
      setPimoSize: setter('size'),
      setPimoEmoji: setEmoji,
      startPimoAnimation() {
        // Targets set during a move are kept, but they are reached only by a later start.
        if (next.isMoving) return;
        // Cleared in the completion callback, which Animated also calls when an animation is
        // stopped, so a move cut short does not block the next.
        next.isMoving = true;
        Animated.parallel([
          Animated.timing(shift, { ...timing, toValue: { x: next.x, y: next.y } }),
          Animated.timing(scale, { ...timing, toValue: next.size / next.baseSize }),
        ]).start(() => (next.isMoving = false));
      },
    };
  }, [shift, scale]);

  return (
    <Animated.View
      style={[styles.figure, { transform: [...shift.getTranslateTransform(), { scale }] }]}
    >
      <Icon name={emoji ?? Images.piMo} size={baseSize} testID={ids.OBpimoIcon} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  figure: {
    position: 'absolute',
    top: 0,
    right: 0,
    marginTop: Platform.OS === 'ios' ? 0 : -0.02 * Dimensions.get('window').height,
    pointerEvents: 'none',
  },
});

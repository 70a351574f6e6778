/*
 * Picks an animation by its type and the current theme, loads it and hands it to LottieView. The
 * hook `useAnimation` keeps the loaded document in state, and a new type, theme or source starts
 * another load. Until that load ends, the player goes on with the document it had, or with none at
 * first.
 */
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { useTheme } from '@/packages/foundation/themes';
import { LottieView, type AnimationDocument, type LottieViewProps } from '../LottieView/LottieView';
import { getLottieSource, type LottieType } from './lottieTypes';

export interface ThemedLottieProps extends Omit<LottieViewProps, 'style'> {
  type?: LottieType;
  /** Counts only for the type "custom". */
  source?: AnimationDocument;
  containerStyle?: StyleProp<ViewStyle>;
  lottieViewStyle?: StyleProp<ViewStyle>;
  lottieViewTestID?: string;
}

/**
 * Comes first in the style list, so `lottieViewStyle` can override either side.
 */
const size: ViewStyle = { width: 31, height: 31 };

function useAnimation(type: LottieType, themeName: string, source?: AnimationDocument) {
  const [animation, setAnimation] = useState<AnimationDocument>();

  useEffect(() => {
    // Loads can finish out of order: when the theme goes from light to dark, a light document that
    // arrives late must not replace the dark one.
    let isCurrent = true;
    getLottieSource(type, themeName, source).then(
      (loaded) => isCurrent && setAnimation(loaded),
      (error: unknown) => LoggerManager.warn('ThemedLottie', `No ${type} animation.`, error),
    );
    return () => {
      isCurrent = false;
    };
  }, [type, themeName, source]);

  return animation;
}

/** Every animation of the app, in the form that belongs to the current theme. */
export function ThemedLottie({
  type = 'spinner',
  source,
  autoPlay = false,
  containerStyle,
  lottieViewStyle,
  lottieViewTestID,
  ...rest
}: ThemedLottieProps) {
  useCatalogueVersion();
  const animation = useAnimation(type, useTheme().name, source);
  // A spinner that stands still looks like a failure, so only the others rest for who asks so.
  const isSpinner = type.toLowerCase().endsWith('spinner');
  // The hook stands on the left of `&&` so that it runs on every render; behind `!isSpinner` it
  // would be skipped for spinners and break the order of hooks.
  const isResting = useReducedMotion() && !isSpinner;
  return (
    <View style={containerStyle}>
      <LottieView
        source={animation}
        autoPlay={autoPlay && !isResting}
        testID={lottieViewTestID}
        {...(isSpinner && {
          accessibilityRole: 'progressbar',
          accessibilityLabel: Translator.translate('billing_postpone_payment_loading'),
        })}
        {...rest}
        style={[size, lottieViewStyle]}
      />
    </View>
  );
}

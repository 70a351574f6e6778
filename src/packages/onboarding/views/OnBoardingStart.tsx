/*
 * Shows a greeting, a welcome text and a start button while `isVisible` holds. With `withPimo`
 * set, it also reports its vertical place to `initPimo`: the view's layout goes into state, and an
 * effect passes it on from there. Without it, a greeting icon may be drawn instead.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Fonts } from '@/packages/foundation/themes';
import { OnBoardingTestIds as ids } from '../testIds';
import type { PimoControls } from './OnBoardingPimo';

interface OnBoardingStartProps extends Partial<PimoControls> {
  isVisible?: boolean;
  userName?: string;
  /** Shown in place of the assistant. */
  greetingIcon?: PictureSource;
  withPimo?: boolean;
  startOnBoarding?: () => void;
}

/** Greets the user and offers to begin. */
export function OnBoardingStart({
  isVisible,
  userName = '',
  greetingIcon,
  withPimo,
  initPimo,
  startOnBoarding,
}: OnBoardingStartProps) {
  const [position, setPosition] = useState(0);
  // As an effect event this reads the current props and position without being a dependency, so a
  // parent that passes a new `initPimo` function on each render does not trigger another call.
  const placePimo = useEffectEvent(() => withPimo && initPimo?.(50, position, 140));

  // The first visible render calls with position 0, before any layout is known. A layout y of 120
  // then sets 170, and the effect runs again as `initPimo(50, 170, 140)`.
  useEffect(() => {
    if (isVisible) placePimo();
  }, [isVisible, position]);

  // Must stay below the hooks, which React needs in the same order on each render.
  if (!isVisible) return null;
  return (
    <View
      style={styles.view}
      onLayout={({ nativeEvent }) => setPosition(nativeEvent.layout.y + 50)}
      testID={ids.OnBoardingStartContainer}
    >
      {!withPimo && greetingIcon && (
        <View style={styles.icon} testID={ids.GreetingIconContainer}>
          <Icon name={greetingIcon} size={107} testID={ids.OBgreetingIcon} />
        </View>
      )}
      <KRText
        i18nKey="onboarding_greeting_text"
        placeHolders={[userName]}
        role="heading"
        style={styles.greeting}
        testKey={ids.OBpageTitle}
      />
      <KRText i18nKey="onboarding_welcome_text" style={styles.welcome} testKey={ids.OBdesc} />
      <KRButton
        title="onboarding_start_action_label"
        onPress={startOnBoarding}
        style={styles.button}
        testKey={ids.OBstartButton}
      />
    </View>
  );
}

/**
 * The icon lies outside the flow. At 107 wide and 33 past the edge it covers 74 from the right,
 * and the greeting stops at 25 + 65 = 90, clear of it.
 */
const styles = StyleSheet.create({
  view: { padding: 25, paddingLeft: 14, paddingBottom: 0 },
  icon: { position: 'absolute', right: -33, top: 58 },
  greeting: { fontSize: 28, lineHeight: 36, marginRight: 65, marginBottom: 4 },
  welcome: { fontFamily: Fonts.type.KorimoLt, fontSize: 24, lineHeight: 30, maxWidth: 260 },
  button: { width: 187, marginVertical: 23 },
});

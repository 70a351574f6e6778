/*
 * Shows how strong a password is as a row of six bars with a label beside them. The score, colour
 * and label come from passwordStrength on each render, and a bar is lit when its index isn't above
 * the score.
 */
import { StyleSheet, View } from 'react-native';

import { Colors, Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { passwordStrength, type StrengthLevels } from './passwordStrength';

/**
 * The indexes cover the same range as the scores, 0 to 5. A score of 2 lights three bars: 0, 1 and
 * 2.
 */
const BARS = [0, 1, 2, 3, 4, 5];

interface PasswordStrengthMeterProps {
  password: string;
  passwordOptions?: StrengthLevels;
  allowedSymbols?: string;
  testID?: string;
}

const RoundView = ({ color, testID }: { color: string; testID: string }) => (
  <View style={[styles.bar, { backgroundColor: color }]} testID={testID} />
);

/** Only the bars take the colour of the level: yellow letters cannot be read on white. */
export function PasswordStrengthMeter({
  password,
  passwordOptions,
  allowedSymbols,
  testID = 'strengthMeterContainer',
}: PasswordStrengthMeterProps) {
  const { score, color, label } = passwordStrength(password, passwordOptions, allowedSymbols);
  // In the dark, light grey would outshine the bars that are lit.
  const unlit = useTheme().isDark ? Colors.krGrey : Colors.veryLightGrey;
  // An empty password still reaches the lowest level with score 0, and 0 <= 0 would light the
  // first bar; the check of password itself prevents that.
  return (
    <View style={styles.meter} testID={testID}>
      {BARS.map((index) => (
        <RoundView
          key={index}
          color={password && index <= score ? color : unlit}
          testID={`strengthItem-${index}`}
        />
      ))}
      <KRGText
        i18nKey={label}
        smaller
        light
        accessibilityLiveRegion="polite"
        testKey="PasswordStrengthLabel"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  meter: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Metrics.smallMargin },
  bar: { width: 25, height: 5, borderRadius: 2.5 },
});

/*
 * Lays out one allowance: an optional icon, its name on the left, the amounts on the right and a
 * progress bar below. The number in value drives the colour of the texts, the percentage and the
 * bar, so it is expected as a percentage, not as an amount. Callers work out the texts and the
 * value beforehand.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { defaultTextPercentToColor } from '@/core/theme/usageColors';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { UsageProgressBar } from '@/core/ui/UsageProgressBar/UsageProgressBar';
import type { ProgressBarValues } from '@/graphql/model/usage/progressBar';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

/**
 * React keeps key for itself and never passes it to a component, so it is left out of the props.
 * The rest is partial because a caller such as describeTotal returns only the fields that fit its
 * case.
 */
export interface ConsumptionRowProps extends Partial<Omit<ProgressBarValues, 'key'>> {
  icon?: PictureSource;
  itemStyle?: StyleProp<ViewStyle>;
  detailsStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** What is left of an allowance, in words and as a bar. */
export function ConsumptionRow({
  icon,
  leftText,
  rightPrimaryText,
  rightSecondaryText,
  value = 0,
  colorGetter,
  rightTextColorGetter,
  showPercentage,
  minUsageLimits,
  hideBar,
  itemStyle,
  detailsStyle,
  testID,
}: ConsumptionRowProps) {
  const theme = useTheme();
  // A getter from the caller replaces the default colouring completely, so minUsageLimits then has
  // no influence on the texts.
  const color = rightTextColorGetter
    ? rightTextColorGetter(value, theme)
    : defaultTextPercentToColor(value, theme, minUsageLimits);
  // The amounts are nested in one text so that they flow and wrap as a single phrase. The primary
  // text is trimmed when a secondary one follows, since that may bring its own leading space, as "
  // / 3 GB" does. The percentage is cut, not rounded: 900 of 5120 is about 17.6 and reads 17%, and
  // an allowance just short of full never reads 100%. The bar is drawn unless hideBar is set.
  return (
    <View style={[styles.row, itemStyle]} testID={testID}>
      {!!icon && <Icon name={icon} size={32} />}
      <View style={styles.details}>
        <View style={[styles.texts, detailsStyle]}>
          <View style={styles.name} testID="left_text_wrapper">
            <KRGText regular lineHeight={20} testKey="left_text">
              {leftText}
            </KRGText>
          </View>
          <KRGText regular lineHeight={20} style={styles.amount} testID="right_text_wrapper">
            {!!rightPrimaryText && (
              <KRGText regular bold color={color} testKey="right_primary_text">
                {rightSecondaryText ? rightPrimaryText.trim() : rightPrimaryText}
              </KRGText>
            )}
            {!!rightSecondaryText && (
              <KRGText regular color={color} testKey="right_secondary_text">
                {rightSecondaryText}
              </KRGText>
            )}
            {showPercentage && (
              <KRGText regular light testKey="percentage_text">
                {` (${Math.trunc(value)}%)`}
              </KRGText>
            )}
          </KRGText>
        </View>
        {!hideBar && (
          <UsageProgressBar value={value} colorGetter={colorGetter} containerStyle={styles.bar} />
        )}
      </View>
    </View>
  );
}

/**
 * The automatic left margin keeps the amounts at the right edge even after they have wrapped below
 * a long name.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Metrics.baseMargin },
  details: { flex: 1, gap: Metrics.spacing.medium },
  texts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.baseMargin },
  name: { flexShrink: 1 },
  amount: { marginLeft: 'auto', textAlign: 'right' },
  bar: { height: 3 },
});

/*
 * Lays out an icon beside a label, the used amount, an optional percentage, a bar and an optional
 * button. The component holds no state and works out no figures: texts and percentage come from
 * the caller, and `isUnlimitedUsage` switches the amount, the percentage and the bar together. The
 * caller's styles stand after the row's own in each list, so that they win.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { toPicture, type PictureOrKey } from '@/packages/foundation/images/toPicture';
import { useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';
import { Icon } from '../Icon/Icon';
import { KRButton, type ButtonType } from '../KRButton/KRButton';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { PercentageIndicator } from '../PercentageIndicator/PercentageIndicator';

export interface UsageItemProps {
  /** A picture, or its key in `images`. */
  icon?: PictureOrKey;
  images?: object;
  /** At most 30. */
  iconSize?: number;
  usageIconViewStyle?: StyleProp<ViewStyle>;
  usageItemLabel: string;
  usageItemLabelTextStyle?: StyleProp<TextStyle>;
  usageItemLabelTestKey?: string;
  usageValuesText?: string;
  /**
   * Passed along with whichever of the two texts is shown, the unlimited one included.
   */
  usageValuesPlaceholders?: KRTextProps['placeHolders'];
  usageValuesTextStyle?: StyleProp<TextStyle>;
  usageValuesTextTestKey?: string;
  /**
   * Written in the text as it is given, so '35' and 35 both read (35%). Left out, it counts as
   * 100: a full bar and (100%).
   */
  usagePercentageValue?: number | string;
  /**
   * False drops only the figure in brackets; the bar stays.
   */
  withUsagePercentage?: boolean;
  usagePercentageTextStyle?: StyleProp<TextStyle>;
  usagePercentageValueTestKey?: string;
  /** Shows `unlimitedUsageText` over a full bar. */
  isUnlimitedUsage?: boolean;
  /**
   * Read only when `isUnlimitedUsage` is set.
   */
  unlimitedUsageText?: string;
  /** Of the bar's track. */
  percentageIndicatorFillColor?: string;
  /** Of the bar's filled share. */
  percentageIndicatorSecondaryColor?: string;
  percentageIndicatorContainerStyle?: StyleProp<ViewStyle>;
  percentageIndicatorShouldAnimate?: boolean;
  /**
   * The button's title, handler, type and text style count only when this is set.
   */
  shouldShowAddUsageButton?: boolean;
  addUsageButtonTitle?: string;
  addUsageButtonHandler?: () => void;
  addUsageButtonType?: ButtonType;
  addUsageButtonTextStyle?: StyleProp<TextStyle>;
  usageButtonTestId?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** One row of a usage summary: what was used, how much of it, and a bar. */
export function UsageItem({
  iconSize = 26,
  usagePercentageValue = 100,
  withUsagePercentage = true,
  isUnlimitedUsage = false,
  addUsageButtonType = 'quaternary',
  ...props
}: UsageItemProps) {
  // Needed twice: for the styles, and for the bar's colour when the caller gives none.
  const theme = useTheme();
  const styles = usageStyles(theme);

  return (
    <View style={[styles.row, props.containerStyle]}>
      <View style={[styles.iconBox, props.usageIconViewStyle]}>
        <Icon name={toPicture(props.icon, props.images)} size={Math.min(iconSize, 30)} />
      </View>
      <View style={styles.data}>
        <View style={styles.texts}>
          <KRText
            i18nKey={props.usageItemLabel}
            style={[styles.label, props.usageItemLabelTextStyle]}
            testKey={props.usageItemLabelTestKey}
          />
          <View style={styles.figures}>
            <KRText
              i18nKey={isUnlimitedUsage ? props.unlimitedUsageText : props.usageValuesText}
              placeHolders={props.usageValuesPlaceholders}
              style={[styles.amount, props.usageValuesTextStyle]}
              testKey={props.usageValuesTextTestKey}
            />
            {!isUnlimitedUsage && withUsagePercentage && (
              <KRText
                style={[styles.percentage, props.usagePercentageTextStyle]}
                testKey={props.usagePercentageValueTestKey}
              >
                {`(${usagePercentageValue}%)`}
              </KRText>
            )}
          </View>
        </View>
        <PercentageIndicator
          value={isUnlimitedUsage ? 100 : usagePercentageValue}
          color={props.percentageIndicatorSecondaryColor ?? theme.colors.secondryColor}
          fillColor={props.percentageIndicatorFillColor}
          animate={props.percentageIndicatorShouldAnimate}
          containerStyle={[styles.bar, props.percentageIndicatorContainerStyle]}
        />
        {props.shouldShowAddUsageButton && (
          <KRButton
            type={addUsageButtonType}
            title={props.addUsageButtonTitle}
            onPress={props.addUsageButtonHandler}
            textStyle={[styles.buttonTitle, props.addUsageButtonTextStyle]}
            testKey={props.usageButtonTestId}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The icon's box keeps to the top and does not stretch to the height of the data beside it: 26
 * points and 7 of padding on both sides make 40, or 44 at the upper limit of 30. `flex: 1` gives
 * the rest of the row to the data, where the growing label pushes the figures to the right edge.
 */
const usageStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    iconBox: {
      alignSelf: 'flex-start',
      padding: 7,
      marginRight: 20,
      borderRadius: 6.2,
      backgroundColor: colors.usageItem.iconBackground,
    },
    data: { flex: 1, marginTop: 6 },
    // On a narrow phone the figures move under the label.
    texts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 8 },
    label: { flexGrow: 1, flexShrink: 1, fontSize: 16.6 },
    figures: { flexDirection: 'row', alignItems: 'flex-end', flexShrink: 1, gap: 5 },
    amount: { flexShrink: 1, fontSize: 16.6, color: colors.usageItem.values },
    percentage: { fontSize: 16.6, color: colors.sectionItemTextColor },
    bar: { marginTop: 8, marginBottom: 22 },
    buttonTitle: { fontSize: 18.7 },
  }),
);

/*
 * Draws one row of usage: an optional icon, a label with figures opposite it, a bar and a button.
 * The parts are independent, and each is drawn only when its own prop calls for it. Host-drawn
 * parts are weighed against the plain ones by different rules: LeftComponent goes before leftText,
 * while rightText goes before RightComponent. The row keeps no state; a press is passed straight
 * to the host's handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton, type ButtonType } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { PercentageIndicator } from '@/packages/foundation/components/PercentageIndicator/PercentageIndicator';
import { getThemeColors } from '@/packages/foundation/featureTheme/colors';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';

/**
 * Kept apart from the row's other props because UsageRows takes the same options once for a whole
 * list and hands them to its rows.
 */
export interface UsageBarOptions {
  /** Of the bar's track. */
  percentageIndicatorFillColor?: string;
  /** Of the bar's filled share. */
  percentageIndicatorSecondaryColor?: string;
  /**
   * Comes after the bar's own top margin of 8, so it can replace it.
   */
  percentageIndicatorContainerStyle?: StyleProp<ViewStyle>;
  percentageIndicatorShouldAnimate?: boolean;
}

export interface MyPlanItemProps extends UsageBarOptions {
  /** A key of `images`. */
  icon?: string;
  /**
   * Looked up together with icon by toPicture; without an icon it is not used.
   */
  images?: object;
  /** At most 30. */
  iconSize?: number;
  /**
   * Only the colour behind the icon depends on this. The box keeps its padding of 7 either way, so
   * rows with and without a background stay aligned.
   */
  withIconBackground?: boolean;
  /** The texts are catalogue keys. */
  leftText?: string;
  /** Takes the place of `leftText`. */
  LeftComponent?: ReactNode;
  /**
   * An empty string counts as no text, and RightComponent is drawn in its place.
   */
  rightText?: string;
  /**
   * Values for the catalogue text of rightText; they have no effect on RightComponent.
   */
  rightTextPlaceHolders?: KRTextProps['placeHolders'];
  /** Drawn where there is no `rightText`. */
  RightComponent?: ReactNode;
  /** Without it there is no bar. */
  percentageValue?: number;
  /**
   * Takes effect only together with percentageValue. The number is written as it comes, without
   * rounding: 45.5 reads "(45.5%)".
   */
  withPercentageText?: boolean;
  addUsageButtonTitle?: string;
  /**
   * Falls back to 'secondary' when left out.
   */
  addUsageButtonType?: ButtonType;
  /** The button shows only with it. */
  onAddUsageButtonPress?: () => void;
  /** Takes the place of the button. */
  renderButtons?: () => ReactNode;
  /**
   * Comes after the row's own layout, so the host can change direction, alignment or gap.
   */
  containerStyle?: StyleProp<ViewStyle>;
  leftTextStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  rightTextContainerStyle?: StyleProp<ViewStyle>;
  percentageTextStyle?: StyleProp<TextStyle>;
  addUsageButtonTextStyle?: StyleProp<TextStyle>;
}

/** A usage row whose every part may be left out or drawn by the host. */
export function MyPlanItem({
  icon,
  iconSize = 20,
  leftText,
  rightText,
  percentageValue,
  onAddUsageButtonPress,
  addUsageButtonType = 'secondary',
  ...props
}: MyPlanItemProps) {
  const common = useCommonStyles();
  const { name, colors } = useTheme();
  // Two colours come from the feature theme, looked up by the theme's name; the others used here
  // come straight from the theme's colours.
  const { myPlanIconBackground, myPlanUsageValues } = getThemeColors(name);
  // Tests the type and not the truth of the value, so that 0 still counts: a used-up or untouched
  // allowance gets its bar and, if asked for, "(0%)".
  const hasBar = typeof percentageValue === 'number';

  // Without a handler this is undefined and nothing is drawn. The arrow function calls the handler
  // with no arguments, so the press event does not reach the host.
  const button = onAddUsageButtonPress && (
    <KRButton
      type={addUsageButtonType}
      title={props.addUsageButtonTitle}
      onPress={() => onAddUsageButtonPress()}
      style={styles.button}
      textStyle={props.addUsageButtonTextStyle}
      testID={FrameworkTestKeys.AddUsageButton}
    />
  );

  // The icon is capped here: an iconSize of 40 is drawn at 30, and with padding of 7 on both sides
  // the box is 44 wide, while the default of 20 gives 34. The two bar colours fall back to the
  // theme on an empty string as well as on undefined. If renderButtons is given, its result stands
  // even when it is null, so a host can use it to leave the button out.
  return (
    <View style={[styles.row, props.containerStyle]} testID={FrameworkTestKeys.MyPlanItemContainer}>
      {!!icon && (
        <View
          style={[
            styles.iconBox,
            props.withIconBackground && { backgroundColor: myPlanIconBackground },
          ]}
          testID={FrameworkTestKeys.MyPlanItemIconContainer}
        >
          <Icon
            name={toPicture(icon, props.images)}
            size={Math.min(iconSize, 30)}
            testID={FrameworkTestKeys.MyPlanItemIcon}
          />
        </View>
      )}
      <View style={[common.grow, styles.data]} testID={FrameworkTestKeys.UsageDataViewStyle}>
        <View style={styles.values} testID={FrameworkTestKeys.UsageValuesContainer}>
          {props.LeftComponent ??
            (!!leftText && (
              <KRText
                i18nKey={leftText}
                style={[common.text, styles.shrinking, props.leftTextStyle]}
                testID={FrameworkTestKeys.MyPlanItemLeftText}
              />
            ))}
          <View
            style={[styles.figures, props.rightTextContainerStyle]}
            testID={FrameworkTestKeys.MyPlanItemRightTextContainer}
          >
            {rightText ? (
              <KRText
                i18nKey={rightText}
                placeHolders={props.rightTextPlaceHolders}
                style={[
                  common.text,
                  styles.shrinking,
                  { color: myPlanUsageValues },
                  props.rightTextStyle,
                ]}
                testID={FrameworkTestKeys.MyPlanItemRightText}
              />
            ) : (
              props.RightComponent
            )}
            {props.withPercentageText && hasBar && (
              <KRText
                style={[
                  common.text,
                  { color: colors.sectionItemTextColor },
                  props.percentageTextStyle,
                ]}
                testID={FrameworkTestKeys.PercentageValue}
              >{`(${percentageValue}%)`}</KRText>
            )}
          </View>
        </View>
        {hasBar && (
          <PercentageIndicator
            value={percentageValue}
            animate={props.percentageIndicatorShouldAnimate}
            fillColor={props.percentageIndicatorFillColor || colors.fillColor}
            color={props.percentageIndicatorSecondaryColor || colors.secondryColor}
            containerStyle={[styles.bar, props.percentageIndicatorContainerStyle]}
          />
        )}
        {props.renderButtons ? props.renderButtons() : button}
      </View>
    </View>
  );
}

/**
 * The automatic left margin pushes the figures to the right edge, both beside the label and after
 * they have wrapped under it. Label and figures may shrink, so long texts break into lines instead
 * of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  iconBox: { padding: 7, borderRadius: 6.2 },
  data: { marginTop: 4 },
  // On a narrow phone the figures move under the label.
  values: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 8 },
  figures: { flexDirection: 'row', flexShrink: 1, gap: 5, marginLeft: 'auto' },
  shrinking: { flexShrink: 1 },
  bar: { marginTop: 8 },
  button: { marginTop: 20 },
});

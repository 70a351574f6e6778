/*
 * Draws the tile of one usage allowance: a heading, the amount, a progress bar, a footer line and,
 * when nothing is left, a button to get more. `isUnlimited` is the main switch for the amount, the
 * bar and the footer; without it they follow from the remaining amount, the total and the days
 * left. The press target of the tile is laid beneath the content, which lets touches fall through
 * to it. That target and the button both end in the same `onPress`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import {
  PercentageIndicator,
  type PercentageIndicatorProps,
} from '@/packages/foundation/components/PercentageIndicator/PercentageIndicator';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import type { USAGE_TYPES, ValueOf } from '../constants';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';

/** What is not named here goes to the progress bar. */
interface DashboardUsageInfoCardProps extends PercentageIndicatorProps {
  /**
   * Indexes `texts` directly, so a new usage type needs an entry there before a tile can show it.
   */
  usageType: ValueOf<typeof USAGE_TYPES>;
  isUnlimited: boolean;
  /**
   * A missing amount shows as a dash, whereas exactly 0 is shown as 0 and brings out the button to
   * get more.
   */
  remainingAmount?: number;
  /** A catalogue key or a ready text. */
  remainingUnits?: string;
  /**
   * Also the divisor for the bar: 2.5 left of 10 gives (2.5 / 10) * 100 = 25. If either number is
   * missing the result is NaN. The other bar props are spread after this result, so a `value`
   * among them would replace it.
   */
  totalValue?: number;
  totalUnit?: string;
  /** Until the allowance resets. */
  remainingDays?: number;
  icon: PictureSource;
  titlePlaceHolders?: string[];
  titleContainerStyle?: StyleProp<ViewStyle>;
  /** A press anywhere on the tile, its button included. */
  onPress?: () => void;
}

/**
 * Shared by the visible heading and the spoken label of the press target, which has no text of its
 * own. Both take the same placeholders, so they read alike.
 */
const TITLE = 'soho_user_plan_tile_top_title';

/**
 * `getMore` titles the button shown at zero, and `unit` follows the unlimited title in place of a
 * number and its unit.
 */
const texts = {
  Data: {
    getMore: 'soho_user_plan_tile_get_more_data_title',
    unit: 'soho_user_plan_tile_unlimited_unit_data_description',
  },
  SMS: {
    getMore: 'soho_user_plan_tile_get_more_sms_title',
    unit: 'soho_user_plan_tile_unlimited_unit_sms_description',
  },
  Calls: {
    getMore: 'soho_user_plan_tile_get_more_mins_title',
    unit: 'soho_user_plan_tile_unlimited_unit_mins_description',
  },
};

/** The tile of one allowance: what is left of it, and for how long. */
export function DashboardUsageInfoCard({
  usageType,
  isUnlimited,
  remainingAmount,
  remainingUnits = '',
  totalValue,
  totalUnit = '',
  remainingDays,
  icon,
  titlePlaceHolders,
  style,
  titleContainerStyle,
  onPress,
  ...bar
}: DashboardUsageInfoCardProps) {
  const { card, row, spread, shrink, text, boldText, note } = sharedStyles(useTheme());
  // Drops the press event, so the caller's handler gets no arguments, and copes with a missing
  // handler.
  const press = () => onPress?.();

  // A limited tile with 2.5 of 10 GB shows "2.5", then "GB", then the "left of" text filled with
  // "10GB". The units are looked up in the catalogue only if they contain an underscore, as the
  // keys here do; other texts are shown as they stand.
  const amount = isUnlimited ? (
    <>
      <KRText
        i18nKey="soho_user_plan_tile_unlimited_title"
        style={[text, styles.amount]}
        testID={SohoTestKeys.DBUsageCardUnlimitedTxt}
      />
      <KRText i18nKey={texts[usageType].unit} style={text} />
    </>
  ) : (
    <>
      <KRText style={[text, styles.amount]}>{remainingAmount ?? '–'}</KRText>
      {/* Looked up as a key, "GB" would be a country. */}
      <KRText i18nKey={remainingUnits} localize={remainingUnits.includes('_')} style={boldText} />
      <KRText
        i18nKey="soho_user_plan_tile_left_of"
        placeHolders={[`${totalValue ?? '–'}${totalUnit}`]}
        style={text}
        testID={SohoTestKeys.DBUsageCardLeftOfTxt}
      />
    </>
  );
  // Holds the props of the footer text, or `false` when the allowance is limited and the days are
  // unknown, in which case no text is drawn. Comparing with undefined lets 0 days through. Only 1
  // takes the singular key; 0 and 12 take the plural one.
  const footer = isUnlimited
    ? {
        i18nKey: 'soho_user_plan_tile_unlimited_description',
        testID: SohoTestKeys.DBUsageCardFooterTxtUnlimited,
      }
    : remainingDays !== undefined && {
        i18nKey:
          remainingDays === 1
            ? 'soho_user_plan_tile_reset_in_day'
            : 'soho_user_plan_tile_reset_in_days',
        placeHolders: [remainingDays],
        testID: SohoTestKeys.DBUsageCardFooterTxt,
      };

  // The tile's target lies under its content, since one button cannot hold another.
  return (
    <View style={[card, styles.tile, style]}>
      <Touchable
        role="button"
        aria-label={Translator.translate(TITLE, titlePlaceHolders)}
        onPress={press}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.tile, styles.passive]}>
        <View style={[row, styles.heading, titleContainerStyle]}>
          <Icon name={icon} />
          <KRText
            i18nKey={TITLE}
            placeHolders={titlePlaceHolders}
            numberOfLines={1}
            style={[boldText, styles.title]}
          />
        </View>
        <View style={styles.amountLine}>{amount}</View>
        <PercentageIndicator
          value={isUnlimited ? 100 : (Number(remainingAmount) / Number(totalValue)) * 100}
          {...bar}
        />
      </View>
      <View style={[spread, styles.footer]}>
        <View style={[shrink, styles.passive]}>
          {footer && <KRText {...footer} numberOfLines={1} style={note} />}
        </View>
        {remainingAmount === 0 && (
          <KRButton
            title={texts[usageType].getMore}
            onPress={press}
            slop={7}
            style={styles.button}
            textStyle={styles.buttonText}
            testID={SohoTestKeys.DBUsageCardAddMoreBtn}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Used for the button and as the least height of the footer, so the tile does not grow when the
 * button appears.
 */
const BUTTON_HEIGHT = 31.3;

/**
 * The content is drawn over the press target and would catch its touches. `none` in `passive` lets
 * them through, children included, while `box-none` in `footer` lets only the row itself through,
 * so that the button in it can still be pressed.
 */
const styles = StyleSheet.create({
  tile: { gap: 12 },
  passive: { pointerEvents: 'none' },
  heading: { gap: 8 },
  title: { maxWidth: '70%' },
  amountLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  amount: { fontFamily: Fonts.type.KorimoLt, fontSize: 36, lineHeight: 44 },
  footer: { minHeight: BUTTON_HEIGHT, pointerEvents: 'box-none' },
  button: { height: BUTTON_HEIGHT, paddingHorizontal: 12 },
  buttonText: { fontSize: 14 },
});

/*
 * Draws the header of a plan: an optional activation date, then a row with an icon, the name, the
 * price per month and a chevron that follows isActive. The price is written by priceText unless
 * the plan brings its own renderer. Presses are not handled here; the component just reflects the
 * state it is given.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewProps } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { iconSource } from '@/packages/foundation/images/iconSource';
import { toPicture } from '@/packages/foundation/images/toPicture';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';
import type { PlanSectionData } from './planSection';

export interface PlanHeaderOptions {
  planNameTextStyle?: StyleProp<TextStyle>;
  /**
   * Left out, empty or not readable as a date, it hides the line.
   */
  activationDate?: string;
  activationDateStyle?: StyleProp<TextStyle>;
  /**
   * Governs the standard price alone; a plan's renderCustomPrice is drawn even when this is false.
   */
  withPriceInHeader?: boolean;
  /**
   * Has an effect only while useCurrencyLocale is off.
   */
  isCurrencyFirst?: boolean;
  useCurrencyLocale?: boolean;
  minimumFractionDigits?: number;
}

/**
 * The style and the other view props land on the row with the name, not on the date line above it.
 */
interface PlanAccordionHeaderProps extends PlanHeaderOptions, ViewProps {
  plan: PlanSectionData;
  isActive: boolean;
  numberOfLines?: number;
}

/**
 * Taken off their object once, when the module loads, and called as plain functions from then on.
 */
const { currencyTransformer, dateTransformer, dateFormats } = dateCurrencyFromatter;

/**
 * The default of no fraction digits applies when a header is used by itself, since PlanAccordion
 * passes 2 unless its host says otherwise.
 */
function priceText(
  { price = '', currency = '' }: PlanSectionData,
  { isCurrencyFirst, useCurrencyLocale, minimumFractionDigits = 0 }: PlanHeaderOptions,
) {
  const amount = currencyTransformer(price, minimumFractionDigits, useCurrencyLocale, currency);
  // With the locale in charge the transformer has already been given the currency, so adding it
  // again would write it twice. Otherwise it is joined on without a space: 299 in Kč with two
  // digits gives "299.00Kč" in English, and "Kč299" with the currency first and no digits.
  if (useCurrencyLocale) return amount;
  return isCurrencyFirst ? currency + amount : amount + currency;
}

/** The name and the monthly price of a plan, with a chevron that tells whether it is open. */
export function PlanAccordionHeader({
  plan,
  isActive,
  numberOfLines,
  withPriceInHeader = true,
  activationDate = '',
  activationDateStyle,
  planNameTextStyle,
  isCurrencyFirst,
  useCurrencyLocale,
  minimumFractionDigits,
  style,
  ...row
}: PlanAccordionHeaderProps) {
  const { name, colors } = useTheme();
  // False when the price is switched off, which React renders as nothing. The plan's own renderer
  // is preferred to this, with no way back: if it returns null, no price is shown.
  const ownPrice = withPriceInHeader && (
    <View style={styles.priceRow} testID={FrameworkTestKeys.PlanHeaderPriceContainer}>
      <KRText style={styles.strong} testID={FrameworkTestKeys.PlanHeaderPrice}>
        {priceText(plan, { isCurrencyFirst, useCurrencyLocale, minimumFractionDigits })}
      </KRText>
      <View style={styles.perMonth} testID={FrameworkTestKeys.PlanHeaderDateContainer}>
        <KRText style={styles.period} testID={FrameworkTestKeys.PlanHeaderSlash}>
          /
        </KRText>
        <KRText
          i18nKey="addons_default_addon_period"
          style={styles.period}
          testID={FrameworkTestKeys.PlanHeaderMonthText}
        />
      </View>
    </View>
  );

  // Date.parse gives NaN for the default empty string as well as for a word such as "soon", so the
  // check covers a missing and an unreadable date at once and keeps both from the transformer.
  return (
    <>
      {!Number.isNaN(Date.parse(activationDate)) && (
        <KRText
          i18nKey="my_plan_primary_card_header_activation_date"
          placeHolders={[dateTransformer(activationDate, dateFormats.default)]}
          style={[styles.date, { color: colors.textColorTwo }, activationDateStyle]}
          testID={FrameworkTestKeys.PlanHeaderActivationDate}
        />
      )}
      <View style={[styles.row, style]} testID={FrameworkTestKeys.PlanHeaderContainer} {...row}>
        <Icon
          name={toPicture(plan.leftIcon) ?? getThemeImages(name).icAccelerationMid}
          size={37}
          testID={FrameworkTestKeys.PlanHeaderLeftIcon}
        />
        <View style={styles.texts} testID={FrameworkTestKeys.PlanHeaderNameContainer}>
          <KRText
            localize={false}
            i18nKey={plan.name}
            numberOfLines={numberOfLines}
            style={[styles.strong, planNameTextStyle]}
            testID={FrameworkTestKeys.PlanHeaderName}
          />
          {plan.renderCustomPrice ? plan.renderCustomPrice() : ownPrice}
        </View>
        <Icon
          name={iconSource(isActive ? 'ic_chevron_up_red' : 'ic_chevron_down_red')}
          testID={FrameworkTestKeys.PlanHeaderIcon}
        />
      </View>
    </>
  );
}

/**
 * The date's bottom margin of -16 cancels its top margin of 16 and pulls the row up, so a one-line
 * date adds just its line height of 22 to the header.
 */
const styles = StyleSheet.create({
  date: {
    fontSize: 14,
    lineHeight: 22,
    textAlign: 'right',
    marginTop: 16,
    marginRight: 20,
    marginBottom: -16,
  },
  row: {
    minHeight: 93.6,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16.6,
    paddingTop: 17.7,
    paddingBottom: 20.2,
  },
  texts: { flex: 1, marginLeft: 14, marginRight: 8 },
  strong: { ...Fonts.type.bold, fontSize: 20.8 },
  priceRow: {
    minHeight: 30,
    marginTop: 3,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
  },
  period: { fontSize: 16.6 },
  perMonth: { flexDirection: 'row', marginLeft: 7 },
});

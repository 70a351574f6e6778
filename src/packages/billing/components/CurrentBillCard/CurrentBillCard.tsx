/*
 * Draws the card of the running bill. CurrentBillCard fills in the formatting defaults, then picks
 * the loader, the failure or Content, in that order of precedence. Content works out the dates and
 * hands the same props on to Helper, Amount and ExtraCharges, so the amount and the charges follow
 * one format. A press on the card goes back to the caller with the bill, its dates and the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { ServiceToImageMapper } from '../../core/serviceToImageMapper';
import { negativeBillPage, trackButtonPress, type TrackingData } from '../../core/trackingManager';
import { billingTestIds as ids } from '../../testIds';
import { ImageList, type ServicesRow } from '../ImageList/ImageList';
import { KrView } from '../KrView/KrView';
import { currencyTransformer, shownAmount } from '../shared/amounts';
import { dateBill, type BillDates, type CardDateFormatters } from '../shared/billDates';
import { InfoButton } from '../shared/InfoButton';
import { LoadFailure } from '../shared/LoadFailure';
import { PackageCard } from '../shared/PackageCard';
import { CurrentBillCardLoader } from './CurrentBillCardLoader';
import { ExtraCharges, type ExtraChargesProps } from './ExtraCharges';

/**
 * No field is required: a card may be given isLoading or isError alone. The format and date
 * settings are inherited, which is why the whole object can be passed on to ExtraCharges and
 * dateBill.
 */
interface CurrentBillCardProps extends ExtraChargesProps, BillDates, Partial<CardDateFormatters> {
  value?: number | string;
  /**
   * Applied to the figure and to a separate currency alike, after their own styles, so a fontSize
   * here makes both the same size.
   */
  currentBillAmountStyle?: StyleProp<TextStyle>;
  /** Shows the year and the month. */
  withBillDate?: boolean;
  /**
   * Has an effect only while withBillDate is on, because the period shares the year's line, as in
   * "2024 | period".
   */
  withTimePeriodDisplayed?: boolean;
  imageListProp?: ServicesRow;
  /** Catalogue key of the note on a negative amount. */
  billingNegativeValueNote?: string;
  /** Takes the place of that note. */
  renderHelperView?: (bill: CurrentBillCardProps) => ReactNode;
  /** Opens the explanation of a negative amount. */
  toggleModal?: () => void;
  getAdditionalTrackingInfo?: () => TrackingData;
  /** Gets all that the card was given, with the dates as it shows them. */
  onPress?: (bill: CurrentBillCardProps & ReturnType<typeof dateBill> & { theme: Theme }) => void;
  /**
   * Wins over isError, and takes the press away from the card until the bill is there.
   */
  isLoading?: boolean;
  loader?: ReactNode;
  isError?: boolean;
  onTryAgainPress?: () => void;
}

/**
 * Draws what stands beside the year. A renderHelperView takes over completely and is called
 * whatever the amount is, so it has to decide for itself when to show nothing. The theme is read
 * before that early return, which keeps the order of hooks the same on each render.
 */
function Helper(props: CurrentBillCardProps) {
  const { billingNegativeValueNote = 'billing_negative_value_note' } = props;
  const color = useTheme().colors.showMoreColor;
  if (props.renderHelperView) return props.renderHelperView(props);

  // The caller's tracking fields are spread last and replace those of negativeBillPage that have
  // the same name. The press is tracked even when no toggleModal was given.
  function explain() {
    props.toggleModal?.();
    trackButtonPress('information', {
      ...negativeBillPage,
      ...props.getAdditionalTrackingInfo?.(),
    });
  }

  // Tests the value as it was given, not the amount as it is shown. A value of -25 brings up the
  // note; 0 does not, and neither does a missing value, since Number(undefined) is NaN and NaN < 0
  // is false.
  return (
    Number(props.value) < 0 && (
      <InfoButton
        size={22}
        onPress={explain}
        testIDs={[
          ids.currentBillNegativeBalanceView,
          ids.CurrentBillCardBalanceContainer,
          ids.currentBillNegativeIcon,
        ]}
      >
        <KRText
          i18nKey={billingNegativeValueNote}
          style={[styles.note, { color }]}
          testID={ids.currentBillNegativeBalanceText}
        />
      </InfoButton>
    )
  );
}

/**
 * Writes the amount in one of two ways. With useCurrencyLocale, figure and currency go through
 * currencyTransformer together and make a single text. Otherwise they are two texts, and
 * isCurrencyFirst picks the side for the currency. minimumFractionDigits is passed on in the first
 * case only.
 */
function Amount(props: CurrentBillCardProps) {
  const { currency, isCurrencyFirst, currentBillAmountStyle: style } = props;
  const amount = shownAmount(props.value, props.withBillNegativeAmount);
  const unit = (
    <KRText style={[styles.currency, style]} testID={ids.currentBillCurrencyText}>
      {currency}
    </KRText>
  );
  return (
    <KrView
      row
      alignItems="baseline"
      style={styles.amountRow}
      testID={ids.CurrentBillCardPriceView}
    >
      {props.useCurrencyLocale ? (
        <KRText style={[styles.amount, style]} testID={ids.currentBillPriceCurrencyText}>
          {currencyTransformer(amount, props.minimumFractionDigits, true, currency)}
        </KRText>
      ) : (
        <>
          {isCurrencyFirst && unit}
          <KRText style={[styles.amount, style]} testID={ids.currentBillPriceText}>
            {currencyTransformer(amount)}
          </KRText>
          {!isCurrencyFirst && unit}
        </>
      )}
    </KrView>
  );
}

/**
 * Withholding the bill date removes both the year and the month, but the header row stays because
 * it also holds the helper. For the services, imageListProp is spread after the mapped images, so
 * images of its own would replace them, while the title is fixed.
 */
function Content(props: CurrentBillCardProps) {
  const { withBillDate = true, imageListProp } = props;
  const backgroundColor = useTheme().colors.fillColor;
  const { year, month, timePeriod } = dateBill(props);
  return (
    <KrView testID={ids.CurrentBillCardMainView}>
      <KrView row justify="flex-end" alignItems="center" testID={ids.CurrentBillCardHeaderView}>
        {withBillDate && (
          <KRText style={styles.year} testID={ids.currentBillYearText}>
            {props.withTimePeriodDisplayed ? `${year} | ${timePeriod}` : year}
          </KRText>
        )}
        <Helper {...props} />
      </KrView>
      {withBillDate && (
        <KRText style={styles.month} testID={ids.currentBillMonthText}>
          {month}
        </KRText>
      )}
      <Amount {...props} />
      <View style={[styles.divider, { backgroundColor }]} testID={ids.CurrentBillCardBottomLine} />
      <ExtraCharges {...props} />
      {imageListProp && (
        <ImageList
          images={ServiceToImageMapper(imageListProp)}
          {...imageListProp}
          title="billing_current_bill_included_services"
        />
      )}
    </KrView>
  );
}

/** The running bill: what it comes to so far, its extra charges and its services. */
export function CurrentBillCard(given: CurrentBillCardProps) {
  // These defaults replace undefined only; an explicit null stays null. They are merged before
  // dateBill is called, so the dates on the card and those handed to onPress come from the same
  // settings.
  const {
    useCurrencyLocale = false,
    minimumFractionDigits = 2,
    isStartDateBillDate = false,
  } = given;
  const props = { ...given, useCurrencyLocale, minimumFractionDigits, isStartDateBillDate };
  const { isLoading, onPress, loader = <CurrentBillCardLoader /> } = props;
  const theme = useTheme();
  // The given props are spread last: where a name occurs twice, the caller's own field wins over
  // the derived one.
  const press = () => onPress?.({ ...dateBill(props), theme, ...props });
  return (
    <PackageCard onPress={onPress && !isLoading ? press : undefined} testID={ids.currentBillCard}>
      <KrView testID={ids.CurrentBillCardErrorView}>
        {isLoading ? (
          loader
        ) : (
          <KrView style={styles.inner} testID={ids.currentBillCardContainerView}>
            {props.isError ? (
              <LoadFailure
                text="billing_current_bill_error_text"
                textButton="billing_current_bill_error_try_again_button"
                onPress={props.onTryAgainPress}
                height={340}
                iconTop={110}
                testID={ids.CurrentBillCardErrorScreen}
              />
            ) : (
              <Content {...props} />
            )}
          </KrView>
        )}
      </KrView>
    </PackageCard>
  );
}

/**
 * The content is inset by 17 on each side and the divider has margins of -17, so the line still
 * runs the full width of the card. Change both through this constant.
 */
const INSET = 17;
const fontFamily = Fonts.type.KorimoLt;

const styles = StyleSheet.create({
  inner: { paddingHorizontal: INSET },
  year: { ...Fonts.type.bold, fontSize: 16, flex: 1 },
  note: { fontSize: 16.6 },
  month: { fontFamily, fontSize: 24, marginTop: 8 },
  amountRow: { gap: 6, marginTop: 4, marginBottom: 16 },
  amount: { fontFamily, fontSize: 42 },
  currency: { fontFamily, fontSize: 28 },
  divider: { height: 1, marginHorizontal: -INSET },
});

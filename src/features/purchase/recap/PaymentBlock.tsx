/*
 * Builds the price block of a recap from a set of prices and a matching set of texts. PaymentBlock
 * spreads its props over the sections, which stack from the headline price through payment and
 * discount down to a fold with whole sentences. The headline and the discount section both ask
 * isReduced, so they agree on whether there is a discount. The sentences come from priceTexts, and
 * the only state kept here is whether the fold is open.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { getMomentDateWithFormat } from '@/core/language/dates';
import { capitalizeFirst } from '@/core/language/text';
import { useLocale } from '@/core/language/useLocale';
import { selectPaymentType } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Images, Metrics } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { SectionAccordion } from '@/packages/foundation/components/SectionAccordion/SectionAccordion';
import { Translator } from '@/packages/foundation/services/translator';
import { User_Types } from '@/packages/foundation/services/userTypes';
import { layout } from '../shell/layout';
import { SummaryPriceCard } from './SummaryPriceCard';
import {
  describeCredit,
  describePayments,
  isReduced,
  promotionLength,
  type Prices,
  type PriceTexts,
} from './priceTexts';

/**
 * SummaryPriceCard takes ready texts, while PriceTexts holds catalogue keys, so the keys are
 * translated on the way, during rendering.
 */
const translate = (key: string) => Translator.translate(key);

/**
 * The same amount is a remaining credit to a prepaid customer and an overpayment to a postpaid
 * one. The label heads its row, and details is the sentence in the fold.
 */
const creditTexts = {
  prepaid: {
    label: 'qma12_migration_intro_screen_order_recap_price_remaining_credit',
    details: 'qma12_migration_intro_screen_order_recap_details_PAYG',
  },
  postpaid: {
    label: 'qma12_migration_intro_screen_order_recap_price_billing_overpayment',
    details: 'qma12_migration_intro_screen_order_recap_details_PAYM',
  },
};

/**
 * Every payment type but PAY_G gets the postpaid wording, also one that is not known yet. Being a
 * hook, it has to be called before any condition.
 */
const useCreditTexts = () =>
  creditTexts[useAppSelector(selectPaymentType) === User_Types.PAY_G ? 'prepaid' : 'postpaid'];

/**
 * Each line is its own React key, so the sentences passed in have to differ from one another.
 */
function SummaryPriceDetails({ lines }: { lines: string[] }) {
  // Starts empty, so the fold is closed at first, and closed again whenever the block is mounted
  // anew.
  const [open, setOpen] = useState<number[]>([]);
  return (
    <View style={styles.fold}>
      <SectionAccordion
        sections={['krtv_purchase_order_recap_payment_details_title']}
        activeSections={open}
        onChange={setOpen}
        renderHeader={(title, _, isOpen) => (
          <View style={[layout.row, layout.target]}>
            <KRGText i18nKey={title} regular bold style={layout.fill} />
            <Icon
              name={isOpen ? Images.icChevronUpRed : Images.icChevronDownRed}
              size={Metrics.icons.semiSmall}
              testID="product_details_more_info_chevron_icon"
            />
          </View>
        )}
        renderContent={() => (
          <View style={styles.details}>
            {lines.map((line) => (
              <KRGText key={line} regular lineHeight={22}>
                {line}
              </KRGText>
            ))}
          </View>
        )}
      />
    </View>
  );
}

interface SectionProps {
  prices: Prices;
  /**
   * One of the sets in priceTexts, such as simTexts or tvTexts, by the kind of order.
   */
  texts: PriceTexts;
}

function SummaryPrice({ prices, texts }: SectionProps) {
  // With 360 against 449 the headline reads 360 with 449 struck through beside it. Equal prices
  // give a single amount, and the caption after it and the test ID change too.
  const hasDiscount = isReduced(prices);
  return (
    <>
      <KRGText i18nKey={texts.title} h4 bold role="heading" testKey="priceTitle" />
      <KRGText i18nKey={texts.firstPayment} regular lineHeight={22} testKey="priceDesc" />
      <View
        style={layout.price}
        testID={hasDiscount ? 'PriceHeaderWithAlternation' : 'PriceHeaderWithoutAlternation'}
      >
        <KRGText billingBigger bold testKey="monthlyPaymentAmount">
          {crowns(prices.chosenProductPrice)}
        </KRGText>
        {hasDiscount && (
          <KRGText regular lineThrough testKey="monthlyPayment">
            {crowns(prices.chosenProductOriginalPrice)}
          </KRGText>
        )}
        <KRGText
          i18nKey={
            hasDiscount
              ? 'qma12_migration_intro_screen_order_recap_price_period'
              : 'krtv_order_recap_price_monthly'
          }
          regular
        />
      </View>
    </>
  );
}

interface PrimarySectionProps {
  texts: PriceTexts;
  /**
   * Without a date the row is left out.
   */
  numberTransferDate?: string;
  /**
   * Undefined hides the row, whereas 0 still shows as an amount. The sentence in the fold is
   * stricter and needs a credit other than 0.
   */
  remainingCredit?: number;
}

function SummaryPricePrimarySection({
  texts,
  numberTransferDate,
  remainingCredit,
}: PrimarySectionProps) {
  // English gets the short weekday, as in "Mon", other languages the full one. Czech weekday names
  // are written in lower case, hence capitalizeFirst around the result.
  const dayFormat = useLocale() === 'en' ? 'ddd DD.MM.YYYY' : 'dddd DD.MM.YYYY';
  const credit = useCreditTexts();
  return (
    <>
      {!!numberTransferDate && (
        <SummaryPriceCard
          title={translate('qma12_migration_intro_screen_order_recap_price_number_transfer')}
          sub_title={capitalizeFirst(getMomentDateWithFormat(numberTransferDate, dayFormat))}
        />
      )}
      <SummaryPriceCard title={translate(texts.payment)} sub_title={translate(texts.paymentType)} />
      {remainingCredit !== undefined && (
        <SummaryPriceCard title={translate(credit.label)} sub_title={crowns(remainingCredit)} />
      )}
    </>
  );
}

interface SecondarySectionProps extends SectionProps {
  /** The card is checked by a payment of one crown. */
  verifiesCard?: boolean;
}

/**
 * The row for the lower price names its duration, so it needs an alteration; a reduced price with
 * no known end shows only the row for afterwards. For 360 instead of 449 over six months both rows
 * appear. The divider belongs to this section, so that it vanishes together with the rows above
 * it.
 */
const SummaryPriceSecondarySection = ({ prices, texts, verifiesCard }: SecondarySectionProps) => (
  <>
    {isReduced(prices) && (
      <View style={layout.block} testID="recapSecondarySectionWithPriceAlternation">
        {prices.alteration && (
          <SummaryPriceCard
            title={`${translate(texts.discounted)} ${promotionLength(prices.alteration)}`}
            sub_title={crowns(prices.chosenProductPrice)}
          />
        )}
        <SummaryPriceCard
          title={translate(texts.afterwards)}
          sub_title={crowns(prices.chosenProductOriginalPrice)}
          lineThrough
        />
      </View>
    )}
    {verifiesCard && (
      <SummaryPriceCard
        title={translate('qma12_migration_intro_screen_order_recap_verification_payment')}
        sub_title={crowns(1)}
      />
    )}
    <DividerLine />
  </>
);

/**
 * Joins the props of all sections, which lets one spread serve them all.
 */
interface PaymentBlockProps extends PrimarySectionProps, SecondarySectionProps {
  /** Stands between the prices and the details. */
  promotionSection?: ReactNode;
}

/** What a subscription costs, from when, and how it is paid. */
export function PaymentBlock({ promotionSection, ...props }: PaymentBlockProps) {
  // These props hold everything but promotionSection, which is placed by hand between the prices
  // and the fold.
  const { prices, texts, remainingCredit } = props;
  const credit = useCreditTexts();
  // Needed for the credit's sentence: for a credit of 150 the English text receives the amount
  // with its currency, the others the bare number.
  const locale = useLocale();
  // Without this check an order with neither a discount nor a card check would show two dividers
  // in a row, since the section ends in one of its own.
  const showSecondarySection = isReduced(prices) || props.verifiesCard;
  return (
    <>
      <SummaryPrice {...props} />
      <DividerLine />
      <SummaryPricePrimarySection {...props} />
      <DividerLine />
      {showSecondarySection && <SummaryPriceSecondarySection {...props} />}
      {promotionSection}
      <SummaryPriceDetails
        lines={[
          ...describePayments(prices, texts),
          ...(remainingCredit ? [describeCredit(credit.details, remainingCredit, locale)] : []),
        ]}
      />
    </>
  );
}

/**
 * The bottom padding of the open details gives back the 10 that the fold's negative margin takes
 * away, so the last sentence keeps its distance from what follows.
 */
const styles = StyleSheet.create({
  // Its header is as high as a finger needs, and takes no more room than the rows above it.
  fold: { marginVertical: -10 },
  details: { gap: 8, paddingBottom: 10 },
});

/*
 * Renders the whole price block of a recap in one component, from the headline price down to a
 * fold with the full sentences. The texts passed in fit it to the kind of order, and the
 * customer's payment type picks the wording for a credit. Rows whose data is missing are left out,
 * and the dividers are arranged so that no two of them meet. Apart from the fold's open state,
 * everything follows from the props, the language and the session.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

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
import { dayOfTransfer } from '../number/portIn';
import { layout } from '../shell/layout';
import { PriceRow } from './PriceRow';
import {
  describePayments,
  promotionLength,
  withAmount,
  type Prices,
  type PriceTexts,
} from './priceTexts';

/**
 * PriceRow takes ready texts, so the keys have to be translated before they reach it.
 */
const translate = (key: string) => Translator.translate(key);

/**
 * Two wordings for one amount: prepaid customers have credit remaining, postpaid ones have
 * overpaid a bill. The label belongs to the row, details to the sentence in the fold.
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
 * There is a single section, whose value is the catalogue key of its title. The sentences serve as
 * React keys, so no two may be alike.
 */
function Details({ lines }: { lines: string[] }) {
  // Empty means closed, which is how the fold starts each time the block is mounted.
  const [open, setOpen] = useState<number[]>([]);
  return (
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
      renderContent={() =>
        lines.map((line) => (
          <KRGText key={line} regular lineHeight={22}>
            {line}
          </KRGText>
        ))
      }
    />
  );
}

interface SummaryPriceProps {
  /**
   * The alteration in here switches the discount on: it adds the struck-through amount to the
   * headline and brings in the rows for the discounted and the later price. Those rows, or the one
   * for the card check, also bring a closing divider; without them it would directly follow the
   * one above.
   */
  prices: Prices;
  /**
   * Mixes two uses: title and firstPayment go to KRGText as keys, the others are translated here
   * first.
   */
  texts: PriceTexts;
  /** The card is checked by a payment of one crown. */
  verifiesCard?: boolean;
  /**
   * Not printed as it comes: dayOfTransfer turns it into the day that is shown. Without a date
   * there is no row.
   */
  portInDate?: string;
  /**
   * Undefined means there is nothing to tell and hides the row. A credit of 0 keeps its row but
   * adds no sentence to the details.
   */
  remainingCredit?: number;
  /** Stands between the prices and the details. */
  children?: ReactNode;
}

/** What a subscription costs, from when, and how it is paid. */
export function SummaryPrice({
  prices,
  texts,
  verifiesCard,
  portInDate,
  remainingCredit,
  children,
}: SummaryPriceProps) {
  const { price, originalPrice, alteration } = prices;
  // A short weekday for English, a full one otherwise. The first letter is raised afterwards,
  // since Czech writes weekdays in lower case.
  const dayFormat = useLocale() === 'en' ? 'ddd DD.MM.YYYY' : 'dddd DD.MM.YYYY';
  // Compared with PAY_G alone, so a payment type that is not known yet counts as postpaid.
  const isPrepaid = useAppSelector(selectPaymentType) === User_Types.PAY_G;
  const credit = creditTexts[isPrepaid ? 'prepaid' : 'postpaid'];

  return (
    <>
      <KRGText i18nKey={texts.title} h4 bold role="heading" testKey="priceTitle" />
      <KRGText i18nKey={texts.firstPayment} regular lineHeight={22} testKey="priceDesc" />
      <View
        style={layout.price}
        testID={alteration ? 'PriceHeaderWithAlternation' : 'PriceHeaderWithoutAlternation'}
      >
        <KRGText billingBigger bold testKey="monthlyPaymentAmount">
          {crowns(price)}
        </KRGText>
        {alteration && (
          <KRGText regular lineThrough testKey="monthlyPayment">
            {crowns(originalPrice)}
          </KRGText>
        )}
        <KRGText i18nKey="qma12_migration_intro_screen_order_recap_price_period" regular />
      </View>
      <DividerLine />
      {!!portInDate && (
        <PriceRow
          label={translate('qma12_migration_intro_screen_order_recap_price_number_transfer')}
          value={capitalizeFirst(getMomentDateWithFormat(dayOfTransfer(portInDate), dayFormat))}
        />
      )}
      <PriceRow label={translate(texts.payment)} value={translate(texts.paymentType)} />
      {remainingCredit !== undefined && (
        <PriceRow label={translate(credit.label)} value={crowns(remainingCredit)} />
      )}
      <DividerLine />
      {alteration && (
        <View style={layout.block} testID="recapSecondarySectionWithPriceAlternation">
          <PriceRow
            label={`${translate(texts.discounted)} ${promotionLength(alteration)}`}
            value={crowns(price)}
          />
          <PriceRow label={translate(texts.afterwards)} value={crowns(originalPrice)} lineThrough />
        </View>
      )}
      {verifiesCard && (
        <PriceRow
          label={translate('qma12_migration_intro_screen_order_recap_verification_payment')}
          value={crowns(1)}
        />
      )}
      {(alteration || verifiesCard) && <DividerLine />}
      {children}
      <Details
        lines={[
          ...describePayments(prices, texts),
          ...(remainingCredit ? [withAmount(credit.details, remainingCredit)] : []),
        ]}
      />
    </>
  );
}

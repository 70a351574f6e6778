import { crowns } from '@/core/format/crowns';
import type { PriceAlteration } from '@/core/store/slices/tariffPurchase';
import { Translator } from '@/packages/foundation/services/translator';

/** The catalogue keys by which the price block of one kind of order differs from another's. */
export const simTexts = {
  title: 'intro_screen_order_price_modal_tile',
  firstPayment: 'qma12_migration_intro_screen_order_recap_sim_price_content',
  payment: 'qma12_migration_intro_screen_order_recap_price_payment',
  paymentType: 'qma12_migration_intro_screen_order_recap_price_card_payment_type',
  discounted: 'qma12_migration_intro_screen_order_recap_monthly_price',
  afterwards: 'qma12_migration_intro_screen_order_recap_price_afterwards',
  details: 'qma12_migration_intro_screen_order_recap_details_SIM',
  discountDetails: 'qma12_migration_intro_screen_order_recap_details_SIM_discount',
  laterDetails: 'qma12_migration_intro_screen_order_recap_details_SIM_before_discount',
};

export type PriceTexts = typeof simTexts;

export const eSimTexts: PriceTexts = {
  ...simTexts,
  firstPayment: 'qma12_migration_intro_screen_order_recap_esim_price_content',
  details: 'qma12_migration_intro_screen_order_recap_details_eSIM',
  discountDetails: 'krtv_purchase_order_recap_payment_details_with_discount',
};

export const tvTexts: PriceTexts = {
  title: 'krtv_purchase_order_recap_price_title',
  firstPayment: 'krtv_purchase_order_recap_price_content',
  payment: 'krtv_purchase_order_recap_payment_title',
  paymentType: 'krtv_purchase_order_recap_payment_description',
  discounted: 'krtv_purchase_order_recap_payment_price_after',
  afterwards: 'krtv_purchase_order_recap_payment_price_before',
  details: 'krtv_purchase_order_recap_payment_details',
  discountDetails: 'krtv_purchase_order_recap_payment_details_with_discount',
  laterDetails: 'krtv_purchase_order_recap_payment_details_before_discount',
};

/** No discount lasts for ever, whether or not anybody tells its end. */
export const isReduced = (prices: Prices) =>
  prices.chosenProductPrice < prices.chosenProductOriginalPrice;

export const describeLaterPrice = (prices: Prices) =>
  isReduced(prices)
    ? Translator.translate('purchase_price_after_discount', [], {
        amount: crowns(prices.chosenProductOriginalPrice),
      })
    : '';

/** Whole crowns a month. */
export interface Prices {
  chosenProductPrice: number;
  chosenProductOriginalPrice: number;
  /** For how long the lower price holds, where the catalogue tells. */
  alteration?: PriceAlteration;
}

/** Some of these texts begin with a comma, end in a blank or have one before their full stop. */
const withAmount = (key: string, amount: number) =>
  Translator.translate(key, [], { amount: crowns(amount) })
    .replace(/^,| (?=\.$)/g, '')
    .trim();

/** The Czech sentences name the currency themselves. */
export const describeCredit = (key: string, credit: number, locale: string) =>
  Translator.translate(key, [], { amount: locale === 'en' ? crowns(credit) : credit });

/** For example "the first 3 months". */
export const promotionLength = (alteration?: PriceAlteration) =>
  Translator.translate('promo_unit', [], { count: alteration?.applicationDuration?.amount || 1 });

export function describePayments(prices: Prices, texts: PriceTexts) {
  const { chosenProductPrice: price, chosenProductOriginalPrice, alteration } = prices;
  if (!alteration) {
    return [withAmount(texts.details, price), describeLaterPrice(prices)].filter(Boolean);
  }
  return [
    `${withAmount(texts.discountDetails, price)} ${promotionLength(alteration)}.`,
    withAmount(texts.laterDetails, chosenProductOriginalPrice),
  ];
}

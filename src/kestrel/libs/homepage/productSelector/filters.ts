/*
 * Defines the product categories and the tests that decide whether a card passes the chosen
 * categories and the search text. A card passes when it fits at least one chosen category, and the
 * caller joins that result with the text match.
 */
import { Translator } from '@/packages/foundation/services/translator';
import type { ProductSelectorItem } from './productSelectorItem';

export interface FilterCategory {
  id: number;
  label: string;
  subscriptionTypes: readonly string[];
  /** Tells the two kinds of mobile products apart. */
  paymentType?: string;
  count: number;
}

/** Search and categories are offered for more products than this. */
export const SHOW_FILTERS_LIMIT = 11;

/**
 * The one subscription type that two categories share, so it needs the payment type as well.
 */
const MOBILE = 'GsmSubscription';

/**
 * The count starts at 0; whoever uses the config fills in the real numbers on copies.
 */
const category = (
  id: number,
  label: string,
  subscriptionTypes: string[],
  paymentType?: string,
) => ({
  id,
  label,
  subscriptionTypes,
  paymentType,
  count: 0,
});

export const DefaultFilterCategoryConfig: readonly FilterCategory[] = [
  category(1, 'dashboard_product_selector_filter_label_gsm_tariffs', [MOBILE], 'POSTPAID'),
  category(2, 'dashboard_product_selector_filter_label_prepaid_cards', [MOBILE], 'PREPAID'),
  category(3, 'dashboard_product_selector_filter_label_korimoTV', ['KrtvSubscription']),
  category(4, 'dashboard_product_selector_filter_label_broadband', [
    'FbbSubscription',
    'FmsSubscription',
  ]),
  category(5, 'dashboard_product_selector_filter_label_Bastionix', ['SecSubscription']),
  category(6, 'dashboard_product_selector_filter_label_fixed_line', ['FixSubscription']),
  category(7, 'dashboard_product_selector_filter_label_other', [
    'SohoSubscription',
    'MosSubscription',
    'SasSubscription',
    'CashRegisterSubscription',
    'FemtoSubscription',
  ]),
];

/**
 * Gives the translated label with its count, such as "Label (3)".
 */
export const transformCategoryToLabel = ({ label, count }: FilterCategory) =>
  `${Translator.translate(label)} (${count})`;

/**
 * The payment type matters for mobile products alone. A PREPAID one is in category 2 and not in 1,
 * and one with another payment type, such as DIGISUB, is in neither.
 */
export const isInCategory = (wanted: FilterCategory, subscriptionType = '', paymentType?: string) =>
  wanted.subscriptionTypes.includes(subscriptionType) &&
  (subscriptionType !== MOBILE || wanted.paymentType === paymentType);

export const filterBySubscriptionType = (
  { subscriptionType, paymentType }: ProductSelectorItem,
  selected: readonly FilterCategory[],
) =>
  selected.length === 0 ||
  selected.some((wanted) => isInCategory(wanted, subscriptionType, paymentType));

/**
 * Ignores case and looks at the title of the first detail row, the card title and the name.
 * Further detail rows are not searched.
 */
export function filterBySearchText({ header, products }: ProductSelectorItem, text: string) {
  const wanted = text.toLowerCase();
  return [products[0]?.title, header.title, header.name].some((value = '') =>
    value.toLowerCase().includes(wanted),
  );
}

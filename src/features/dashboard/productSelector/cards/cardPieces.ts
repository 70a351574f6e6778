import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { addDaysToDate, getDateWithFormat } from '@/core/language/dates';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, type PictureName } from '@/core/theme';
import { ProductSelectorStateIcons } from '@/graphql/model/productIcons';
import type { ConsumptionValues } from '@/graphql/model/usage/mapUsages';
import {
  ProductDetailType,
  type ProductAction,
  type ProductDetailRow,
  type ProductSelectorItem,
} from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import {
  getDaysText,
  getLimitedDataBody,
  isUnlimited,
  translate,
  withLabel,
} from '../../primaryTiles/model/tileTexts';
import { getTileSubject, type TileSubject } from '../../primaryTiles/tileConfig';

export interface ProductSelectorTileConfig extends TileSubject {
  item: ProductSelectorItem;
}

/** A card with what the order and the filter need to know of its product. */
export const toTileConfig = (
  subject: TileSubject,
  card: ProductSelectorItem,
): ProductSelectorTileConfig => ({
  ...getTileSubject(subject),
  item: { ...card, subscriptionType: subject.productGroup, paymentType: subject.productType },
});

export const DETAILS_BUTTON = 'product_selector_button';

export const getActionConfig = (serviceNumber?: string, activeTab?: string): ProductAction => ({
  title: DETAILS_BUTTON,
  onPress: () =>
    navigationAdapter.navigate('ProductsAndServicesScreen', {
      serviceNumber,
      ...(activeTab && { activeTab }),
    }),
});

/** What the cards of all numbers share: the header, and the way to the product. */
export const numberCard = (serviceNumber = '', title = '', image: PictureName) => ({
  serviceNumber,
  header: { title, name: krPhoneNumberFormatter(serviceNumber), image },
  action1: getActionConfig(serviceNumber),
});

const kinds = {
  data: { iconName: ProductSelectorStateIcons.Data, title: 'usage_type_data', decimals: 2 },
  voice: { iconName: ProductSelectorStateIcons.Calls, title: 'usage_type_voice', decimals: 0 },
  roaming: {
    iconName: ProductSelectorStateIcons.Data,
    title: 'product_selector_roaming_data',
    decimals: 2,
  },
};

type Kind = keyof typeof kinds;

export const unlimitedRow = (kind: Kind): ProductDetailRow => ({
  type: ProductDetailType.NORMAL,
  iconName: kinds[kind].iconName,
  title: translate(kinds[kind].title),
  detail: translate('product_unlimited'),
  usage: 100,
  color: Colors.darkGreen,
});

/** The row of an allowance; none for one that the product does not have. */
export function usageRows(kind: Kind, usage?: ConsumptionValues): ProductDetailRow[] {
  if (!usage) return [];
  if (isUnlimited(usage.total)) return [unlimitedRow(kind)];
  return [
    {
      ...unlimitedRow(kind),
      detail: getLimitedDataBody(usage.remaining, usage.total, kinds[kind].decimals),
      usage: usage.remainingInPercentage,
      color: Colors.krRed,
    },
  ];
}

/** The state of a service. The title is translated here, since the search reads it. */
export const serviceRow = (
  iconName: ProductDetailRow['iconName'],
  title: string,
  row: Partial<ProductDetailRow>,
): ProductDetailRow => ({
  type: ProductDetailType.SERVICE,
  iconName,
  title: title && translate(title),
  ...row,
});

export const getExpiryText = (days?: number) =>
  withLabel('product_selector_expiration', getDaysText(days));

/** Empty without a date. */
export const getDayText = (date?: string, daysLater = 0) =>
  date ? getDateWithFormat(addDaysToDate(date, daysLater), 'day_of_month') : '';

/** So long may a payment that has failed be made up for. */
export const DAYS_TO_PAY = 3;

export const getPayByText = (date: string | undefined, daysLater: number) =>
  withLabel('product_selector_payment_failed_footer', getDayText(date, daysLater));

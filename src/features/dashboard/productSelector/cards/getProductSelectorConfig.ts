/*
 * Turns the input of one product into a selector card by looking up its status in a table of
 * builders. A builder takes the whole input and gives the rows of the card, often with a footer
 * message; `card` joins one function for the rows with an optional one for the footer. The
 * exported function then adds the number, title and header image and hands everything to
 * `toTileConfig`. No state is kept here, and texts are translated when a builder runs, not when
 * the module loads.
 */
import { formatUnitOfMeasurement, type FormattedValue } from '@/core/format/quantity';
import { translateUnit, UsageTypeUnits } from '@/core/format/units';
import { dateExpireIn } from '@/core/language/clock';
import { getRemainingDays } from '@/core/language/dates';
import type { PictureName } from '@/core/theme';
import {
  ProductSelectorProductIcons,
  ProductSelectorStateIcons,
} from '@/graphql/model/productIcons';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import type { ProductSelectorItem } from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import type { PrimaryTileInputConfig } from '../../primaryTiles/model/tileInput';
import {
  getCreditExpirationText,
  getCreditText,
  isUnlimited,
  translate,
  withLabel,
} from '../../primaryTiles/model/tileTexts';
import {
  getActionConfig,
  getExpiryText,
  numberCard,
  serviceRow,
  toTileConfig,
  unlimitedRow,
  usageRows,
} from './cardPieces';
import { getKRTVTarvoProductSelectorDetails } from './getKRTVTarvoProductSelectorConfig';

type Input = PrimaryTileInputConfig;
/**
 * The part of a card that depends on the status; the shared header is added later by
 * `getProductSelectorConfig`.
 */
type Card = Pick<
  ProductSelectorItem,
  'action1' | 'products' | 'resetMessage' | 'showStatusIcon'
> & {
  /**
   * Left out by builders whose card is headed by the product name, which is then filled in as the
   * default.
   */
  title?: string;
};

const ROAMING_TAB = '1';

/**
 * Statuses outside this map, apart from those that start with PAYG, end up with 'icDevice'.
 */
const images: Partial<Record<string, PictureName>> = {
  [ProductExtendedStatus.BASTIONIX]: ProductSelectorProductIcons.Bastionix,
  [ProductExtendedStatus.ACTIVE_FIXED_INTERNET]: ProductSelectorProductIcons.FixedInternet,
  [ProductExtendedStatus.KRTV_SUBSCRIPTION]: ProductSelectorProductIcons.KRTVTarvo,
  [ProductExtendedStatus.FIXED_LINE]: ProductSelectorProductIcons.FixedLine,
};

/**
 * The prefix is tested before the map, so PAYG_LOW_CREDIT gets the general product icon without an
 * entry of its own. A missing status is treated as an empty one and falls through to the map
 * lookup.
 */
export const getHeaderImage = (status = '') =>
  status.startsWith('PAYG') ? ProductSelectorProductIcons.Product : (images[status] ?? 'icDevice');

const data = (input: Input) => usageRows('data', input.consumptionData);
const roaming = (input: Input) => usageRows('roaming', input.consumptionRoaming);
/**
 * The order of the spreads is the order of the rows on the card: data first, then voice.
 */
const dataAndVoice = (input: Input) => [
  ...data(input),
  ...usageRows('voice', input.consumptionVoice),
];

/**
 * Without an end date the message stays empty, and neither the days nor the text are worked out.
 */
const expiry = ({ endDateTime }: Input) => ({
  resetMessage: endDateTime && getExpiryText(getRemainingDays(endDateTime)),
});
const credit = (input: Input) => ({ resetMessage: getCreditText(input) });
/**
 * The outer call fixes the key, the inner one translates it. `lowData` and `lowCredit` are made at
 * load time, so translating in the outer call would freeze their text in the language of that
 * moment.
 */
const notice = (key: string) => () => ({ resetMessage: translate(key), showStatusIcon: true });
const lowData = notice('product_selector_low_data');
const lowCredit = notice('low_credit_title');

/**
 * The footer is spread over the rows, so a field it returns wins. Without a footer function the
 * spread adds nothing and the card has no reset message.
 */
const card =
  (rows: (input: Input) => Card['products'], footer?: (input: Input) => Partial<Card>) =>
  (input: Input): Card => ({ products: rows(input), ...footer?.(input) });

/**
 * Wraps a finished builder and sets `action1` after its fields, so the roaming action replaces one
 * the inner builder may have set.
 */
const abroad = (build: (input: Input) => Card) => (input: Input) => ({
  ...build(input),
  action1: getActionConfig(input.serviceNumber, ROAMING_TAB),
});

/**
 * Takes its three keys now and gives back a function without parameters, which still fits the
 * `rows` argument of `card`. The single row is marked as not connected, since there is no usage to
 * show.
 */
const noData = (title: string, detail: string, balance: string) => () => [
  serviceRow(ProductSelectorStateIcons.Data, title, { detail, balance, isConnected: false }),
];

/**
 * The text shows the formatted value, while the unit is translated from the plain number.
 */
const minutes = ({ value, numberValue }: FormattedValue) =>
  `${value} ${translateUnit(UsageTypeUnits.Minutes, numberValue)}`;

/**
 * Starts from the ordinary voice rows and replaces their icon and title. The detail is replaced
 * too, but just when the remaining and total amounts are both known and the total is limited;
 * otherwise the one from `usageRows` stays. With 150 of 200 minutes left, it reads as the text for
 * 150, the translated body, then the text for 200.
 */
const freeMinutes = ({ consumptionVoice: voice }: Input) =>
  usageRows('voice', voice).map((row) => ({
    ...row,
    iconName: ProductSelectorStateIcons.CallLog,
    title: translate('product_selector_fixed_line_title'),
    ...(voice?.remaining &&
      voice.total &&
      !isUnlimited(voice.total) && {
        detail: `${minutes(voice.remaining)} ${translate('product_selector_fixed_line_body')} ${minutes(voice.total)}`,
      }),
  }));

/**
 * A status without an entry gets no card, so a new status has to be added here before its product
 * can show up through this table.
 */
const builders: Partial<Record<string, (input: Input) => Card>> = {
  [ProductExtendedStatus.PAYM_UNLIMITED_DATA]: card(
    () => [unlimitedRow('data'), unlimitedRow('voice')],
    expiry,
  ),
  [ProductExtendedStatus.PAYM_LIMITED_DATA]: card(dataAndVoice, expiry),
  [ProductExtendedStatus.PAYM_LOW_DATA]: card(dataAndVoice, lowData),
  [ProductExtendedStatus.PAYM_ACTIVE_SPEED_BOOSTER]: card(dataAndVoice, expiry),
  [ProductExtendedStatus.PAYM_ROAMING]: card(roaming, expiry),
  [ProductExtendedStatus.PAYM_ROAMING_LOW_DATA]: card(roaming, lowData),

  [ProductExtendedStatus.KR_TARVO_ROAMING]: abroad(card(roaming, expiry)),
  [ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA]: abroad(card(roaming, lowData)),
  [ProductExtendedStatus.KR_TARVO_ROAMING_NO_DATA]: abroad(
    card(
      noData(
        'product_selector_roaming_data',
        'product_selector_roaming_no_data_title',
        'product_selector_roaming_no_data_message',
      ),
    ),
  ),

  [ProductExtendedStatus.PAYG_LIMITED_DATA]: card(data, credit),
  [ProductExtendedStatus.PAYG_LOW_CREDIT]: card(data, lowCredit),
  [ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION]: card(data, (input) => ({
    resetMessage: getCreditExpirationText(input),
    showStatusIcon: true,
  })),
  [ProductExtendedStatus.PAYG_NO_DATA]: card(
    noData(
      'usage_type_data',
      'product_selector_no_data_footer',
      'product_selector_no_data_details',
    ),
  ),
  [ProductExtendedStatus.PAYG_ROAMING]: card(roaming, credit),
  [ProductExtendedStatus.PAYG_ROAMING_LOW_CREDIT]: card(roaming, lowCredit),
  [ProductExtendedStatus.PAYG30_ACTIVE_BENEFIT]: card(
    data,
    notice('product_selector_active_benefit'),
  ),
  [ProductExtendedStatus.PAYG30_NOT_ACTIVE_BENEFIT]: card(
    noData(
      'usage_type_data',
      'product_selector_payg30_not_active_benefit_details',
      'product_selector_payg30_not_active_benefit_footer',
    ),
  ),

  [ProductExtendedStatus.FMS_LIMITED_DATA]: card(data, expiry),
  [ProductExtendedStatus.FMS_LOW_DATA]: card(data, lowData),
  [ProductExtendedStatus.BASTIONIX]: card(() => [
    serviceRow(ProductSelectorStateIcons.Bastionix, 'product_selector_bastionix_title', {
      detail: 'product_selector_bastionix_details',
      balance: 'product_selector_bastionix_footer',
    }),
  ]),
  [ProductExtendedStatus.FIXED_LINE]: card(freeMinutes, ({ endDateTime }) => ({
    resetMessage: endDateTime && getExpiryText(dateExpireIn(endDateTime)?.days),
  })),
  // Written without `card` because it sets a title as well, which then takes the place of the
  // product name.
  [ProductExtendedStatus.KRTV_SUBSCRIPTION]: ({ channels }) => ({
    title: 'krtv_primary_tile_header',
    products: [
      serviceRow(ProductSelectorStateIcons.KRTVTarvo, 'krtv_primary_tile_header', {
        detail: getKRTVTarvoProductSelectorDetails(channels),
        balance: 'primary_tile_krtv_active_footer',
      }),
    ],
  }),
  // The header carries a general title here and the product name moves to the row, where a missing
  // name becomes an empty text.
  [ProductExtendedStatus.ACTIVE_FIXED_INTERNET]: ({ productName = '', downloadSpeed }) => ({
    title: translate('product_selector_active_internet_title'),
    products: [
      serviceRow(ProductSelectorStateIcons.InternetTarvo, productName, {
        detail: withLabel(
          'primary_tile_fixed_internet_body',
          formatUnitOfMeasurement(downloadSpeed),
        ),
        balance: 'product_selector_active_internet_footer',
      }),
    ],
  }),
};

/** The card of a prepaid or postpaid product; nothing for a status that has none. */
export function getProductSelectorConfig(input: Input) {
  // The optional call turns a failed lookup into undefined instead of an exception, and callers
  // drop the product from their list on that result.
  const built = builders[input.status ?? '']?.(input);
  if (!built) return undefined;
  // The default applies to an undefined title only, so an empty one would be kept. Taking `title`
  // out also keeps it from being spread into the card as a field of its own.
  const { title = input.productName, ...content } = built;
  // The builder's fields are spread last, so they win over those of `numberCard` where both set
  // the same one.
  return toTileConfig(input, {
    ...numberCard(input.serviceNumber, title, getHeaderImage(input.status)),
    ...content,
  });
}

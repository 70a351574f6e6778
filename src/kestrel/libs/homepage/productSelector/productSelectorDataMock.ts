/*
 * Builds sample cards and categories for the product selector. Three small builders supply the
 * fields that cards have in common: `allowance` and `service` each make one detail row, and
 * `entry` wraps such rows in a card with a header and a button. The types and payment types match
 * those in the default categories where a card is meant to be found by a chip.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, type PictureName } from '@/core/theme';
import { DefaultFilterCategoryConfig } from './filters';
import {
  ProductDetailType,
  type ProductDetailRow,
  type ProductSelectorItem,
} from './productSelectorItem';

/**
 * The last argument is the percent that is left, and it has to agree with the text by hand: 5 GB
 * of 20 GB is 25.
 */
const allowance = (iconName: PictureName, title: string, detail: string, usage: number) => ({
  type: ProductDetailType.NORMAL,
  color: Colors.krRed,
  iconName,
  title,
  detail,
  usage,
});

/**
 * A service has no percentage to draw, so it carries a text in `balance` instead.
 */
const service = (iconName: PictureName, title: string, detail: string, balance: string) => ({
  type: ProductDetailType.SERVICE,
  iconName,
  title,
  detail,
  balance,
});

/**
 * The second tuple may be shorter than two or empty. The missing parts become undefined, as for
 * the last entry, which has no subscription type and so fits no category.
 */
const entry = (
  [title, name, image]: [string, string, PictureName],
  [subscriptionType, paymentType]: string[],
  products: ProductDetailRow[],
  resetMessage?: string,
): ProductSelectorItem => ({
  header: { title, name, image },
  action1: {
    title: 'product_selector_button',
    // Wrapped in a function so that the adapter is reached on the press and not while the module
    // loads.
    onPress: () => navigationAdapter.navigate('ProductsAndServicesScreen'),
  },
  subscriptionType,
  paymentType,
  products,
  resetMessage,
});

/** One entry of each kind, to try the selector without an account. */
export const productSelectorDataMock = [
  entry(
    ['Your subscription', 'Waiting', 'icPhone'],
    ['GsmSubscription', 'DIGISUB'],
    [
      {
        ...service('icPaymentCvv', 'Payment', 'Waiting for activation', 'Activate the eSIM'),
        isConnected: false,
      },
    ],
  ),
  entry(
    ['Korimo Plus', '609 000 001', 'icDevice'],
    ['GsmSubscription', 'POSTPAID'],
    [
      allowance('icData', 'Data', '5 GB of 20 GB', 25),
      allowance('icCalls', 'Calls', '90 min of 100 min', 90),
    ],
  ),
  entry(
    ['Korimo Card', '609 000 002', 'icExisting_product'],
    ['GsmSubscription', 'PREPAID'],
    [allowance('icData', 'Data', '1 GB of 2 GB', 50)],
    'Credit 150 CZK',
  ),
  entry(
    ['Korimo TV', '80000003', 'icTvVtSystem'],
    ['KrtvSubscription'],
    [service('icTvVtSystem', 'Korimo TV', '125 channels', '2 connected devices')],
  ),
  entry(
    ['Fixed internet', '50000004', 'fixedBroadband'],
    ['FbbSubscription'],
    [service('icWifiGoodSystem', 'Internet 500', 'Speed 500 Mb/s', 'No outage')],
  ),
  entry(
    ['Wireless connection', '609 000 005', 'icDevice'],
    ['FmsSubscription'],
    [allowance('icData', 'Data', '62 GB of 100 GB', 62)],
  ),
  entry(
    ['Bastionix', '90000006', 'icWebProtectionShieldWithStrip'],
    ['SecSubscription'],
    [service('icWebProtectionFamily', 'Secure connection', 'We protect your devices', 'Active')],
  ),
  entry(
    ['Fixed line', '566000007', 'icCallLogSystem'],
    ['FixSubscription'],
    [allowance('icCallLogSystem', 'Free minutes', '30 min of 60 min', 50)],
  ),
  entry(
    ['Another service', '10000008', 'icDevice'],
    [],
    [{ type: ProductDetailType.MESSAGE, detail: 'Nothing to report' }],
  ),
];

/**
 * The default counts are 0, which would hide each chip, so they are raised to 1 on copies and the
 * shared config stays unchanged. There are only nine entries, so `productCount` must be given as
 * 12 or more to see the filters.
 */
export const productSelectorFilterCategoriesMock = DefaultFilterCategoryConfig.map((category) => ({
  ...category,
  count: 1,
}));

/*
 * Turns the customer's products into the data the tray draws: two buttons, each with a sub-tray of
 * cards. A product's subscription name is looked up in SubscriptionTypeConfig, which supplies the
 * icon, a fallback title and the category. The cards are then given out twice, as one flat row and
 * as groups by category, with a flag that tells whether there are enough products for the expanded
 * form. Account cards come ready-made from the caller and are passed through.
 */
import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { Metrics } from '@/core/theme';
import { getSubscriptionName } from '@/graphql/model/product';
import type { BilledProduct } from '@/graphql/model/productsByBilling';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import {
  SubscriptionTypeConfig,
  TrayItemCategoryEnum,
  type SubscriptionTypeEntry,
} from '@/graphql/model/subscriptionTypeConfig';
import { EXPANDED_TRAY_HEIGHT } from '@/packages/tray/layout';
import type { CategoryGroup, TrayCard, TrayData } from '@/packages/tray/types';

/**
 * These ids tie a button to its behaviour: the press handlers and the retry callback compare
 * against them.
 */
export enum TrayButtonId {
  MyService = 'my_service',
  Account = 'account',
}

export type TrayProduct = BilledProduct & { id?: string | null; name?: string | null };

/**
 * The order written here is the order of the groups in the expanded tray. The keys are compared
 * with the trayItemCategory of each kind.
 */
const categories = {
  [TrayItemCategoryEnum.All]: { id: 1, name: 'tray_asset_group_title_all' },
  [TrayItemCategoryEnum.Phone]: { id: 2, name: 'tray_asset_group_title_phone' },
  [TrayItemCategoryEnum.Internet]: { id: 3, name: 'tray_asset_group_title_internet' },
  [TrayItemCategoryEnum.Krtv]: { id: 4, name: 'dashboard_service_krtv_name' },
  [TrayItemCategoryEnum.Other]: { id: 5, name: 'tray_asset_group_title_other' },
};

/**
 * Six products still fit the row; the seventh switches to the expanded tray and its card size.
 */
const MOST_PRODUCTS_IN_A_ROW = 6;

/**
 * Both buttons spread this, so they share the one empty array; replace it, as getTrayData does,
 * and never push to it.
 */
const emptySubTray = { subTrayDesc: 'sub_tray_select_one', isLoading: false, subTrayItems: [] };

/**
 * The fixed part of both buttons. TrayController recognises the account sub-tray by the title
 * given here.
 */
export const TrayButtonsConfig = {
  optionalItems: [],
  account: {
    title: 'tray_accounts_section_title',
    subTrayID: TrayButtonId.Account,
    icon: 'icAdmin',
    subTray: { ...emptySubTray, subTrayTitle: 'sub_tray_accounts_section_title' },
  },
  products: {
    title: 'tray_my_products_section_title',
    subTrayID: TrayButtonId.MyService,
    icon: 'icPaymentPng',
    subTray: { ...emptySubTray, subTrayTitle: 'sub_tray_my_products_title' },
  },
} satisfies TrayData;

/**
 * The whole product travels along as itemExtraData, from which the press handler later takes its
 * id. An empty name counts as missing, so the kind's title key is used instead.
 */
const assetAdapter = (
  product: TrayProduct,
  { icon, titleKey = '' }: SubscriptionTypeEntry,
  isExpanded: boolean,
): TrayCard<TrayProduct> => ({
  itemExtraData: product,
  itemTitle: product.name || titleKey,
  itemSubTitle: krPhoneNumberFormatter(getSubscriberNumber(product.relatedParty)),
  itemImage: icon,
  containerViewStyle: Metrics.trayCard[isExpanded ? 'expandedTray' : 'notExpandedTray'],
});

/** The cards of the products whose kind is known, in one row and by category. */
export function mapProductDetailsToSubAndExpandedTrayItems(products: readonly TrayProduct[]) {
  // Counts all products, also those of unknown kind, as getTrayData does for
  // isExpandedTrayEnabled. The two must agree, or the cards would be sized for the other layout.
  const isExpanded = products.length > MOST_PRODUCTS_IN_A_ROW;
  // Returning an empty array from flatMap drops a product of unknown kind, while the others keep
  // their kind beside the card for the grouping below.
  const known = products.flatMap((product) => {
    const kind = SubscriptionTypeConfig[getSubscriptionName(product) ?? ''];
    return kind ? [{ kind, card: assetAdapter(product, kind, isExpanded) }] : [];
  });
  const groups = Object.entries(categories).map(([category, group]): CategoryGroup => ({
    ...group,
    products: known
      .filter(({ kind }) => kind.trayItemCategory === category)
      .map(({ card }) => card),
  }));
  // Both lists hold the same card objects. Categories without a product are left out, so no empty
  // heading is handed to the tray.
  return {
    subTrayItems: known.map(({ card }) => card),
    expandedTrayItems: groups.filter((group) => group.products.length > 0),
  };
}

interface TraySources {
  subtrayAccountJson: { items: TrayCard[]; isLoading: boolean };
  productsDetails?: readonly TrayProduct[];
}

/** The two buttons of the tray with what their sub-trays hold. */
export function getTrayData({ subtrayAccountJson, productsDetails = [] }: TraySources) {
  // The constant is copied level by level and stays unchanged, so each call starts from the same
  // empty sub-trays.
  const { account, products } = TrayButtonsConfig;
  const { items: subTrayItems, isLoading } = subtrayAccountJson;
  return {
    ...TrayButtonsConfig,
    account: { ...account, subTray: { ...account.subTray, subTrayItems, isLoading } },
    products: {
      ...products,
      subTray: {
        ...products.subTray,
        ...mapProductDetailsToSubAndExpandedTrayItems(productsDetails),
        isExpandedTrayEnabled: productsDetails.length > MOST_PRODUCTS_IN_A_ROW,
        expandedTrayHeight: EXPANDED_TRAY_HEIGHT,
        getCategoryName: ({ name }: CategoryGroup) => name,
      },
    },
  } satisfies TrayData;
}

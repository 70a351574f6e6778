/*
 * Chooses the card for a product of the account. A product whose status has been worked out is
 * first tried against the cards by status; if none fits, it gets a plain card from its group,
 * name, number and voice allowance, unless it is a digital subscription. A product known only from
 * the account's list goes straight to the plain card.
 */
import { getTmf637ProductNameFromCharacteristic } from '@/graphql/model/businessProducts';
import { getProductGroup } from '@/graphql/model/product';
import { ProductSelectorProductIcons } from '@/graphql/model/productIcons';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import { isOutOfService } from '@/graphql/model/productStatus/productExtendedStatus';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { getSubscriberNumber } from '@/graphql/model/relatedParties';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { CardTypeConfig } from '../../primaryTiles/business/cardTypeConfig';
import { createPrimaryTileInputConfig, type TileSource } from '../../primaryTiles/model/tileInput';
import type { ProductWithStatus } from '../../primaryTiles/sources/useProductsExtended';
import { numberCard, serviceRow, toTileConfig, usageRows } from './cardPieces';
import { getProductSelectorConfig } from './getProductSelectorConfig';

/**
 * A group that is not listed here gets the general device image in `getPlainCard`.
 */
const images = {
  [SubscriptionType.FbbSubscription]: ProductSelectorProductIcons.FixedInternet,
  [SubscriptionType.KrtvSubscription]: ProductSelectorProductIcons.KRTVTarvo,
  [SubscriptionType.FixSubscription]: ProductSelectorProductIcons.FixedLine,
  [SubscriptionType.SecSubscription]: ProductSelectorProductIcons.Bastionix,
};

/**
 * An outage goes before the status: a product that is active but down is shown as not connected,
 * with the outage texts.
 */
function describeState(status: string | null | undefined, isDown: boolean) {
  if (isDown) {
    return {
      detail: 'product_selector_outage_details',
      balance: 'product_selector_outage_footer',
      isConnected: false,
    };
  }
  // Any status other than `active` reads as inactive. Without a status there is no detail at all,
  // since a product of unknown state should not be called inactive.
  const isConnected = status === TMF637ProductStatusType.active;
  const detail = isConnected ? 'business_dashboard_active' : 'business_dashboard_inactive';
  return { detail: status ? detail : undefined, showStatusIcon: false };
}

/** For a product that no status describes: its name, its number and what else is known. */
function getPlainCard(product: TileSource, isDown = false) {
  const { productGroup, productInfo, serviceNumber, usages } = product;
  const kind = productGroup && CardTypeConfig[productGroup];
  // Also stands in for the product name below, where `||` makes an empty name count as a missing
  // one.
  const title = kind?.subscriptionTypeText ?? 'my_service';
  // Empty for a product without a voice allowance, so the card then has only its service row.
  const allowances = usageRows('voice', usages?.voice);
  const card = numberCard(
    serviceNumber,
    productInfo?.productName || title,
    images[productGroup as keyof typeof images] ?? 'icDevice',
  );
  return toTileConfig(product, {
    ...card,
    // A product is opened by its number.
    action1: serviceNumber ? card.action1 : undefined,
    products: [
      serviceRow(kind?.icon, title, describeState(productInfo?.status, isDown)),
      ...allowances,
    ],
  });
}

/** A digital subscription has a card of its own as long as it is not roaming. */
export const getProductCard = (product: ProductWithStatus) =>
  getProductSelectorConfig(createPrimaryTileInputConfig(product)) ??
  (product.productType === ProductTypes.DIGISUB
    ? undefined
    : getPlainCard(product, isOutOfService(product)));

/** For a product of which no more is known than the account's list says. */
export const getListedProductCard = (product: SubscriberProduct) =>
  getPlainCard({
    serviceNumber: getSubscriberNumber(product.relatedParty),
    productGroup: getProductGroup(product),
    productInfo: {
      status: product.status,
      productName: getTmf637ProductNameFromCharacteristic(product),
    },
  });

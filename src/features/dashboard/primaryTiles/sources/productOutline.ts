import { weakMapMemoize } from '@reduxjs/toolkit';

import { Roles } from '@/core/session/userModel';
import {
  getProductTypeByBillingAccount,
  type BillingAccountRecord,
} from '@/graphql/model/billingAccount';
import { getTmf637ProductNameFromCharacteristic } from '@/graphql/model/businessProducts';
import { getProductGroup } from '@/graphql/model/product';
import type {
  ExtendedProduct,
  SubscriberProduct,
} from '@/graphql/model/productStatus/extendedProduct';
import { ProductExtendedStatus } from '@/graphql/model/productStatus/extendedStatus';
import { getProductExtendedStatus } from '@/graphql/model/productStatus/productExtendedStatus';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { findRelatedPartyId, getSubscriberNumber } from '@/graphql/model/relatedParties';
import type { TileSubject } from '../tileConfig';

/** What the list of an account tells of a product, without its usage and outages. */
export interface ProductOutline extends TileSubject {
  product: SubscriberProduct;
  productName: string;
}

/** The status that such a product has on an ordinary day, which gives it its place. */
function getUsualStatus(product: ExtendedProduct) {
  if (product.productType === ProductTypes.POSTPAID) {
    if (product.productGroup === SubscriptionType.GsmSubscription) {
      return ProductExtendedStatus.PAYM_LIMITED_DATA;
    }
    if (product.productGroup === SubscriptionType.FmsSubscription) {
      return ProductExtendedStatus.FMS_LIMITED_DATA;
    }
  }
  return getProductExtendedStatus(product);
}

/** Leaves out the kinds of products that never have a tile. All readers share one result. */
export const outlineProducts = weakMapMemoize(
  (
    products: readonly SubscriberProduct[],
    billingAccounts: readonly BillingAccountRecord[],
  ): ProductOutline[] => {
    const types = new Map(
      billingAccounts.map((account) => [account.id, getProductTypeByBillingAccount(account)]),
    );
    return products.flatMap((product) => {
      const baNumber = findRelatedPartyId(product.relatedParty, Roles.BILLING_ACCOUNT);
      const serviceNumber = getSubscriberNumber(product.relatedParty);
      const productGroup = getProductGroup(product);
      const productType = types.get(baNumber);
      const status = getUsualStatus({ productGroup, productType, productInfo: product });
      if (!status || !serviceNumber) return [];
      const productName = getTmf637ProductNameFromCharacteristic(product);
      return { product, productName, status, baNumber, serviceNumber, productGroup, productType };
    });
  },
);

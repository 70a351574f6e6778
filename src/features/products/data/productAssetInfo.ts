import type { Quantity } from '@/core/format/quantity';
import type { ProductTypes } from '@/graphql/model/productTypes';
import type { Buckets } from '@/graphql/model/usage/buckets';
import type { USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import type { Product } from '@/graphql/products/products';

export enum ProductPaymentType {
  POSTPAID = 'Postpaid',
  PREPAID = 'Prepaid',
}

export type SubProduct = NonNullable<Product['product']>[number];

type UsagePrices = Partial<Record<USAGE_GROUP, Quantity>>;

export interface ProductConsumptionData {
  subscriptionType?: string;
  paymentType?: string;
  productType?: ProductTypes;
  /** Those of a TV. */
  addons?: SubProduct[];
  consumptionBuckets?: Buckets;
  /** Crowns: the credit of a prepaid card, of anything else what it costs. */
  productPrice?: number;
  remainingCredit: number;
  /** Until the end of the billing period. */
  remainingDays: number;
  billingPeriod?: string;
  productDetails: {
    /** As the operator names it, or a catalogue key. */
    name?: string;
    description?: string;
    isProductActive: boolean;
  };
  /** Of one unit beyond the free ones. */
  usagePrices?: UsagePrices;
  broadbandSpeed?: { download?: Quantity; upload?: Quantity; fairUsagePolicy?: Quantity };
}

/** All that the detail of a product shows. */
export interface ProductAssetInfo {
  serviceNumber: string;
  productConsumptionData?: ProductConsumptionData;
  isSuccess: boolean;
  isError: boolean;
  isLoading: boolean;
  isFetching: boolean;
  /** When the operator told the amounts, in milliseconds since 1970. */
  lastUpdatedAt: number;
  onReloadData: () => void;
}

export interface ProductTabProps {
  productAssetInfo: ProductAssetInfo;
}

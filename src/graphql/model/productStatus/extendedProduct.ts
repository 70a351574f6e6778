/*
 * Gathers separate answers about one product, namely its details, usage, billing account and
 * outages, into a single record. `mapProductExtended` finds the tariff in force among the
 * sub-products and hands it with the whole product to `mapProductInfo`, while other mappers supply
 * the group, type and usages. Every answer is optional, and nothing is fetched or kept here.
 */
import type { Quantity } from '@/core/format/quantity';
import type { Maybe } from '../../generated/schema';
import type { UsageConsumptionAnswer } from '../../usage/usageConsumption';
import { mapProductType, type BillingAccountRecord } from '../billingAccount';
import { getTmf637ProductNameFromCharacteristic } from '../businessProducts';
import type { Characteristics, WithCharacteristics } from '../characteristics';
import { TariffIds } from '../offeringCharacteristics';
import { getCurrentTariff, mapProductGroup } from '../product';
import {
  findProductCharacteristicQuantityByID,
  type IdentifiedCharacteristic,
} from '../productQuantities';
import type { ProductTypes, SubscriptionType } from '../productTypes';
import type { WithRelatedParties } from '../relatedParties';
import { mapUsages, type UsageSummary } from '../usage/mapUsages';
import { getUsageRecord } from '../usage/usageRecord';

/** What the lists of an account say of a product. */
export interface SubscriberProduct extends WithCharacteristics, WithRelatedParties {
  status: Maybe<string>;
}

/**
 * A sub-product. Its characteristics carry ids, which the speed and the channels are looked up by.
 */
interface ProductPart {
  status: Maybe<string>;
  productOffering: Maybe<{ id: Maybe<string>; name: Maybe<string> }>;
  productCharacteristic: Maybe<readonly IdentifiedCharacteristic[]>;
}

export interface WholeProduct extends WithCharacteristics {
  status: Maybe<string>;
  product: Maybe<readonly ProductPart[]>;
}

/**
 * Passed through as it came, so null and undefined stay distinct for the reader.
 */
type Outages = readonly { characteristic: Maybe<Characteristics> }[] | null;

export interface ProductInfo {
  status?: string | null;
  productName?: string;
  downloadSpeed?: Quantity;
  /** Of a TV tariff. */
  channels?: string;
}

/** A product with all that decides its status. */
export interface ExtendedProduct {
  baNumber?: string;
  serviceNumber?: string;
  productGroup?: SubscriptionType;
  productType?: ProductTypes;
  usages?: Partial<UsageSummary>;
  productInfo?: ProductInfo;
  outages?: Outages;
}

/**
 * The status comes from the whole product, not from its tariff. The name falls back to the
 * characteristics also when the offering's name is an empty string, hence `||` and not `??`. The
 * speed is the download one, as no kind is passed, and it is undefined without a tariff.
 */
export const mapProductInfo = ({
  lvl1Product,
  lvl2Product,
}: {
  lvl1Product?: WholeProduct;
  /**
   * The tariff in force; undefined when no sub-product has the offering id that the whole product
   * names.
   */
  lvl2Product?: ProductPart;
}): ProductInfo => ({
  status: lvl1Product?.status,
  productName:
    lvl2Product?.productOffering?.name || getTmf637ProductNameFromCharacteristic(lvl1Product),
  downloadSpeed: findProductCharacteristicQuantityByID(lvl2Product?.productCharacteristic),
  channels:
    lvl2Product?.productCharacteristic?.find(({ id }) => id === TariffIds.SUB_TITLE)?.value ??
    undefined,
});

/**
 * Any of these may be undefined, for instance before its answer has come.
 */
interface ProductAnswers {
  baNumber?: string;
  serviceNumber?: string;
  billingAccount?: BillingAccountRecord;
  subscriberProduct?: WholeProduct;
  subscriberUsage?: UsageConsumptionAnswer;
  outages?: Outages;
}

/**
 * Missing numbers become empty strings, whereas the group stays undefined unless the subscription
 * type is a known one.
 */
export function mapProductExtended({
  baNumber = '',
  serviceNumber = '',
  billingAccount,
  subscriberProduct,
  subscriberUsage,
  outages,
}: ProductAnswers): ExtendedProduct {
  // Without a usage record the mapper below gets an empty list of buckets, so `usages` is still
  // mapped.
  const consumption = getUsageRecord(subscriberUsage);
  return {
    baNumber,
    serviceNumber,
    outages,
    productGroup: mapProductGroup({ product: subscriberProduct }).groupType,
    productType: mapProductType({ billingAccount }).productType,
    usages: mapUsages({ buckets: consumption?.bucketRefOrValue ?? [] }),
    productInfo: mapProductInfo({
      lvl1Product: subscriberProduct,
      lvl2Product: getCurrentTariff(subscriberProduct),
    }),
  };
}

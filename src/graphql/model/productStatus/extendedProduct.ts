import type { Quantity } from '@/core/format/quantity';
import type { Reference } from '../../generated/schema';
import type { UsageConsumptionAnswer } from '../../usage/usageConsumption';
import { mapProductType, type BillingAccountRecord } from '../billingAccount';
import { getTmf637ProductNameFromCharacteristic } from '../businessProducts';
import type { Characteristics, WithCharacteristics } from '../characteristics';
import { TariffIds } from '../offeringCharacteristics';
import { getCurrentTariff, mapProductGroup, type ProductRecord } from '../product';
import { findProductCharacteristicQuantityByID } from '../productQuantities';
import type { ProductTypes, SubscriptionType } from '../productTypes';
import { mapUsages, type UsageSummary } from '../usage/mapUsages';
import { getUsageRecord } from '../usage/usageRecord';

export type SubscriberProduct = ProductRecord & { status?: string | null };
type Outages = readonly { characteristic?: Characteristics }[] | null;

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

export const mapProductInfo = ({
  lvl1Product,
  lvl2Product,
}: {
  lvl1Product?: SubscriberProduct;
  lvl2Product?: WithCharacteristics & { productOffering?: Reference | null };
}): ProductInfo => ({
  status: lvl1Product?.status,
  productName:
    lvl2Product?.productOffering?.name || getTmf637ProductNameFromCharacteristic(lvl1Product),
  downloadSpeed: findProductCharacteristicQuantityByID(lvl2Product?.productCharacteristic),
  channels:
    lvl2Product?.productCharacteristic?.find(({ id }) => id === TariffIds.SUB_TITLE)?.value ??
    undefined,
});

interface ProductAnswers {
  baNumber?: string;
  serviceNumber?: string;
  billingAccount?: BillingAccountRecord;
  subscriberProduct?: SubscriberProduct;
  subscriberUsage?: UsageConsumptionAnswer;
  outages?: Outages;
}

export function mapProductExtended({
  baNumber = '',
  serviceNumber = '',
  billingAccount,
  subscriberProduct,
  subscriberUsage,
  outages,
}: ProductAnswers): ExtendedProduct {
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

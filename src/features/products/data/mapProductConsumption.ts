/*
 * Builds the same set of product figures from two kinds of source. An ordinary product is read
 * from its characteristics, its current tariff and its usage buckets, and its payment type decides
 * which bucket supplies the price. A digital subscription is read from its own records, with one
 * branch for TV and one for everything else. What the sources lack mostly stays undefined or NaN,
 * so readers must expect both.
 */
import { getRemainingDays } from '@/core/language/dates';
import {
  CharacteristicsNames,
  ProductCharacteristicsEnum,
  readCharacteristic,
} from '@/graphql/model/characteristics';
import { getCurrentTariff, getSubscriptionName } from '@/graphql/model/product';
import {
  findProductCharacteristicQuantityByID,
  getFairUsagePolicy,
  PRODUCT_CHARACTERISTICS,
} from '@/graphql/model/productQuantities';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { Status } from '@/graphql/model/subscription/status';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';
import { KRTVTarvoProductStatus } from '@/graphql/model/tvSubscription/status';
import { getBucketByType, type Buckets } from '@/graphql/model/usage/buckets';
import { USAGE_GROUP } from '@/graphql/model/usage/usageGroups';
import { UsageType } from '@/graphql/model/usage/usageTypes';
import type { Product } from '@/graphql/products/products';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import { getCreditTableConfig, selectCreditValid } from './creditTableConfig';
import {
  ProductPaymentType,
  type ProductConsumptionData,
  type SubProduct,
} from './productAssetInfo';

/**
 * Takes the name and the status from the product itself, whereas the other products take them from
 * their tariff.
 */
const getBastionixProductDetails = (product: Product) => ({
  name: readCharacteristic(product, CharacteristicsNames.TariffProductOfferingName) ?? '',
  isProductActive: product.status === TMF637ProductStatusType.active,
});

/**
 * Without a tariff the name is undefined and the product counts as inactive.
 */
const getNonBastionixProductDetails = (tariff?: SubProduct) => ({
  name: tariff?.name ?? undefined,
  description: readCharacteristic(tariff, 'main'),
  isProductActive: tariff?.status === TMF637ProductStatusType.active,
});

/**
 * Looks at the values only, whatever the characteristic is called. A product without
 * characteristics gives undefined, which the filter treats as no match.
 */
const isTvAddOn = ({ productCharacteristic }: SubProduct) =>
  productCharacteristic?.some(({ value }) => value === ProductCharacteristicsEnum.KRTV_ADDONS);

const quantityOf = (tariff: SubProduct | undefined, kind: PRODUCT_CHARACTERISTICS) =>
  findProductCharacteristicQuantityByID(tariff?.productCharacteristic, kind);

const getUsagePrices = (tariff?: SubProduct) => ({
  [USAGE_GROUP.CALLS]: quantityOf(tariff, PRODUCT_CHARACTERISTICS.CALLS_PRICE),
  [USAGE_GROUP.SMS_MMS]: quantityOf(tariff, PRODUCT_CHARACTERISTICS.SMS_PRICE),
  [USAGE_GROUP.DATA]: quantityOf(tariff, PRODUCT_CHARACTERISTICS.DATA_PRICE),
});

/** The figures of a product that is no digital subscription. */
export function mapProductConsumption(product: Product, buckets: Buckets): ProductConsumptionData {
  const subscriptionType = getSubscriptionName(product);
  const credit = getBucketByType(buckets, UsageType.MONEY_CREDIT);
  // A payment type stated on the product wins. Otherwise the mere presence of a credit bucket
  // makes it prepaid, even when the amount is 0 or unknown.
  const paymentType =
    readCharacteristic(product, 'billingProfilePaymentType') ??
    (credit ? ProductPaymentType.PREPAID : ProductPaymentType.POSTPAID);
  const tariff = getCurrentTariff(product);
  // The period ends when the charge bucket does; without that date the remaining days are given as
  // 0.
  const periodEnd = getBucketByType(buckets, UsageType.MONEY_CHARGE)?.validFor?.endDateTime;
  // The payment type must be settled first, as it decides what productPrice means: credits of 10.6
  // and 20.6 give 30 for a prepaid card, a charge of 456.78 gives 456 for a postpaid product.
  // remainingCredit is the main credit alone and isn't rounded, so it can differ from the price of
  // the same card.
  return {
    subscriptionType,
    paymentType,
    addons: product.product?.filter(isTvAddOn),
    consumptionBuckets: buckets,
    productPrice: getCreditTableConfig(paymentType, buckets).totalRemaining,
    remainingCredit: selectCreditValid(credit),
    remainingDays: periodEnd ? getRemainingDays(periodEnd) : 0,
    billingPeriod: readCharacteristic(product.product?.[1], 'periodDurationUnitOfMeasure'),
    productDetails:
      subscriptionType === SubscriptionType.SecSubscription
        ? getBastionixProductDetails(product)
        : getNonBastionixProductDetails(tariff),
    usagePrices: getUsagePrices(tariff),
    broadbandSpeed: {
      download: quantityOf(tariff, PRODUCT_CHARACTERISTICS.DOWNLOAD),
      upload: quantityOf(tariff, PRODUCT_CHARACTERISTICS.UPLOAD),
      fairUsagePolicy: getFairUsagePolicy(tariff?.productCharacteristic),
    },
  };
}

/**
 * Every source is optional, and the group decides which ones are read: tvRecord for a TV, tariff
 * and subscription for anything else. The buckets are passed on in both cases.
 */
interface DigitalSources {
  group?: SubscriptionType;
  tariff?: SubProduct;
  tvRecord?: Pick<KRTVTarvoRecord, 'billingInfo' | 'productInfo'>;
  subscription?: { nextPaymentPrice?: number; tariffName?: string | null; status?: string | null };
  buckets?: Buckets;
}

/**
 * Typed as unknown so that includes accepts a plain string, null or undefined without a cast.
 */
const suspendedStatuses: unknown[] = [
  Status.SUSPENDED,
  Status.SUSPEND_ORDERED,
  Status.RENEW_PROCESSING,
];

/**
 * Doesn't look at the mobile subscription, so a suspension there leaves the TV's name and price
 * alone. Without a record both are undefined, but a record that is present must hold billingInfo
 * and productInfo, which are read unchecked.
 */
const describeTv = ({ tvRecord }: DigitalSources) => ({
  subscriptionType: SubscriptionType.KrtvSubscription,
  productPrice: tvRecord?.billingInfo.nextPaymentPrice,
  productDetails: {
    name: tvRecord?.productInfo.productName,
    isProductActive: tvRecord?.productInfo.status === KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE,
  },
});

/**
 * During a suspension the name is a catalogue key instead of the tariff's name: suspendedOrdered
 * with the tariff Tarvo gives qma12_subscription_banner_header, while the price of 449 stays. Such
 * a product isn't active, since only the one active status counts. A group other than GSM leaves
 * the subscription type undefined.
 */
const describeMobile = ({ group, tariff, subscription }: DigitalSources) => ({
  subscriptionType: group === SubscriptionType.GsmSubscription ? group : undefined,
  productPrice: subscription?.nextPaymentPrice,
  productDetails: {
    name: suspendedStatuses.includes(subscription?.status)
      ? 'qma12_subscription_banner_header'
      : (subscription?.tariffName ?? undefined),
    isProductActive: subscription?.status === Status.ACTIVE,
  },
  usagePrices: getUsagePrices(tariff),
});

/** The figures of a digital subscription, mobile or TV. */
export const mapZeltoProductConsumption = (sources: DigitalSources): ProductConsumptionData => ({
  productType: ProductTypes.DIGISUB,
  remainingCredit: 0,
  remainingDays: 0,
  consumptionBuckets: sources.buckets,
  ...(sources.group === SubscriptionType.KrtvSubscription
    ? describeTv(sources)
    : describeMobile(sources)),
});

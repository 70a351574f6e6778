/*
 * Chooses the one status that describes a product, or undefined if none applies. The product type
 * picks a rule from one table, and for postpaid products the product group picks a second rule
 * from another. The rules are pure functions that test usages, outages or the product's own state
 * in a fixed order, and the first match wins. Roaming is looked at before usage at home, so a
 * customer abroad sees the roaming status.
 */
import {
  CREDIT_EXPIRATION_DAYS,
  LOW_CREDIT_VALUE,
  LOW_DATA_THRESHOLD,
  UNLIMITED,
} from '@/core/config/domainConstants';
import { getRemainingDays } from '@/core/language/dates';
import { TMF637ProductStatusType } from '../../schema/enumerations';
import { OutagesType, ProductTypes, SubscriptionType } from '../productTypes';
import type { ConsumptionValues } from '../usage/mapUsages';
import { getTotalCredit } from './credit';
import type { ExtendedProduct } from './extendedProduct';
import { ProductExtendedStatus } from './extendedStatus';

type Rule = (product: ExtendedProduct) => ProductExtendedStatus | undefined;
type Usages = ExtendedProduct['usages'];

/**
 * An unknown percentage counts as not low, and the limit itself is not low either: the tests
 * expect 9 percent to be low and 10 not.
 */
const isLow = ({ remainingInPercentage }: ConsumptionValues) =>
  remainingInPercentage !== undefined && remainingInPercentage < LOW_DATA_THRESHOLD;

const isActive = ({ productInfo }: ExtendedProduct) =>
  productInfo?.status === TMF637ProductStatusType.active;

/**
 * Outages without characteristics, and characteristics with other names, drop out here. A value
 * stays one string even if it lists several services.
 */
const affectedServices = ({ outages }: ExtendedProduct) =>
  (outages ?? [])
    .flatMap(({ characteristic }) => characteristic ?? [])
    .filter(({ name }) => name === 'affectedServices')
    .map(({ value }) => value ?? '');

/** Whole days; not a number for a credit without an end. */
export const getCreditRemainingDays = (usages: Usages) =>
  usages?.moneyCredit?.endDate ? getRemainingDays(usages.moneyCredit.endDate) : NaN;

/**
 * A missing total counts as 0, which is not below UNLIMITED, so such data is still judged by its
 * percentage.
 */
export function mapDataPostPaid(data?: ConsumptionValues) {
  const total = data?.total?.numberValue ?? 0;
  if (!data || total < UNLIMITED) return undefined;
  // This has to precede the percentage check, since an unlimited plan may report 0 percent
  // remaining and would otherwise be called low.
  if (total === UNLIMITED) return ProductExtendedStatus.PAYM_UNLIMITED_DATA;
  return isLow(data)
    ? ProductExtendedStatus.PAYM_LOW_DATA
    : ProductExtendedStatus.PAYM_LIMITED_DATA;
}

export const mapRoamingPostPaid = (roaming: ConsumptionValues) =>
  isLow(roaming) ? ProductExtendedStatus.PAYM_ROAMING_LOW_DATA : ProductExtendedStatus.PAYM_ROAMING;

/**
 * A total credit that is not a number fails the comparison, so roaming without a known credit
 * gives the plain roaming status.
 */
export const mapRoamingPrepaid = (totalCredit: number) =>
  totalCredit < LOW_CREDIT_VALUE
    ? ProductExtendedStatus.PAYG_ROAMING_LOW_CREDIT
    : ProductExtendedStatus.PAYG_ROAMING;

export function mapKorimoTarvoRoaming(roaming: ConsumptionValues) {
  // Roaming data that is untouched, or whose use is unknown, gives no status.
  if (!roaming.used?.numberValue) return undefined;
  // Nothing left is also a low percentage, so this case must be tested before isLow.
  if (roaming.remaining?.numberValue === 0) return ProductExtendedStatus.KR_TARVO_ROAMING_NO_DATA;
  return isLow(roaming)
    ? ProductExtendedStatus.KR_TARVO_ROAMING_LOW_DATA
    : ProductExtendedStatus.KR_TARVO_ROAMING;
}

export function mapGsmSubscriptionPrePaid(usages: Usages = {}) {
  const credit = getTotalCredit(usages.moneyCredit?.remaining, usages.extraMoneyCredit?.remaining);
  if (usages.roamingData) return mapRoamingPrepaid(credit);
  // Both benefit fields can be present together, and then the inactive one decides.
  if (usages.payGoBenefitNotActive) return ProductExtendedStatus.PAYG30_NOT_ACTIVE_BENEFIT;
  if (usages.payGoBenefitActive) return ProductExtendedStatus.PAYG30_ACTIVE_BENEFIT;
  if (!usages.data) return ProductExtendedStatus.PAYG_NO_DATA;
  // For a credit without an end the days are not a number, the comparison is false and the check
  // is passed over. Standing before the amount check, it reports a credit of 10 that ends in 29
  // days as close to expiration, not as low.
  if (getCreditRemainingDays(usages) < CREDIT_EXPIRATION_DAYS) {
    return ProductExtendedStatus.PAYG_CREDIT_CLOSE_TO_EXPIRATION;
  }
  // Without this line an unknown credit would fail the comparison below and be reported as
  // PAYG_LIMITED_DATA.
  if (Number.isNaN(credit)) return undefined;
  return credit < LOW_CREDIT_VALUE
    ? ProductExtendedStatus.PAYG_LOW_CREDIT
    : ProductExtendedStatus.PAYG_LIMITED_DATA;
}

export const mapGsmSubscriptionPostPaid: Rule = ({ usages }) => {
  if (usages?.roamingData) return mapRoamingPostPaid(usages.roamingData);
  // An active booster hides the state of the data, even when 0 percent remains.
  if (usages?.speedBooster) return ProductExtendedStatus.PAYM_ACTIVE_SPEED_BOOSTER;
  return mapDataPostPaid(usages?.data);
};

export const mapFmsSubscription: Rule = ({ usages }) =>
  usages?.data &&
  (isLow(usages.data)
    ? ProductExtendedStatus.FMS_LOW_DATA
    : ProductExtendedStatus.FMS_LIMITED_DATA);

/**
 * Compares the whole value with a service name, so 'INTERNET' matches and 'INTERNET,VOICE' does
 * not. There is a status with or without an outage, and isOutOfService relies on telling the two
 * apart.
 */
export const mapKRTVSubscription: Rule = (product) =>
  affectedServices(product).some(
    (name) => name === OutagesType.KRTV || name === OutagesType.INTERNET,
  )
    ? ProductExtendedStatus.KRTV_SUBSCRIPTION_OUTAGE
    : ProductExtendedStatus.KRTV_SUBSCRIPTION;

/**
 * Searches inside the value, so 'INTERNET,VOICE' matches as well. The status and isOutOfService
 * share this test and therefore agree about fixed internet.
 */
const isInternetDown = (product: ExtendedProduct) =>
  affectedServices(product).some((names) => names.includes(OutagesType.INTERNET));

export const mapFixedInternet: Rule = (product) =>
  isInternetDown(product) ? undefined : ProductExtendedStatus.ACTIVE_FIXED_INTERNET;

export const mapBastionix: Rule = (product) =>
  isActive(product) ? ProductExtendedStatus.BASTIONIX : undefined;

export const mapFixedLine: Rule = (product) =>
  isActive(product) ? ProductExtendedStatus.FIXED_LINE : undefined;

/**
 * Groups left out of this table, such as FemtoSubscription, get no status. The table must stay
 * below the rules it names, because they are constants and cannot be read before they are set.
 */
const postPaidRules: Partial<Record<SubscriptionType, Rule>> = {
  [SubscriptionType.GsmSubscription]: mapGsmSubscriptionPostPaid,
  [SubscriptionType.FmsSubscription]: mapFmsSubscription,
  [SubscriptionType.KrtvSubscription]: mapKRTVSubscription,
  [SubscriptionType.SecSubscription]: mapBastionix,
  [SubscriptionType.FixSubscription]: mapFixedLine,
  [SubscriptionType.FbbSubscription]: mapFixedInternet,
};

export const mapPostPaidStatus: Rule = (product) =>
  product.productGroup && postPaidRules[product.productGroup]?.(product);

export const mapPrePaidStatus: Rule = ({ productGroup, usages }) =>
  productGroup === SubscriptionType.GsmSubscription ? mapGsmSubscriptionPrePaid(usages) : undefined;

/** At home a digital subscription is described by its own status and that of its SIM. */
export const mapDigiSubStatus: Rule = ({ usages }) =>
  usages?.roamingData && mapKorimoTarvoRoaming(usages.roamingData);

/**
 * The full Record makes the compiler ask for a rule whenever a product type is added.
 */
const rules: Record<ProductTypes, Rule> = {
  [ProductTypes.POSTPAID]: mapPostPaidStatus,
  [ProductTypes.PREPAID]: mapPrePaidStatus,
  [ProductTypes.DIGISUB]: mapDigiSubStatus,
};

/** A product without a status gets no tile, and only a plain card. */
export const getProductExtendedStatus: Rule = (product) =>
  product.productType && rules[product.productType](product);

/** Whether an outage has taken this TV or fixed internet down. */
export const isOutOfService = (product: ExtendedProduct) =>
  product.productGroup === SubscriptionType.FbbSubscription
    ? isInternetDown(product)
    : getProductExtendedStatus(product) === ProductExtendedStatus.KRTV_SUBSCRIPTION_OUTAGE;

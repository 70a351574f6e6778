/*
 * Flattens products, digital subscriptions, SIM cards and TV records into the one shape that the
 * tile builders read. Three steps run one after the other, for the source's own fields, its usages
 * and its product info, and each returns a new object or the config it was given. A later step
 * overwrites what an earlier one set under the same name.
 */
import type { FormattedValue, Quantity } from '@/core/format/quantity';
import type { ExtendedProduct, ProductInfo } from '@/graphql/model/productStatus/extendedProduct';
import { getCreditRemainingDays } from '@/graphql/model/productStatus/productExtendedStatus';
import type { KRTVTarvoRecord } from '@/graphql/model/tvSubscription/records';
import type { ConsumptionValues } from '@/graphql/model/usage/mapUsages';
import type { TileSubject } from '../tileConfig';

interface OwnFields extends TileSubject {
  renewalDate?: string;
  suspendedDate?: string;
  tierDownDate?: string;
  speed?: string;
}

interface TvFields {
  channels?: string;
  connectedDevices?: number;
}

/** A product, a digital subscription, its SIM card or a TV subscription. */
export interface TileSource extends OwnFields {
  /**
   * Ends up as `tariffName` in the config; the config's `productName` comes from `productInfo`
   * instead.
   */
  productName?: string;
  usages?: ExtendedProduct['usages'];
  productInfo?: ProductInfo & TvFields;
}

/** The flat record that every tile and card is built from. */
export interface PrimaryTileInputConfig extends OwnFields, TvFields {
  tariffName?: string;
  productName?: string;
  downloadSpeed?: Quantity;
  remainingConsumption?: FormattedValue;
  /**
   * A negative `numberValue` means there is no limit, see `isUnlimited`.
   */
  totalConsumption?: FormattedValue;
  consumptionPercentage?: number;
  consumptionData?: ConsumptionValues;
  consumptionVoice?: ConsumptionValues;
  consumptionRoaming?: ConsumptionValues;
  moneyCredit?: FormattedValue;
  moneyCreditRemainingDays?: number;
  extraMoneyCredit?: FormattedValue;
  speedBoosterEndDateTime?: string;
  endDateTime?: string;
}

/**
 * Config in, config out, so that steps can be nested. A step called without a source must still
 * return a valid config.
 */
type Step = (config: PrimaryTileInputConfig, source?: TileSource) => PrimaryTileInputConfig;

/**
 * Copies a key when it is present, even if its value is undefined. Given `{ speed: undefined }`
 * and the keys `speed` and `status`, the result holds `speed` only; spread over a config it clears
 * `speed` and leaves `status` alone.
 */
const pick = <Source extends object, Key extends keyof Source>(source: Source, keys: Key[]) =>
  Object.fromEntries(
    keys.filter((key) => key in source).map((key) => [key, source[key]]),
  ) as Partial<Pick<Source, Key>>;

/**
 * `tariffName` is set only if the source has the key `productName`, and a missing value under that
 * key becomes an empty string.
 */
export const addToConfig: Step = (config, source = {}) => ({
  ...config,
  ...pick(source, [
    'status',
    'serviceNumber',
    'baNumber',
    'renewalDate',
    'suspendedDate',
    'tierDownDate',
    'speed',
    'productGroup',
    'productType',
  ]),
  ...('productName' in source && { tariffName: source.productName ?? '' }),
});

/**
 * Given usages, it sets all its fields anew, so a kind of usage that is absent overwrites an
 * earlier value with undefined. Without usages the config passes through untouched.
 */
export const addUsagesToConfig: Step = (config, { usages } = {}) =>
  usages
    ? {
        ...config,
        remainingConsumption: usages.data?.remaining,
        totalConsumption: usages.data?.total,
        consumptionPercentage: usages.data?.remainingInPercentage,
        consumptionData: usages.data,
        consumptionVoice: usages.voice,
        consumptionRoaming: usages.roamingData,
        moneyCredit: usages.moneyCredit?.remaining,
        moneyCreditRemainingDays: getCreditRemainingDays(usages),
        extraMoneyCredit: usages.extraMoneyCredit?.remaining,
        speedBoosterEndDateTime: usages.speedBooster?.endDate,
        endDateTime: usages.endDateTime,
      }
    : config;

/**
 * Unlike the usages step, it leaves fields alone whose keys `productInfo` does not have.
 */
export const addProductInfoToConfig: Step = (config, { productInfo } = {}) =>
  productInfo
    ? {
        ...config,
        ...pick(productInfo, ['downloadSpeed', 'channels', 'connectedDevices']),
        ...('productName' in productInfo && { productName: productInfo.productName ?? '' }),
      }
    : config;

/**
 * The innermost call runs first. A source named "A" whose `productInfo` has the name "B" and the
 * channels "120" gives `tariffName` "A", `productName` "B" and `channels` "120".
 */
export const createPrimaryTileInputConfig = (source: TileSource = {}) =>
  addProductInfoToConfig(addUsagesToConfig(addToConfig({}, source), source), source);

/** A trouble with the payment of a TV subscription says more than the state of its product. */
export const createTvInputConfig = (record: KRTVTarvoRecord) =>
  createPrimaryTileInputConfig({
    ...record,
    status: record.billingInfo.status ?? record.productInfo.status,
    renewalDate: record.billingInfo.renewalDate,
    suspendedDate: record.billingInfo.suspendedDate,
  });

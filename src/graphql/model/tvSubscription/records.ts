/*
 * Turns the TV products and pending TV orders of a billing account into records of one shape. For
 * a product, mapKRTVTarvoProducts joins what mapProductInfo and mapBillingInfo work out from the
 * entry. For an order that has no product yet, mapKRTVTarvoOrders fills in a fixed waiting status
 * and leaves the billing details empty. Nothing is fetched here: callers hand in entries that
 * already carry their orders, payment instruction and device count.
 */
import { type BillingAccountRecord, getProductTypeByBillingAccount } from '../billingAccount';
import { getTmf637ProductNameFromCharacteristic } from '../businessProducts';
import { TariffIds } from '../offeringCharacteristics';
import {
  selectRenewalDate,
  selectTerminationDate,
  type PaymentInstruction,
} from '../paymentInstruction';
import { getCurrentTariff, getProductGroup } from '../product';
import type { SubscriberProduct, WholeProduct } from '../productStatus/extendedProduct';
import { type ProductTypes, SubscriptionType } from '../productTypes';
import { getProductCategory, type AccountOrder } from '../subscriberOrders';
import { Category } from '../subscription/category';
import { getNextPaymentPrice } from '../subscription/payments';
import { isPendingOrder } from '../subscription/pendingOrders';
import {
  getKRTVTarvoBillingStatus,
  getKRTVTarvoProductStatus,
  type KRTVTarvoBillingStatus,
  KRTVTarvoProductStatus,
} from './status';

type Product = SubscriberProduct & WholeProduct;
export type Order = Pick<AccountOrder, 'category' | 'productOrderItem' | 'state'>;

/** A TV product with all that is known of it. */
export interface KRTVTarvoProduct {
  serviceNumber: string;
  product: Product;
  orders: readonly Order[];
  paymentInstruction?: PaymentInstruction | null;
  /** When the customer last paid for it in the app. */
  paymentEstablishmentDT?: string;
  devicesCount?: number;
}

export interface KRTVTarvoRecord {
  baNumber: string;
  /** Empty while the TV is only ordered. */
  serviceNumber: string;
  productGroup?: SubscriptionType;
  productType?: ProductTypes;
  /**
   * A record made from an order has just the status here; the name, channels and devices come from
   * a product.
   */
  productInfo: {
    status?: KRTVTarvoProductStatus;
    productName?: string;
    channels?: string;
    connectedDevices?: number;
  };
  billingInfo: {
    status?: KRTVTarvoBillingStatus;
    suspendedDate?: string;
    /** In whole crowns. */
    nextPaymentPrice?: number;
    renewalDate?: string;
  };
}

/**
 * The name of the current tariff comes first. Because of ||, an empty name is passed over like a
 * missing one, and the characteristics of the product are asked instead.
 */
export const getProductName = (product: Product) =>
  getCurrentTariff(product)?.productOffering?.name ||
  getTmf637ProductNameFromCharacteristic(product);

/**
 * The channels are the value of the SUB_TITLE characteristic of the current tariff. A null value
 * becomes undefined, the same as when there is no tariff or no such characteristic.
 */
export const getNumberOfChannels = (product: Product) =>
  getCurrentTariff(product)?.productCharacteristic?.find(({ id }) => id === TariffIds.SUB_TITLE)
    ?.value ?? undefined;

/**
 * The orders are needed for the status, since a pending cancellation outweighs what the product
 * itself says. A device count that is left out is reported as 0.
 */
export const mapProductInfo = ({ product, orders, devicesCount = 0 }: KRTVTarvoProduct) => ({
  status: getKRTVTarvoProductStatus(product, orders),
  productName: getProductName(product),
  channels: getNumberOfChannels(product),
  connectedDevices: devicesCount,
});

/**
 * The instruction and the last payment in the app go together into the status, so one without the
 * other can give a different answer. An empty termination date becomes undefined.
 */
export const mapBillingInfo = ({
  paymentInstruction,
  paymentEstablishmentDT,
}: Pick<KRTVTarvoProduct, 'paymentEstablishmentDT' | 'paymentInstruction'>) => ({
  status: getKRTVTarvoBillingStatus(paymentInstruction, paymentEstablishmentDT),
  suspendedDate: selectTerminationDate(paymentInstruction) || undefined,
  nextPaymentPrice: getNextPaymentPrice(paymentInstruction),
  renewalDate: selectRenewalDate(paymentInstruction),
});

/** None without the billing account of the digital subscription. */
export function mapKRTVTarvoProducts(
  products: readonly KRTVTarvoProduct[],
  billingAccount?: BillingAccountRecord,
): KRTVTarvoRecord[] {
  // An account without an id gives an empty list even if there are products, so each record made
  // below has a real account number. Orders differ: without an account they are still listed, with
  // '' as the number.
  const baNumber = billingAccount?.id;
  if (!baNumber) return [];
  return products.map((entry) => ({
    baNumber,
    serviceNumber: entry.serviceNumber,
    productGroup: getProductGroup(entry.product),
    productType: getProductTypeByBillingAccount(billingAccount),
    productInfo: mapProductInfo(entry),
    billingInfo: mapBillingInfo(entry),
  }));
}

/** Stand for what has been ordered and has no product yet. */
export const mapKRTVTarvoOrders = (
  orders?: readonly Order[] | null,
  billingAccount?: BillingAccountRecord,
): KRTVTarvoRecord[] =>
  (orders ?? [])
    .filter(
      (order) =>
        isPendingOrder(order) &&
        getProductCategory(Category.TV, order) &&
        getProductCategory(Category.ROOT_NEW, order),
    )
    .map(() => ({
      baNumber: billingAccount?.id ?? '',
      serviceNumber: '',
      productGroup: SubscriptionType.KrtvSubscription,
      productType: billingAccount && getProductTypeByBillingAccount(billingAccount),
      productInfo: { status: KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION },
      billingInfo: {},
    }));

/*
 * Joins products, the payment instruction, orders and offers into one flat view of a digital
 * subscription. The mapper finds the current tariff and its offer first and passes the tariff to
 * helpers that settle the tariff change, the next payment and the speed. Several fields have a
 * ranking of sources, so that a line which is so far only ordered still gets a name and a price.
 * Nothing is fetched or changed here; missing sources end as undefined or as an empty string,
 * depending on the field.
 */
import type { GetProductsQuery } from '../../generated/operations';
import { TMF622OrderItemActionType } from '../../schema/enumerations';
import { CharacteristicsNames, readCharacteristic } from '../characteristics';
import {
  ProductSpecificationCharacteristicValueUseIdsEnum,
  TariffIds,
} from '../offeringCharacteristics';
import { findTariffPrice, getTariffPriceWithTax } from '../offeringPrices';
import {
  isFlexiBundleTariff,
  readOfferingValues,
  selectProductOfferingItem,
  type OfferedItem,
} from '../offerings';
import {
  selectRenewalDate,
  selectTerminationDate,
  type PaymentInstruction,
} from '../paymentInstruction';
import { getCurrentTariff, getCurrentTariffPrice } from '../product';
import { ProductTypes, SubscriptionType } from '../productTypes';
import {
  getProductOrderByCategory,
  type AccountOrder,
  type SubscriberOrder,
} from '../subscriberOrders';
import { Category } from './category';
import { getRootNewOrderForDAVivadTariff } from './newSubscription';
import { getNextPaymentPrice } from './payments';
import { isPendingOrder } from './pendingOrders';
import { getStatusByPaymentsAndOrders, getStatusOfTariff, Status } from './status';

type Product = NonNullable<GetProductsQuery['products']>[number];
/**
 * A tariff is one of the parts nested in a product, not the product itself.
 */
type Tariff = NonNullable<Product['product']>[number];

export interface SubscriptionSources {
  /** Nothing until the subscription exists. */
  products?: readonly Pick<Product, 'product' | 'productCharacteristic'>[];
  paymentInstruction?: PaymentInstruction | null;
  /** The pending orders of the billing account. */
  productOrder?: readonly AccountOrder[] | null;
  /** All orders of the number. */
  subscriberOrders?: readonly SubscriberOrder[] | null;
  /** The tariffs that the customer may have, the present one included. */
  productQualification?: readonly Pick<OfferedItem, 'productOffering'>[] | null;
  /** When the customer last paid for this number in the app. */
  paymentEstablishmentDT?: string;
  baNumber: string;
  serviceNumber: string;
}

/**
 * The values serve as the keys of tariffChangeEligibility, so changing one renames a field of the
 * view.
 */
export enum TarriffChangeEligibilityStatus {
  TIER_UP = 'tierUp',
  TIER_DOWN = 'tierDown',
}

export interface SubscriptionViewModel {
  baNumber: string;
  serviceNumber: string;
  productGroup: SubscriptionType;
  productType: ProductTypes;
  /**
   * Undefined when a product exists without a tariff name, but an empty string when there is
   * neither a product nor an ordered tariff.
   */
  tariffName?: string;
  /** Whether there is a cheaper and a dearer tariff to change to. */
  tariffChangeEligibility?: Record<TarriffChangeEligibilityStatus, boolean>;
  status?: Status;
  renewalDate?: string;
  suspendedDate?: string;
  /**
   * Read from the tariff itself, while renewalDate comes from the payment instruction; the two are
   * not reconciled.
   */
  renewalDateProductCharacteristic?: string;
  tierDownDate?: string;
  /** In whole crowns. */
  nextPaymentPrice?: number;
  speed: string;
  /** The speed of the tariff that has been ordered. */
  tierDownSpeed: string;
  /**
   * The name in the customer's offers, which may be empty while tariffName, read from the product,
   * is known.
   */
  productName: string;
}

const isAdded = ({ action }: { action: string | null }) => action === TMF622OrderItemActionType.add;

/**
 * Looks only into the first outer item and keeps what is added, so items that an order removes
 * never supply a price or a speed.
 */
const getFirstItems = (order?: AccountOrder) =>
  order?.productOrderItem?.[0]?.productOrderItem?.filter(isAdded) ?? [];

/**
 * Stops at the first group that has an added item. If that group holds no bundle tariff the result
 * is empty, even when a later group has one.
 */
const getOrderedTariffName = (order?: AccountOrder) =>
  order?.productOrderItem
    ?.map(({ productOrderItem }) => productOrderItem ?? [])
    .find((items) => items.some(isAdded))
    ?.find(isFlexiBundleTariff)?.productOffering?.name ?? '';

function getTariffChangeEligibility(
  { productQualification, subscriberOrders }: SubscriptionSources,
  tariff?: Tariff,
) {
  // Undefined stands for "not known"; false for both directions would claim that there is no other
  // tariff to change to.
  if (!tariff || !productQualification) return undefined;
  const price = getCurrentTariffPrice(tariff);
  // The present tariff is left out by id and not by price, since its list price may differ from
  // what this customer pays.
  const otherPrices = productQualification
    .filter(({ productOffering }) => productOffering?.id !== tariff.productOffering?.id)
    .map(({ productOffering }) => getTariffPriceWithTax(productOffering?.productOfferingPrice));
  const dearerTariff = getProductOrderByCategory(Category.TARIFF_MIGRATION_UP, subscriberOrders);
  // A pending change upwards blocks only tierUp. With a present price of 500, offers at 400 and
  // 700 set both flags, and such an order leaves just tierDown.
  return {
    tierDown: otherPrices.some((other) => other < price),
    tierUp: !isPendingOrder(dearerTariff) && otherPrices.some((other) => other > price),
  };
}

function getPriceOfNextPayment(
  { paymentInstruction, productOrder }: SubscriptionSources,
  tariff?: Tariff,
) {
  // The TV has payments of its own, so the order of one says nothing about those of the number.
  const firstOrder = getRootNewOrderForDAVivadTariff(productOrder);
  // The order of a new line takes precedence over both the tariff and the payment instruction.
  if (firstOrder) {
    const prices = getFirstItems(firstOrder).map((item) => item.productOffering);
    // Takes the first added offering that has a price list, because an item such as the SIM card
    // may come without one.
    return findTariffPrice(
      prices.find((offering) => offering?.productOfferingPrice)?.productOfferingPrice,
    );
  }
  // A suspended tariff is priced from its own price list; for any other, or for none, the payment
  // instruction decides.
  return tariff?.status === Status.SUSPENDED
    ? findTariffPrice(tariff.productPrice)
    : getNextPaymentPrice(paymentInstruction);
}

const SPEED_LABELS = ['Rychlost', 'speed'];

/** Some tariffs have the speed itself where others have the word for it. */
function getSpeedOfTariff(tariff?: Tariff) {
  // For example, sub "10 Mb/s" is returned as it is, while sub "Rychlost" with subBold "4 Mb/s"
  // gives "4 Mb/s".
  const text = readCharacteristic(tariff, 'sub') ?? '';
  return SPEED_LABELS.includes(text) ? (readCharacteristic(tariff, 'subBold') ?? '') : text;
}

/** One view of all that is known of a digital subscription. */
export function mapDigitalSubscription(sources: SubscriptionSources): SubscriptionViewModel {
  const { products, paymentInstruction, productOrder, subscriberOrders } = sources;
  // Only the first product is considered; without products the tariff is undefined and the helpers
  // fall back on the other sources.
  const tariff = getCurrentTariff(products?.[0]);
  // The offer is found by the id stored on the product, so it supplies details of the present
  // tariff and not of an ordered one.
  const offering = selectProductOfferingItem(
    sources.productQualification,
    readCharacteristic(products?.[0], CharacteristicsNames.TariffProductOfferingId) ?? '',
  );
  // For tariffName the presence of products decides, so even an empty list keeps the ordered name
  // out. The status from payments and orders outranks the tariff's own, which is asked only when
  // the former gives nothing. The speed in the offer likewise comes before the one stored on the
  // tariff. Both the ordered name and tierDownSpeed look at the first entry of productOrder alone.
  return {
    baNumber: sources.baNumber,
    serviceNumber: sources.serviceNumber,
    productGroup: SubscriptionType.GsmSubscription,
    productType: ProductTypes.DIGISUB,
    tariffName: products
      ? (tariff?.productOffering?.name ?? undefined)
      : getOrderedTariffName(productOrder?.[0]),
    tariffChangeEligibility: getTariffChangeEligibility(sources, tariff),
    status: getStatusByPaymentsAndOrders(sources) ?? (tariff && getStatusOfTariff(tariff)),
    renewalDate: selectRenewalDate(paymentInstruction),
    suspendedDate: selectTerminationDate(paymentInstruction) || undefined,
    renewalDateProductCharacteristic: readCharacteristic(tariff, 'renewalDate'),
    tierDownDate:
      getProductOrderByCategory(Category.TARIFF_MIGRATION_DOWN, subscriberOrders)
        ?.requestedStartDate ?? undefined,
    nextPaymentPrice: getPriceOfNextPayment(sources, tariff),
    speed:
      readOfferingValues(
        offering,
        ProductSpecificationCharacteristicValueUseIdsEnum.DT_SPEEDCAP__DOWNLOAD_SPEED_DESCRIPTION,
      )[0] ?? getSpeedOfTariff(tariff),
    tierDownSpeed:
      readOfferingValues(
        getFirstItems(productOrder?.[0])[0]?.productOffering,
        TariffIds.SUB_TITLE,
      )[0] ?? '',
    productName: offering?.name ?? '',
  };
}

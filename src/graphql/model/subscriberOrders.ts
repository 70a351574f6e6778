import type {
  GetBillingAccountOrdersQuery,
  GetSubscriberOrdersQuery,
} from '../generated/operations';
import { getProductCharacteristicByName } from './characteristics';

/** As listed for a phone number: of what it is about, it names only the SIM card. */
export type SubscriberOrder = NonNullable<GetSubscriberOrdersQuery['subscriberOrders']>[number];
/** As listed for a billing account: it names what was ordered. */
export type AccountOrder = NonNullable<GetBillingAccountOrdersQuery['productOrder']>[number];

export enum SimSwapOrderType {
  physicalSim = 'physicalSIM',
  eSim = 'eSIM',
}

/** Names of the characteristics that tell what a SIM order is about. */
export enum CharacteristicNames {
  serialNumber = 'serialNumber',
  simSwapSerialNumber = 'simSwapSerialNumber',
  simSwapScenario = 'simSwapScenario',
  simSwapType = 'simSwapType',
}

type Order = Pick<SubscriberOrder, 'category' | 'orderDate' | 'productOrderItem'>;

const swapTypes: unknown[] = Object.values(SimSwapOrderType);

export const getProductCategory = (wanted: string, order?: Pick<Order, 'category'>) =>
  order?.category?.find(({ name }) => name === wanted);

export const getProductOrderByCategory = <Found extends Pick<Order, 'category'>>(
  category: string,
  orders?: readonly Found[] | null,
) => orders?.find((order) => getProductCategory(category, order));

export const selectCharacteristicsFromSubscriberOrder = (order?: Order) =>
  order?.productOrderItem?.[0]?.productOrderItem?.[0]?.product?.productCharacteristic ?? undefined;

export const selectCharacteristicFromSubscriberOrderByName = (name: string, order?: Order) =>
  getProductCharacteristicByName(selectCharacteristicsFromSubscriberOrder(order), name)?.value ??
  '';

/** Newest first; orders without a date are left out. */
export const sortSubscriberOrders = <Found extends Order>(orders: readonly Found[] = []) =>
  orders
    .filter(({ orderDate }) => orderDate)
    .sort((a, b) => Date.parse(a.orderDate!) - Date.parse(b.orderDate!))
    .reverse();

/** The orders of a new SIM card or eSIM for the same number, newest first. */
export const selectSimSwapSubscriberOrders = <Found extends Order>(orders: readonly Found[] = []) =>
  sortSubscriberOrders(
    orders.filter((order) => {
      const read = (name: CharacteristicNames) =>
        selectCharacteristicFromSubscriberOrderByName(name, order);
      return (
        getProductCategory('simswap-create', order) &&
        read(CharacteristicNames.simSwapScenario) === 'CreateSimSwap' &&
        swapTypes.includes(read(CharacteristicNames.simSwapType))
      );
    }),
  );

/*
 * Joins separately read lists into one record for each TV product, in the order of the products,
 * using the subscriber number as the key.
 */
import { Roles } from '@/core/session/userModel';
import type { PaymentInstruction } from '../paymentInstruction';
import { getSubscriberNumber } from '../relatedParties';
import { findRepaymentTime, type Repayments } from '../subscription/repayments';
import type { KRTVTarvoProduct, Order } from './records';

interface Results {
  products: readonly KRTVTarvoProduct['product'][];
  orders: readonly Order[];
  /** Of the services whose payments have been read already. */
  instructions: readonly (
    { serviceNumber: string; paymentInstruction?: PaymentInstruction | null } | undefined
  )[];
  devicesCount: ReadonlyMap<string, number>;
  repayments: Repayments;
}

const NO_SERVICE_NUMBER = '-1';

/**
 * Looks at the first item of the order only. An order that names no subscriber does not match a
 * number, whereas `selectOrdersOfLine` keeps such an order.
 */
const isOrderOf =
  (serviceNumber: string) =>
  ({ productOrderItem }: Order) =>
    productOrderItem?.[0]?.product?.relatedParty?.some(
      (party) => 'role' in party && party.role === Roles.SUBSCRIBER && party.id === serviceNumber,
    );

/** Puts beside each TV product what the other queries know of it. */
export const combineResults = ({
  products,
  orders,
  instructions,
  devicesCount,
  repayments,
}: Results): KRTVTarvoProduct[] =>
  products.map((product) => {
    // The lookups use the number as found; '-1' goes only into the result, for a product without
    // one.
    const serviceNumber = getSubscriberNumber(product.relatedParty);
    const instruction = instructions.find((entry) => entry?.serviceNumber === serviceNumber);
    // Without an entry for the payments, the device count is left out even if it is known.
    return {
      serviceNumber: serviceNumber || NO_SERVICE_NUMBER,
      product,
      orders: orders.filter(isOrderOf(serviceNumber)),
      paymentEstablishmentDT: findRepaymentTime(repayments, serviceNumber),
      ...(instruction && {
        paymentInstruction: instruction.paymentInstruction,
        devicesCount: devicesCount.get(serviceNumber),
      }),
    };
  });

/*
 * Puts stored orders into the shape of the GraphQL schema and lists them by billing account or by
 * line. Both queries first check that the account or line is within the caller's reach, then
 * narrow the customer's orders by owner and state and pass them to describeOrder. The placing of
 * orders uses describeOrder as well, so a new order and a listed one look alike.
 */
import type {
  QuerygetBillingAccountOrdersArgs,
  QuerygetSubscriberOrdersArgs,
  TMF622ProductOrder,
} from '../../../src/graphql/generated/schema';
import type { Order } from '../../state/orders';
import { type Context, requireCaller } from './context';
import { describeOffering } from './offerings';

export function describeOrder(order: Order, context: Context): TMF622ProductOrder {
  const { categories, items, family, serviceNumber, billingAccountId, portoutCode } = order;
  // An order without a service number yields no subscriber, and its product then has an empty list
  // of parties.
  const subscriber = serviceNumber && {
    __typename: 'RelatedParty' as const,
    id: serviceNumber,
    role: 'subscriber',
    atType: 'RelatedParty',
  };
  // While an order is being paid for, 'WaitForPayment' hides its own substate. An order without a
  // start date reports the time it was placed. The items hang below one root item with id '1', so
  // they count from '2': three items get '2', '3' and '4'.
  return {
    id: order.id,
    state: order.state,
    substate: order.state === 'paying' ? 'WaitForPayment' : order.substate,
    orderDate: order.placed,
    requestedStartDate: order.starts ?? order.placed,
    category: categories.map((name) => ({ name })),
    externalIdentifier: portoutCode
      ? [{ id: portoutCode, externalIdentifierType: 'portoutCode' }]
      : [],
    atType: 'ProductOrderExtended',
    relatedParty: [
      { __typename: 'RelatedParty', id: billingAccountId, role: 'billingAccount' },
    ] as TMF622ProductOrder['relatedParty'],
    productOrderItem: [
      {
        id: '1',
        action: 'noChange',
        atType: 'ProductOrderItem',
        productOffering: { id: family, atType: 'ProductOfferingRef' },
        product: { relatedParty: subscriber ? [subscriber] : [] },
        productOrderItem: items.map(({ action, offering, characteristics = {} }, index) => ({
          id: String(index + 2),
          action,
          atType: 'ProductOrderItemExtended',
          productOffering: offering
            ? describeOffering(offering, context, order.promotion)
            : undefined,
          product: {
            productCharacteristic: Object.entries(characteristics).map(([name, value]) => ({
              name,
              value,
            })),
          },
        })),
      },
    ],
  };
}

/**
 * A missing or empty list of states lets every order through.
 */
const inState = (wanted?: string[] | null) => (order: Order) =>
  !wanted?.length || wanted.includes(order.state);

export const orderQueries = {
  getBillingAccountOrders: (
    _: unknown,
    { billingAccountId, status }: QuerygetBillingAccountOrdersArgs,
    context: Context,
  ) => {
    const { customer, reach } = requireCaller(context);
    // An account out of reach gives an empty list and not an error, just like an account without
    // orders.
    if (!reach.billingAccounts.some(({ id }) => id === billingAccountId)) return [];
    // The id may match either the billing account or the digital account of an order.
    return customer.orders
      .filter((order) =>
        [order.billingAccountId, order.digitalAccountId].includes(billingAccountId),
      )
      .filter(inState(status))
      .map((order) => describeOrder(order, context));
  },
  getSubscriberOrders: (
    _: unknown,
    { serviceNumber, status }: QuerygetSubscriberOrdersArgs,
    context: Context,
  ) => {
    const { customer, reach } = requireCaller(context);
    // Reach is checked first, because customer.orders may also hold orders for lines that this
    // caller does not reach.
    if (!reach.products.some((product) => product.serviceNumber === serviceNumber)) return [];
    return customer.orders
      .filter((order) => order.serviceNumber === serviceNumber)
      .filter(inState(status))
      .map((order) => describeOrder(order, context));
  },
};

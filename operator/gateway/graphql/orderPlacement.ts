/*
 * Turns a product order into an order or a purchase, and sees a purchase through its payment.
 * readOrder works out what is wanted and calls the matching state function, which gives back
 * either a plain order, answered at once, or a purchase with a price and steps still to run. A
 * purchase starts immediately when a saved card covers it or it costs nothing; otherwise it waits
 * as 'paying' until the payment calls settle or abandon. Attempts to buy the same cart share
 * cart.order, which holds the latest attempt to take it.
 */
import { GraphQLError } from 'graphql';

import type {
  MutationcreateProductOrderArgs,
  TMF622ProductOrder,
  TMF622ProductOrderExtended_CreateInput,
  TMF622ProductOrderItemInput,
} from '../../../src/graphql/generated/schema';
import { paymentAddress } from '../../payments/paymentPage';
import { type OfferingId, findOffering, isOffering } from '../../state/catalogue';
import { isOrdered } from '../../state/carts';
import type { Product } from '../../state/customer';
import { buyCart, readCart } from '../../state/cartPurchase';
import { book } from '../../state/ledger';
import { type Order, carryOut, newCode } from '../../state/orders';
import { beginPayment, saveCard } from '../../state/payments';
import {
  type Purchase,
  activateSim,
  buyAddOn,
  changeTariff,
  renew,
  suspend,
  swapSim,
} from '../../state/subscriptions';
import type { Caller } from '../caller';
import { requireCart } from './carts';
import { type Context, requireCaller } from './context';
import { partyId, requireBillingAccount, requireLine } from './lines';
import { describeOrder } from './orders';
import { partiesOf, requireTogether } from './parties';

type Input = TMF622ProductOrderExtended_CreateInput;

/**
 * Stands in when chargeOf finds nothing to pay now but a card must still be entered: the payment
 * is then for 1 and not for the price.
 */
const CARD_CHECK = { purpose: 'RegistrationReservePayment', amount: 1 } as const;

/** An add-on, and the first month of a new TV, are paid with the order; all else later. */
function chargeOf({ categories }: Order, amount: number) {
  // The add-on case is tested first and so wins over the TV case. With an amount of 299,
  // 'root-new' and 'tv' together give a SubscriptionPayment of 299, while 'root-new' alone gives
  // undefined.
  if (categories.includes('addon')) return { purpose: 'ExtraSubscriptionPayment', amount } as const;
  const isNewTv = categories.includes('root-new') && categories.includes('tv');
  return isNewTv ? ({ purpose: 'SubscriptionPayment', amount } as const) : undefined;
}

const hasCategory = ({ category }: Input, wanted: string) =>
  Boolean(category?.some(({ name }) => name === wanted));

/**
 * Checks the client's id against the catalogue and narrows its type, so that what follows can rely
 * on a known offering.
 */
function requireOffering({ productOffering }: TMF622ProductOrderItemInput): OfferingId {
  if (!isOffering(productOffering?.id)) throw new GraphQLError('There is no such offering.');
  return productOffering.id;
}

function changeSim(
  { customer }: Caller,
  line: Product,
  item: TMF622ProductOrderItemInput,
  delivery: Input['deliveryInstruction'],
): Order {
  // A missing characteristic reads as an empty string, so an absent scenario ends in the default
  // branch and throws. A card type other than 'eSIM', such as 'physicalSIM', becomes 'SIM'.
  const read = (wanted: string) =>
    item.product?.productCharacteristic?.find(({ name }) => name === wanted)?.value ?? '';
  switch (read('simSwapScenario')) {
    case 'CreateSimSwap':
      return swapSim(
        customer,
        line,
        read('simSwapType') === 'eSIM' ? 'eSIM' : 'SIM',
        delivery?.type ?? undefined,
      );
    case 'CompleteSimSwap':
      // With no new card on its way the left side is undefined, which differs from an empty string
      // too, so a request without a serial number is also turned down here.
      if (line.newSim?.iccid !== read('serialNumber')) {
        throw new GraphQLError('There is no such SIM card to activate.');
      }
      return activateSim(customer, line, read('serialNumber'));
    default:
      throw new GraphQLError('This change of a SIM card is unknown.');
  }
}

/** Finds out what an order wants from what it adds to a subscription and takes away from it. */
function readOrder(context: Context, caller: Caller, input: Input): Order | Purchase {
  const { customer } = caller;
  // Kept as a function because a SIM change must get by without a payer; the other paths call it
  // before they change anything.
  const requirePayer = () =>
    requireBillingAccount(caller, partyId(input.relatedParty, 'billingAccount'));
  // An order with a cart takes its content from the cart alone; its productOrderItem is not read.
  if (input.shoppingCart) {
    const payer = requirePayer();
    const cart = requireCart(context, input.shoppingCart.id);
    const named = partiesOf(cart.relatedParty);
    // A cart that names no billing account may be bought on whichever one the order names.
    if (named.billingAccount && named.billingAccount !== payer.id) {
      throw new GraphQLError('The cart was made for another billing account.');
    }
    // The number of the owned line replaces a subscriber named by the cart, even when it is
    // undefined. The parties are checked before buyCart, so a mismatch stops the purchase first.
    const subscriber = readCart(customer, cart)?.owned?.serviceNumber;
    requireTogether(customer, { ...named, subscriber, billingAccount: payer.id });
    const purchase = buyCart(customer, cart, payer);
    if (!purchase) throw new GraphQLError('The cart holds no tariff.');
    return purchase;
  }

  const [root] = input.productOrderItem ?? [];
  const line = requireLine(caller, partyId(root?.product?.relatedParty, 'subscriber'));
  const items = root?.productOrderItem ?? [];
  const find = (action: string) => items.find((item) => item.action === action);
  // Only the first item of each action counts, and only within the first root item.
  const [added, deleted, modified] = [find('add'), find('delete'), find('modify')];

  // Whoever uses a line may also replace its card; all else is up to the one who pays.
  if (modified) return changeSim(caller, line, modified, input.deliveryInstruction);
  requirePayer();
  // An add with a delete means a change of tariff. This has to come before the test for a lone
  // delete, or the change would suspend the line.
  if (added && deleted) return changeTariff(customer, line, requireOffering(added));
  if (deleted || root?.action === 'delete') {
    return suspend(customer, line, hasCategory(input, 'portout'));
  }
  if (!added) throw new GraphQLError('The order is empty.');

  const offering = requireOffering(added);
  // An added tariff without a delete renews the line, which may be suspended; the state matters
  // only for add-ons.
  if (!findOffering(offering)?.addOn) return renew(customer, line, offering);
  if (line.state !== 'active') throw new GraphQLError('Packs are for lines that run.');
  // A missing or empty count means one piece; '3' gives 3.
  const pieces = added.characteristic?.find(({ name }) => name === 'noOfInstances')?.value;
  return buyAddOn(customer, line, offering, Number(pieces || 1));
}

export const orderMutations = {
  createProductOrder: (
    _: unknown,
    { productOrderCreate }: MutationcreateProductOrderArgs,
    context: Context,
  ): TMF622ProductOrder => {
    const caller = requireCaller(context);
    const { operator } = context;
    const { shoppingCart } = productOrderCreate;
    const cart = shoppingCart && requireCart(context, shoppingCart.id);
    const { takesRepeats, asksForCard, rejects } = operator.ordering;
    // Rejection comes before readOrder, so no order is made and no line is touched.
    if (rejects) return { id: newCode(10), state: 'rejected', payment: [] };
    if (cart?.order && isOrdered(cart) && !takesRepeats)
      return { ...describeOrder(cart.order, context), payment: [] };
    const wanted = readOrder(context, caller, productOrderCreate);
    // Only a purchase has an 'order' key. A plain order has nothing to pay and is described as it
    // is.
    if (!('order' in wanted)) return describeOrder(wanted, context);

    const { order, begin, complete, price } = wanted;
    const payer = requireBillingAccount(caller, order.billingAccountId);
    const isPaidBySavedCard =
      payer.card && !asksForCard && !hasCategory(productOrderCreate, 'replace-payment-method');
    // Makes this order the cart's current attempt and cancels an older one still waiting for
    // payment. It runs again from start, where the comparison keeps the order from cancelling
    // itself.
    function takeCart() {
      if (cart?.order?.state === 'paying' && cart.order !== order) cart.order.state = 'cancelled';
      if (cart) cart.order = order;
    }
    function start() {
      // Of several attempts to pay for one cart, the first that succeeds counts.
      if (cart && cart.order !== order && isOrdered(cart) && !takesRepeats) return;
      takeCart();
      // chargeOf has no case for 'tariff-rebuy', so its price is booked here, when the order
      // starts.
      if (order.categories.includes('tariff-rebuy')) {
        book(payer, { purpose: 'ExtraSubscriptionPayment', amount: price });
      }
      begin?.();
      carryOut(caller.customer, order, complete);
    }
    takeCart();
    const charge = chargeOf(order, price);
    // A purchase without a charge of its own starts with nothing booked at this point, and a price
    // of 0 needs no card.
    if (isPaidBySavedCard || price === 0) {
      if (charge && price > 0) book(payer, charge);
      start();
      return { ...describeOrder(order, context), payment: [] };
    }

    // Set before the answer is described, so the client sees the wait, and takeCart can recognise
    // this attempt as replaceable.
    order.state = 'paying';
    const id = beginPayment(operator, {
      person: caller.person,
      customer: caller.customer,
      payer,
      language: context.language,
      ...(charge ?? CARD_CHECK),
      abandon: () => {
        order.state = 'cancelled';
      },
      // Runs only once the payment succeeds. The card is saved before start, which may return
      // early if another attempt has already bought the cart.
      settle: () => {
        saveCard(payer);
        start();
      },
    });
    return {
      ...describeOrder(order, context),
      payment: [{ id, href: paymentAddress(context, id), atType: 'PaymentRef' }],
    };
  },
};

/*
 * Turns what a customer wants for a line, such as another tariff, an end, an add-on or a new SIM,
 * into orders, and leaves most changes of the line to a callback for when the order completes.
 * Some orders go to carryOut at once, whereas renew and buyAddOn return a Purchase whose
 * completion is left to the caller. The customer's open orders are shared state: a later wish
 * cancels earlier ones that contradict it, and carryOut skips the callback of a cancelled order.
 */
import { type OfferingId, monthlyPrice, offerings, priceNow } from './catalogue';
import type { Customer, Product } from './customer';
import { midnightInMonths, timeFromNow } from './dates';
import { type Order, carryOut, isOpen, placeOrder } from './orders';
import { nextCard, portoutCodeOf } from './simCards';

/** An order that may have to wait for its payment, and what comes of it in the end. */
export type Purchase = {
  order: Order;
  price: number;
  /** What happens as soon as it is paid. */
  begin?: () => void;
  complete: () => void;
};

export const monthlyPayment = (amount: number) => ({
  amount,
  from: timeFromNow(0),
  next: midnightInMonths(1),
  state: 'Active' as const,
  schedule: 'Active' as const,
});

/**
 * Cancels the line's orders that have any of the categories, as long as they are still open;
 * completed and paying ones stay as they are.
 */
function callOff({ orders }: Customer, { serviceNumber }: Product, ...categories: string[]): void {
  for (const order of orders) {
    const isMeant = order.categories.some((name) => categories.includes(name));
    if (isMeant && isOpen(order) && order.serviceNumber === serviceNumber)
      order.state = 'cancelled';
  }
}

/** Who pays for a subscription, or chooses a tariff, no longer wants it to end. */
export function goOn(customer: Customer, line: Product): void {
  // Only a Closing payment, which suspend sets, can be taken back; otherwise nothing changes.
  if (line.payment?.state !== 'Closing') return;
  callOff(customer, line, 'tariff-suspend', 'portout');
  line.state = 'active';
  Object.assign(line.payment, { until: undefined, state: 'Active', schedule: 'Active' });
}

/** A dearer tariff holds at once, a cheaper one from the next payment on. */
export function changeTariff(customer: Customer, line: Product, tariff: OfferingId): Order {
  if (line.state === 'active') goOn(customer, line);
  // Must come before placeOrder: the new order may have this very category and, being open, would
  // be cancelled along with the old one.
  callOff(customer, line, 'tariff-migration-down');
  const price = monthlyPrice(offerings[tariff]);
  // An equal price is not dearer, so such a change waits for the next payment too.
  const isUp = priceNow(offerings[tariff]) > priceNow(offerings[line.tariff]);
  const order = placeOrder(customer, line, {
    categories: [isUp ? 'tariff-migration-up' : 'tariff-migration-down'],
    starts: isUp ? undefined : (line.payment?.next ?? midnightInMonths(1)),
    items: [
      { action: 'add', offering: tariff },
      { action: 'delete', offering: line.tariff },
    ],
    price,
  });
  // The line keeps its old tariff and amount until the order's start has come. Clearing dataLeft
  // lets allowancesOf derive the data left from the new tariff.
  carryOut(customer, order, () => {
    line.tariff = tariff;
    line.dataLeft = undefined;
    if (line.payment) line.payment.amount = price;
  });
  return order;
}

/** The subscription runs to the end of what is paid. */
export function suspend(customer: Customer, line: Product, withPortout: boolean): Order {
  callOff(customer, line, 'tariff-migration-down');
  const end = line.payment?.next ?? midnightInMonths(1);
  const order = placeOrder(customer, line, {
    categories: ['tariff-suspend'],
    starts: end,
    items: [{ action: 'delete', offering: line.tariff }],
    ...(withPortout && { portoutCode: portoutCodeOf(line.serviceNumber) }),
  });
  // This second order is not handed to carryOut, so it stays acknowledged until goOn or renew
  // calls it off.
  if (withPortout) placeOrder(customer, line, { categories: ['portout'], items: [], starts: end });
  // Set at once and not at the end, because goOn recognises by Closing a subscription that can
  // still be kept.
  if (line.payment) Object.assign(line.payment, { until: end, state: 'Closing' });
  carryOut(customer, order, () => {
    line.state = 'suspended';
  });
  return order;
}

export function renew(customer: Customer, line: Product, tariff: OfferingId): Purchase {
  const price = monthlyPrice(offerings[tariff]);
  const order = placeOrder(customer, line, {
    categories: ['tariff-rebuy'],
    items: [{ action: 'add', offering: tariff }],
    price,
  });
  return {
    order,
    price,
    // Starts a fresh monthly payment from the moment of completion and withdraws a number transfer
    // that suspend left open.
    complete: () => {
      line.tariff = tariff;
      line.state = 'active';
      line.payment = monthlyPayment(price);
      callOff(customer, line, 'portout');
    },
  };
}

export function buyAddOn(
  customer: Customer,
  line: Product,
  offering: OfferingId,
  pieces: number,
): Purchase {
  const price = priceNow(offerings[offering]) * pieces;
  const order = placeOrder(customer, line, {
    categories: ['addon'],
    items: [{ action: 'add', offering, characteristics: { noOfInstances: String(pieces) } }],
    price,
  });
  return {
    order,
    price,
    complete: () => {
      // Pieces join an entry that still runs, so 1 owned and 2 bought make 3. An ended entry stays
      // as it is and a new one is added.
      const owned = line.addOns.find((addOn) => addOn.offering === offering && !addOn.isEnded);
      if (owned) owned.pieces += pieces;
      else line.addOns.push({ offering, pieces });
    },
  };
}

/** First a new card is ordered, and once it is there, another order puts it in place of the old one. */
export function swapSim(
  customer: Customer,
  line: Product,
  technology: 'SIM' | 'eSIM',
  delivery: string | undefined,
): Order {
  // The order holds this same object, so the serial number added on completion shows up in the
  // order as well.
  const characteristics: Record<string, string> = {
    simSwapScenario: 'CreateSimSwap',
    simSwapType: technology === 'eSIM' ? 'eSIM' : 'physicalSIM',
    ...(delivery && { deliveryMethod: delivery }),
  };
  const order = placeOrder(customer, line, {
    categories: ['simswap-create'],
    items: [{ action: 'modify', offering: 'SIM', characteristics }],
  });
  carryOut(customer, order, () => {
    // The new card waits here, inactive, while the old one stays in sim until useNewSim.
    line.newSim = nextCard(line, technology);
    characteristics.simSwapSerialNumber = line.newSim.iccid;
  });
  return order;
}

export function activateSim(customer: Customer, line: Product, serialNumber: string): Order {
  const order = placeOrder(customer, line, {
    categories: ['simswap-complete'],
    items: [
      {
        action: 'modify',
        offering: 'SIM',
        characteristics: { serialNumber, simSwapScenario: 'CompleteSimSwap' },
      },
    ],
  });
  carryOut(customer, order, () => useNewSim(line));
  return order;
}

/**
 * Without a waiting card nothing changes, so a second call has no effect. The swap also drops the
 * lost-or-stolen service from the line.
 */
export function useNewSim(line: Product): void {
  if (!line.newSim) return;
  line.sim = { ...line.newSim, isActive: true };
  line.newSim = undefined;
  line.services = line.services.filter((id) => id !== 'SERVICE_SIM_SUSPEND_LOST_STOLEN');
}

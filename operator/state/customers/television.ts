/*
 * Builds customers with Korimo TV through subscriber, which takes a number, a name, a description
 * and then one object for each line. What a line alone does not express is placed as an order on
 * the finished customer.
 */
import type { Customer } from '../customer';
import { midnightInDays } from '../dates';
import { device } from '../devices';
import { placeOrder } from '../orders';
import { bought, monthlyPayment, subscriber } from './digitalSubscription';

export const television = () =>
  subscriber(
    '00401',
    'Hana Vrbová',
    { cs: 'Korimo TV vedle mobilu', en: 'Korimo TV beside a mobile line' },
    { tariff: 'TARVO_BASIC', sim: 'eSIM' },
    {
      type: 'tv',
      tariff: 'KRTV_PLUS',
      devices: [
        device('d-4011', 'Obývák', 'SmartTV', 'Arden Vision 55'),
        device('d-4012', 'Tablet', 'Tablet', 'Lumo Pad 11'),
      ],
    },
  );

export function televisionInEveryState(): Customer {
  // Three lines and an order make up the four subscriptions: the last order below adds KRTV_PLUS
  // and names no service number.
  const customer = subscriber(
    '00410',
    'Jiří Tesař',
    {
      cs: 'Čtyři předplatné Korimo TV: objednané, čekající, neplacené a zrušené',
      en: 'Four TV subscriptions: ordered, waiting, unpaid and cancelled',
    },
    { ...bought(2, 'KRTV_START'), type: 'tv', tariff: 'KRTV_START', state: 'pendingActive' },
    {
      type: 'tv',
      tariff: 'KRTV_PLUS',
      payment: monthlyPayment('KRTV_PLUS', { schedule: 'Retrying' }),
    },
    {
      type: 'tv',
      tariff: 'KRTV_MAX',
      payment: monthlyPayment('KRTV_MAX', { state: 'Closing', until: midnightInDays(12) }),
    },
  );
  // Index 2 is KRTV_MAX, the third line passed above; a line put in before it would shift the
  // index.
  const cancelled = customer.products[2]!;
  // Starts at the same midnight as the until of KRTV_MAX, 12 days ahead, so the two numbers change
  // together.
  placeOrder(customer, cancelled, {
    categories: ['tariff-suspend'],
    items: [],
    starts: midnightInDays(12),
  });
  placeOrder(customer, cancelled, {
    categories: ['root-new', 'tv'],
    state: 'inProgress',
    serviceNumber: undefined,
    items: [{ action: 'add', offering: 'KRTV_PLUS' }],
  });
  return customer;
}

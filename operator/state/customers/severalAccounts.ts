/*
 * Builds two customers who each have a hold on more than one account. The accounts are first built
 * one by one, then joined merges them into the lists that createCustomer takes along with the
 * person. That person is tied to them only by the ids in holds, which end in the numbers passed to
 * account, as 1000701 does for 00701, so both must change together. An order comes last, since it
 * needs a finished customer and product.
 */
import type { OfferingId } from '../catalogue';
import { createCustomer } from '../createCustomer';
import type { BankCard } from '../customer';
import { dayFromNow, midnightInDays, timeFromNow } from '../dates';
import { placeOrder } from '../orders';
import { account, person } from './builders';
import {
  LOST,
  closed,
  monthlyPayment,
  newCard,
  simOrder,
  tarvoContract,
} from './digitalSubscription';

/**
 * Keeps the order of the parts, and within each part the order of its own items.
 */
const joined = (parts: ReturnType<typeof account>[]) => ({
  accounts: parts.flatMap(({ accounts }) => accounts),
  billingAccounts: parts.flatMap(({ billingAccounts }) => billingAccounts),
  products: parts.flatMap(({ products }) => products),
});

/** Owns a household and a trade licence, and pays for a parent's phone. */
export function severalAccounts() {
  const parts = [
    account({
      number: '00701',
      name: 'Eva Poláková',
      contracts: [
        {
          name: 'Domácnost',
          bills: [[948, 948], [948]],
          lines: [
            { tariff: 'START', sim: 'eSIM', consents: { SubPersonalIdentification: true } },
            { tariff: 'INTERNET_500', type: 'broadband' },
          ],
        },
      ],
    }),
    account({
      number: '00704',
      name: 'Eva Poláková – keramika',
      segment: 'business',
      since: dayFromNow(-10),
      // Too new to have had a bill.
      contracts: [{ name: 'Dílna', lines: [{ tariff: 'COMPANY_10', since: dayFromNow(-10) }] }],
    }),
    account({
      number: '00706',
      name: 'Marie Poláková',
      since: '2012-12-01',
      contracts: [
        {
          name: 'Mámin telefon',
          type: 'PRE',
          lines: [
            { tariff: 'CARD', dataLeft: 1.1, credit: { main: 240, expires: midnightInDays(90) } },
          ],
        },
      ],
    }),
  ];
  // Eva owns the first two accounts, but for her mother she is only admin of billing account
  // 2000706, with no hold on the account above it. Marie herself gets no person.
  return createCustomer(
    [
      person('Eva Poláková', {
        phoneNumber: '420609100701',
        about: {
          cs: 'Několik účtů: domácnost, živnost a máminy platby',
          en: 'Several accounts: household, trade and her mother’s payments',
        },
        holds: [
          { role: 'owner', accountId: '1000701' },
          { role: 'owner', accountId: '1000704' },
          { role: 'admin', billingAccountId: '2000706' },
        ],
      }),
    ],
    joined(parts),
  );
}

/** Has subscriptions on two billing accounts of her household, and on one of her studio. */
export function severalSubscriptions() {
  // Takes the tariff once, for both the line and its payment, so that the two agree. In the
  // ledger, chargesOf dates a failed attempt two days before next, which for a next of tomorrow
  // means yesterday.
  const unpaid = (tariff: OfferingId) => ({
    tariff,
    payment: monthlyPayment(tariff, { schedule: 'Retrying', next: timeFromNow(1) }),
  });
  const card = (brand: BankCard['brand'], number: string) => ({
    brand,
    number,
    expires: timeFromNow(500),
  });
  // Name and card follow the spread because the later field wins; placed before it, they could be
  // replaced by values from tarvoContract. LOST is copied, so a change to this line's list of
  // services stays out of the shared one.
  const parts = [
    account({
      number: '00711',
      name: 'Alena Brožová',
      contracts: [
        tarvoContract({}),
        {
          ...tarvoContract(unpaid('TARVO_BASIC'), { type: 'tv', ...unpaid('KRTV_PLUS') }),
          name: 'Korimo Tarvo – děti',
          card: card('Mastercard', '**** **** **** 0712'),
        },
      ],
    }),
    account({
      number: '00721',
      name: 'Alena Brožová – ateliér',
      contracts: [
        {
          ...tarvoContract(
            {},
            { state: 'suspended', payment: closed() },
            { services: [...LOST], newSim: newCard('00723', 'SIM', {}) },
            { type: 'tv', tariff: 'KRTV_START' },
          ),
          card: card('Visa', '**** **** **** 0721'),
        },
      ],
    }),
  ];
  const customer = createCustomer(
    [
      person('Alena Brožová', {
        phoneNumber: '420609100711',
        about: {
          cs: 'Předplatná na třech fakturačních účtech: dvou domácích a jednom v ateliéru',
          en: 'Subscriptions on three billing accounts: two at home, one of her studio',
        },
        holds: [
          { role: 'owner', accountId: '1000711' },
          { role: 'owner', accountId: '1000721' },
        ],
      }),
    ],
    joined(parts),
  );
  // Of the lines above, only the third one of the studio is given a newSim, and the ! relies on
  // it: without that line, undefined would go on to simOrder.
  const reissued = customer.products.find(({ newSim }) => newSim)!;
  placeOrder(customer, reissued, {
    placed: timeFromNow(-2),
    ...simOrder(reissued, 'physicalSIM', true),
  });
  return customer;
}

/*
 * Builds customers with a digital subscription, one for each situation of payment, SIM card,
 * tariff order or contact number. Options for a line pass through tarvoLine and tarvoContract,
 * which fill in the usual tariff, payment and card, and subscriber makes a customer of them. Where
 * orders are part of the situation, ordered then places them on the first line. Some customers are
 * changed after they are built, so each call makes new ones. Dates are counted from the present,
 * which keeps the situations the same whenever they are built.
 */
import { type OfferingId, monthlyPrice, offerings } from '../catalogue';
import type { Customer, Person, Product, RecurringPayment } from '../customer';
import { dayFromNow, midnightInDays, midnightOf, monthsAfter, timeFromNow } from '../dates';
import { type OrderDetails, placeOrder } from '../orders';
import { usualCard } from '../payments';
import { portoutCodeOf, simCard } from '../simCards';
import { location, roaming } from '../usage';
import { type ContractOptions, type LineOptions, owner } from './builders';

/**
 * By default a payment that has run for 200 days and is next due in 12, at the catalogue price of
 * the tariff. The changes are spread last and replace any of it.
 */
export const monthlyPayment = (
  tariff: OfferingId,
  changes: Partial<RecurringPayment> = {},
): RecurringPayment => ({
  amount: monthlyPrice(offerings[tariff]),
  from: timeFromNow(-200),
  next: midnightInDays(12),
  state: 'Active',
  schedule: 'Active',
  ...changes,
});

/**
 * The default payment is priced for the tariff of the line. A payment among the options replaces
 * it whole, so it has to be made for the same tariff.
 */
const tarvoLine = (options: Partial<LineOptions>): LineOptions => {
  const { tariff = 'TARVO_SUPER' } = options;
  return { tariff, payment: monthlyPayment(tariff), ...options };
};

/**
 * Makes one line for each argument and none without arguments, which is why a subscriber with
 * nothing special still passes an empty object. The usual card is copied before it gets a new
 * expiry, leaving the shared one as it was.
 */
export const tarvoContract = (...lines: Partial<LineOptions>[]): ContractOptions => ({
  name: 'Korimo Tarvo',
  type: 'PRE',
  isDigitalSubscription: true,
  card: { ...usualCard, expires: timeFromNow(800) },
  lines: lines.map(tarvoLine),
});

/** Someone whose whole contract lives in the app, paid by card from month to month. */
export const subscriber = (
  number: string,
  name: string,
  about: Person['about'],
  ...lines: Partial<LineOptions>[]
): Customer =>
  owner(
    {
      number,
      name,
      contracts: [tarvoContract(...lines)],
    },
    about,
  );

/** What has only just been bought, and was paid for on that day. */
export const bought = (daysAgo: number, tariff: OfferingId = 'TARVO_SUPER') => ({
  since: dayFromNow(-daysAgo),
  payment: monthlyPayment(tariff, {
    from: timeFromNow(-daysAgo),
    next: midnightOf(monthsAfter(dayFromNow(-daysAgo), 1)),
  }),
});

/** The first month is charged when the first card works. */
const waiting = (): Partial<LineOptions> => {
  // The payment is taken out and put back with one field more. Setting a new object with
  // waitsForSim alone would lose its amount and its dates.
  const { payment, ...line } = bought(2);
  return { ...line, payment: { ...payment, waitsForSim: true } };
};

/**
 * The payment of a subscription that ran out three days ago, made for TARVO_SUPER. The callers
 * here also set the line to suspended, since this says nothing about the line itself.
 */
export const closed = () =>
  monthlyPayment('TARVO_SUPER', {
    state: 'Closing',
    schedule: 'Terminating',
    next: midnightInDays(-3),
    until: midnightInDays(-3),
  });

/** Orders that stay as they are, for looking at what the app makes of them. */
function ordered(customer: Customer, ...orders: OrderDetails[]): Customer {
  // Every order goes to the first line, so the customer needs at least one.
  const [line] = customer.products;
  for (const order of orders) {
    // Orders are two days old unless they bring a date of their own. They are placed in the
    // sequence given.
    placeOrder(customer, line!, { placed: timeFromNow(-2), ...order });
  }
  return customer;
}

/**
 * Days until the next payment, the same 12 as in monthlyPayment. Change both together, or orders
 * meant for the day of the payment will start on another.
 */
const NEXT_PAYMENT = 12;
/**
 * Spread into a new array wherever it is used, so that customers do not share one list of
 * services.
 */
export const LOST = ['SERVICE_SIM_SUSPEND_LOST_STOLEN'];

/**
 * Categories among the changes replace the single category instead of joining it.
 */
const tariffOrder = (
  category: string,
  tariff: OfferingId,
  changes: Partial<OrderDetails> = {},
): OrderDetails => ({
  categories: [category],
  items: [{ action: 'add', offering: tariff }],
  ...changes,
});

/**
 * The whole list is given again because it replaces the one made from the first argument:
 * 'esim-inside' leads to root-new, mobile and esim-inside.
 */
const firstOrder = (...more: string[]): OrderDetails =>
  tariffOrder('root-new', 'TARVO_SUPER', { categories: ['root-new', 'mobile', ...more] });

/** The order of a new card; once it is completed, it names the card. */
export function simOrder(
  line: Product | undefined,
  simSwapType: 'physicalSIM' | 'eSIM',
  isCompleted = false,
): OrderDetails {
  // The new card has to be on the line before its order is made. Without it, a completed order
  // would name no serial number.
  const card = line?.newSim;
  // The serial number is spread in only for a completed order with a card; in other cases the
  // spread adds nothing and the key is absent.
  return {
    categories: ['simswap-create'],
    state: isCompleted ? 'completed' : 'acknowledged',
    items: [
      {
        action: 'modify',
        offering: 'SIM',
        characteristics: {
          simSwapScenario: 'CreateSimSwap',
          simSwapType,
          ...(isCompleted && card && { simSwapSerialNumber: card.iccid }),
        },
      },
    ],
  };
}

/**
 * Second step of a card swap, after simOrder. The serial number has to be that of the line's new
 * card, and here its key is serialNumber, not simSwapSerialNumber.
 */
const activation = (serialNumber: string, state: OrderDetails['state']): OrderDetails => ({
  categories: ['simswap-complete'],
  state,
  items: [
    {
      action: 'modify',
      offering: 'SIM',
      characteristics: { serialNumber, simSwapScenario: 'CompleteSimSwap' },
    },
  ],
});

/**
 * Takes the five digits of the customer and completes the phone number: 00312 becomes
 * 420609100312. The card is inactive unless the state says otherwise, and an empty state has to be
 * passed when there is nothing to change.
 */
export const newCard = (
  number: string,
  ...[technology, state]: [Parameters<typeof simCard>[1], object]
) => simCard(`4206091${number}`, technology, { issue: 2, isActive: false, ...state });

/**
 * No payment is given, so the line has the running one by default. Two of the four add-ons have
 * ended, one of them by being cancelled.
 */
const active = () =>
  subscriber(
    '00301',
    'Tereza Lipová',
    { cs: 'Korimo Tarvo, předplatné běží', en: 'Korimo Tarvo, subscription active' },
    {
      addOns: [
        { offering: 'INTVOICEP08', pieces: 1 },
        { offering: 'DASCOUNTTARVO01', pieces: 3 },
        { offering: 'INTVOICEP01', pieces: 1, isEnded: true },
        { offering: 'INTVOICEP06', pieces: 1, isEnded: true, isCancelled: true },
      ],
      consents: {
        SubKRCommercialCommunication: true,
        SubKR3rdPartyCommunication: false,
        SubKROperData: true,
        SubKRLocalData: false,
        SubPersonalIdentification: true,
      },
    },
  );

/**
 * Only the schedule tells of the failure: the payment itself stays active and is tried again
 * tomorrow.
 */
const paymentFailed = () =>
  subscriber(
    '00302',
    'Ondřej Kosina',
    { cs: 'Korimo Tarvo, platba kartou neprošla', en: 'Korimo Tarvo, the card payment failed' },
    { payment: monthlyPayment('TARVO_SUPER', { schedule: 'Retrying', next: midnightInDays(1) }) },
  );

function firstPaymentFailed() {
  // Used for both the start and the end of the payment, so no paid time lies between them. That
  // sets this case apart from a later payment that fails.
  const yesterday = timeFromNow(-1);
  return subscriber(
    '00306',
    'Vojtěch Sedlák',
    {
      cs: 'Korimo Tarvo na eSIM, neprošla hned první platba',
      en: 'Korimo Tarvo on an eSIM, the very first payment failed',
    },
    {
      sim: 'eSIM',
      since: dayFromNow(-1),
      payment: monthlyPayment('TARVO_SUPER', {
        schedule: 'Retrying',
        from: yesterday,
        next: midnightInDays(1),
        until: yesterday,
      }),
    },
  );
}

/**
 * Line and payment have to tell the same story, so both are set.
 */
const suspended = () =>
  subscriber(
    '00303',
    'Lucie Hrušková',
    { cs: 'Korimo Tarvo, předplatné pozastavené', en: 'Korimo Tarvo, subscription suspended' },
    { state: 'suspended', payment: closed() },
  );

/**
 * Nothing is ready yet: the line is pending, the profile is only available and the order has no
 * substate.
 */
const eSimBeingPrepared = () =>
  ordered(
    subscriber(
      '00304',
      'Matěj Jelínek',
      { cs: 'Nové číslo, eSIM se teprve chystá', en: 'New number, the eSIM is being prepared' },
      {
        ...waiting(),
        state: 'pendingActive',
        // Given as a function because the card needs the number of the line, which is not known
        // here.
        sim: (number) => simCard(number, 'eSIM', { profile: 'Available', isActive: false }),
      },
    ),
    firstOrder('esim-inside'),
  );

/**
 * One step after eSimBeingPrepared: the profile is released, the order is preactivated and the
 * line is no longer set to pending.
 */
const eSimReady = () =>
  ordered(
    subscriber(
      '00305',
      'Adéla Zemanová',
      { cs: 'Nové číslo, eSIM čeká na stažení', en: 'New number, the eSIM is ready to install' },
      {
        ...waiting(),
        sim: (number) => simCard(number, 'eSIM', { profile: 'Released', isActive: false }),
      },
    ),
    { ...firstOrder('esim-inside'), substate: 'preactivated' },
  );

/**
 * Without a sim option the line keeps its default card, and the order lacks the category
 * esim-inside.
 */
const simOnTheWay = () =>
  ordered(
    subscriber(
      '00307',
      'Dominik Marek',
      { cs: 'Nové číslo, SIM karta je na cestě', en: 'New number, the SIM card is on its way' },
      { ...waiting(), state: 'pendingActive' },
    ),
    firstOrder(),
  );

/**
 * The line is not suspended yet. Its payment closes on the day the order starts, 12 days from now,
 * and the blocked card is a separate matter, told by the services.
 */
const suspensionOrdered = () =>
  ordered(
    subscriber(
      '00308',
      'Renata Kubíčková',
      {
        cs: 'Pozastavení objednané, SIM karta zablokovaná',
        en: 'Suspension ordered, SIM card blocked',
      },
      {
        services: [...LOST],
        payment: monthlyPayment('TARVO_SUPER', {
          state: 'Closing',
          until: midnightInDays(NEXT_PAYMENT),
        }),
      },
    ),
    { categories: ['tariff-suspend'], items: [], starts: midnightInDays(NEXT_PAYMENT) },
  );

/**
 * Two orders belong together here, the move to another operator and the suspension that carries
 * the code for it. The code is made from the full phone number, which has to match the 00309
 * above.
 */
const leaving = () =>
  ordered(
    subscriber(
      '00309',
      'Štěpán Urban',
      {
        cs: 'Odchází k jinému operátorovi, eSIM zablokovaná',
        en: 'Leaves for another operator, eSIM blocked',
      },
      {
        sim: 'eSIM',
        services: [...LOST],
        payment: monthlyPayment('TARVO_SUPER', {
          state: 'Closing',
          until: midnightInDays(NEXT_PAYMENT),
        }),
      },
    ),
    { categories: ['portout'], items: [] },
    {
      categories: ['tariff-suspend'],
      items: [],
      starts: midnightInDays(NEXT_PAYMENT),
      portoutCode: portoutCodeOf('420609100309'),
    },
  );

/**
 * The customer is built first because simOrder looks at the line. The card order is still open, so
 * there is no new card yet, and the tariff changes only with the next payment.
 */
function cheaperTariffOrdered() {
  const customer = subscriber(
    '00311',
    'Nikola Pokorná',
    {
      cs: 'Přechází na levnější tarif, nová SIM karta se chystá',
      en: 'Moves to a cheaper tariff, a new SIM card is being prepared',
    },
    {},
  );
  return ordered(
    customer,
    simOrder(customer.products[0], 'physicalSIM'),
    tariffOrder('tariff-migration-down', 'TARVO_BASIC', { starts: midnightInDays(NEXT_PAYMENT) }),
  );
}

/**
 * The card order is completed and names the new card, but no activation follows, so the card is
 * still waiting for the customer.
 */
function dearerTariffOrdered() {
  const customer = subscriber(
    '00312',
    'Lukáš Beneš',
    {
      cs: 'Čeká na dražší tarif, novou SIM kartu má a může ji aktivovat',
      en: 'Waits for a dearer tariff, has a new SIM card to activate',
    },
    { newSim: newCard('00312', 'SIM', {}) },
  );
  return ordered(
    customer,
    simOrder(customer.products[0], 'physicalSIM', true),
    tariffOrder('tariff-migration-up', 'TARVO_PREMIUM'),
  );
}

function dearerTariffComing() {
  // Kept in a variable because the line and the activation both need it; a second call would make
  // another card object.
  const newSim = newCard('00313', 'SIM', {});
  const customer = subscriber(
    '00313',
    'Veronika Mašková',
    {
      cs: 'Dražší tarif i nová SIM karta se právě zapínají',
      en: 'A dearer tariff and a new SIM card are just being switched on',
    },
    { newSim },
  );
  // The sequence is that of the real steps: card delivered, card being activated, tariff being
  // changed.
  return ordered(
    customer,
    simOrder(customer.products[0], 'physicalSIM', true),
    activation(newSim.iccid, 'inProgress'),
    tariffOrder('tariff-migration-up', 'TARVO_PREMIUM', { state: 'inProgress' }),
  );
}

/**
 * The old payment has ended and the line is still suspended while the order for the same tariff is
 * in progress. The eSIM is only ordered, so the line has no new card.
 */
function renewing() {
  const customer = subscriber(
    '00314',
    'Patrik Holub',
    {
      cs: 'Předplatné se obnovuje, místo SIM karty chce eSIM',
      en: 'Subscription being renewed, wants an eSIM in place of the SIM card',
    },
    { state: 'suspended', payment: closed() },
  );
  return ordered(
    customer,
    simOrder(customer.products[0], 'eSIM'),
    tariffOrder('tariff-rebuy', 'TARVO_SUPER', { state: 'inProgress' }),
  );
}

/**
 * The swap order is completed as soon as the eSIM can be installed; how far the customer has got
 * shows in the profile of the new card.
 */
function eSimInPlaceOfSim() {
  const customer = subscriber(
    '00315',
    'Barbora Říhová',
    {
      cs: 'Místo SIM karty má připravenou eSIM ke stažení',
      en: 'An eSIM in place of her SIM card is ready to install',
    },
    { newSim: newCard('00315', 'eSIM', { profile: 'Released' }) },
  );
  return ordered(customer, simOrder(customer.products[0], 'eSIM', true));
}

/**
 * Differs from eSimInPlaceOfSim only in the profile, Installed instead of Released. The new card
 * is still inactive.
 */
function eSimInstalled() {
  const customer = subscriber(
    '00316',
    'Daniel Vlček',
    {
      cs: 'eSIM je v telefonu, síť ji teprve zapíná',
      en: 'The eSIM is on the phone, the network is still switching it on',
    },
    { newSim: newCard('00316', 'eSIM', { profile: 'Installed' }) },
  );
  return ordered(customer, simOrder(customer.products[0], 'eSIM', true));
}

/**
 * Three option objects make three lines under one contract. Of 5 units of roaming data, 3.2, 0.3
 * and none are left, and the first number is the same for the allowance and the location on each
 * line.
 */
const abroad = () =>
  subscriber(
    '00320',
    'Magdaléna Tichá',
    {
      cs: 'Tři čísla v roamingu: dost dat, málo dat, žádná data',
      en: 'Three lines roaming: enough data, little data, no data',
    },
    { allowances: [roaming(2, 5, 3.2), location(2, 'CH')] },
    { allowances: [roaming(2, 5, 0.3), location(2, 'TR')] },
    { allowances: [roaming(3, 5, 0), location(3, 'US')] },
  );

function withoutSavedCard() {
  const customer = subscriber(
    '00330',
    'Filip Doležal',
    { cs: 'Korimo Tarvo bez uložené karty', en: 'Korimo Tarvo without a saved card' },
    {},
  );
  // tarvoContract puts a card on every contract, so it has to be taken off afterwards.
  delete customer.billingAccounts[0]?.card;
  return customer;
}

function suspendedWithoutSavedCard() {
  const customer = subscriber(
    '00331',
    'Kamila Straková',
    {
      cs: 'Předplatné pozastavené, bez uložené karty',
      en: 'Subscription suspended, without a saved card',
    },
    { state: 'suspended', payment: closed() },
  );
  delete customer.billingAccounts[0]?.card;
  return customer;
}

/**
 * The card was delivered and its activation failed, so it stays on the line as the new card and
 * can be told from the one in use.
 */
function activationFailed() {
  const newSim = newCard('00332', 'SIM', {});
  const customer = subscriber(
    '00332',
    'Radek Šimek',
    {
      cs: 'Novou SIM kartu se nepodařilo aktivovat',
      en: 'The activation of a new SIM card has failed',
    },
    { newSim },
  );
  const delivery = simOrder(customer.products[0], 'physicalSIM', true);
  return ordered(customer, delivery, activation(newSim.iccid, 'failed'));
}

/**
 * The outage names no services, only its impact; the subscription itself is an ordinary one.
 */
const duringReadOnlyOutage = (): Customer => ({
  ...subscriber(
    '00333',
    'Iveta Zelenková',
    {
      cs: 'Korimo Tarvo, systémy operátora jí dovolí jen číst',
      en: 'Korimo Tarvo, the operator’s systems let her only read',
    },
    {},
  ),
  outages: [{ services: [], impact: 'READ_ONLY' }],
});

/**
 * Changes the people in place and leaves the lines alone, so a contact number can differ from the
 * number of the line. Passing undefined takes it away.
 */
function withContactNumber(phoneNumber: string | undefined, customer: Customer) {
  for (const person of customer.people) person.phoneNumber = phoneNumber;
  return customer;
}

const withoutContactNumber = () =>
  withContactNumber(
    undefined,
    subscriber(
      '00340',
      'Klára Doubková',
      {
        cs: 'Korimo Tarvo, chybí číslo pro ověřovací kódy',
        en: 'Korimo Tarvo, no number for login codes',
      },
      {},
    ),
  );

const withAnotherContactNumber = () =>
  withContactNumber(
    '420609100999',
    subscriber(
      '00341',
      'Marcel Hrubý',
      {
        cs: 'Korimo Tarvo, ověřovací kódy chodí na jiné číslo',
        en: 'Korimo Tarvo, login codes go to another number',
      },
      {},
    ),
  );

/**
 * A function, so every call builds all of them anew. Their sequence here is kept in the full list
 * of customers.
 */
export const digitalSubscriptions = (): Customer[] => [
  active(),
  paymentFailed(),
  firstPaymentFailed(),
  suspended(),
  eSimBeingPrepared(),
  eSimReady(),
  simOnTheWay(),
  suspensionOrdered(),
  leaving(),
  cheaperTariffOrdered(),
  dearerTariffOrdered(),
  dearerTariffComing(),
  renewing(),
  eSimInPlaceOfSim(),
  eSimInstalled(),
  abroad(),
  withoutSavedCard(),
  suspendedWithoutSavedCard(),
  activationFailed(),
  duringReadOnlyOutage(),
  withoutContactNumber(),
  withAnotherContactNumber(),
];

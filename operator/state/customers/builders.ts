import type { OfferingId } from '../catalogue';
import { createCustomer } from '../createCustomer';
import type {
  Account,
  Bill,
  BillingAccount,
  Customer,
  Person,
  Product,
  ProductType,
} from '../customer';
import { billingPeriod, dayAfter, dayFromNow } from '../dates';
import { type SimCard, simCard } from '../simCards';

type Holdings = Pick<Customer, 'accounts' | 'billingAccounts' | 'products'>;

/** What makes a line worth having; the rest follows from its kind and its tariff. */
export type LineOptions = Partial<Omit<Product, 'sim' | 'tariff'>> & {
  tariff: OfferingId;
  sim?: SimCard['technology'] | ((serviceNumber: string) => SimCard);
};

export type ContractOptions = Partial<Omit<BillingAccount, 'name' | 'bills'>> & {
  name: string;
  lines?: LineOptions[];
  bills?: BillOptions[];
  /** When the newest bill is due, so that it is as urgent on any day of the month. */
  dueInDays?: number;
};

/** A state is given only where it does not follow from the amount and what remains of it. */
type BillOptions = [
  amount: number,
  remaining?: number,
  state?: Bill['state'],
  transferred?: number,
];

type AccountOptions = Partial<Omit<Account, 'name'>> & {
  /** Five digits, from which all ids and numbers of the account are made. */
  number: string;
  name: string;
  contracts: ContractOptions[];
};

const numberPrefixes: Record<ProductType, string> = {
  mobile: '4206091',
  fms: '4206091',
  fixvoice: '4205661',
  broadband: '501',
  tv: '801',
  bastionix: '901',
};

export function line(
  serviceNumber: string,
  billingAccountId: string,
  { sim, type = 'mobile', ...options }: LineOptions,
): Product {
  const card = typeof sim === 'function' ? sim(serviceNumber) : undefined;
  return {
    serviceNumber,
    billingAccountId,
    type,
    state: 'active',
    since: dayFromNow(-400),
    addOns: [],
    allowances: [],
    services: [],
    devices: [],
    ...options,
    ...((type === 'mobile' || type === 'fms') && {
      sim: card ?? simCard(serviceNumber, typeof sim === 'string' ? sim : 'SIM'),
    }),
  };
}

const DAYS_TO_PAY = 17;

function usualState(amount: number, remaining: number): Bill['state'] {
  if (remaining <= 0) return 'settled';
  return remaining < amount ? 'partiallyPaid' : 'sent';
}

type Billing = Pick<ContractOptions, 'bills' | 'cycleDay' | 'dueInDays'>;

/** A bill for each period that has ended, newest first, issued on the day after it. */
export function billsOf(id: string, { bills = [], cycleDay, dueInDays = 12 }: Billing): Bill[] {
  return bills.map(
    ([amount, remaining = 0, state = usualState(amount, remaining), transferred], index) => {
      const period = billingPeriod(cycleDay, index + 1);
      const issued = dayAfter(period.periodEnd, 1);
      const due = index === 0 ? dayFromNow(dueInDays) : dayAfter(issued, DAYS_TO_PAY);
      return {
        number: `77${id.slice(2)}${String(bills.length - index).padStart(2, '0')}`,
        ...period,
        issued,
        due: due < issued ? issued : due,
        amount,
        remaining,
        transferred,
        state,
      };
    },
  );
}

/** An account with its contracts: each has a billing account and the lines that it pays for. */
export function account({ number, name, contracts, ...options }: AccountOptions): Holdings {
  const next = (offset: number) => String(Number(number) + offset).padStart(5, '0');
  const accountId = `10${number}`;
  const products: Product[] = [];
  const billingAccounts = contracts.map(
    ({ lines = [], bills, dueInDays, ...contract }, index): BillingAccount => {
      const id = `20${next(index)}`;
      for (const wanted of lines) {
        const prefix = numberPrefixes[wanted.type ?? 'mobile'];
        products.push(line(`${prefix}${next(products.length)}`, id, wanted));
      }
      return {
        id,
        accountId,
        type: 'POST',
        state: 'active',
        ...contract,
        bills: billsOf(id, { ...contract, bills, dueInDays }),
      };
    },
  );
  return {
    accounts: [
      {
        id: accountId,
        name,
        segment: 'consumer',
        since: '2019-03-15',
        email: emailOf(name),
        phoneNumber: products[0]?.serviceNumber,
        ...options,
      },
    ],
    billingAccounts,
    products,
  };
}

const emailOf = (name: string) =>
  `${name.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase().replace(/ /g, '.')}@example.com`;

type PersonOptions = Pick<Person, 'about' | 'holds'> & Partial<Person>;

export function person(name: string, options: PersonOptions): Person {
  const [givenName = '', familyName = ''] = name.split(' ');
  return { email: emailOf(name), givenName, familyName, ...options };
}

/** A customer who owns one account and everything on it. */
export function owner(options: AccountOptions, about: Person['about']): Customer {
  const holdings = account(options);
  const [{ id: accountId, phoneNumber }] = holdings.accounts as [Account];
  const holds = [{ role: 'owner' as const, accountId }];
  return createCustomer([person(options.name, { about, phoneNumber, holds })], holdings);
}

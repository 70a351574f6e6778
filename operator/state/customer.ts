import type { OfferingId } from './catalogue';
import type { Consents } from './consents';
import type { Period } from './dates';
import type { Device } from './devices';
import type { Task } from './later';
import type { LedgerEntry } from './ledger';
import type { Order } from './orders';
import type { SimCard } from './simCards';
import type { Allowance } from './usage';

/** Everything the operator holds about one customer: who may log in, and what there is to see. */
export type Customer = {
  people: Person[];
  accounts: Account[];
  billingAccounts: BillingAccount[];
  products: Product[];
  orders: Order[];
  outages: Outage[];
  tasks: Task[];
  /** By operation, the paths at which its answers to this customer have null. */
  holes?: Record<string, string[]>;
};

export type Person = {
  email: string;
  givenName: string;
  familyName: string;
  phoneNumber?: string;
  /** What makes this person worth logging in as. */
  about: { cs: string; en: string };
  holds: Holding[];
  passwordHash?: string;
  biometrics?: boolean;
  /** Their login names the session first and the account last. */
  isListedUpwards?: boolean;
};

/** A person's role on one account, billing account or product; it reaches all that lies below. */
export type Holding =
  | {
      role: 'owner';
      accountId: string;
      /** Their login names the accounts alone, because the services would be too many. */
      isLarge?: boolean;
    }
  | { role: 'admin'; billingAccountId: string }
  | { role: 'user'; serviceNumber: string };

export type Account = {
  id: string;
  name: string;
  segment: 'consumer' | 'business' | 'employee';
  since: string;
  email?: string;
  phoneNumber?: string;
  address?: Address;
  consents?: Consents;
  /** Whether a business has signed up for the marketplace. */
  hasMarketplace?: boolean;
};

export type Address = { street: string; number: string; city: string; postcode: string };

export type BillingAccount = {
  id: string;
  accountId: string;
  name: string;
  type: 'PRE' | 'POST';
  state: 'active' | 'suspended' | 'terminated';
  isDigitalSubscription?: boolean;
  /** Newest first. */
  bills: Bill[];
  /** The day, up to the 28th, on which its periods begin; they are calendar months without it. */
  cycleDay?: number;
  ledger?: LedgerEntry[];
  card?: BankCard;
  /** By the postal direct debit, in place of a transfer. */
  isPaidBySipo?: boolean;
  /** For how many days the customer may put off a payment, and whether they have done so. */
  postponement?: { days: number; isRequested: boolean };
  consents?: Consents;
};

export type BankCard = {
  brand: 'Visa' | 'Mastercard' | 'Maestro' | 'Diners';
  number: string;
  expires: string;
};

export type Bill = Period & {
  number: string;
  issued: string;
  due: string;
  amount: number;
  /** What is still to be paid; less than nothing when too much was paid. */
  remaining: number;
  /** The part of the amount that was carried over from the period before. */
  transferred?: number;
  state: 'new' | 'onHold' | 'partiallyPaid' | 'sent' | 'settled' | 'validated';
  /** What has been paid of it, by the ids in the ledger. */
  payments?: { id: string; amount: number }[];
};

export type ProductType = 'mobile' | 'fms' | 'tv' | 'broadband' | 'fixvoice' | 'bastionix';

export type Product = {
  /** The phone number of a line, the service id of anything else. */
  serviceNumber: string;
  /** What its owner calls it; otherwise it goes by its tariff. */
  name?: string;
  billingAccountId: string;
  type: ProductType;
  tariff: OfferingId;
  state: 'active' | 'suspended' | 'pendingActive' | 'terminated';
  addOns: OwnedAddOn[];
  since: string;
  /** Gigabytes left of those in the tariff. */
  dataLeft?: number;
  /** What there is besides the allowances of the tariff. */
  allowances: Allowance[];
  credit?: Credit;
  sim?: SimCard;
  /** A card or eSIM that was ordered in place of the present one. */
  newSim?: SimCard;
  /** Ids of the services that are switched on, such as the block of a lost SIM card. */
  services: string[];
  payment?: RecurringPayment;
  devices: Device[];
  /** Ids of the operator's messages that were read on this line. */
  readMessages?: string[];
  /** Of the login to the TV app. */
  passwordHash?: string;
  consents?: Consents;
};

export type OwnedAddOn = {
  offering: OfferingId;
  pieces: number;
  isEnded?: boolean;
  /** Ended before it began. */
  isCancelled?: boolean;
};

/** Crowns on a prepaid card. */
export type Credit = { main: number; extra?: number; expires: string };

/** What a digital subscription takes from the customer's card each month. */
export type RecurringPayment = {
  amount: number;
  from: string;
  next: string;
  until?: string;
  state: 'Active' | 'Closing';
  /** The first month begins, and is charged, once the line's first card works. */
  waitsForSim?: boolean;
  /** What is left of a prepaid card's credit; it is spent before the card is charged. */
  credit?: number;
  /** How the last charge went. */
  schedule: 'Active' | 'Paid' | 'Retrying' | 'Terminating';
};

export type Outage = {
  /** Missing for a fault of the operator's own systems, which hits everybody. */
  serviceNumbers?: string[];
  services: ('INTERNET' | 'KRTV')[];
  impact?: 'FULL_OUTAGE' | 'READ_ONLY';
};

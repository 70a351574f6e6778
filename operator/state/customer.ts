/** Everything the operator holds about one customer: who may log in, and what there is to see. */
export type Customer = {
  people: Person[];
  accounts: Account[];
  billingAccounts: BillingAccount[];
  products: Product[];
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
};

/** A person's role on one account, billing account or product; it reaches all that lies below. */
export type Holding =
  | { role: 'owner'; accountId: string }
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
};

export type Address = { street: string; number: string; city: string; postcode: string };

export type BillingAccount = {
  id: string;
  accountId: string;
  name: string;
  type: 'PRE' | 'POST';
  state: 'active' | 'suspended' | 'terminated';
  isDigitalSubscription?: boolean;
  /** What is left to spend, in crowns, on a prepaid account. */
  credit?: number;
  bills: Bill[];
};

export type Bill = { number: string; issued: string; due: string; amount: number; paid: boolean };

export type Product = {
  /** The phone number of a line, the service id of anything else. */
  serviceNumber: string;
  billingAccountId: string;
  type: 'mobile' | 'tv' | 'broadband' | 'fixvoice';
  tariff: string;
  price: number;
  state: 'active' | 'suspended' | 'pendingActive';
  sim?: 'SIM' | 'eSIM';
  /** How the last charge of a digital subscription went. */
  lastPayment?: 'paid' | 'failed';
};

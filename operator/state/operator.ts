import type { Answer } from '../http/messages';
import { type AppConfiguration, createAppConfiguration } from './appConfiguration';
import { type Cart, resetPromotions } from './carts';
import { resetPrices } from './catalogue';
import type { Customer, Person } from './customer';
import { createCustomers } from './customers';
import type { Fault } from './faults';
import { createFlags } from './flags';
import type { Payment } from './payments';
import { sameEmail } from './people';
import { Tokens } from './tokens';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** With the assistant; that of a visitor has no person. */
export type Conversation = { person?: Person; records: object[] };

const createTokens = () => ({
  /** A login that the identity service remembers on one device. */
  session: new Tokens<{ person: Person; biometrics: boolean }>(30 * DAY),
  /** A one-time code that the identity service waits for. */
  verification: new Tokens<{ person: Person; code: string; triesLeft: number }>(5 * MINUTE),
  /** What the identity service hands to the app, for the gateway to exchange. */
  identity: new Tokens<{ person: Person }>(10 * MINUTE),
  shareCode: new Tokens<{ person: Person; clientId: string }>(5 * MINUTE),
  /** A visit to web pages that began with a share code. */
  visit: new Tokens<{ person: Person; clientId: string }>(HOUR),
  /** The gateway's own tokens; those of the anonymous purchase flow have no person. */
  access: new Tokens<{ person?: Person }>(HOUR),
  refresh: new Tokens<{ person?: Person; accessToken: string }>(DAY),
  conversation: new Tokens<Conversation>(DAY),
  payment: new Tokens<Payment>(HOUR),
  /** A cart begun without a login has no person. */
  cart: new Tokens<Cart & { person?: Person }>(30 * DAY),
});

/** How the ordering service may differ from its usual ways. */
const createOrdering = () => ({
  /** A cart or a repayment that comes again is charged again. */
  takesRepeats: false,
  /** The saved card is not enough: an order with a price leads to the payment page. */
  asksForCard: false,
  rejects: false,
  /** The bills know of a payment only a minute after it. */
  booksLate: false,
  /** The payment page stands on another site than the app. */
  paysElsewhere: false,
});

/** All that the operator knows, in memory only. */
export type Operator = {
  customers: Customer[];
  tokens: ReturnType<typeof createTokens>;
  /** Stand in a return address for a session until the app collects it. */
  grants: Tokens<{ session: string; challenge: string }>;
  flags: Map<string, boolean>;
  configuration: AppConfiguration;
  isAssistantOut: boolean;
  ordering: ReturnType<typeof createOrdering>;
  faults: Fault[];
  /** To the changes that were asked for: by trace id, login and content. */
  answers: Map<string, Promise<Answer>>;
};

export function createOperator(): Operator {
  resetPrices();
  resetPromotions();
  return {
    customers: createCustomers(),
    tokens: createTokens(),
    grants: new Tokens(2 * MINUTE),
    flags: createFlags(),
    configuration: createAppConfiguration(),
    isAssistantOut: false,
    ordering: createOrdering(),
    faults: [],
    answers: new Map(),
  };
}

export function resetOperator(operator: Operator): void {
  Object.assign(operator, createOperator());
}

/** Puts back one customer, found by any of its people, and ends their logins. */
export function resetCustomer(operator: Operator, email: string): boolean {
  const initial = createCustomers();
  const has = (customer?: Customer) =>
    customer?.people.some((person) => sameEmail(person.email, email)) ?? false;
  const index = operator.customers.findIndex(
    (customer, position) => has(customer) || has(initial[position]),
  );
  const customer = operator.customers[index];
  if (!customer) return false;

  operator.customers.splice(index, 1, ...initial.slice(index, index + 1));
  for (const tokens of Object.values(operator.tokens) as Tokens<{ person?: Person }>[]) {
    tokens.revokeAll(({ person }) => person !== undefined && customer.people.includes(person));
  }
  return true;
}

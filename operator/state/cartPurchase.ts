/*
 * Turns a cart into an order together with the steps that carry the purchase out. `readCart` works
 * out the tariff, the price and the line concerned; `buyCart` places the order at once but leaves
 * the line and the accounts to the `begin` and `complete` it returns. Both find the account
 * through `digitalAccount`, which returns the one it made before when asked again. A cart that
 * adds no tariff buys nothing.
 */
import { type Cart, discountOf } from './carts';
import {
  type Offering,
  type OfferingId,
  findOffering,
  isOffering,
  monthlyPrice,
  offerings,
} from './catalogue';
import type { BillingAccount, Customer, Person, Product } from './customer';
import { dayFromNow } from './dates';
import { chargeMonth } from './ledger';
import { newCode, placeOrder } from './orders';
import { nextCard } from './simCards';
import { type Purchase, monthlyPayment } from './subscriptions';

/**
 * Only offerings with the action `add` count, and the first of them that has a category is the
 * tariff; those without one are passed over.
 */
function findTariff({ items }: Cart): OfferingId | undefined {
  const added = items.flatMap(({ cartItem }) => cartItem).filter(({ action }) => action === 'add');
  const tariff = added
    .map(({ productOffering }) => productOffering?.id)
    .find((id) => findOffering(id)?.category);
  return isOffering(tariff) ? tariff : undefined;
}

/**
 * Numbers 12 and 3 give "12/3", and a single one stands without the slash. Without a street there
 * is no address at all.
 */
function addressOf({ delivery }: Cart) {
  const { streetName, streetNr, streetNrLast, city } = delivery?.geographicSite?.place?.[0] ?? {};
  const house = [streetNr, streetNrLast].filter(Boolean).join('/');
  return streetName ? `${streetName} ${house}, ${city}` : undefined;
}

/** What a cart comes to. */
export function readCart({ products }: Customer, cart: Cart) {
  const tariff = findTariff(cart);
  if (!tariff) return undefined;
  const offering: Offering = offerings[tariff];
  const isTv = offering.category === 'CAT_DIGITAL_KRTV';
  // Only the first item's characteristics are read, and a null value counts as a missing one.
  const read = (wanted: string) =>
    cart.items[0]?.characteristic?.find(({ name }) => name === wanted)?.value ?? undefined;
  return {
    tariff,
    offering,
    price: monthlyPrice(offering, discountOf(cart)),
    promotion: discountOf(cart),
    isTv,
    isESim: !isTv && cart.delivery?.type === 'TakeAway',
    /** The line that moves to the digital subscription. */
    owned: products.find(({ serviceNumber }) => serviceNumber === read('serviceNumber')),
    portedNumber: read('portInServiceNumber'),
    portingDate: read('portInDate'),
  };
}

/** Gives a person an account to buy on. Whoever has one gets the same again. */
export function openDigitalAccount(customer: Customer, person: Person): BillingAccount {
  // A person who owns no account gets one, and the account and the holding must carry the same id.
  // An ordinary billing account does not count below, so its owner still gets a digital one.
  let accountId = person.holds.find((holding) => holding.role === 'owner')?.accountId;
  if (!accountId) {
    accountId = `1${newCode(7)}`;
    const { givenName, familyName, email, phoneNumber } = person;
    const name = `${givenName} ${familyName}`;
    const since = dayFromNow(0);
    customer.accounts.push({ id: accountId, name, segment: 'consumer', since, email, phoneNumber });
    person.holds.push({ role: 'owner', accountId });
  }
  const found = customer.billingAccounts.find(
    (payer) => payer.isDigitalSubscription && payer.accountId === accountId,
  );
  if (found) return found;
  const opened: BillingAccount = {
    id: `2${newCode(7)}`,
    accountId,
    name: 'Korimo Tarvo',
    type: 'PRE',
    state: 'active',
    isDigitalSubscription: true,
    bills: [],
  };
  customer.billingAccounts.push(opened);
  return opened;
}

/** Digital subscriptions are paid from an account of their own; the first one makes it. */
function digitalAccount(customer: Customer, payer: BillingAccount): BillingAccount {
  const { billingAccounts, products } = customer;
  const isUsed = products.some(({ billingAccountId }) => billingAccountId === payer.id);
  const found = payer.isDigitalSubscription
    ? payer
    : billingAccounts.find(
        ({ accountId, isDigitalSubscription }) =>
          isDigitalSubscription && accountId === payer.accountId,
      );
  if (found) return found;
  // A payer that still has products is copied under a new id, with bills and a ledger of its own,
  // so those products stay where they are. An unused payer is itself turned into the digital
  // account.
  const digital: BillingAccount = {
    ...(isUsed ? { ...payer, id: `2${newCode(6)}`, bills: [], ledger: [] } : payer),
    name: 'Korimo Tarvo',
    type: 'PRE',
    isDigitalSubscription: true,
  };
  if (isUsed) billingAccounts.push(digital);
  else Object.assign(payer, digital);
  return isUsed ? digital : payer;
}

/** A number that is brought along takes the place of the line's own. */
function renumber({ people }: Customer, line: Product, serviceNumber: string): void {
  // Holdings are matched by the line's old number, so the line itself may change only after this
  // loop.
  for (const holding of people.flatMap(({ holds }) => holds)) {
    if (holding.role === 'user' && holding.serviceNumber === line.serviceNumber) {
      holding.serviceNumber = serviceNumber;
    }
  }
  line.serviceNumber = serviceNumber;
}

/** Turns a cart into a new service on the digital subscription, or moves an old line there. */
export function buyCart(
  customer: Customer,
  cart: Cart,
  payer: BillingAccount,
): Purchase | undefined {
  const content = readCart(customer, cart);
  if (!content) return undefined;
  const { tariff, price, promotion, isTv, isESim, owned, portedNumber } = content;
  // A new line stays out of `customer.products` until `complete`. It names the payer's account, so
  // if it were listed earlier, `digitalAccount` would take the payer for used and open a second
  // account.
  const line: Product = owned ?? {
    serviceNumber: isTv ? `80${newCode(6)}` : `420609${newCode(6)}`,
    billingAccountId: payer.id,
    type: isTv ? 'tv' : 'mobile',
    tariff,
    state: 'active',
    since: dayFromNow(0),
    addOns: [],
    allowances: [],
    services: [],
    devices: [],
  };

  // The payer's type is read now because `complete` may turn that same account into a prepaid one.
  const order = placeOrder(customer, line, {
    categories: owned
      ? [payer.type === 'PRE' ? 'tariff-migration-pre2tarvo' : 'tariff-migration-post2tarvo']
      : ['root-new', isTv ? 'tv' : 'mobile', ...(isESim ? ['esim-inside'] : [])],
    items: [{ action: 'add', offering: tariff }],
    price,
    promotion,
    agreed: { deliveredTo: addressOf(cart), portedNumber },
    billingAccountId: payer.id,
    ...(!owned && { serviceNumber: undefined }),
  });
  return {
    order,
    price,
    begin: () => {
      // A new service has its account from the start, so that the order can name it; an owned line
      // moves only in `complete`.
      if (!owned) order.digitalAccountId = digitalAccount(customer, payer).id;
    },
    complete: () => {
      line.tariff = tariff;
      const account = digitalAccount(customer, payer);
      // A card already on the digital account is kept; the payer's only fills a gap.
      account.card ??= payer.card;
      line.billingAccountId = account.id;
      // The old credit moves into the payment and must be read before the next line clears it. The
      // month's charge then draws on it: 400 less 299 leaves 101.
      line.payment = { ...monthlyPayment(price), waitsForSim: isESim, credit: line.credit?.main };
      line.credit = undefined;
      line.dataLeft = undefined;
      if (!owned) customer.products.push(line);
      // Television needs neither a number brought along nor a SIM, and its month is not charged
      // here.
      if (isTv) return;

      if (portedNumber) renumber(customer, line, portedNumber);
      // A card works as soon as it is there, and the first month begins with that.
      line.sim = { ...nextCard(line, isESim ? 'eSIM' : 'SIM'), isActive: !isESim };
      if (!isESim) chargeMonth(customer, line);
    },
  };
}

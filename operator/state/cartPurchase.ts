import type { Cart } from './carts';
import {
  type Offering,
  type OfferingId,
  findOffering,
  isOffering,
  offerings,
  priceNow,
} from './catalogue';
import type { BillingAccount, Customer, Product } from './customer';
import { timeFromNow } from './dates';
import { newCode, placeOrder } from './orders';
import { simCard } from './simCards';
import { type Purchase, monthlyPayment } from './subscriptions';

function findTariff({ items }: Cart): OfferingId | undefined {
  const added = items.flatMap(({ cartItem }) => cartItem).filter(({ action }) => action === 'add');
  const tariff = added
    .map(({ productOffering }) => productOffering?.id)
    .find((id) => findOffering(id)?.category);
  return isOffering(tariff) ? tariff : undefined;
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

/** Turns a cart into a new service on the digital subscription, or moves an old line there. */
export function buyCart(
  customer: Customer,
  cart: Cart,
  payer: BillingAccount,
): Purchase | undefined {
  const tariff = findTariff(cart);
  if (!tariff) return undefined;
  const offering: Offering = offerings[tariff];
  const price = priceNow(offering);
  const isTv = offering.category === 'CAT_DIGITAL_KRTV';
  const isESim = !isTv && cart.delivery?.type === 'TakeAway';

  const read = (wanted: string) =>
    cart.items[0]?.characteristic?.find(({ name }) => name === wanted)?.value ?? undefined;
  const owned = customer.products.find(
    ({ serviceNumber }) => serviceNumber === read('serviceNumber'),
  );
  const line: Product = owned ?? {
    serviceNumber: isTv
      ? `80${newCode(6)}`
      : (read('portInServiceNumber') ?? `420609${newCode(6)}`),
    billingAccountId: payer.id,
    type: isTv ? 'tv' : 'mobile',
    tariff,
    state: 'active',
    since: timeFromNow(0),
    addOns: [],
    allowances: [],
    services: [],
    devices: [],
  };

  const order = placeOrder(customer, line, {
    categories: owned
      ? [payer.type === 'PRE' ? 'tariff-migration-pre2tarvo' : 'tariff-migration-post2tarvo']
      : ['root-new', isTv ? 'tv' : 'mobile', ...(isESim ? ['esim-inside'] : [])],
    items: [{ action: 'add', offering: tariff }],
    billingAccountId: payer.id,
    ...(!owned && { serviceNumber: undefined }),
  });
  return {
    order,
    price,
    complete: () => {
      line.tariff = tariff;
      line.billingAccountId = digitalAccount(customer, payer).id;
      line.payment = monthlyPayment(price);
      line.credit = undefined;
      if (!isTv) {
        line.sim ??= isESim
          ? simCard(line.serviceNumber, 'eSIM', { profile: 'Released', isActive: false })
          : simCard(line.serviceNumber, 'SIM');
      }
      if (!owned) customer.products.push(line);
    },
  };
}

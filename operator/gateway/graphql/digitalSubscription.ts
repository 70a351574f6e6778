/*
 * For a logged-in caller, this puts together what there is to know about a digital subscription:
 * the line with its tariff and credit, its payments, and the changes that are open or possible.
 * The request is narrowed to one subscriber number, and the matching products are combined with
 * their billing account and their open orders. Offerings, orders, products and payment
 * instructions are described by the modules that own them.
 */
import type {
  DigitalSubscription,
  QuerygetDigitalSubscriptionArgs,
} from '../../../src/graphql/generated/schema';
import type { BillingAccount, Product } from '../../state/customer';
import { isOpen } from '../../state/orders';
import { type Context, requireCaller } from './context';
import { productsOf, requireBillingAccount } from './lines';
import { describeOffering } from './offerings';
import { describeOrder } from './orders';
import { describeInstruction } from './payments';
import { describeProduct } from './products';

/** The way by which a line comes to a running digital subscription, unless it has one. */
function allowedChange(line: Product, payer: BillingAccount) {
  // The account's flag is asked before its type, so the migration by PRE or another type applies
  // only to an account without a digital subscription. A suspended line has to be bought again.
  if (payer.isDigitalSubscription) return line.state === 'suspended' ? 'tariff-rebuy' : 'running';
  return payer.type === 'PRE' ? 'tariff-migration-pre2tarvo' : 'tariff-migration-post2tarvo';
}

/**
 * A line without payment data has no payments section at all. The list of past payments comes from
 * the billing account, so lines with the same payer show the same list.
 */
function describePayments(line: Product, { ledger = [] }: BillingAccount) {
  const { payment } = line;
  return (
    payment && {
      status: payment.schedule,
      next: { amount: payment.amount, renewalDate: payment.next, suspendedDate: payment.until },
      instructions: describeInstruction(line),
      payments: ledger.map(({ id, status, date }) => ({ id, status, paymentDate: date })),
    }
  );
}

export const digitalSubscriptionQueries = {
  getDigitalSubscription: (
    _: unknown,
    { query }: QuerygetDigitalSubscriptionArgs,
    context: Context,
  ): DigitalSubscription[] => {
    const caller = requireCaller(context);
    const subscriber = query.relatedParty?.find(({ role }) => role === 'subscriber');
    // The role is fixed here because productsOf returns everything the caller can reach when no
    // role is given.
    return productsOf(caller, { ...subscriber, role: 'subscriber' }).map((line) => {
      const product = describeProduct(caller, line, context.language);
      // Throws if the payer is outside the caller's reach, which fails the whole query, not just
      // this line.
      const payer = requireBillingAccount(caller, line.billingAccountId);
      const relatedParty = [
        { id: line.serviceNumber, role: 'subscriber' },
        { id: payer.id, role: 'billingAccount' },
      ];
      const credit = line.credit && {
        status: 'active',
        partyAccount: { id: payer.id },
        relatedParty,
        remainingValue: { amount: line.credit.main, units: 'CZK' },
      };
      // The same open orders are used twice below: in short, as a first category with a starting
      // date or else the date of placing, and in full.
      const orders = caller.customer.orders.filter(
        (order) => order.serviceNumber === line.serviceNumber && isOpen(order),
      );
      return {
        subscription: {
          status: line.state,
          offeringId: line.tariff,
          offeringName: product.name,
          buckets: credit ? [credit] : [],
          characteristics: describeOffering(line.tariff, context).prodSpecCharValueUse,
          products: [product],
        },
        payments: describePayments(line, payer),
        changes: {
          allowed: [{ category: { id: allowedChange(line, payer) } }],
          running: orders.map(({ categories: [id], starts, placed }) => ({
            category: { id },
            date: starts ?? placed,
          })),
          orders: orders.map((order) => describeOrder(order, context)),
        },
        relatedParty,
      };
    });
  },
};

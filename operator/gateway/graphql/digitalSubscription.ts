import type {
  DigitalSubscription,
  QuerygetDigitalSubscriptionArgs,
} from '../../../src/graphql/generated/schema';
import type { BillingAccount, Product } from '../../state/customer';
import { type Context, requireCaller } from './context';
import { productsOf, requireBillingAccount } from './lines';
import { describeProduct } from './products';

/** The way by which a line comes to a running digital subscription, unless it has one. */
function allowedChange(line: Product, payer: BillingAccount) {
  if (payer.isDigitalSubscription) return line.state === 'suspended' ? 'tariff-rebuy' : 'running';
  return payer.type === 'PRE' ? 'tariff-migration-pre2tarvo' : 'tariff-migration-post2tarvo';
}

export const digitalSubscriptionQueries = {
  getDigitalSubscription: (
    _: unknown,
    { query }: QuerygetDigitalSubscriptionArgs,
    context: Context,
  ): DigitalSubscription[] => {
    const caller = requireCaller(context);
    const subscriber = query.relatedParty?.find(({ role }) => role === 'subscriber');
    return productsOf(caller, { ...subscriber, role: 'subscriber' }).map((line) => {
      const product = describeProduct(caller, line, context.language);
      const payer = requireBillingAccount(caller, line.billingAccountId);
      return {
        subscription: {
          status: line.state,
          offeringId: line.tariff,
          offeringName: product.name,
          buckets: line.credit
            ? [{ remainingValue: { amount: line.credit.main, units: 'CZK' } }]
            : [],
          products: [product],
        },
        changes: { allowed: [{ category: { id: allowedChange(line, payer) } }] },
      };
    });
  },
};

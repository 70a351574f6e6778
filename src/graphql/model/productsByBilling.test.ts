/*
 * Checks which products are found for a set of accounts, with and without filters. Accounts and
 * products are linked by id alone, and the expected ids keep the order of the product list.
 */
import { ProductTypes, SubscriptionType } from './productTypes';
import { selectProductsByBilling } from './productsByBilling';

const account = (id: string, accountType: string, isDigisub?: string) => ({
  id,
  accountType,
  accountCharacteristics: [{ name: 'isDigisub', value: isDigisub }],
});

const product = (id: string, accountId: string, subscriptionType = 'GsmSubscription') => ({
  id,
  relatedParty: [{ role: 'billingAccount', id: accountId }],
  productCharacteristic: [{ name: 'subscriptionType', value: subscriptionType }],
});

const accounts = [
  account('card', 'PRE', ''),
  account('tarvo', 'PRE', 'true'),
  account('bill', 'POST'),
];
/**
 * The last product is paid by an account outside the list, so it must be missing from every
 * result, even the unfiltered one.
 */
const products = [
  product('prepaid', 'card'),
  product('digital', 'tarvo'),
  product('contract', 'bill'),
  product('television', 'bill', 'KrtvSubscription'),
  product('unknown', 'bill', 'Other'),
  product('of another payer', 'elsewhere'),
];

// An empty productGroup filters nothing, just like a missing one. The product of type 'Other'
// appears without filters but not once a group is asked for.
it.each([
  [{}, ['prepaid', 'digital', 'contract', 'television', 'unknown']],
  [{ productType: [ProductTypes.PREPAID] }, ['prepaid']],
  [{ productType: [ProductTypes.DIGISUB], productGroup: [] }, ['digital']],
  [
    { productType: [ProductTypes.POSTPAID], productGroup: [SubscriptionType.GsmSubscription] },
    ['contract'],
  ],
])('finds for %j %j', (wanted, ids) => {
  expect(selectProductsByBilling(products, accounts, wanted).map(({ id }) => id)).toEqual(ids);
});

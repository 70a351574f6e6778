/*
 * Writes out one customer with a single broadband line as plain data, without the builders.
 * Nothing is derived, so the ids that tie the parts together have to be kept equal by hand.
 */
import type { Customer } from '../customer';
import { dayFromNow } from '../dates';

/**
 * The owner and the billing account both point to account 1000501, and the product points to
 * billing account 2000501. The bill equals the price of the line, 549, and is already paid
 * although it is due only in five days.
 */
export const fixedInternet = (): Customer => ({
  people: [
    {
      email: 'karel.sykora@example.com',
      givenName: 'Karel',
      familyName: 'Sýkora',
      phoneNumber: '420609100501',
      about: { cs: 'Pevný internet domů', en: 'Fixed internet at home' },
      holds: [{ role: 'owner', accountId: '1000501' }],
    },
  ],
  accounts: [
    {
      id: '1000501',
      name: 'Karel Sýkora',
      segment: 'consumer',
      since: '2019-03-15',
      email: 'karel.sykora@example.com',
      phoneNumber: '420609100501',
      address: { street: 'Na Stráni', number: '7', city: 'Jihlava', postcode: '586 01' },
    },
  ],
  billingAccounts: [
    {
      id: '2000501',
      accountId: '1000501',
      name: 'Internet domů',
      type: 'POST',
      state: 'active',
      bills: [
        {
          number: '7700050111',
          issued: dayFromNow(-12),
          due: dayFromNow(5),
          amount: 549,
          paid: true,
        },
      ],
    },
  ],
  products: [
    {
      serviceNumber: '50100501',
      billingAccountId: '2000501',
      type: 'broadband',
      tariff: 'Korimo Internet 500',
      price: 549,
      state: 'active',
    },
  ],
});

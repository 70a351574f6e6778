import type { Customer } from '../customer';

export const television = (): Customer => ({
  people: [
    {
      email: 'hana.vrbova@example.com',
      givenName: 'Hana',
      familyName: 'Vrbová',
      phoneNumber: '420609100401',
      about: { cs: 'Korimo TV vedle mobilu', en: 'Korimo TV beside a mobile line' },
      holds: [{ role: 'owner', accountId: '1000401' }],
    },
  ],
  accounts: [
    {
      id: '1000401',
      name: 'Hana Vrbová',
      segment: 'consumer',
      since: '2023-08-01',
      email: 'hana.vrbova@example.com',
      phoneNumber: '420609100401',
    },
  ],
  billingAccounts: [
    {
      id: '2000401',
      accountId: '1000401',
      name: 'Korimo Tarvo',
      type: 'PRE',
      state: 'active',
      isDigitalSubscription: true,
      bills: [],
    },
  ],
  products: [
    {
      serviceNumber: '420609100401',
      billingAccountId: '2000401',
      type: 'mobile',
      tariff: 'Korimo Tarvo 5 GB',
      price: 299,
      state: 'active',
      sim: 'eSIM',
      lastPayment: 'paid',
    },
    {
      serviceNumber: '80100401',
      billingAccountId: '2000401',
      type: 'tv',
      tariff: 'Korimo TV Plus',
      price: 349,
      state: 'active',
      lastPayment: 'paid',
    },
  ],
});

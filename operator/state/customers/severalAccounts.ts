import type { Customer } from '../customer';
import { dayFromNow } from '../dates';

/** Owns a household and a trade licence, and pays for a parent's phone. */
export const severalAccounts = (): Customer => ({
  people: [
    {
      email: 'eva.polakova@example.com',
      givenName: 'Eva',
      familyName: 'Poláková',
      phoneNumber: '420609100701',
      about: {
        cs: 'Několik účtů: domácnost, živnost a máminy platby',
        en: 'Several accounts: household, trade and her mother’s payments',
      },
      holds: [
        { role: 'owner', accountId: '1000701' },
        { role: 'owner', accountId: '1000702' },
        { role: 'admin', billingAccountId: '2000703' },
      ],
    },
  ],
  accounts: [
    {
      id: '1000701',
      name: 'Eva Poláková',
      segment: 'consumer',
      since: '2017-06-30',
      email: 'eva.polakova@example.com',
      phoneNumber: '420609100701',
    },
    {
      id: '1000702',
      name: 'Eva Poláková – keramika',
      segment: 'business',
      since: '2022-09-01',
      email: 'eva.polakova@example.com',
      phoneNumber: '420609100702',
    },
    { id: '1000703', name: 'Marie Poláková', segment: 'consumer', since: '2012-12-01' },
  ],
  billingAccounts: [
    {
      id: '2000701',
      accountId: '1000701',
      name: 'Domácnost',
      type: 'POST',
      state: 'active',
      bills: [
        {
          number: '7700070101',
          issued: dayFromNow(-5),
          due: dayFromNow(12),
          amount: 948,
          paid: false,
        },
      ],
    },
    {
      id: '2000702',
      accountId: '1000702',
      name: 'Dílna',
      type: 'POST',
      state: 'active',
      bills: [],
    },
    {
      id: '2000703',
      accountId: '1000703',
      name: 'Mámin telefon',
      type: 'PRE',
      state: 'active',
      credit: 240,
      bills: [],
    },
  ],
  products: [
    {
      serviceNumber: '420609100701',
      billingAccountId: '2000701',
      type: 'mobile',
      tariff: 'Korimo Start',
      price: 399,
      state: 'active',
      sim: 'eSIM',
    },
    {
      serviceNumber: '50100701',
      billingAccountId: '2000701',
      type: 'broadband',
      tariff: 'Korimo Internet 500',
      price: 549,
      state: 'active',
    },
    {
      serviceNumber: '420609100702',
      billingAccountId: '2000702',
      type: 'mobile',
      tariff: 'Korimo Firma 10 GB',
      price: 349,
      state: 'active',
      sim: 'SIM',
    },
    {
      serviceNumber: '420609100703',
      billingAccountId: '2000703',
      type: 'mobile',
      tariff: 'Korimo Karta',
      price: 0,
      state: 'active',
      sim: 'SIM',
    },
  ],
});

/*
 * Builds one prepaid customer by hand: a person, her account, one billing account and one line,
 * tied together by the ids 1000101 and 2000101. The credit of 12.5 sits on the billing account,
 * not on the line, and bills is an empty list, not a missing one.
 */
import type { Customer } from '../customer';

export const prepaidLowCredit = (): Customer => ({
  people: [
    {
      email: 'jana.malinova@example.com',
      givenName: 'Jana',
      familyName: 'Malinová',
      phoneNumber: '420609100101',
      about: {
        cs: 'Předplacená karta, kredit už skoro došel',
        en: 'Prepaid card, hardly any credit left',
      },
      holds: [{ role: 'owner', accountId: '1000101' }],
    },
  ],
  accounts: [
    {
      id: '1000101',
      name: 'Jana Malinová',
      segment: 'consumer',
      since: '2021-05-04',
      email: 'jana.malinova@example.com',
      phoneNumber: '420609100101',
    },
  ],
  billingAccounts: [
    {
      id: '2000101',
      accountId: '1000101',
      name: 'Předplacená karta',
      type: 'PRE',
      state: 'active',
      credit: 12.5,
      bills: [],
    },
  ],
  products: [
    {
      serviceNumber: '420609100101',
      billingAccountId: '2000101',
      type: 'mobile',
      tariff: 'Korimo Karta',
      price: 0,
      state: 'active',
      sim: 'SIM',
    },
  ],
});

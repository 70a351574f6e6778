/*
 * Builds one whole customer by hand: a person, the account he owns, a postpaid billing account and
 * two mobile lines. The parts refer to each other by id: holds and the billing account name
 * 1000202, and both products name 2000202, so an id has to change in all its places at once.
 */
import type { Customer } from '../customer';
import { dayFromNow } from '../dates';

/**
 * The unpaid bill fell due 7 days ago whenever this is called, since the dates are worked out in
 * each call. The paid one, 1198, is the sum of the two prices, 799 + 399.
 */
export const postpaidUnpaidBill = (): Customer => ({
  people: [
    {
      email: 'petr.dvoracek@example.com',
      givenName: 'Petr',
      familyName: 'Dvořáček',
      phoneNumber: '420609100202',
      about: { cs: 'Tarif s vyúčtováním po splatnosti', en: 'Monthly plan with an overdue bill' },
      holds: [{ role: 'owner', accountId: '1000202' }],
    },
  ],
  accounts: [
    {
      id: '1000202',
      name: 'Petr Dvořáček',
      segment: 'consumer',
      since: '2018-11-20',
      email: 'petr.dvoracek@example.com',
      phoneNumber: '420609100202',
      address: { street: 'Lipová', number: '14', city: 'Olomouc', postcode: '779 00' },
    },
  ],
  billingAccounts: [
    {
      id: '2000202',
      accountId: '1000202',
      name: 'Rodinné vyúčtování',
      type: 'POST',
      state: 'active',
      bills: [
        {
          number: '7700020203',
          issued: dayFromNow(-24),
          due: dayFromNow(-7),
          amount: 1248,
          paid: false,
        },
        {
          number: '7700020202',
          issued: dayFromNow(-54),
          due: dayFromNow(-37),
          amount: 1198,
          paid: true,
        },
      ],
    },
  ],
  products: [
    {
      serviceNumber: '420609100202',
      billingAccountId: '2000202',
      type: 'mobile',
      tariff: 'Korimo Neomezený',
      price: 799,
      state: 'active',
      sim: 'SIM',
    },
    {
      serviceNumber: '420609100203',
      billingAccountId: '2000202',
      type: 'mobile',
      tariff: 'Korimo Start',
      price: 399,
      state: 'active',
      sim: 'SIM',
    },
  ],
});

import { createCustomer } from '../createCustomer';
import { dayFromNow, midnightInDays } from '../dates';
import { account, person } from './builders';

/** Owns a household and a trade licence, and pays for a parent's phone. */
export function severalAccounts() {
  const parts = [
    account({
      number: '00701',
      name: 'Eva Poláková',
      contracts: [
        {
          name: 'Domácnost',
          bills: [[948, 948], [948]],
          lines: [
            { tariff: 'START', sim: 'eSIM', consents: { SubPersonalIdentification: true } },
            { tariff: 'INTERNET_500', type: 'broadband' },
          ],
        },
      ],
    }),
    account({
      number: '00704',
      name: 'Eva Poláková – keramika',
      segment: 'business',
      since: dayFromNow(-10),
      // Too new to have had a bill.
      contracts: [{ name: 'Dílna', lines: [{ tariff: 'COMPANY_10', since: dayFromNow(-10) }] }],
    }),
    account({
      number: '00706',
      name: 'Marie Poláková',
      since: '2012-12-01',
      contracts: [
        {
          name: 'Mámin telefon',
          type: 'PRE',
          lines: [
            { tariff: 'CARD', dataLeft: 1.1, credit: { main: 240, expires: midnightInDays(90) } },
          ],
        },
      ],
    }),
  ];
  return createCustomer(
    [
      person('Eva Poláková', {
        phoneNumber: '420609100701',
        about: {
          cs: 'Několik účtů: domácnost, živnost a máminy platby',
          en: 'Several accounts: household, trade and her mother’s payments',
        },
        holds: [
          { role: 'owner', accountId: '1000701' },
          { role: 'owner', accountId: '1000704' },
          { role: 'admin', billingAccountId: '2000706' },
        ],
      }),
    ],
    {
      accounts: parts.flatMap(({ accounts }) => accounts),
      billingAccounts: parts.flatMap(({ billingAccounts }) => billingAccounts),
      products: parts.flatMap(({ products }) => products),
    },
  );
}

import type { Customer, Product } from '../customer';
import { dayFromNow } from '../dates';

type Company = {
  /** Five digits that all ids of the company begin with. */
  number: string;
  name: string;
  people: Customer['people'];
  departments: { name: string; lines: number }[];
};

const tariffs = [
  { tariff: 'Korimo Firma Neomezený', price: 599 },
  { tariff: 'Korimo Firma 10 GB', price: 349 },
  { tariff: 'Korimo Firma Start', price: 199 },
];

/** A business with one billing account for each department and a line for each employee. */
function company({ number, name, people, departments }: Company): Customer {
  const accountId = `10${number}`;
  const products: Product[] = [];
  const billingAccounts = departments.map((department, index) => {
    const id = `2${number}${index + 1}`;
    for (let line = 0; line < department.lines; line += 1) {
      const position = String(products.length + 1).padStart(3, '0');
      products.push({
        serviceNumber: `420609${number.slice(-3)}${position}`,
        billingAccountId: id,
        type: 'mobile',
        ...tariffs[line % tariffs.length]!,
        state: 'active',
        sim: 'SIM',
      });
    }
    return {
      id,
      accountId,
      name: department.name,
      type: 'POST' as const,
      state: 'active' as const,
      bills: [
        {
          number: `77${number}${index + 1}01`,
          issued: dayFromNow(-10),
          due: dayFromNow(7),
          amount: products
            .filter((product) => product.billingAccountId === id)
            .reduce((sum, product) => sum + product.price, 0),
          paid: false,
        },
      ],
    };
  });
  return {
    people,
    accounts: [
      {
        id: accountId,
        name,
        segment: 'business',
        since: '2015-01-05',
        email: people[0]?.email,
        phoneNumber: people[0]?.phoneNumber,
        address: { street: 'Tovární', number: '220', city: 'Pardubice', postcode: '530 02' },
      },
    ],
    billingAccounts,
    products,
  };
}

export const largeCompany = () =>
  company({
    number: '00601',
    name: 'Horské pekárny s.r.o.',
    people: [
      {
        email: 'pavla.kucerova@example.com',
        givenName: 'Pavla',
        familyName: 'Kučerová',
        phoneNumber: '420609601001',
        about: {
          cs: 'Správkyně firmy se 48 čísly',
          en: 'Administrator of a company with 48 lines',
        },
        holds: [{ role: 'owner', accountId: '1000601' }],
      },
      {
        email: 'radek.benda@example.com',
        givenName: 'Radek',
        familyName: 'Benda',
        phoneNumber: '420609601005',
        about: {
          cs: 'Zaměstnanec téže firmy, vidí jen své číslo',
          en: 'Employee of the same company, sees only his own line',
        },
        holds: [{ role: 'user', serviceNumber: '420609601005' }],
      },
    ],
    departments: [
      { name: 'Vedení', lines: 4 },
      { name: 'Rozvoz', lines: 26 },
      { name: 'Prodejny', lines: 18 },
    ],
  });

export const companyTooLargeForTheApp = () =>
  company({
    number: '00602',
    name: 'Stavby Vysočina a.s.',
    people: [
      {
        email: 'milos.hajek@example.com',
        givenName: 'Miloš',
        familyName: 'Hájek',
        phoneNumber: '420609602001',
        about: {
          cs: 'Firma se 120 čísly, na aplikaci příliš velká',
          en: 'Company with 120 lines, too large for the app',
        },
        holds: [{ role: 'owner', accountId: '1000602' }],
      },
    ],
    departments: [
      { name: 'Stavby', lines: 90 },
      { name: 'Kanceláře', lines: 30 },
    ],
  });

/*
 * Builds business customers far larger than the rest, from a short description of each. The
 * company function makes the customer with its single account, then goes through the departments
 * in order, adding their lines and one billing account for each. Ids and phone numbers are worked
 * out from the company's number, its first line and the count of lines so far, so moving or
 * resizing a department shifts everything after it. What the people hold is written by hand and
 * has to agree with those results.
 */
import { offerings, priceNow } from '../catalogue';
import { createCustomer } from '../createCustomer';
import type { Customer, Person } from '../customer';
import { roaming } from '../usage';
import { type ContractOptions, type LineOptions, billsOf, line, person } from './builders';

type Department = {
  name: string;
  /**
   * Counts the special lines too: 12 lines with 4 special ones leave 8 usual ones.
   */
  lines: number;
  /** Its last lines, where they are not the usual ones. */
  special?: LineOptions[];
  /** From what all its lines cost in a month; unpaid if left out. */
  bills?: (monthly: number) => ContractOptions['bills'];
};

type Company = {
  /** Five digits that all ids of the company begin with. */
  number: string;
  name: string;
  /** The phone number of the first line; the others follow. */
  firstLine: number;
  hasMarketplace?: boolean;
  /**
   * The first person lends the account its email and phone number. Anyone whose phone number falls
   * on one of the company's lines becomes the user of that line.
   */
  people: Person[];
  departments: Department[];
};

/** What the lines of a department are, over and over. */
const usualLines: LineOptions[] = [
  { type: 'mobile', tariff: 'COMPANY_UNLIMITED' },
  { type: 'mobile', tariff: 'COMPANY_10' },
  { type: 'mobile', tariff: 'COMPANY_START' },
  { type: 'mobile', tariff: 'COMPANY_10' },
  { type: 'mobile', tariff: 'COMPANY_START' },
  { type: 'bastionix', tariff: 'BASTIONIX' },
  { type: 'fms', tariff: 'WIRELESS' },
];

/**
 * There are 11 given names and 17 family names. The two lengths share no factor, so a full name
 * comes back only after 187 lines.
 */
const givenNames = 'Adam Bohumil Cyril Daniel Emil František Hynek Igor Jakub Kamil Libor'.split(
  ' ',
);
const familyNames =
  'Bartoš Čermák Dušek Fiala Holub Janda Kolář Liška Mašek Pokorný Říha Soukup Toman Urban Vlček Zeman Žák'.split(
    ' ',
  );

/**
 * Both lists are walked with the same count, each wrapping at its own length: 20 gives 20 % 11 = 9
 * and 20 % 17 = 3, so Kamil Fiala.
 */
const employeeName = (count: number) =>
  `${givenNames[count % givenNames.length]} ${familyNames[count % familyNames.length]}`;

/** A business with one billing account for each department and a line for each employee. */
function company({
  number,
  name,
  firstLine,
  hasMarketplace,
  people,
  departments,
}: Company): Customer {
  // For number 00601 this is 1000601, the id that the owner's holding has to spell out.
  const accountId = `10${number}`;
  const customer = createCustomer(people, {
    accounts: [
      {
        id: accountId,
        name,
        segment: 'business',
        since: '2015-01-05',
        hasMarketplace,
        email: people[0]?.email,
        phoneNumber: people[0]?.phoneNumber,
        address: { street: 'Tovární', number: '220', city: 'Pardubice', postcode: '530 02' },
      },
    ],
  });
  // These are the customer's own arrays, so what is pushed below ends up in the customer that is
  // returned.
  const { billingAccounts, products } = customer;
  for (const [index, department] of departments.entries()) {
    // The place of the department, from 1 and padded to two digits, closes the id: the third
    // department of 00601 gets 20060103. Reordering departments therefore changes who administers
    // what.
    const id = `2${number}${String(index + 1).padStart(2, '0')}`;
    const { lines, special = [] } = department;
    // Each department starts again at the top of the usual lines, and its special ones come last.
    // With 130 lines the seven kinds go round 18 times and 4 more follow, which makes 18 × 5 + 4 =
    // 94 mobile lines; the 30 of the next department add 22, so the two together pass a hundred.
    const kinds = Array.from(
      { length: lines - special.length },
      (_, count) => usualLines[count % usualLines.length]!,
    ).concat(special);
    for (const kind of kinds) {
      // The products of all departments are counted, so the numbers run on from one to the next. A
      // special line with a service number of its own still uses up its place in the count.
      const serviceNumber = String(firstLine + products.length);
      // Phone numbers of people are strings, so the sum has to be made a string before they can
      // match.
      const user = people.find(({ phoneNumber }) => phoneNumber === serviceNumber);
      const userName = user
        ? `${user.givenName} ${user.familyName}`
        : employeeName(products.length);
      // Only kinds that say they are mobile get the name of a user. The kind is spread last, so a
      // name it brings along wins.
      products.push(
        line(serviceNumber, id, { ...(kind.type === 'mobile' && { name: userName }), ...kind }),
      );
    }
    // Adds up catalogue prices for usual and special lines alike; a suspended line counts in full.
    const monthly = kinds.reduce((sum, { tariff }) => sum + priceNow(offerings[tariff]), 0);
    // A department without bills of its own gets a single one with the whole month still owed.
    billingAccounts.push({
      id,
      accountId,
      name: department.name,
      type: 'POST',
      state: 'active',
      bills: billsOf(id, {
        bills: department.bills?.(monthly) ?? [[monthly, monthly]],
        dueInDays: 7,
      }),
    });
  }
  return customer;
}

/**
 * The departments take 6, 18, 12, 8 and 4 numbers, 48 in all. The third one thus starts at
 * 420609601025, the number of its administrator, and the employee with 420609601005 uses the fifth
 * line of the first one.
 */
export const largeCompany = () =>
  company({
    number: '00601',
    name: 'Horské pekárny s.r.o.',
    firstLine: 420609601001,
    hasMarketplace: true,
    people: [
      person('Pavla Kučerová', {
        phoneNumber: '420609601001',
        about: {
          cs: 'Správkyně firmy se 48 čísly, každé oddělení má vyúčtování v jiném stavu',
          en: 'Administrator of a company with 48 lines, each department with a bill in another state',
        },
        holds: [{ role: 'owner', accountId: '1000601' }],
      }),
      person('Tereza Šimková', {
        phoneNumber: '420609601025',
        about: {
          cs: 'Správkyně jednoho plátce téže firmy',
          en: 'Administrator of one billing account of the same company',
        },
        holds: [{ role: 'admin', billingAccountId: '20060103' }],
      }),
      person('Radek Benda', {
        phoneNumber: '420609601005',
        about: {
          cs: 'Zaměstnanec téže firmy, vidí jen své číslo',
          en: 'Employee of the same company, sees only his own line',
        },
        holds: [{ role: 'user', serviceNumber: '420609601005' }],
      }),
    ],
    departments: [
      { name: 'Vedení', lines: 6, bills: (monthly) => [[monthly, monthly], [monthly]] },
      { name: 'Rozvoz', lines: 18, bills: (monthly) => [[monthly], [monthly]] },
      {
        name: 'Prodejny',
        lines: 12,
        special: [
          { name: 'Terminál Náměstí', tariff: 'COMPANY_MINI' },
          { name: 'Terminál Nádraží', tariff: 'COMPANY_MINI', dataLeft: 0 },
          { name: 'Nákupčí', tariff: 'COMPANY_10', dataLeft: 0.5, allowances: [roaming(1, 4, 3)] },
          { name: 'Sezónní stánek', type: 'fms', tariff: 'WIRELESS', state: 'suspended' },
        ],
        // The amount follows the catalogue while the 1760 still owed is fixed, so the bill is
        // partly paid only as long as the month costs more than that.
        bills: (monthly) => [[monthly, 1760], [monthly]],
      },
      {
        name: 'Pekárna',
        lines: 8,
        special: [
          {
            name: 'Internet v pekárně',
            type: 'broadband',
            tariff: 'INTERNET_500',
            serviceNumber: '50100601',
            allowances: [
              { usageType: 'data:allnet', name: 'Data', total: -1, left: -1, units: 'MB' },
            ],
          },
          {
            name: 'Televize v jídelně',
            type: 'tv',
            tariff: 'TELEVISION',
            serviceNumber: '80100601',
          },
          {
            name: 'Objednávky',
            type: 'fixvoice',
            tariff: 'LANDLINE',
            serviceNumber: '420566100601',
          },
        ],
        bills: (monthly) => [[monthly, monthly, 'new'], [monthly]],
      },
      { name: 'Účtárna', lines: 4, bills: (monthly) => [[monthly, -240], [monthly]] },
    ],
  });

/** The app counts mobile lines only, and turns away a login with a hundred of them. */
export const companyTooLargeForTheApp = () =>
  company({
    number: '00602',
    name: 'Stavby Vysočina a.s.',
    firstLine: 420609602001,
    people: [
      person('Miloš Hájek', {
        phoneNumber: '420609602001',
        about: {
          cs: 'Firma se 160 čísly, na aplikaci příliš velká',
          en: 'Company with 160 lines, too large for the app',
        },
        holds: [{ role: 'owner', accountId: '1000602' }],
      }),
    ],
    departments: [
      { name: 'Stavby', lines: 130 },
      { name: 'Kanceláře', lines: 30 },
    ],
  });

/**
 * Ten divisions of 200 lines make the 2,000 services. The tenth gets the billing account 20060310,
 * where the padding adds nothing.
 */
const divisions = 'Praha Brno Ostrava Plzeň Liberec Olomouc Pardubice Zlín IT HR'.split(' ');

/** The login names the accounts alone, so the app lets it in and has to cope with all its lines. */
export const railway = () =>
  company({
    number: '00603',
    name: 'Severní dráhy a.s.',
    firstLine: 420730600001,
    people: [
      person('Ivana Procházková', {
        phoneNumber: '420730600001',
        about: {
          cs: 'Správkyně firmy s 2 000 službami',
          en: 'Administrator of a company with 2,000 services',
        },
        holds: [{ role: 'owner', accountId: '1000603', isLarge: true }],
      }),
    ],
    departments: divisions.map((name) => ({ name, lines: 200 })),
  });

/*
 * Builds four customers with unusual data for the list at the end. Each starts from withOnly, with
 * one contract and one line, and the oddity comes from the options of that line or from a field
 * added to a copy of the result, such as outages or holes.
 */
import type { Customer, Person } from '../customer';
import { roaming, speedBooster } from '../usage';
import { owner, type LineOptions } from './builders';

/** Somebody with a single product and a bill that is overdue. */
const withOnly = (
  number: string,
  name: string,
  amount: number,
  line: LineOptions,
  about: Person['about'],
) =>
  owner(
    {
      number,
      name,
      contracts: [
        {
          name: 'Domácnost',
          dueInDays: -7,
          bills: [[amount, amount], [amount]],
          lines: [line],
        },
      ],
    },
    about,
  );

function boosterOnly(): Customer {
  const unusedRoaming = { ...roaming(1, 3, 3), isListedFirst: true };
  const customer = withOnly(
    '00801',
    'Marek Rychlý',
    599,
    { tariff: 'PLUS', dataLeft: 12, allowances: [unusedRoaming, speedBooster(2)] },
    {
      cs: 'Jediné číslo se zrychlením dat, operátor vše vypisuje v opačném pořadí',
      en: 'A single line with a speed booster; the operator lists everything the other way round',
    },
  );
  // Only the customer and the people are copied, one level deep; accounts, bills and products stay
  // the same objects as in the first result.
  const people = customer.people.map((person) => ({ ...person, isListedUpwards: true }));
  return { ...customer, people };
}

const callsOnly = () =>
  withOnly(
    '00802',
    'Ludmila Hovorková',
    199,
    { tariff: 'CALLS' },
    { cs: 'Jediné číslo, tarif bez dat', en: 'A single line, on a plan without data' },
  );

function brokenInternetOnly(): Customer {
  const customer = withOnly(
    '00803',
    'Oto Vymětal',
    549,
    { tariff: 'INTERNET_500', type: 'broadband' },
    { cs: 'Má jen pevný internet, a ten nejde', en: 'Has only fixed internet, which is down' },
  );
  // Read from the built customer, so the outage follows whatever number the line was given.
  const serviceNumbers = customer.products.map(({ serviceNumber }) => serviceNumber);
  return { ...customer, outages: [{ serviceNumbers, services: ['INTERNET'] }] };
}

/**
 * Stops short of the index, which the paths below add together with a field.
 */
const buckets = 'data.subscriberUsageConsumption.usageConsumption.bucketRefOrValue';
const offers =
  'data.productOfferingQualificationItems.productOfferingQualificationItem.productOfferingQualificationItem';

/**
 * The paths have the form that putNull in holes.ts reads. A number picks one member of a list, and
 * a path without one goes through them all: data.customerBill.remainingAmount blanks the amount of
 * every bill, data.customerBill.1.billingPeriod only the period of the second. A path that ends in
 * a number, such as characteristic.0, turns the whole member into null. One that matches nothing
 * is passed over without an error, so a misspelt path goes unnoticed.
 */
const withHoles = (): Customer => ({
  ...withOnly(
    '00804',
    'Zuzana Mezerová',
    399,
    { tariff: 'START', dataLeft: 2.5 },
    {
      cs: 'V odpovědích operátora jí chybí částky, data i ceny',
      en: 'The operator’s answers to her lack amounts, dates and prices',
    },
  ),
  holes: {
    tokenExchange: ['user_info.userAssets.0.relatedAsset', 'user_info.userAssets.3.relatedAsset'],
    getCustomer: ['characteristic.0'],
    getPrivacyProfile: ['0.partyPrivacyProfileCharacteristic.0'],
    GetSubscriberUsageConsumption: [`${buckets}.0.bucketCounter`, `${buckets}.1.remainingValue`],
    GetProductOfferingQualification: [`${offers}.0.productOffering.productOfferingPrice`],
    getCustomerBills: ['data.customerBills.paymentDueDate'],
    getCustomerBill: ['data.customerBill.remainingAmount', 'data.customerBill.1.billingPeriod'],
  },
});

/** Customers whom a tidy operator would not have. */
export const untidyCustomers = () => [
  boosterOnly(),
  callsOnly(),
  brokenInternetOnly(),
  withHoles(),
];

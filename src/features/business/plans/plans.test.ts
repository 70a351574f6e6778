/*
 * Checks how products become plan sections, rows, users and prices, mostly against one small
 * shared list. Its entries differ in kind, tariff, status and number, so that grouping, ordering
 * and filtering each have something to act on. The price tests extend the mobile product with
 * parts of their own.
 */
import {
  findPlanCardDataFor3rdLevelBusinessOverview,
  getTmf637ProductPrice,
  prepareDataForPlansSections,
} from '@/graphql/model/businessPlans';
import { filterAndSortUsers } from '../usersAndGroups/usersAndGroups';
import { getPriceFromSecondLevelProductBasedOnProductName } from './planPrice';
import { getPlanRows } from './planRows';

/**
 * The name is also used as tariff id and tariff name, so products of the same kind and name end up
 * in one plan.
 */
const product = (type: string, name: string, number = '', status = 'active') => ({
  name,
  status,
  productCharacteristic: [
    { name: 'subscriptionType', value: `${type}Subscription` },
    { name: 'tariffProductOfferingId', value: name },
    { name: 'tariffProductOfferingName', value: name },
  ],
  relatedParty: [{ role: 'subscriber', id: number }],
  productPrice: null,
});

const mobile = product('Gsm', 'Start', '601');
/**
 * The two Start products form one plan of two, although one of them has no number. Shield shares
 * 601 with Start, and Odd has a kind that appears in no section.
 */
const products = [
  product('Fms', 'Air', '602', 'suspended'),
  product('Gsm', 'Old', '603', 'suspended'),
  mobile,
  product('Gsm', 'Start'),
  product('Sec', 'Shield', '601'),
  product('Zelto', 'Odd', '604'),
];

it('lists the sections that have plans, in each the active ones first', () => {
  // Cards are compared by count and name and headings by id, so one list checks order and grouping
  // together.
  const rows = getPlanRows(prepareDataForPlansSections(products));
  expect(
    rows.map((row) =>
      row.kind === 'plan'
        ? `${row.planCardData.subscriptionCount}× ${row.planCardData.name}`
        : row.id,
    ),
  ).toEqual([
    'mobile',
    'mobile-active',
    '2× Start',
    'mobile-inactive',
    '1× Old',
    'bastionix',
    'bastionix-active',
    '1× Shield',
    'other',
    'other-inactive',
    '1× Air',
  ]);
});

it('finds the plan of a product whose number has another product too', () => {
  const found = findPlanCardDataFor3rdLevelBusinessOverview(
    mobile,
    prepareDataForPlansSections(products),
  );
  // Start and Shield both have 601, so a match on the number alone could return the Bastionix
  // plan.
  expect(found).toMatchObject({ sectionKey: 'mobile', planCardData: { name: 'Start' } });
});

it('lists as users the services with a number, by kind, without the security ones', () => {
  // The second Start has no number and Shield is a security service, so four of the six remain;
  // Air moves from first to last.
  expect(filterAndSortUsers(products).map(({ name }) => name)).toEqual([
    'Odd',
    'Old',
    'Start',
    'Air',
  ]);
});

it('takes the recurring price of the tariff, even one of nothing', () => {
  const price = (priceType: string, value: number) => ({
    priceType,
    price: { taxIncludedAmount: { value } },
  });
  // The one-time 500 stands first to show that position does not decide, and the expected 0 shows
  // that a price of nothing is not taken for a missing one. Asking for basic also finds BASIC, so
  // case is ignored.
  const line = {
    ...mobile,
    product: [{ name: 'BASIC', productPrice: [price('OneTime', 500), price('Recurring', 0)] }],
  };
  expect(getPriceFromSecondLevelProductBasedOnProductName('basic', line)).toBe(0);
});

// Here, unlike in the test above, case counts: Start matches the tariff and gives 199, while START
// matches nothing and gives 0. The 50 of Extra is added in neither case.
it.each([
  ['Start', 199],
  ['START', 0],
])('prices the tariff Start with the part %s at %d', (name, expected) => {
  const part = (name: string, value: number) => ({
    name,
    productPrice: [{ priceType: null, price: { taxIncludedAmount: { value } } }],
  });
  expect(getTmf637ProductPrice({ ...mobile, product: [part('Extra', 50), part(name, 199)] })).toBe(
    expected,
  );
});

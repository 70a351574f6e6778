/*
 * Checks how raw offerings become prices, badges, logos, categories and edition points. Small
 * builders make partial offerings, which answer turns into the argument of the mappers. Expected
 * texts such as marketplace_price_on_request are translation keys, not wording a user would read.
 */
import { answer, type Partly } from '@/graphql/testing/answer';
import {
  formatOfferingPrice,
  mapEditionsToFeatures,
  mapProductOfferingToLicence,
  type Offering,
} from './offerings';

/**
 * Turns { hidePricings: 'true' } into the nested form of the schema, one characteristic with a
 * single value for each key, in the order the keys are written.
 */
const characteristics = (values: Record<string, string>) => ({
  prodSpecCharValueUse: Object.entries(values).map(([name, value]) => ({
    name,
    productSpecCharacteristicValue: [{ value }],
  })),
});
/**
 * One price entry holding one amount, the place where getPrice looks for crowns.
 */
const priced = (unit: string, value: number) => ({
  productOfferingPrice: [{ price: [{ unit, value }] }],
});

// 299.5 is rounded to whole crowns before it is written with two decimals, hence 300.00. Zero is a
// real price and must not be taken for a missing one.
it.each<[string, Partly<Offering>, string]>([
  [
    'half a crown',
    { ...priced('CZK', 299.5), ...characteristics({ hidePricings: 'false' }) },
    '300.00CZK',
  ],
  ['nothing to pay', priced('CZK', 0), '0.00CZK'],
  [
    'a hidden price',
    { ...priced('CZK', 99), ...characteristics({ hidePricings: 'true' }) },
    'marketplace_price_on_request',
  ],
  ['another currency', priced('EUR', 5), 'marketplace_price_on_request'],
  ['no price', {}, 'marketplace_price_on_request'],
])('writes %s', (_, offering, text) => {
  expect(formatOfferingPrice(mapProductOfferingToLicence(answer(offering)).price)).toBe(text);
});

// 15.6 rounds to 16. An empty value is dropped and a word is no number, so both end as NaN, which
// is not above zero and gives no badge.
it.each([
  ['15.6', '-16%'],
  ['', ''],
  ['many', ''],
])('makes of the discount "%s" the badge "%s"', (value, title) => {
  expect(
    mapProductOfferingToLicence(answer(characteristics({ highestPercentageDiscount: value })))
      .badgeInfo.title,
  ).toBe(title);
});

it('prefers the listed logo to the attached one, and takes the e-shop for no category', () => {
  const licence = mapProductOfferingToLicence(
    answer({
      ...characteristics({ listingoverview: 'listed.png' }),
      attachment: [{ attachmentType: 'imageUrl', url: 'attached.png' }],
      channel: [{ id: '7', name: 'ESHOP' }],
    }),
  );
  expect(licence).toMatchObject({
    icon: { uri: 'listed.png' },
    category: [{ id: '0', name: 'no_category_assigned' }],
  });
});

// "Gone" is related but not among the offerings, so it keeps its title with no points; "Extra" is
// left out because it is an add-on.
it('gives each edition its points, and none to one that is not on offer', () => {
  const related = (id: string, relationshipType = 'Edition') => ({
    id,
    name: id,
    relationshipType,
  });
  // The empty bullet and the characteristic named title must both be missing from the points.
  const basic = {
    id: 'Basic',
    ...characteristics({ EditionBullet1: 'Mail', EditionBullet2: '', title: 'No' }),
  };
  expect(
    mapEditionsToFeatures(
      answer([basic]),
      answer({
        productOfferingRelationship: [related('Basic'), related('Gone'), related('Extra', 'Addon')],
      }),
    ),
  ).toEqual([
    { title: 'Basic', features: ['Mail'] },
    { title: 'Gone', features: [] },
  ]);
});

/*
 * Offerings of the catalogue are turned here into the shapes that the GraphQL schema and the app
 * expect. One path describes an offering that can be bought, with its prices and a table of facts
 * keyed by long ids; the other gives the shorter characteristics of a product that somebody
 * already has. In both, a fact that does not apply is written as undefined and dropped at the end,
 * so the tables can list every fact in one place. Prices are computed by one function that carts
 * use as well.
 */
import type { Characteristic, ProductOffering } from '../../../src/graphql/generated/schema';
import {
  type AddOn,
  type Offering,
  type Text,
  findOffering,
  inLanguage,
  priceWithCode,
  toHeller,
  unitPrices,
} from '../../state/catalogue';
import { pictureAddress } from '../../web/pictures';
import { phonePath } from '../../web/shopPages';
import type { Context } from './context';

type Language = Context['language'];
type Place = Pick<Context, 'language' | 'origin'>;

export const money = (value: number) => ({ value: toHeller(value), unit: 'CZK' });

const CONTENT = 'contentData:contentData:DT_CONTENT_DATA';
const TECHNICAL = 'technicalParameters|Speed';
const CARDINALITY =
  'productOfferingCardinality:productOfferingCardinality:DT_PRODUCT_OFFERING_CARDINALITY.instance';

/**
 * One feature becomes three facts under a common id. For LISTING, the label is found under
 * "contentFeatures:LISTING:DT_CONTENT_FEATURES_DATA.label", with the two icons beside it. The dark
 * icon has to exist under the same picture name with "-dark" added.
 */
const describeFeature = (feature: string, label: Text, picture: string, origin: string) => {
  const id = `contentFeatures:${feature}:DT_CONTENT_FEATURES_DATA`;
  return {
    [`${id}.label`]: label,
    [`${id}.icon`]: pictureAddress(origin, picture),
    [`${id}.darkIcon`]: pictureAddress(origin, `${picture}-dark`),
  };
};

const periods = { day: { cs: 'den', en: 'day' }, month: { cs: 'měsíc', en: 'month' } };

/**
 * Two pictures cover all packs: usage types that begin with "rdata" get the one for data, and
 * anything else gets the one for voice.
 */
const pictureOf = ({ usageType }: AddOn) => (usageType.startsWith('rdata') ? 'data' : 'voice');

/** The facts of an offering under the ids by which the app looks them up. */
function factsOf(offering: Offering, origin: string): Record<string, Text | Text[] | undefined> {
  const { title, subtitle, description, features = {}, speed, addOn, isRecommended } = offering;
  // Values guarded by && become undefined when the offering lacks the part, and describeOffering
  // then leaves them out. The title comes in two pieces, plain and bold, with the offering's name
  // in place of a missing first piece. From speed only the first number, the download, is used.
  // The three numbers of an add-on's pieces are, in order, the lower limit, the upper limit and
  // the default.
  return {
    [`${CONTENT}.title.main`]: title?.[0] ?? offering.name,
    [`${CONTENT}.title.mainBold`]: title?.[1],
    [`${CONTENT}.title.sub`]: subtitle,
    [`${CONTENT}.title.recommended`]: isRecommended ? 'true' : undefined,
    [`${CONTENT}.description.main`]: description,
    [`${CONTENT}.description.features`]: Object.values(features),
    [`${CONTENT}.icon.main`]: speed && pictureAddress(origin, 'speed'),
    [`${CONTENT}.image.main`]: offering.picture && pictureAddress(origin, offering.picture),
    [`${CONTENT}.link.main`]: offering.picture && origin + phonePath(offering),
    ...Object.assign(
      {},
      ...Object.entries(features).map(([feature, label]) =>
        describeFeature(feature, label, feature.toLowerCase(), origin),
      ),
    ),
    ...(addOn && describeFeature('LISTING', offering.name, pictureOf(addOn), origin)),
    'dataSpeedcap:dataSpeedcap:DT_SPEEDCAP.downloadSpeedDescription': speed && `${speed[0]} Mb/s`,
    [`${TECHNICAL}:download:DT_TECHNICAL_PARAMS_QT.value`]: speed && String(speed[0]),
    [`${TECHNICAL}:download:DT_TECHNICAL_PARAMS_QT.unit`]: speed && 'Mb/s',
    ItemType:
      offering.category === 'CAT_DIGITAL_SUBSCRIPTION' ? 'TYPE_FLEXI_BUNDLE_TARIFF' : undefined,
    'orderLevelParams:orderLevelParams:DT_ORDER_LEVEL_PARAMS.deliveryMethods':
      offering.category === 'CAT_DIGITAL_SUBSCRIPTION'
        ? ['TakeAway', 'CzechPost', 'Courier']
        : undefined,
    'eligibility:eligibility:DT_ELIGIBILITY.region_zone': addOn?.zone,
    'technicalParameters:technicalParameters:DT_COMPONENT_TECHNICAL_PARAMS.periodDuration.periodDurationUnitOfMeasure':
      addOn && periods[addOn.period],
    [`${CARDINALITY}.numberRelOfferLowerLimit`]: addOn?.pieces && String(addOn.pieces[0]),
    [`${CARDINALITY}.numberRelOfferUpperLimit`]: addOn?.pieces && String(addOn.pieces[1]),
    [`${CARDINALITY}.numberRelOfferDefault`]: addOn?.pieces && String(addOn.pieces[2]),
  };
}

/** Crowns each month, the full price first and then the one with the discount. A pack is paid once. */
export function describePrices(offering: Offering, promotion = 0) {
  const { price, discount, addOn } = offering;
  // Returns early, so neither a discount nor a promotion code changes the price of a pack.
  if (addOn) {
    const paid = { taxIncludedAmount: money(price), atType: 'Price' };
    return [{ priceType: 'OneTime', price: paid }];
  }
  const lowered = priceWithCode(offering, promotion);
  // Worked out backwards from the two prices: 649 lowered to 519.2 gives 100 - 80 = 20. If nothing
  // was taken off this is false, and a reduction that rounds to 0 percent counts as none, too.
  const percentage = lowered < price && Math.round(100 - (100 * lowered) / price);
  // The duration comes from the offering's own discount. Without one, as when only a code lowers
  // the price, it is 12 months.
  const alteration = percentage && {
    name: 'Sleva',
    description: `${percentage} %`,
    priceType: 'DiscountedPrice',
    price: { percentage },
    recurringChargePeriod: 'month',
    applicationDuration: { units: 'month', amount: discount?.months ?? 12 },
  };
  const monthly = (priceType: string, value: number) => ({
    priceType,
    price: { taxIncludedAmount: money(value), atType: 'Price' },
    recurringChargePeriod: 'month',
  });
  // The full price stays first in either case, because readers go by position. The alteration
  // hangs on both entries, so the reduction can be read from the full price as well.
  return [
    { ...monthly('Recurring', price), ...(alteration && { priceAlteration: [alteration] }) },
    ...(alteration
      ? [{ ...monthly('DiscountedPrice', lowered), priceAlteration: [alteration] }]
      : []),
  ];
}

/** `promotion` is the percentage that a code takes off. */
export function describeOffering(
  id: string,
  { language, origin }: Place,
  promotion?: number,
): ProductOffering {
  const offering = findOffering(id);
  // An offering that the catalogue does not know is no error: it comes back as a bare reference
  // with its id for a name.
  if (!offering) return { id, name: id, atType: 'ProductOfferingRef' };
  // The short name of a fact is what follows the last dot of its id: "...title.main" is named
  // "main", and "ItemType", without a dot, keeps its whole id. A single text and a list of texts
  // are brought to one form by flat(), so a list gives one fact with several values.
  return {
    id,
    name: inLanguage(offering.name, language),
    description: offering.description && inLanguage(offering.description, language),
    atType: 'ProductOffering',
    productOfferingPrice: describePrices(offering, promotion),
    prodSpecCharValueUse: Object.entries(factsOf(offering, origin)).flatMap(([fact, value]) =>
      value === undefined
        ? []
        : [
            {
              id: fact,
              name: fact.split('.').at(-1),
              atType: 'ProductSpecificationCharacteristicValueUse',
              productSpecCharacteristicValue: [value].flat().map((text) => ({
                value: inLanguage(text, language),
                valueType: 'string',
                atType: 'CharacteristicValueSpecification',
              })),
            },
          ],
    ),
  };
}

/** What a product that somebody has says of itself; thousands of them go into one answer. */
export function describeCharacteristics(offering: Offering, language: Language): Characteristic[] {
  const { title, subtitle, description, speed, data, addOn } = offering;
  // Value and unit are separate rows under the same id, so a reader has to go by id and name
  // together. Here both speeds are given, download first and upload second. An allowance that is
  // missing, zero or negative leaves out its amount, its unit and the prices per unit.
  const facts: [id: string, name: string, value: Text | number | undefined][] = [
    [`${CONTENT}.title.sub`, 'sub', subtitle],
    ['subBold', 'subBold', subtitle && speed && `${speed[0]} Mb/s`],
    [`${TECHNICAL}:download:DT_TECHNICAL_PARAMS_QT`, 'value', speed?.[0]],
    [`${TECHNICAL}:download:DT_TECHNICAL_PARAMS_QT`, 'unit', speed && 'Mb/s'],
    [`${TECHNICAL}:upload:DT_TECHNICAL_PARAMS_QT`, 'value', speed?.[1]],
    [`${TECHNICAL}:upload:DT_TECHNICAL_PARAMS_QT`, 'unit', speed && 'Mb/s'],
    ['technicalParameters|Buckets:DATA', 'value', data && data > 0 ? data : undefined],
    ['technicalParameters|Buckets:DATA', 'unit', data && data > 0 ? 'GB' : undefined],
    ...(data && data > 0 ? pricesPerUnit : []),
    ['productGroup', 'productGroup', offering.isTvAddOn ? 'KRTV Addon' : undefined],
    ...(addOn
      ? ([
          [`${CONTENT}.title.main`, 'main', title?.[0] ?? offering.name],
          ['eligibility:eligibility:DT_ELIGIBILITY.region_zone', 'region_zone', addOn.zone],
        ] satisfies typeof facts)
      : []),
    [`${CONTENT}.description.main`, 'main', description],
  ];
  // Numbers are written out as text, since the value type is always "string"; other values are put
  // into the caller's language.
  return facts.flatMap(([id, name, value]) =>
    value === undefined
      ? []
      : [
          {
            id,
            name,
            value: typeof value === 'number' ? String(value) : inLanguage(value, language),
            valueType: 'string',
          },
        ],
  );
}

/**
 * Worked out once when the module loads, because the rows are the same for every product. It may
 * stand below the function that uses it, as that function runs only after the module has loaded.
 */
const pricesPerUnit = Object.entries(unitPrices).flatMap(
  ([service, { price, unit }]): [id: string, name: string, value: Text | number][] => [
    [`technicalParameters|Prices:${service}`, 'value', price],
    [`technicalParameters|Prices:${service}`, 'unit', unit],
  ],
);

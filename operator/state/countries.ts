import { getAlpha2Codes } from 'i18n-iso-countries';

const codes = (list: string) => list.trim().split(/\s+/);

/** Where the tariffs hold as at home: the EU, and the three countries that share its rules. */
const EUROPEAN_UNION = codes(`
  AT BE BG CY DE DK EE ES FI FR GR HR HU IE IT LT LU LV MT NL PL PT RO SE SI SK IS LI NO
`);

const REST_OF_EUROPE = codes('AD AL BA BY CH FO GB GG GI IM JE MC MD ME MK RS SM TR UA VA XK');

/** Countries without a network that the operator has a contract with. */
const OUT_OF_REACH = codes('AQ BV GS HM KP PN TF UM');

const ZONE_2 = [
  ...REST_OF_EUROPE,
  ...codes('AE AU CA CN EG GE ID IL IN JP KR MA MX NZ SG TH TN US VN ZA'),
];

const EURASIA = [...REST_OF_EUROPE, ...codes('AM AZ CN GE IN JP KG KR KZ MN RU TH TJ TM UZ VN')];

const PACIFIC = codes('AU CA FJ ID MY NC NZ PF PG PH SG US');

/** Every country to which a customer can travel. */
export const countries = Object.keys(getAlpha2Codes()).filter((code) => code !== 'CZ');

const reachable = countries.filter((code) => !OUT_OF_REACH.includes(code));
const beyondTheUnion = reachable.filter((code) => !EUROPEAN_UNION.includes(code));

/** What it costs to use a phone in a country depends on its zone. */
export const roamingZones = {
  zone1: EUROPEAN_UNION,
  zone2: ZONE_2,
  zone3: beyondTheUnion.filter((code) => !ZONE_2.includes(code)),
};

/** The packs of calls from home hold for a region; a country may lie in several. */
export const callRegions = {
  eu: EUROPEAN_UNION,
  eurasia: EURASIA,
  pacific: PACIFIC,
  world: beyondTheUnion,
};

const areas = { ...roamingZones, ...callRegions };

export type Area = keyof typeof areas;

export const liesIn = (area: Area, country: string) => areas[area].includes(country);

const names = {
  cs: new Intl.DisplayNames('cs', { type: 'region' }),
  en: new Intl.DisplayNames('en', { type: 'region' }),
};

export const countryName = (code: string, language: 'cs' | 'en') =>
  names[language].of(code) ?? code;

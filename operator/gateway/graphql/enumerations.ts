/*
 * Answers lookups of fixed lists by their code: countries, calling regions and roaming zones. The
 * two lists of areas can be narrowed to those that contain a given country, while the list of
 * countries ignores that filter.
 */
import type { Enumeration, QuerygetEnumerationArgs } from '../../../src/graphql/generated/schema';
import { callRegions, countries, countryName, liesIn, roamingZones } from '../../state/countries';
import type { Context } from './context';

/**
 * Characteristic values travel as strings, so membership of the EU is the text "true" or "false".
 */
const describeCountry = (code: string, { language }: Context): Enumeration => ({
  code,
  name: countryName(code, language),
  prodSpecCharValueUse: Object.entries({
    isoCode: code,
    euMember: String(liesIn('eu', code)),
  }).map(([name, value]) => ({
    name,
    productSpecCharacteristicValue: [{ value, valueType: 'string' }],
  })),
});

/**
 * Without a country all areas are returned, otherwise those whose members include it. An area has
 * no separate name, so its code serves as both.
 */
const describeAreas = (areas: Record<string, string[]>, country?: string | null): Enumeration[] =>
  Object.entries(areas)
    .filter(([, members]) => country == null || members.includes(country))
    .map(([code]) => ({ code, name: code }));

export const enumerationQueries = {
  /** Open to visitors, too. */
  getEnumeration: (_: unknown, { query }: QuerygetEnumerationArgs, context: Context) => {
    const country = query.prodSpecCharValueUse?.find(
      ({ name }) => name === 'regionBelongsToCountries',
    )?.productSpecCharacteristicValue?.[0]?.value;
    // An unknown code gives an empty list, not an error.
    switch (query.code) {
      case 'ENUM_COUNTRY':
        return countries.map((code) => describeCountry(code, context));
      case 'ENUM_REGION':
        return describeAreas(callRegions, country);
      case 'ENUM_ROAMING_ZONE':
        return describeAreas(roamingZones, country);
      default:
        return [];
    }
  },
};

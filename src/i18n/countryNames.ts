interface CountryList {
  countries: Record<string, string | string[]>;
}

/** Names by two-letter code; of a country with several names the first. */
export const countryNames = ({ countries }: CountryList) =>
  Object.fromEntries(
    Object.entries(countries).map(([code, names]) => [
      code,
      Array.isArray(names) ? names[0] : names,
    ]),
  );

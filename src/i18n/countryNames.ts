interface CountryList<Code extends string> {
  countries: Record<Code, string | string[]>;
}

/** Names by two-letter code; of a country with several names the first. */
export const countryNames = <Code extends string>({ countries }: CountryList<Code>) =>
  Object.fromEntries(
    Object.entries<string | string[]>(countries).map(([code, names]) => [
      code,
      Array.isArray(names) ? names[0] : names,
    ]),
  ) as Record<Code, string>;

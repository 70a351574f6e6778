interface CountryList<Code extends string> {
  countries: Record<Code, string | string[]>;
}

/**
 * Names under keys like `country_IT`; of a country with several names the first. Under its bare code
 * a country would take the place of a department that is called IT.
 */
export const countryNames = <Code extends string>({ countries }: CountryList<Code>) =>
  Object.fromEntries(
    Object.entries<string | string[]>(countries).map(([code, names]) => [
      `country_${code}`,
      Array.isArray(names) ? names[0] : names,
    ]),
  ) as Record<`country_${Code}`, string>;

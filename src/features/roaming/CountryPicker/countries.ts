import type { GetEnumerationQuery } from '@/graphql/generated/operations';

export interface Country {
  code: string;
  name: string;
  /** Addresses of pictures. */
  icon?: string;
  image?: string;
  isEU: boolean;
  /** ISO 3166-1 alpha-2. */
  isoCode?: string;
}

/** In the order of the language's alphabet: in Czech, Čad follows Curaçao and Chile follows Hongkong. */
export function mapCountries(answer: GetEnumerationQuery | undefined, language: string) {
  const { compare } = new Intl.Collator(language);
  return (answer?.getEnumeration ?? [])
    .map(({ code, name, prodSpecCharValueUse }): Country => {
      const read = (wanted: string) =>
        prodSpecCharValueUse?.find((entry) => entry.name === wanted)
          ?.productSpecCharacteristicValue?.[0]?.value ?? undefined;
      return {
        code: code ?? '',
        name: name ?? '',
        icon: read('iconUrl'),
        image: read('imageUrl'),
        isEU: read('euMember') === 'true',
        isoCode: read('isoCode'),
      };
    })
    .sort((a, b) => compare(a.name, b.name));
}

export function filterBasedTextInput(countries: Country[], text: string) {
  // A keyboard's suggestion ends in a blank.
  const wanted = text.trim().toLowerCase();
  return countries.filter(({ name }) => name.toLowerCase().includes(wanted));
}

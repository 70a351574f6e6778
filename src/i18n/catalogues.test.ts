import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { CS_TRANSLATIONS } from './cs';
import { EN_TRANSLATIONS } from './en';
import { packageCatalogues } from './packagesOnly';

const catalogues = {
  cs: { ...CS_TRANSLATIONS, ...packageCatalogues.cs },
  en: { ...EN_TRANSLATIONS, ...packageCatalogues.en },
};

describe.each(['cs', 'en'] as const)('the tables of %s', (language) => {
  const keys = [language, `packagesOnly/${language}`].flatMap((folder) =>
    readdirSync(join(__dirname, folder))
      .filter((file) => file !== 'index.ts')
      .flatMap((file) => Object.keys(jest.requireActual(`./${folder}/${file}`).default)),
  );

  it('hold each key once, so that no text hides another', () => {
    expect(keys.toSorted().filter((key, index, sorted) => key === sorted[index + 1])).toEqual([]);
  });

  it('are all in the catalogue', () => {
    expect(keys.filter((key) => !(key in catalogues[language]))).toEqual([]);
  });
});

it('names a country by its code, with the first of its names', () => {
  expect([CS_TRANSLATIONS.US, EN_TRANSLATIONS.US]).toEqual([
    'Spojené státy americké',
    'United States of America',
  ]);
});

/*
 * Checks the translation tables of both languages against the files they are made of. It reads the
 * tables straight from the folders and compares their top-level keys with the merged catalogues,
 * so that a table left out or a key used twice comes to light. Two further tests guard how keys
 * are formed, for countries and for texts in general.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { CS_TRANSLATIONS } from './cs';
import { EN_TRANSLATIONS } from './en';
import { packageCatalogues } from './packagesOnly';

/**
 * A spread lets the later table win without a word, so duplicates can't be seen here; they are
 * looked for in the files themselves.
 */
const catalogues = {
  cs: { ...CS_TRANSLATIONS, ...packageCatalogues.cs },
  en: { ...EN_TRANSLATIONS, ...packageCatalogues.en },
};

describe.each(['cs', 'en'] as const)('the tables of %s', (language) => {
  // Each file in the two folders except index.ts must have a default export, or Object.keys
  // throws. Only top-level keys are gathered; names inside a nested entry are not compared.
  const keys = [language, `packagesOnly/${language}`].flatMap((folder) =>
    readdirSync(join(__dirname, folder))
      .filter((file) => file !== 'index.ts')
      .flatMap((file) => Object.keys(jest.requireActual(`./${folder}/${file}`).default)),
  );

  it('hold each key once, so that no text hides another', () => {
    // Sorting puts equal keys side by side: b, a, b becomes a, b, b, and the first b is reported.
    // A failure therefore lists the keys at fault.
    expect([...keys].sort().filter((key, index, sorted) => key === sorted[index + 1])).toEqual([]);
  });

  it('are all in the catalogue', () => {
    // Catches a file that was added to a folder but not to the table that the app loads.
    expect(keys.filter((key) => !(key in catalogues[language]))).toEqual([]);
  });
});

it('names a country by its code, with the first of its names', () => {
  expect([CS_TRANSLATIONS.country_US, EN_TRANSLATIONS.country_US]).toEqual([
    'Spojené státy americké',
    'United States of America',
  ]);
});

// The kit's components take a key or a finished text in the same place, and names come as the latter.
it('has no text under a key that could be the name of a person, a line or a department', () => {
  const texts = Object.values(catalogues).flatMap((catalogue) => Object.entries(catalogue));
  // A key needs an underscore or a small letter followed by a capital. `country_US` passes; `IT`
  // or `Sales` would count as a name.
  const isLikeAName = (key: string) => !/_|[a-z][A-Z]/.test(key);
  // Only strings are checked, so a single-word key such as `discover` may stay as long as it holds
  // an object.
  expect(texts.filter(([key, text]) => typeof text === 'string' && isLikeAName(key))).toEqual([]);
});

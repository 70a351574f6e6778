/*
 * Fills the message catalogue language by language and passes translations on to Translator, so
 * that callers need one shared object for both.
 */
import type { KeyOrText } from '@/i18n/textKey';
import { messageCatalogue } from './messageCatalogue';
import { Translator, type PlaceHolders } from './translator';

export type Catalogue = Record<string, unknown>;

class ContentManagerInstance {
  configureI18nTranslations(catalogues: Record<string, Catalogue>) {
    // The keys of the record are the languages; an empty record updates nothing.
    Object.entries(catalogues).forEach(([language, catalogue]) =>
      messageCatalogue.update(language, catalogue),
    );
  }

  translate<Key extends string>(key: KeyOrText<Key> | number, placeHolders?: PlaceHolders) {
    return Translator.translate<Key>(key, placeHolders);
  }
}

export const ContentManager = new ContentManagerInstance();

import { I18n } from 'i18n-js';

/** The message catalogues and the language in use. Texts are read through `Translator`. */
export const messageCatalogue = new I18n(
  {},
  { defaultLocale: 'en', enableFallback: true, missingPlaceholder: () => '' },
);

messageCatalogue.missingTranslation.register('message', (_, key) => String(key));

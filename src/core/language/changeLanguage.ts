import { loadCatalogue } from '@/i18n/catalogues';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { showLanguage } from '@/platform/deviceLanguage';
import type { LanguageEnum } from './languageEnum';
import { updateMomentByLocale } from './updateMomentByLocale';

let wanted: LanguageEnum | undefined;

const hasTexts = (language: LanguageEnum) => language in messageCatalogue.translations;

export async function loadLanguage(language: LanguageEnum) {
  if (hasTexts(language)) {
    return;
  }
  const catalogue = await loadCatalogue(language);
  if (catalogue) {
    ContentManager.configureI18nTranslations({ [language]: catalogue });
  }
}

function show(language: LanguageEnum) {
  messageCatalogue.locale = language;
  updateMomentByLocale(language);
  showLanguage(language);
}

/**
 * Shows the app in this language: at once when its texts are here, as always on a phone, else as
 * soon as they have arrived. Rejects, and changes nothing, when they cannot be loaded.
 */
export async function changeLanguage(language: LanguageEnum) {
  wanted = language;
  if (hasTexts(language)) {
    show(language);
    return;
  }
  await loadLanguage(language);
  if (wanted === language) {
    show(language);
  }
}

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { readyCatalogues } from '@/i18n/catalogues';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { Translator } from '@/packages/foundation/services/translator';
import { setPlatformTranslator } from '@/platform/texts';
import { changeLanguage, loadLanguage } from './changeLanguage';
import { czPlurals } from './czPlurals';
import { LanguageEnum } from './languageEnum';
import { getPreferredLanguage } from './preferredLanguage';

const FALLBACK_DELAY = 2000;

/** Some texts exist in English only. They may come after the first screen. */
function loadFallbackLater() {
  setTimeout(() => {
    loadLanguage(LanguageEnum.en).catch((error: unknown) =>
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'loading English texts', error),
    );
  }, FALLBACK_DELAY);
}

/** Resolves once the first screen has its texts. On a phone they are ready when this returns. */
export async function setupI18n() {
  messageCatalogue.pluralization.register('cs', czPlurals);
  setPlatformTranslator(Translator.translate);
  ContentManager.configureI18nTranslations(readyCatalogues);
  await changeLanguage(getPreferredLanguage() ?? LanguageEnum.en);
  if (!(LanguageEnum.en in readyCatalogues)) {
    loadFallbackLater();
  }
}

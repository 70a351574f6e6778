import { AppRegistry } from 'react-native';

import { loadLanguage } from '@/core/language/changeLanguage';
import { LanguageEnum } from '@/core/language/languageEnum';
import { setupI18n } from '@/core/language/setupI18n';
import { packageCatalogues } from '@/i18n/packagesOnly';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { serveKeyboard } from '@/platform/keyboard.web';
import { letMouseDrag } from '@/platform/mouseDrag.web';
import { removeOpeningPicture } from '@/platform/openingPicture';

const NAME = 'Workshop';

async function loadPackageTexts() {
  // A language that has any texts counts as loaded, so the app's come first.
  await Promise.all([LanguageEnum.cs, LanguageEnum.en].map(loadLanguage));
  ContentManager.configureI18nTranslations(packageCatalogues);
}

/** The workshop lists the samples; at `/?app` it runs the whole app instead. */
async function start() {
  letMouseDrag();
  serveKeyboard();
  const isApp = new URLSearchParams(location.search).has('app');
  await setupI18n();
  const { default: Root } = await (isApp ? import('@/app/root/Root') : import('./Workshop'));
  if (!isApp) {
    await loadPackageTexts();
    removeOpeningPicture();
  }
  AppRegistry.registerComponent(NAME, () => Root);
  AppRegistry.runApplication(NAME, { rootTag: document.getElementById('root') });
}

void start();

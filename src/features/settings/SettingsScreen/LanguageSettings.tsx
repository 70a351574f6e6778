/*
 * Lets the user pick the app's language. A choice sets the request header, then changes the
 * language, and reaches the store only if that succeeded; after a failure the header goes back,
 * the error is logged and an alert is shown.
 */
import { setLanguageHeader } from '@/api/gateway/credentials';
import { changeLanguage } from '@/core/language/changeLanguage';
import { getEnumLocale, LanguageEnum } from '@/core/language/languageEnum';
import { useLocale } from '@/core/language/useLocale';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { storeLanguage } from '@/core/store/slices/appLanguage';
import { dispatch } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { RadioButtonList } from '../controls/RadioButtonList';
import { SettingsCard } from '../section/SettingsCard';

/**
 * The list reports a choice by its index in this array, and the selected index is looked up in it
 * too, so both must use the same order.
 */
export const languageConfig = [
  { icon: 'icCzechFlag', title: 'settings_language_czech', code: LanguageEnum.cs },
  { icon: 'icUnitedKingdomFlag', title: 'settings_language_english', code: LanguageEnum.en },
];

/**
 * The default serves an index without an entry, for which the caller passes undefined: the current
 * language is then applied again.
 */
async function chooseLanguage(code = getEnumLocale()) {
  // First the header: screens ask the operator again as soon as their texts change.
  setLanguageHeader(code);
  try {
    await changeLanguage(code);
    dispatch(storeLanguage(getEnumLocale()));
  } catch (error) {
    // Brings the header back in step with the locale in effect; otherwise requests would go on
    // asking for the language that failed.
    setLanguageHeader(getEnumLocale());
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'changing the language', error);
    showAlert(
      Translator.translate('error_loading_content'),
      Translator.translate('error_try_it_later'),
    );
  }
}

export function LanguageSettings() {
  const locale = useLocale();
  return (
    <SettingsCard>
      <RadioButtonList
        items={languageConfig}
        selectedItemIndex={languageConfig.findIndex(({ code }) => code === locale)}
        onSelectionChange={(index) => void chooseLanguage(languageConfig[index]?.code)}
      />
    </SettingsCard>
  );
}

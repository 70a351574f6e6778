import { getDeviceLanguage } from '@/platform/deviceLanguage';
import { isLanguageEnumValue, LanguageEnum } from './languageEnum';

/** The app's language for this device, if it has one. Slovak users read Czech. */
export function getPreferredLanguage(): LanguageEnum | undefined {
  const device = getDeviceLanguage();
  const language = device === 'sk' ? LanguageEnum.cs : device;
  return isLanguageEnumValue(language) ? language : undefined;
}

/*
 * Names the languages that the app has and narrows loose values, such as the catalogue's locale,
 * to them, with Czech as the fallback.
 */
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';

export enum LanguageEnum {
  cs = 'cs',
  en = 'en',
}

const languages: unknown[] = Object.values(LanguageEnum);

export const isLanguageEnumValue = (value: unknown): value is LanguageEnum =>
  languages.includes(value);

/** The language of the texts on screen. */
export const getEnumLocale = (): LanguageEnum =>
  isLanguageEnumValue(messageCatalogue.locale) ? messageCatalogue.locale : LanguageEnum.cs;

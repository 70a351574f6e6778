import { getLocales } from 'expo-localization';

/** The language that the device's user prefers, such as "cs". */
export const getDeviceLanguage = () => getLocales()[0]?.languageCode ?? undefined;

/** A screen reader on a phone speaks the phone's language. */
export const showLanguage: (language: string) => void = () => {};

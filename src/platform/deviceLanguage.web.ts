/** The language that the browser's user prefers, such as "cs". */
export const getDeviceLanguage = () => navigator.language?.split('-', 1)[0];

/** Tells screen readers and translators which language the page is in. */
export function showLanguage(language: string) {
  document.documentElement.lang = language;
}

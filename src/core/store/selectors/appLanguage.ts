/*
 * Reads the `appLanguage` slice, whole or only its language text.
 */
import type { RootState } from '../store';

export const selectSettingsState = ({ appLanguage }: RootState) => appLanguage;
export const selectStoredLanguage = ({ appLanguage }: RootState) => appLanguage.storedLanguage;

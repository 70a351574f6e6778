/*
 * Runs the hook against the real store and message catalogue with a mocked device language, first
 * for a start without a stored choice and then for a later change.
 */
import { act } from '@testing-library/react-native';

import { _apiConfig, setLanguageHeader } from '@/api/gateway/credentials';
import { setupI18n } from '@/core/language/setupI18n';
import { storeLanguage } from '@/core/store/slices/appLanguage';
import { store } from '@/core/store/store';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { getDeviceLanguage } from '@/platform/deviceLanguage';
import { renderHookWithProviders } from '@/testing/render';
import { useAppLanguage } from './useAppLanguage';

jest.mock('@/platform/deviceLanguage');

// A phone in sk gets cs. For de there is no match, so nothing is stored and the texts stay in en.
it.each([
  ['sk', 'cs', 'cs'],
  ['en', 'en', 'en'],
  ['de', '', 'en'],
])('on a phone in "%s" remembers "%s" and speaks "%s"', async (device, stored, spoken) => {
  jest.mocked(getDeviceLanguage).mockReturnValue(device);
  store.dispatch(storeLanguage(''));
  await setupI18n();
  // Starts the header on another language, so the check below fails unless the hook has set it.
  setLanguageHeader(spoken === 'cs' ? 'en' : 'cs');
  renderHookWithProviders(useAppLanguage);
  await act(async () => undefined);

  const { storedLanguage } = store.getState().appLanguage;
  expect([storedLanguage, messageCatalogue.locale]).toEqual([stored, spoken]);
  expect(_apiConfig.language).toBe(spoken);

  await act(async () => void store.dispatch(storeLanguage('cs')));
  expect([messageCatalogue.locale, _apiConfig.language]).toEqual(['cs', 'cs']);
});

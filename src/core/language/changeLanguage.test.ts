/*
 * Checks which language the app starts in, and how it switches when texts must be loaded first.
 * The mocked loader serves two small catalogues, and the catalogue that all tests share is emptied
 * before each one, so that a first change has to load.
 */
import { loadCatalogue } from '@/i18n/catalogues';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { Translator } from '@/packages/foundation/services/translator';
import { getDeviceLanguage } from '@/platform/deviceLanguage';
import { changeLanguage } from './changeLanguage';
import { LanguageEnum } from './languageEnum';
import { setupI18n } from './setupI18n';

// As in a browser: nothing is at hand when the app starts.
jest.mock('@/i18n/catalogues', () => ({ readyCatalogues: {}, loadCatalogue: jest.fn() }));
jest.mock('@/platform/deviceLanguage');

const load = jest.mocked(loadCatalogue);
const texts = { cs: { yes: 'Ano' }, en: { yes: 'Yes', only: 'Only English' } };

beforeEach(() => {
  jest.useFakeTimers();
  messageCatalogue.translations = {};
  messageCatalogue.locale = 'en';
  load.mockReset().mockImplementation(async (language) => texts[language]);
});

// Slovak devices get Czech and German ones English. The single call shows that the start waits for
// one catalogue only.
it.each([
  ['cs', 'Ano'],
  ['sk', 'Ano'],
  ['en', 'Yes'],
  ['de', 'Yes'],
])('starts on a device in %s with "%s"', async (device, text) => {
  jest.mocked(getDeviceLanguage).mockReturnValue(device);
  await setupI18n();
  expect(Translator.translate('yes')).toBe(text);
  expect(load).toHaveBeenCalledTimes(1);
});

it('adds what only English has after the start', async () => {
  jest.mocked(getDeviceLanguage).mockReturnValue('cs');
  await setupI18n();
  // The start is over before English is loaded, so the pending work has to run first.
  await jest.runAllTimersAsync();
  expect(Translator.translate('only')).toBe('Only English');
  expect(Translator.translate('yes')).toBe('Ano');
});

it('obeys the last choice when an earlier one arrives late', async () => {
  await changeLanguage(LanguageEnum.cs);
  // Not awaited, so its load is pending when the next call shows Czech at once and becomes the
  // wanted language. English then arrives but is not shown.
  const late = changeLanguage(LanguageEnum.en);
  await changeLanguage(LanguageEnum.cs);
  await late;
  expect(Translator.translate('yes')).toBe('Ano');
});

it('keeps the language when the other cannot be loaded', async () => {
  await changeLanguage(LanguageEnum.cs);
  // English has not been loaded in this test, so the change must ask the loader and fails before
  // the locale is touched.
  load.mockRejectedValue(new Error('offline'));
  await expect(changeLanguage(LanguageEnum.en)).rejects.toThrow('offline');
  expect(Translator.translate('yes')).toBe('Ano');
});

/*
 * Checks the texts that ./dates writes, against the app's own Czech and English formats. The
 * formats are registered once; the language cases then switch through speak and compare what comes
 * out for a single fixed date. The countdown cases freeze the clock at that date instead.
 */
import czechFormats from '@/i18n/cs/dateFormats';
import englishFormats from '@/i18n/en/dateFormats';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import * as dates from './dates';
import { updateMomentByLocale } from './updateMomentByLocale';

/**
 * Months count from zero here, so 2 is March. The parts are read in the local time zone, which
 * keeps the day the 5th wherever the tests run.
 */
const date = new Date(2024, 2, 5, 14, 3, 2);

beforeAll(() => ContentManager.configureI18nTranslations({ cs: czechFormats, en: englishFormats }));

/**
 * Both settings have to change together: the catalogue's locale picks the translated pattern
 * behind a key such as long_date, and the dayjs locale picks the month names.
 */
function speak(language: string) {
  messageCatalogue.locale = language;
  updateMomentByLocale(language);
}

const { getDateWithFormat } = dates;

it.each<[string, string, (value: Date) => string]>([
  ['5.3.', '3/5', dates.getShortDate],
  ['5.3.2024', '5/3/2024', (value) => getDateWithFormat(value, 'long_date')],
  ['5. března', 'March 5th', (value) => getDateWithFormat(value, 'day_of_month')],
  ['05 března', '05 March', dates.getLongDate],
  ['5. března 2024', '5th March 2024', dates.getLongDateWithYear],
  ['Březen', 'March', dates.getMonth],
  ['březen, 2024', 'March, 2024', dates.getMonthAndYear],
  ['duben', 'April', dates.getNextFullMonth],
  ['5. 3. 2024', '5. 3. 2024', dates.getDateWithPeriods],
  ['05 bře - 05 bře', '05 Mar - 05 Mar', (value) => dates.getTimePeriod(value, value)],
])('writes %s in Czech and %s in English', (czech, english, write) => {
  speak('cs');
  expect(write(date)).toBe(czech);
  speak('en');
  expect(write(date)).toBe(english);
});

it('writes a date made before the language changed in the new one', () => {
  speak('cs');
  const made = dates.getMomentDate(date);
  speak('en');
  expect(dates.getMonth(made)).toBe('March');
});

it('gives no text for an empty date', () => {
  expect(dates.getShortDateWithFullYearUnified('')).toBe('');
});

it.each([
  [{ hours: 26, minutes: 3, seconds: 4 }, '26:03:04'],
  [{ hours: 0, minutes: 0, seconds: 9 }, '00:00:09'],
  [{ hours: -1, minutes: 0, seconds: 0 }, '-1:00:00'],
])('counts the time until %o as %s', ({ hours, minutes, seconds }, text) => {
  // The clock stands still, so the dayjs() here and the one inside calculateTimeDifference read
  // the same instant and no second gets lost between them.
  jest.useFakeTimers({ now: date });
  const then = dayjs().add(hours, 'hour').add(minutes, 'minute').add(seconds, 'second');
  expect(dates.calculateTimeDifference(then)).toBe(text);
  jest.useRealTimers();
});

/*
 * Writes amounts with Intl in the catalogue's current language and passes dates to
 * formatWithPattern. The locale is read at each call, so a change of language shows in the next
 * text.
 */
import { formatWithPattern, type DateInput } from './dateLibrary';
import { messageCatalogue } from './messageCatalogue';

const dateFormats = {
  default: 'D. M. YYYY',
  dayNumber: 'D',
  timeStamp: 'HH:mm',
  timeStampWithDate: 'D. M. YYYY HH:mm',
  ordinalShortDate: 'Do MMM',
  ordinalFullDayOfFullMonth: 'Do MMMM',
  ordinalFullDayOfShortMonth: 'Do MMM',
  calendarFormat: 'YYYY-MM-DD',
  monthName: 'MMMM',
  monthShortNumber: 'M',
  monthShortName: 'MMM',
} as const;

/**
 * Tests the form only; Intl throws a RangeError for a code that is not three letters.
 */
const isCurrencyCode = (currency: string) => /^[A-Z]{3}$/.test(currency);

/** The number alone, or with its currency in the form that the current language gives it. */
function currencyTransformer(
  value: number | string,
  minimumFractionDigits?: number,
  useCurrencyLocale = false,
  currency = '',
) {
  const amount = Number(value);
  // Number('') is 0, so empty text needs its own test. Words such as 'unlimited' come back
  // unchanged.
  if (value === '' || Number.isNaN(amount)) {
    return String(value);
  }
  // Without a minimum, 799 stays 799 while 1234.5 gets two decimals: 1 234,50 in Czech.
  const digits = minimumFractionDigits ?? (Number.isInteger(amount) ? 0 : 2);
  // The maximum is at least 2, so 9.5 with a minimum of 0 stays 9,5. It rises with a larger
  // minimum, since Intl rejects a minimum above the maximum.
  const format = (options?: Intl.NumberFormatOptions) =>
    new Intl.NumberFormat(messageCatalogue.locale, {
      minimumFractionDigits: digits,
      maximumFractionDigits: Math.max(2, digits),
      ...options,
    }).format(amount);

  if (!useCurrencyLocale || !currency) {
    return format();
  }
  // 'CZK' lets Intl choose sign and place; 'Kč' is put behind a no-break space that keeps it on
  // the number's line.
  return isCurrencyCode(currency)
    ? format({ style: 'currency', currency })
    : `${format()}\u00a0${currency}`;
}

export const dateCurrencyFromatter = {
  currencyTransformer,
  dateTransformer: (date: DateInput, format: string) => formatWithPattern(date, format),
  dateFormats,
};

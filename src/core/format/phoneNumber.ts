import { PHONE_NUMBER_PREFIX } from '@/core/config/domainConstants';

export const PHONE_NUMBER_PREFIX_START = new RegExp(`^\\+?${PHONE_NUMBER_PREFIX}`);
/** A Czech mobile number. */
export const PHONE_NUMBER_WITH_OPTIONAL_PREFIX = new RegExp(
  `^(\\+?${PHONE_NUMBER_PREFIX})?\\s?[67]\\d{2}\\s?\\d{3}\\s?\\d{3}$`,
);

const digitsOf = (number: number | string) => String(number).replace(/\D/g, '');

export const krPhoneNumberFormatterProductsAndServices = (number: number | string) =>
  digitsOf(number).replace(PHONE_NUMBER_PREFIX_START, '');

/** A Czech mobile number in groups of three; of any other number the bare digits. */
export function krPhoneNumberFormatter(number: number | string, separator = ' ') {
  const digits = digitsOf(number);
  if (!PHONE_NUMBER_WITH_OPTIONAL_PREFIX.test(digits)) return digits;
  return [digits.slice(-9, -6), digits.slice(-6, -3), digits.slice(-3)].join(separator);
}

/** The form in which the operator's services take a national number. */
export function formatPhoneNumberForContactUpdate(number: string) {
  const digits = digitsOf(number);
  return digits.length === 9 ? PHONE_NUMBER_PREFIX + digits : digits;
}

/** Shows where a code was sent without giving the number away. */
export function hideAndFormatPhoneNumber(number: string) {
  const hidden = number.slice(5, -2).replace(/./g, '*');
  const masked = number.slice(0, 5) + hidden + number.slice(5).slice(-2);
  return masked.replace(/^(.{4})(.{3})(.{3})(.{3})/, '$1 $2 $3 $4');
}

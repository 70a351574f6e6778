/** The two ways to name an amount. */
export const TOPUP_TAB_TYPES = Object.freeze({
  DEFAULT_TOPUP: 'DEFAULT_TOPUP',
  CUSTOM_AMOUNT_TOPUP: 'CUSTOM_AMOUNT_TOPUP',
});

export type TopUpTab = keyof typeof TOPUP_TAB_TYPES;

export const CUSTOM_AMOUNT_VALIDATION_STATUS = Object.freeze({
  REGEX_ERROR: 'REGEX_ERROR',
  MAX_ERROR: 'MAX_ERROR',
  VALID: 'VALID',
});

export type CustomAmountValidation = keyof typeof CUSTOM_AMOUNT_VALIDATION_STATUS;

/** A whole number without a leading zero, no longer than the maximum. */
export const regexCheck = (maximum: number) =>
  new RegExp(`^[1-9][0-9]{0,${maximum >= 1 ? String(maximum).length - 1 : 0}}$`);

export function validateCustomAmount(text: string, maximum = 0): CustomAmountValidation {
  if (!regexCheck(maximum).test(text)) return 'REGEX_ERROR';
  return Number(text) > maximum ? 'MAX_ERROR' : 'VALID';
}

export interface BankAccount {
  IBAN?: string;
  owner?: string;
  BIC?: string;
  bankName?: string;
}

/** Hides all but so many characters at each end; of a short one, all of it. */
export function getDecodedIBAN(iban = '', shown = 4) {
  const hidden = iban.length - 2 * shown;
  if (hidden <= 0) return '*'.repeat(iban.length);
  return iban.slice(0, shown) + '*'.repeat(hidden) + iban.slice(shown + hidden);
}

export const defaultIBANLength = 22;

export const validateIBAN = (
  text: string,
  pattern = /^([A-Z]{2})([0-9]{20})/,
  length = defaultIBANLength,
) => text.length === length && text.search(pattern) >= 0;

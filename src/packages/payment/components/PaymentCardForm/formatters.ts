const keepDigits = (text: string) => text.replace(/\D/g, '');

export const cardNumberFormatter = keepDigits;
export const cvvFormater = keepDigits;

/** Drops leading spaces, and refuses a second one in a row while the user types at the end. */
export const handleAcceptOneSpaceBetweenStrings = (text: string) =>
  text
    .split(' ')
    .filter((piece, index, pieces) => piece || pieces[index - 1])
    .join(' ');

/** Cards carry plain Latin letters only. */
export const nameOnCardFormatter = (text: string) =>
  handleAcceptOneSpaceBetweenStrings(text.replace(/[^A-Za-z_\s]/g, ''));

/** The slash comes with the fourth digit. */
export const expirationDataFormatter = (text: string) =>
  keepDigits(text).replace(/^(\d\d)(\d\d)$/, '$1/$2');

export const cardFormatters = {
  cardNo: cardNumberFormatter,
  nameOnCard: nameOnCardFormatter,
  expirationData: expirationDataFormatter,
  ccvNo: cvvFormater,
};

/** A copy of the record in which each field that has a formatter has passed through it. */
export const formatCardData = <Values extends object>(
  values: Values | null | undefined,
  formatters: Partial<Record<string, (text: string) => string>>,
) =>
  Object.fromEntries(
    Object.entries(values ?? {}).map(([name, value]) => [
      name,
      formatters[name]?.(String(value ?? '')) ?? value,
    ]),
  ) as Partial<Values>;

export interface Currency {
  currency?: string;
  isCurrencyFirst?: boolean;
}

/** An amount and its currency, with no blank between them; a dash for what is no amount. */
export function priceText(
  amount: number | string | undefined,
  { currency = '', isCurrencyFirst }: Currency,
) {
  if (amount === undefined || amount === '') return '–';
  return isCurrencyFirst ? `${currency}${amount}` : `${amount}${currency}`;
}

/** What so many users pay together, with two decimals. */
export function totalText(price: number | string | undefined, count: number, currency: Currency) {
  const total = price === '' ? NaN : Number(price) * count;
  return priceText(Number.isFinite(total) ? total.toFixed(2) : undefined, currency);
}

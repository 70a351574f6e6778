import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';

export const { currencyTransformer } = dateCurrencyFromatter;

export interface AmountFormat {
  currency?: string;
  isCurrencyFirst?: boolean;
  /** Amount and currency as one text, in the form of the current language. */
  useCurrencyLocale?: boolean;
  /** Of that one text. */
  minimumFractionDigits?: number;
  /** Shows a negative amount with its sign. */
  withBillNegativeAmount?: boolean;
}

export function shownAmount(value: number | string | undefined, withSign?: boolean) {
  if (value === undefined) return '';
  return withSign ? Number(value) : Math.abs(Number(value));
}

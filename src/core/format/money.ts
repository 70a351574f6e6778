import { integerPart, type Quantity, type Rounding, type ServerQuantity } from './quantity';
import { findUnit, translateUnit } from './units';

/** Both languages write thousands with a blank, at which no line breaks, and decimals with a point. */
export const formatValueWithSpaces = (value: number) =>
  String(value).replace(/\B(?=(\d{3})+(?!\d))/g, '\u00a0');

export interface Amount {
  value?: number | null;
  unit?: string | null;
}

export function simpleFormat({ value, unit }: Amount, fractionDigits = 2) {
  if (Number.isNaN(value)) return '';
  const rounded = Number((value ?? 0).toFixed(fractionDigits));
  const unitText = translateUnit(findUnit(unit?.toLowerCase()), rounded);
  return `${formatValueWithSpaces(rounded)} ${unitText}`.trim();
}

/** Whole units only, by default rounded up as prices are. */
export const amountFormatter = (quantity?: ServerQuantity | null, round: Rounding = Math.ceil) =>
  simpleFormat({ value: round(Number(quantity?.amount ?? 0)), unit: quantity?.units });

export const currencyFormatter = ({
  value,
  unit,
}: {
  value?: number | string | null;
  unit?: string | null;
}): Quantity => ({ value: integerPart(value ?? 0), unit: unit || 'CZK' });

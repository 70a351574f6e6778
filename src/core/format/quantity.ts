import { UNLIMITED } from '@/core/config/domainConstants';
import english from '@/i18n/en/units';
import { Translator } from '@/packages/foundation/services/translator';
import { findUnit, type UsageTypeUnits } from './units';

/** An amount as the operator's services send it. */
export interface ServerQuantity {
  amount?: number | string | null;
  units?: string | null;
}

export interface Quantity {
  value: number;
  unit: string;
}

export interface FormattedValue {
  value: string;
  units: UsageTypeUnits;
  /** The number behind the text: for plurals and comparisons. */
  numberValue: number;
}

export type Rounding = (value: number) => number;

/** The whole part of a number or of the number that a text begins with. */
export const integerPart = (value: number | string) =>
  typeof value === 'number' ? Math.trunc(value) : parseInt(value, 10);

export function quantityFormatter(quantity?: ServerQuantity | null): FormattedValue {
  const numberValue = Number(quantity?.amount ?? 0);
  return {
    value: String(numberValue),
    units: findUnit(quantity?.units?.toLowerCase()),
    numberValue,
  };
}

/** A speed, or another amount whose unit is shown as it comes. */
export function formatUnitOfMeasurement(quantity?: Partial<Quantity> | null) {
  const { value = NaN, unit } = quantity ?? {};
  if (value === UNLIMITED) return Translator.translate('product_unlimited');
  if (Number.isNaN(value) || !unit) return '';
  const { mbps, gbps } = english.units_of_measurement;
  return `${value} ${unit.replace(/mbps$/i, mbps).replace(/gbps$/i, gbps)}`;
}

export function isQuantity(candidate: unknown): candidate is Quantity {
  const { value, unit } = (candidate ?? {}) as Partial<Quantity>;
  return typeof value === 'number' && typeof unit === 'string';
}

export const asQuantity = (candidate: unknown) => (isQuantity(candidate) ? candidate : undefined);

export const roundQuantity = (candidate: unknown, round: Rounding = Math.floor) =>
  isQuantity(candidate) ? { ...candidate, value: round(candidate.value) } : undefined;

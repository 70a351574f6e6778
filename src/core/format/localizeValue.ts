import { convertDataToMB, dataFormatter } from './dataVolume';
import { integerPart, type ServerQuantity } from './quantity';
import { findUnit, translateUnit, UsageTypeUnits } from './units';

/** An amount in whole units, or in the unit of data that suits its size. */
export function localizeValue(quantity?: ServerQuantity | null) {
  const unit = findUnit(quantity?.units);
  if (unit === UsageTypeUnits.MB || unit === UsageTypeUnits.GB) {
    const { value, units, numberValue } = dataFormatter(convertDataToMB(quantity)?.amount);
    return { value, unit: translateUnit(units, numberValue) };
  }
  const amount = quantity?.amount ?? 0;
  return { value: String(integerPart(amount)), unit: translateUnit(unit, Number(amount)) };
}

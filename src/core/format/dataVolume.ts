import { UNLIMITED } from '@/core/config/domainConstants';
import english from '@/i18n/en/units';
import { integerPart, type FormattedValue, type ServerQuantity } from './quantity';
import { UsageTypeUnits } from './units';

const MB_IN_GB = 1024;

/** Megabytes as people read them: MB, then GB with one decimal, then whole GB. */
export function dataFormatter(input?: number | string | null): FormattedValue {
  const megabytes = integerPart(input || 0);
  if (Number.isNaN(megabytes)) {
    return { value: String(input), units: UsageTypeUnits.Undefined, numberValue: 0 };
  }
  if (megabytes < MB_IN_GB) {
    return { value: String(megabytes), units: UsageTypeUnits.MB, numberValue: megabytes };
  }
  const tenths = Math.floor((megabytes * 10) / MB_IN_GB);
  const gigabytes = tenths < 1000 ? tenths / 10 : Math.floor(tenths / 10);
  return { value: String(gigabytes), units: UsageTypeUnits.GB, numberValue: gigabytes };
}

/** Makes amounts of data comparable; whatever is no number of gigabytes stays as it is. */
export function convertDataToMB<Given extends ServerQuantity | null | undefined>(quantity: Given) {
  const gigabytes = Number(quantity?.amount);
  if (gigabytes <= UNLIMITED || quantity?.units?.toUpperCase() !== english.units_gb.one) {
    return quantity;
  }
  return {
    ...quantity,
    amount: Math.floor(gigabytes * MB_IN_GB) || 0,
    units: english.units_mb.one,
  };
}

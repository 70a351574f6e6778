import { type Offering, type OfferingId, offerings } from './catalogue';
import type { OwnedAddOn, Product } from './customer';
import { timeFromNow } from './dates';

/** One allowance or balance of a line, in the units in which it is counted. */
export type Allowance = {
  usageType: string;
  name?: string;
  /** -1 without a limit, -2 not counted at all. */
  total: number;
  left: number;
  units?: string;
  expires?: string;
  /** The add-on that brings it, unless the tariff does. */
  offering?: OfferingId;
  /** Stands before those of the tariff. */
  isListedFirst?: boolean;
};

const MB = 1024;

export const roaming = (zone: 1 | 2 | 3, total: number, left: number): Allowance => ({
  usageType: `rdata:zone${zone}`,
  name: 'Roaming',
  total: total * MB,
  left: left * MB,
  units: 'MB',
});

/** Where somebody roams right now. */
export const location = (zone: 1 | 2 | 3, country: string): Allowance => ({
  usageType: `location:zone${zone}:${country}`,
  name: 'Generic',
  total: -1,
  left: -1,
});

export const speedBooster = (days: number): Allowance => ({
  usageType: 'usageperiod:speedboost01',
  name: 'MteServices.Bundle.Active',
  total: 1,
  left: 1,
  expires: timeFromNow(days),
});

export const benefit = (isActive: boolean): Allowance => ({
  usageType: 'credit:benefit',
  name: isActive ? 'PayGoBenefit.BenefitActive' : 'PayGoBenefit.BenefitNotActive',
  total: -1,
  left: -1,
});

/** The megabytes that are left of the 900 which an active benefit brings. */
export const benefitData = (left: number): Allowance => ({
  usageType: 'data:benefit',
  name: 'Denní výhoda',
  total: 900,
  left,
  units: 'MB',
});

export const textsAbroad = (total: number, left: number): Allowance => ({
  usageType: 'sms:international:',
  name: 'SMS do zahraničí',
  total,
  left,
  units: 'PC',
});

export const pictureMessages = (): Allowance => ({
  usageType: 'mms:',
  name: 'MMS',
  total: -2,
  left: -2,
  units: 'PC',
});

/** Payments to others through the operator. */
export const thirdPartyLimit = (total: number, left: number): Allowance => ({
  usageType: '3rdpartylimit:',
  name: 'Platby třetím stranám',
  total,
  left,
  units: 'CZK',
});

/** A share of the allowance that differs from line to line and stays the same from run to run. */
const usualShare = (serviceNumber: string) =>
  (20 + ((Number(serviceNumber.slice(-4)) * 37) % 75)) / 100;

function minutesOf({ offering, pieces, isEnded }: OwnedAddOn): Allowance[] {
  const { addOn }: Offering = offerings[offering];
  if (isEnded || !addOn?.minutes) return [];
  const total = addOn.minutes * pieces;
  return [
    { usageType: addOn.usageType, name: offering, offering, total, left: total, units: 'MIN' },
  ];
}

/** The allowances that come with the tariff, then all others. */
export function allowancesOf(product: Product): Allowance[] {
  const { data, minutes, messages }: Offering = offerings[product.tariff];
  const isPrepaid = product.credit !== undefined;
  const isUnlimited = data === -1;
  const left = product.dataLeft ?? (data ?? 0) * usualShare(product.serviceNumber);
  const free = (usageType: string, name: string, units: string, total = -1): Allowance => ({
    usageType,
    name,
    total,
    left: total < 0 ? total : Math.round(total * usualShare(product.serviceNumber + units.length)),
    units,
  });
  return [
    ...product.allowances.filter(({ isListedFirst }) => isListedFirst),
    ...(data === undefined || (isPrepaid && product.dataLeft === undefined)
      ? []
      : [
          {
            usageType: 'data:allnet',
            name: 'Data',
            total: isUnlimited ? -1 : data * MB,
            left: isUnlimited ? -1 : Math.round(left * MB),
            units: 'MB',
          },
        ]),
    ...(!isPrepaid && ['mobile', 'fixvoice'].includes(product.type)
      ? [free('voice:allnet', 'Volání', 'MIN', minutes)]
      : []),
    ...(!isPrepaid && product.type === 'mobile' ? [free('sms:allnet', 'SMS', 'PC', messages)] : []),
    ...product.allowances.filter(({ isListedFirst }) => !isListedFirst),
    ...product.addOns.flatMap(minutesOf),
  ];
}

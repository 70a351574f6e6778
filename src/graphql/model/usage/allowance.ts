import { UNLIMITED } from '@/core/config/domainConstants';
import { convertDataToMB } from '@/core/format/dataVolume';
import { Translator } from '@/packages/foundation/services/translator';
import type { Quantity } from '../../generated/schema';
import { CounterType, getCounterValue, type BucketAmounts } from './buckets';

type Known = Quantity & { amount: number };

/** An amount that is absent is not known, which is neither none nor all. */
interface Allowance {
  total?: Known;
  used?: Known;
  remaining?: Known;
}

function combine(first: Known | undefined, second: Known | undefined, sign: 1 | -1) {
  if (!first || !second) return undefined;
  if (first.amount <= UNLIMITED) return first;
  const { amount, units } = convertDataToMB(first);
  return { amount: Math.max(0, amount + sign * convertDataToMB(second).amount), units };
}

/** The amounts of a bucket. What the operator has left out is worked out from the rest, if it can be. */
export function readAllowance(bucket?: BucketAmounts | null): Allowance {
  const given = [
    getCounterValue(bucket, CounterType.TOTAL),
    getCounterValue(bucket, CounterType.USED),
    bucket?.remainingValue,
  ];
  const units = given.find((quantity) => quantity?.units)?.units;
  const [total, used, remaining] = given.map((quantity) =>
    typeof quantity?.amount === 'number'
      ? { amount: quantity.amount, units: quantity.units ?? units }
      : undefined,
  );
  const isEndless = remaining !== undefined && remaining.amount <= UNLIMITED;
  return {
    total: total ?? (isEndless ? remaining : combine(remaining, used, 1)),
    used,
    remaining: remaining ?? combine(total, used, -1),
  };
}

/** What can still be said of an allowance that lacks one of its two amounts, or both. */
export function describeIncomplete({ remaining, total }: { remaining?: string; total?: string }) {
  if (remaining) return Translator.translate('allowance_remaining', [], { amount: remaining });
  if (total) return Translator.translate('allowance_total', [], { amount: total });
  return Translator.translate('allowance_unknown');
}

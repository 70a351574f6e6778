import type { FormattedValue } from '@/core/format/quantity';

type Credit = Pick<FormattedValue, 'value'>;

/** In whole crowns; not a number without a main credit. */
export function getTotalCredit(main?: Credit, extra?: Credit) {
  const extraAmount = Number(extra?.value);
  return Math.floor(Number(main?.value) + (extraAmount > 0 ? extraAmount : 0));
}

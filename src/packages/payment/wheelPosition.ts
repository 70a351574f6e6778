import type { Amount } from './records';

/** Where the wheel stands: on the wanted amount if it has that, else on its third. */
export function wheelPosition(wheelValues: readonly Amount[], wanted?: Amount) {
  const position = wheelValues.findIndex(({ value }) => value === wanted?.value);
  return position >= 0 ? position : Math.min(2, wheelValues.length - 1);
}

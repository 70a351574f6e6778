import type { LineIds } from '@/core/session/line';
import { mergeStates } from '@/graphql/client/mergeStates';
import { usePaymentInstruction } from '@/graphql/payments/paymentInstruction';
import { getEndDayText } from '../endDayText';
import { selectDeletedTariff } from '../orders/productTree';
import { useLine } from '../orders/useLine';
import { ifComplete } from '../orders/useOrder';

/** A subscription that is to stop at the end of what is paid. */
export function useEndingLine(wanted: Partial<LineIds>) {
  const line = useLine(wanted);
  const instruction = usePaymentInstruction(line.baNumber, line.serviceNumber);
  return {
    ...line,
    ...mergeStates(line, instruction),
    endDate: getEndDayText(instruction.terminationDate),
    withoutTariff: ifComplete({ ...line.root, ...selectDeletedTariff(line.tree) }),
  };
}

/*
 * Joins a line with its payment instruction and derives the end date and the order variables the
 * ending dialogs share.
 */
import type { LineIds } from '@/core/session/line';
import { mergeStates } from '@/graphql/client/mergeStates';
import { isFirstPayment, selectRenewalDate } from '@/graphql/model/paymentInstruction';
import { usePaymentInstruction } from '@/graphql/payments/paymentInstruction';
import { getEndDayText } from '../endDayText';
import { selectDeletedTariff } from '../orders/productTree';
import { useLine } from '../orders/useLine';
import { ifComplete } from '../orders/useLineOrder';

/** A subscription that is to stop at the end of what is paid. */
export function useEndingLine(wanted: Partial<LineIds>) {
  const line = useLine(wanted);
  const instruction = usePaymentInstruction(line.baNumber, line.serviceNumber);
  const { paymentInstruction } = instruction.data;
  // False for a first payment, so the termination date is passed over and the renewal date is used
  // instead.
  const end = !isFirstPayment(paymentInstruction) && instruction.terminationDate;
  // The merged state is spread after the line, so it replaces the line's own state fields.
  return {
    ...line,
    ...mergeStates(line, instruction),
    endDate: getEndDayText(end || selectRenewalDate(paymentInstruction)),
    withoutTariff: ifComplete({ ...line.root, ...selectDeletedTariff(line.tree) }),
  };
}

import { getShortDateWithFullYearUnified } from '@/core/language/dates';
import { usePaymentInstruction } from '@/graphql/payments/paymentInstruction';
import { selectDeletedTariff } from '../orders/productTree';
import { allOf, useLine } from '../orders/useLine';
import { ifComplete } from '../orders/useOrder';

/** A subscription that is to stop at the end of what is paid. */
export function useEndingLine(serviceNumber?: string) {
  const line = useLine(serviceNumber);
  const instruction = usePaymentInstruction(line.baNumber, line.serviceNumber);
  return {
    ...line,
    ...allOf(line, instruction),
    endDate: getShortDateWithFullYearUnified(instruction.terminationDate),
    withoutTariff: ifComplete({ ...line.root, ...selectDeletedTariff(line.tree) }),
  };
}

/*
 * Gathers what a repayment needs into one object: the price and instruction to pay, the state of
 * that reading, the transaction intent, and a refresh of the line for afterwards.
 */
import { useState } from 'react';

import { getIsEligibleForPayment } from '@/core/language/clock';
import { useAppSelector } from '@/core/store/hooks';
import type { Intent } from '@/features/payments';
import {
  findRepaymentTime,
  selectAllPaymentEstablishmentDT,
} from '@/graphql/model/subscription/repayments';
import { invalidateOrderedLine } from '@/graphql/orders/useSubscriptionOrder';
import { usePaymentInstruction } from '@/graphql/payments/paymentInstruction';

/** The monthly payment that the card did not make. */
export function useRepayment(baNumber: string, serviceNumber: string) {
  const instruction = usePaymentInstruction(baNumber, serviceNumber);
  const price = instruction.data.paymentInstruction?.details?.authorisedAmount?.value ?? '';
  const instructionId = instruction.paymentInstructionsID ?? '';
  // useState keeps the value of the first render, so a repayment recorded while the dialog is open
  // does not turn wasPaidBefore true and replace the result on screen.
  const [earlierRepayments] = useState(useAppSelector(selectAllPaymentEstablishmentDT));
  const isKnown = Boolean(price && instructionId);
  // Number('') is 0, so the amount is 0 until a price is read. Check isLoading and isError before
  // using it.
  const intent: Intent = { kind: 'repayment', baNumber, serviceNumber, amount: Number(price) };

  return {
    baNumber,
    serviceNumber,
    price,
    instructionId,
    isLoading: instruction.isLoading,
    // A reading that fails later must not take a running payment off the screen.
    isError: !isKnown && !instruction.isLoading,
    wasPaidBefore: !getIsEligibleForPayment(findRepaymentTime(earlierRepayments, serviceNumber)),
    intent,
    refresh: () => invalidateOrderedLine({ baNumber, serviceNumber }),
  };
}

export type Repayment = ReturnType<typeof useRepayment>;

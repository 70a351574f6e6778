/*
 * Looks up in the store when a service number was last paid for; `findRepaymentTime` does the
 * search and also works on a list that the caller already holds.
 */
import type { RootState } from '@/core/store/store';

export const selectRepayState = ({ Repay }: RootState) => Repay;

/** When each number was last paid for in the app. */
export const selectAllPaymentEstablishmentDT = (state: RootState) =>
  selectRepayState(state).paymentEstablishmentDT;

export type Repayments = ReturnType<typeof selectAllPaymentEstablishmentDT>;

/**
 * The first entry of the number counts, and a number without one gives undefined.
 */
export const findRepaymentTime = (repayments: Repayments, wanted: string) =>
  repayments.find(({ serviceNumber }) => serviceNumber === wanted)?.dateTime;

export const selectPaymentEstablishmentDT = (serviceNumber: string) => (state: RootState) =>
  findRepaymentTime(selectAllPaymentEstablishmentDT(state), serviceNumber);

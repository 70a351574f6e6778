/*
 * Remembers the last successful repayment of each service, with at most one entry per service
 * number. A new repayment overwrites the entry, and a reset removes it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface Repayment {
  serviceNumber: string;
  /** Local time of the last successful repay, as the text of a date object. */
  dateTime: string;
}

interface RepayState {
  paymentEstablishmentDT: Repayment[];
}

const initialState: RepayState = { paymentEstablishmentDT: [] };

const repaySlice = createSlice({
  name: 'RepaySubscription',
  initialState,
  reducers: {
    setPaymentEstablishmentDT(
      { paymentEstablishmentDT: repayments },
      { payload }: PayloadAction<Repayment>,
    ) {
      const index = repayments.findIndex(
        ({ serviceNumber }) => serviceNumber === payload.serviceNumber,
      );
      // A known service is replaced in place: index 1 gives splice(1, 1, payload). For an unknown
      // one findIndex gives -1, so with three entries splice(3, 1, payload) finds nothing to
      // remove and appends.
      repayments.splice(index < 0 ? repayments.length : index, 1, payload);
    },
    resetPaymentEstablishmentDT(state, { payload }: PayloadAction<{ serviceNumber: string }>) {
      state.paymentEstablishmentDT = state.paymentEstablishmentDT.filter(
        ({ serviceNumber }) => serviceNumber !== payload.serviceNumber,
      );
    },
  },
});

export const { setPaymentEstablishmentDT, resetPaymentEstablishmentDT } = repaySlice.actions;
export const repayReducer = repaySlice.reducer;

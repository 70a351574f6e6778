/*
 * Collects prices of plan cards by card id, one at a time, until they are reset together.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface BusinessOverviewState {
  /** Price by plan card. */
  plansCardPrices: Record<string, number>;
}

const initialState: BusinessOverviewState = { plansCardPrices: {} };

const businessOverviewSlice = createSlice({
  name: 'businessOverview',
  initialState,
  reducers: {
    // A second price for the same card replaces the first; other cards keep theirs.
    setPlanCardPrice(state, { payload }: PayloadAction<{ planCardId: string; price: number }>) {
      state.plansCardPrices[payload.planCardId] = payload.price;
    },
    // The initial object can be handed out again, since Immer writes to drafts, not to it.
    resetPlanCardPrices: () => initialState,
  },
});

export const { setPlanCardPrice, resetPlanCardPrices } = businessOverviewSlice.actions;
export const businessOverviewReducer = businessOverviewSlice.reducer;

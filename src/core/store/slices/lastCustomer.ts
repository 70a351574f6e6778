import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The slices that wait for their owner while nobody is logged in. */
type Belongings = Record<'currentAccount' | 'tariffPurchase' | 'krtvPurchase', object>;

interface LastCustomerState {
  /** Who has logged in last, unless they have logged out since. */
  id?: string;
  /** There once their login has ended; until then the store's other slices are theirs. */
  belongings?: Belongings;
}

const initialState: LastCustomerState = {};

const lastCustomerSlice = createSlice({
  name: 'lastCustomer',
  initialState,
  reducers: {
    rememberCustomer: (_, { payload: id }: PayloadAction<string | undefined>) => ({ id }),
    putAway(state, { payload }: PayloadAction<Belongings>) {
      state.belongings = payload;
    },
    /** Each slice that is named takes its own part. */
    handBack(state, _: PayloadAction<Partial<Belongings>>) {
      delete state.belongings;
    },
    forgetLastCustomer: () => initialState,
  },
});

export const { rememberCustomer, putAway, handBack, forgetLastCustomer } =
  lastCustomerSlice.actions;
export const lastCustomerReducer = lastCustomerSlice.reducer;

/*
 * Remembers which account is in use and what is known about it. A login may choose the account
 * through `saveUser`, and `setPickedItem` changes it afterwards; the other setters fill in single
 * facts. `removeUser` and `clearStorage` empty the slice, and `handBack` lays remembered fields
 * over it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import {
  findSessionAsset,
  EntityTypes,
  isGoldAccessKRID,
  type CustomerSegment,
  type TokenResponse,
} from '@/core/session/userModel';
import { handBack } from './lastCustomer';
import { removeUser, saveUser } from './login';

interface CurrentAccountState {
  id?: string;
  entityType?: string;
  name?: string;
  customerSegment?: CustomerSegment;
  hasDigiSub?: boolean;
  hasProducts?: boolean;
  serviceNumberFromDashboard?: string;
}

type PickedItem = Pick<CurrentAccountState, 'id' | 'entityType' | 'name'>;

const initialState: CurrentAccountState = {};

/**
 * Widest first. Because `flatMap` follows this order, a billing account is chosen before a product
 * that precedes it in the assets. Other entity types are not chosen at all.
 */
const fromTheTop = [EntityTypes.OWNING_ACCOUNT, EntityTypes.BILLING_ACCOUNT, EntityTypes.PRODUCT];

/** A gold login picks the user's widest asset, unless the account picked earlier is still theirs. */
function saveUserReducer(
  state: CurrentAccountState,
  { payload }: PayloadAction<TokenResponse | undefined>,
) {
  const assets = payload?.user_info?.userAssets ?? [];
  const [widest] = fromTheTop.flatMap((type) =>
    assets.filter(({ entityType }) => entityType === type),
  );
  // A login without gold access leaves the state untouched. With gold access and assets `a` and
  // `b`, a state holding `b` stays, while one holding `c` is replaced.
  const keepsPick =
    !isGoldAccessKRID(findSessionAsset(assets)?.assetType) ||
    assets.some(({ id }) => id === state.id);
  // The new object drops the name, segment and flags, which described the previous account.
  // Without a suitable asset both fields are undefined.
  return keepsPick ? state : { id: widest?.id, entityType: widest?.entityType };
}

const currentAccountSlice = createSlice({
  name: 'currentAccount',
  initialState,
  reducers: {
    setPickedItem(state, { payload: { id, entityType, name } }: PayloadAction<PickedItem>) {
      // Must run before the assignment below, which overwrites the old id. Picking the same id
      // again keeps `hasProducts`.
      if (id !== state.id) delete state.hasProducts;
      Object.assign(state, { id, entityType, name });
    },
    setName(state, { payload }: PayloadAction<string>) {
      state.name = payload;
    },
    setCustomerSegment(state, { payload }: PayloadAction<CustomerSegment>) {
      state.customerSegment = payload;
    },
    // Dispatched without an argument, it means true; `setHasProducts` works the same way.
    setHasDigiSub(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.hasDigiSub = payload;
    },
    setHasProducts(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.hasProducts = payload;
    },
    setServiceNumberFromDashboard(state, { payload }: PayloadAction<string>) {
      state.serviceNumberFromDashboard = payload;
    },
    clearStorage: () => initialState,
  },
  extraReducers: (builder) => {
    // On `handBack` the remembered fields win, and those it lacks stay as they are.
    builder
      .addCase(saveUser, saveUserReducer)
      .addCase(removeUser, () => initialState)
      .addCase(handBack, (state, { payload }) => ({ ...state, ...payload.currentAccount }));
  },
});

export const {
  setPickedItem,
  setName,
  setCustomerSegment,
  setHasDigiSub,
  setHasProducts,
  setServiceNumberFromDashboard,
  clearStorage,
} = currentAccountSlice.actions;
export const currentAccountReducer = currentAccountSlice.reducer;

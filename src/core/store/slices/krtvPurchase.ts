/*
 * Keeps the choices made while a TV package is bought: the step, the picked id and card, the cart,
 * the price alteration and a contact draft. The setters are independent and none checks that
 * another has run, so the order of the steps is up to the callers. clearStorage drops the whole
 * purchase at once, and handBack, an action of the lastCustomer slice, brings back one that was
 * put away.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { handBack } from './lastCustomer';
import type { ContactValues, PriceAlteration } from './tariffPurchase';

export interface KRTVCard {
  name: string;
  price: number;
}

/** The purchase of a TV package. */
interface KRTVPurchaseState {
  contactDraft?: ContactValues;
  KRTVStep: number;
  KRTVCard: KRTVCard;
  KRTVId: string;
  KRTVCartId?: string;
  KRTVCardPriceAlteration?: PriceAlteration;
}

type Field<Name extends keyof KRTVPurchaseState> = PayloadAction<Pick<KRTVPurchaseState, Name>>;

const initialState: KRTVPurchaseState = {
  KRTVStep: 0,
  KRTVCard: { name: '', price: 0 },
  KRTVId: '',
};

const krtvPurchaseSlice = createSlice({
  name: 'krtvPurchase',
  initialState,
  reducers: {
    setKRTVStep(state, { payload }: Field<'KRTVStep'>) {
      state.KRTVStep = payload.KRTVStep;
    },
    setPickedKRTV(state, { payload }: Field<'KRTVId'>) {
      state.KRTVId = payload.KRTVId;
    },
    setSelectedKRTVCard(state, { payload }: PayloadAction<KRTVCard>) {
      state.KRTVCard = payload;
    },
    setKRTVCartId(state, { payload }: Field<'KRTVCartId'>) {
      state.KRTVCartId = payload.KRTVCartId;
    },
    resetKRTVCartId(state) {
      delete state.KRTVCartId;
    },
    setPickedKRTVCardPriceAlteration(state, { payload }: Field<'KRTVCardPriceAlteration'>) {
      state.KRTVCardPriceAlteration = payload.KRTVCardPriceAlteration;
    },
    setResidenceDraft(state, { payload }: PayloadAction<ContactValues>) {
      state.contactDraft = payload;
    },
    clearStorage: () => initialState,
  },
  // Merges key by key: a key that the returned part lacks keeps its present value, and an action
  // without a krtvPurchase part changes no value, because spreading undefined adds nothing.
  extraReducers: (builder) =>
    builder.addCase(handBack, (state, { payload }) => ({ ...state, ...payload.krtvPurchase })),
});

export const OnBoardingActions = krtvPurchaseSlice.actions;
export const {
  setKRTVStep,
  setPickedKRTV,
  setSelectedKRTVCard,
  setKRTVCartId,
  resetKRTVCartId,
  setPickedKRTVCardPriceAlteration,
  setResidenceDraft,
  clearStorage,
} = OnBoardingActions;
export const krtvPurchaseReducer = krtvPurchaseSlice.reducer;

/*
 * Holds what goes along with analytics tracking: a free-form data map that starts with app-wide
 * values, two visitor IDs, the last payload and a debug switch. Tracking fields are merged into or
 * deleted from the map one action at a time. Two actions clear it to different depths: one
 * restores the initial state, the other drops only customer-specific parts.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { Platform } from 'react-native';

import { appVersion, versionStringFromPackages } from '@/core/analytics/versions';

interface TealiumState {
  /** Show every tracked payload in the debug modal. */
  debug: boolean;
  /** Goes with every tracked view. */
  data: Record<string, unknown>;
  /** The privacy profile has been applied to the data. */
  isPrivacyLoaded: boolean;
  /** The last tracked payload. */
  modalData?: string;
  visitorId?: string;
  visitorIdAecid?: string;
}

const initialState: TealiumState = {
  debug: false,
  data: {
    pagePlatform: Platform.OS,
    pageChannel: 'Zelto',
    visitorCustomerType: 'consumer wsc adminc',
    visitorAssetTypeActive: 'paym',
    appID: appVersion,
    pageSdks: versionStringFromPackages,
  },
  isPrivacyLoaded: false,
};

const tealiumSlice = createSlice({
  name: 'tealium',
  initialState,
  reducers: {
    // Shallow merge into the draft's nested map: keys in the payload overwrite, the others stay.
    // Mutating `data` here is fine because Immer hands out a draft of it too.
    changeData({ data }, { payload }: PayloadAction<Record<string, unknown>>) {
      Object.assign(data, payload);
    },
    // The payload is the key to drop; a key that is absent changes nothing.
    removeData({ data }, { payload }: PayloadAction<string>) {
      delete data[payload];
    },
    // Goes further than `removeCustomerData`: the debug switch and both visitor IDs are lost as
    // well, and the map returns to its starting values.
    resetData: () => initialState,
    /** Leaves what is known of the phone and of its visitor. */
    removeCustomerData(state) {
      // The three named keys are pulled out only so that the rest pattern leaves them behind;
      // other keys added through `changeData` survive.
      const { visitorIdAssetPrimary, visitorIdAssetActive, visitorIdAccount, ...data } = state.data;
      // Clearing the privacy flag means `setPrivacyLoaded` has to be dispatched again before the
      // profile counts as applied.
      return { ...state, data, modalData: undefined, isPrivacyLoaded: false };
    },
    debug(state, { payload }: PayloadAction<boolean>) {
      state.debug = payload;
    },
    changeModalData(state, { payload }: PayloadAction<string>) {
      state.modalData = payload;
    },
    setVisitorId(state, { payload }: PayloadAction<string | undefined>) {
      state.visitorId = payload;
    },
    setVisitorIdAecid(state, { payload }: PayloadAction<string | undefined>) {
      state.visitorIdAecid = payload;
    },
    setPrivacyLoaded(state) {
      state.isPrivacyLoaded = true;
    },
  },
});

export const {
  changeData,
  removeData,
  resetData,
  removeCustomerData,
  debug,
  changeModalData,
  setVisitorId,
  setVisitorIdAecid,
  setPrivacyLoaded,
} = tealiumSlice.actions;
export const tealiumReducer = tealiumSlice.reducer;

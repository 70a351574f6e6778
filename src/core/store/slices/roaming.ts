/*
 * Keeps the roaming zone, a mock zone that can stand in for it, and the country data for roaming.
 * The reducers only store values; choosing between the two zones is left to the readers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export enum RoamingZone {
  UNKNOWN = 'UNKNOWN',
}

interface RoamingState {
  zone: RoamingZone;
  /**
   * Switching this leaves both zones as they are, so the real one is still there when mocking
   * ends.
   */
  useMockedZone: boolean;
  mockZone: RoamingZone;
  /** The country that the device is in. */
  isoCountryCode?: string;
  /** Whether the roaming screen lists the countries of the EU or of the world. */
  isEuCountry?: boolean;
}

const initialState: RoamingState = {
  zone: RoamingZone.UNKNOWN,
  useMockedZone: false,
  mockZone: RoamingZone.UNKNOWN,
};

const roamingSlice = createSlice({
  name: 'roaming',
  initialState,
  reducers: {
    storeRoamingZone(state, { payload }: PayloadAction<RoamingZone>) {
      state.zone = payload;
    },
    toggleZoneMocking(state, { payload }: PayloadAction<boolean>) {
      state.useMockedZone = payload;
    },
    storeMockRoamingZone(state, { payload }: PayloadAction<RoamingZone>) {
      state.mockZone = payload;
    },
    // An undefined payload forgets the country, for when it is not known.
    storeIsoCountryCode(state, { payload }: PayloadAction<string | undefined>) {
      state.isoCountryCode = payload;
    },
    setIsEuCountry(state, { payload }: PayloadAction<boolean>) {
      state.isEuCountry = payload;
    },
  },
});

export const {
  storeRoamingZone,
  toggleZoneMocking,
  storeMockRoamingZone,
  storeIsoCountryCode,
  setIsEuCountry,
} = roamingSlice.actions;
export const roamingReducer = roamingSlice.reducer;

/*
 * Holds the switches, limits and mocked values that developers can change, together with the
 * feature flags. The types are derived from the initial state, so a new setting is added there and
 * becomes a valid key for `changeData` by itself. Outside production builds the slice is on the
 * whitelist of `primaryRecord`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import {
  BACKEND_TYPES,
  BALANCE_ERROR_STATES,
  DASHBOARD_ERROR_STATES,
} from '@/core/config/developerConstants';
import { BGW_ENV, isBGWEnvironment } from '@/core/config/environment';
import { featuresInitialState, type DeveloperFlag } from '@/core/flags/featureFlagDefaults';
import type { FeatureFlag } from '@/core/flags/featureFlags';

/**
 * The casts to `string` widen the types, so that `changeData` accepts values other than the
 * initial one. The flag defaults are spread last and would win over a setting of the same name.
 */
const initialState = {
  serviceNumberMock: '',
  selectedBackendType: BACKEND_TYPES.BGW as string,
  selectedBGWEnv: (isBGWEnvironment(BGW_ENV) ? BGW_ENV : '') as string,
  productionWSC: true,
  tealiumDebug: false,
  isRedirectDisabled: false,
  minUsageLimits: 10,
  lowCreditLimits: 50,
  isJubilDummyToken: false,
  showAllOnboardingConsents: false,
  withMFA: true,
  blockQMAUsers: true,
  silentLoginFail: false,
  isLoggedIn: false,
  isPreOnboardingTutorial: true,
  addPlanUsageError: false,
  systemError: false,
  topUpError: false,
  subtrayLoadingError: false,
  selectedDashboardError: DASHBOARD_ERROR_STATES.DASHBOARD_LOADED_SUCCESSFULLY as string,
  selectedBalanceError: BALANCE_ERROR_STATES.BALANCE_LOADED_SUCCESSFULLY as string,
  isFullScreenEnabled: false,
  isBannerEnabled: false,
  isInlineContentEnabled: false,
  isExpandedTrayEnabled: false,
  isAutoBillEnabled: false,
  ...featuresInitialState,
};

export type DeveloperSettings = typeof initialState;

type OwnSetting = Exclude<keyof DeveloperSettings, FeatureFlag>;

/**
 * Picks the keys with a boolean value: `withMFA` is in, `minUsageLimits` is not.
 */
export type SwitchSetting = {
  [Key in OwnSetting]: DeveloperSettings[Key] extends boolean ? Key : never;
}[OwnSetting];

/**
 * Ties the value to its key: `minUsageLimits` takes a number, not `true`. The first form serves
 * callers that know their key only as some `SwitchSetting`.
 */
type Change =
  | { key: SwitchSetting; value: boolean }
  | { [Key in OwnSetting]: { key: Key; value: DeveloperSettings[Key] } }[OwnSetting]
  | { key: FeatureFlag; value: DeveloperFlag };

const developerSettingsSlice = createSlice({
  name: 'developerSettings',
  initialState,
  reducers: {
    changeData: (state, { payload: { key, value } }: PayloadAction<Change>) => ({
      ...state,
      [key]: value,
    }),
    // The field is gone afterwards rather than reset. For a flag, `localFeatureConfig` then
    // answers with `DEFAULT`.
    removeData(state, { payload }: PayloadAction<keyof DeveloperSettings>) {
      delete (state as Partial<DeveloperSettings>)[payload];
    },
    resetData: () => initialState,
  },
});

export const { changeData, removeData, resetData } = developerSettingsSlice.actions;
export const developerSettingsReducer = developerSettingsSlice.reducer;

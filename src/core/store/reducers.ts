/*
 * Maps each slice name to its reducer; selectors read the state by these same names. Two of the
 * slices are wrapped in `persisted` here, because they have secure records of their own. The
 * whitelist of `primaryRecord` repeats other names from this map, so a key renamed here has to be
 * renamed there too.
 */
import { combineReducers } from '@reduxjs/toolkit';

import { persisted } from './persisted';
import { repayRecord, userCredentialsRecord } from './records';
import { optional } from './shape';
import { appLanguageReducer } from './slices/appLanguage';
import { cookiesReducer } from './slices/cookies';
import { currentAccountReducer } from './slices/currentAccount';
import { developerSettingsReducer } from './slices/developerSettings';
import { krtvPurchaseReducer } from './slices/krtvPurchase';
import { lastCustomerReducer } from './slices/lastCustomer';
import { loginReducer } from './slices/login';
import { onboardingReducer } from './slices/onboarding';
import { pimoReducer } from './slices/pimo';
import { privacyManagementReducer } from './slices/privacyManagement';
import { detailsReducer } from './slices/productDetails';
import { repayReducer } from './slices/repay';
import { roamingReducer } from './slices/roaming';
import { securedLoginReducer } from './slices/securedLogin';
import { settingsReducer } from './slices/settings';
import { splashScreenReducer } from './slices/splashScreen';
import { systemOutageReducer } from './slices/systemOutage';
import { tariffPurchaseReducer } from './slices/tariffPurchase';
import { tealiumReducer } from './slices/tealium';
import { termsAndConditionsReducer } from './slices/termsAndConditions';
import { trayReducer } from './slices/tray';
import { userCredentialsReducer } from './slices/userCredentials';

/**
 * The shapes given to `persisted` cover what the initial values can't tell. `optional(0)` keeps a
 * stored `creationDate` that is a number and drops anything else, leaving the field undefined. The
 * sample repayment demands two texts, so a stored `{ serviceNumber: '1' }` without `dateTime` is
 * dropped whole, while intact items beside it stay.
 */
export const reducers = {
  onboarding: onboardingReducer,
  termsAndConditions: termsAndConditionsReducer,
  splashScreen: splashScreenReducer,
  tray: trayReducer,
  login: loginReducer,
  settings: settingsReducer,
  productsAndServices: combineReducers({ details: detailsReducer }),
  roaming: roamingReducer,
  cookies: cookiesReducer,
  privacyManagement: privacyManagementReducer,
  userCredentials: persisted(userCredentialsRecord, userCredentialsReducer, {
    creationDate: optional(0),
  }),
  tariffPurchase: tariffPurchaseReducer,
  tealium: tealiumReducer,
  pimo: pimoReducer,
  developerSettings: developerSettingsReducer,
  Repay: persisted(repayRecord, repayReducer, {
    paymentEstablishmentDT: [{ serviceNumber: '', dateTime: '' }],
  }),
  systemOutage: systemOutageReducer,
  securedLogin: securedLoginReducer,
  currentAccount: currentAccountReducer,
  krtvPurchase: krtvPurchaseReducer,
  appLanguage: appLanguageReducer,
  lastCustomer: lastCustomerReducer,
};

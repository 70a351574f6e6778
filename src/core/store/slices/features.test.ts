/*
 * Runs several slices together in a real store, because some actions are answered by more than one
 * of them. Each test dispatches actions and compares the resulting state. The reducers are used
 * without `persisted`, so nothing is read from or written to a device.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { ICookieConsentType } from '../cookieConsents';
import { createShelfSlice } from '../createShelfSlice';
import { clearStorage as clearOnboardingCache } from '../onboardingCache';
import { acceptAllCookies, acceptSomeCookies, cookiesReducer, toggleCookie } from './cookies';
import { finishOnBoarding, onboardingReducer, setIsNotFirstLogin } from './onboarding';
import { repayReducer, setPaymentEstablishmentDT } from './repay';
import { acceptPermission, settingsReducer, togglePermission } from './settings';
import {
  clearStorage,
  deleteMockedSimCard,
  putMockedSimCard,
  setIsSelfEmployed,
  setProviderLoading,
  setSignUpType,
  SignUpTypeEnum,
  tariffPurchaseReducer,
} from './tariffPurchase';
import { changeData, changeModalData, removeData, resetData, tealiumReducer } from './tealium';
import { acceptTermsAndConditions, termsAndConditionsReducer } from './termsAndConditions';

const { MARKETING, PERSONALIZED, REQUIRED } = ICookieConsentType;
/**
 * A slice made only for these tests, to try out what `createShelfSlice` builds.
 */
const shelf = createShelfSlice({ name: 'shelf' });

const createStore = () =>
  configureStore({
    reducer: combineReducers({
      cookies: cookiesReducer,
      onboarding: onboardingReducer,
      repay: repayReducer,
      settings: settingsReducer,
      shelf: shelf.reducer,
      tariffPurchase: tariffPurchaseReducer,
      tealium: tealiumReducer,
      termsAndConditions: termsAndConditionsReducer,
    }),
  });

let store: ReturnType<typeof createStore>;
// A new store for each test, so that no test depends on what another has dispatched.
beforeEach(() => {
  store = createStore();
});

// Accepting `camera` twice stores it once. Toggling adds the missing `contacts`, and then removes
// `camera`, which is present.
it('holds each permission once', () => {
  store.dispatch(acceptPermission('camera'));
  store.dispatch(acceptPermission('camera'));
  store.dispatch(togglePermission('contacts'));
  expect(store.getState().settings.acceptedPermissions).toEqual(['camera', 'contacts']);
  store.dispatch(togglePermission('camera'));
  expect(store.getState().settings.acceptedPermissions).toEqual(['contacts']);
});

it('toggles cookies one by one and never accepts personalised ones along with all', () => {
  store.dispatch(acceptSomeCookies([REQUIRED]));
  // `REQUIRED` is present and goes, `MARKETING` is missing and comes in.
  store.dispatch(toggleCookie([REQUIRED, MARKETING]));
  expect(store.getState().cookies.acceptedCookies).toEqual([MARKETING]);
  store.dispatch(acceptAllCookies());
  expect(store.getState().cookies.acceptedCookies).not.toContain(PERSONALIZED);
});

// The action belongs to `tariffPurchase`, but `onboarding` listens to it as well. `clearStorage`
// here is the one of `tariffPurchase`, so only the purchase loses the answer.
it('tells onboarding of a self-employed customer and lets it remember', () => {
  store.dispatch(setIsSelfEmployed(true));
  store.dispatch(clearStorage());
  expect(store.getState().tariffPurchase.isSelfEmployed).toBeUndefined();
  expect(store.getState().onboarding.isSelfEmployed).toBe(true);
});

it('forgets accepted terms, not the onboarding, with the onboarding cache', () => {
  store.dispatch(acceptTermsAndConditions());
  store.dispatch(finishOnBoarding());
  store.dispatch(setIsNotFirstLogin());
  // Imported under another name, since `tariffPurchase` exports a `clearStorage` too. The
  // onboarding fields are set beforehand to show that they survive it.
  store.dispatch(clearOnboardingCache());
  expect(store.getState().termsAndConditions.accepted).toBe(false);
  expect(store.getState().onboarding).toMatchObject({ isDone: true, isFirstLogin: false });
});

it('changes one field of the account that is being created', () => {
  store.dispatch(setProviderLoading(true));
  store.dispatch(setSignUpType(SignUpTypeEnum.BY_THIRD_PARTY));
  // `isEmailVerified` was not dispatched and comes from the initial state; the provider flag set
  // first survives the change of the sign-up type.
  expect(store.getState().tariffPurchase.createAccount).toEqual({
    signUpType: 'byThirdParty',
    isEmailVerified: false,
    providerLoading: true,
  });
});

it('removes every placeholder of an activated eSIM', () => {
  const sim = (iccid: string) => ({ networkProfile: { iccid } });
  // Puts `1` in twice, around `2`, so that deleting only the first match would leave one behind
  // and fail the test.
  ['1', '2', '1'].forEach((iccid) => store.dispatch(putMockedSimCard(sim(iccid))));
  store.dispatch(deleteMockedSimCard(sim('1')));
  expect(store.getState().tariffPurchase.mockedSimCards).toEqual([sim('2')]);
});

it('keeps one repayment for each number, in place', () => {
  const repay = (serviceNumber: string, dateTime: string) =>
    store.dispatch(setPaymentEstablishmentDT({ serviceNumber, dateTime }));
  repay('1', 'old');
  repay('2', 'old');
  // The third call replaces the entry for number 1 where it stands, so the order stays 1, 2 and
  // only the date changes.
  repay('1', 'new');
  expect(store.getState().repay.paymentEstablishmentDT).toEqual([
    { serviceNumber: '1', dateTime: 'new' },
    { serviceNumber: '2', dateTime: 'old' },
  ]);
});

it('brings analytics data back to its start', () => {
  const { tealium: initial } = store.getState();
  store.dispatch(changeData({ pageError: 'timeout' }));
  store.dispatch(removeData('pageError'));
  // `toEqual` treats an undefined field like a missing one, so this holds whether the removed
  // field is deleted or set to undefined.
  expect(store.getState().tealium).toEqual(initial);
  store.dispatch(changeData({ pageChannel: 'other' }));
  store.dispatch(changeModalData('{}'));
  // The reset has to undo both the changed field and the modal data, which are set by different
  // actions.
  store.dispatch(resetData());
  expect(store.getState().tealium).toEqual(initial);
});

it('keeps what a shelf has when a later fetch fails', () => {
  const { fetchDataStart, fetchDataSuccess, fetchDataFailed } = shelf.actions;
  store.dispatch(fetchDataStart({ key: 'a' }));
  // The same key is started twice, yet a single success must leave the queue empty.
  store.dispatch(fetchDataStart({ key: 'a' }));
  store.dispatch(fetchDataSuccess({ key: 'a', data: 1 }));
  expect(store.getState().shelf.fetchingQueue).toEqual([]);
  store.dispatch(fetchDataFailed({ key: 'a', error: 'timeout' }));
  // The failure clears `isLoaded` and records the error, but `data` keeps the 1 from the earlier
  // success.
  expect(store.getState().shelf.boxes.a).toEqual({
    key: 'a',
    isLoading: false,
    isLoaded: false,
    error: 'timeout',
    data: 1,
  });
});

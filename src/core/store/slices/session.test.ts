/*
 * Checks how the login, current account, secured login and user credentials slices act together in
 * one real store. Actions are dispatched and the resulting state is compared; only the credential
 * storage of the platform is mocked. The cases cover which account is picked after a login, what a
 * logout leaves behind, and how credentials are updated, loaded and deleted.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { UserAssetType, type UserAsset } from '@/core/session/userModel';
import { credentialStorage } from '@/platform/credentialStorage';
import { currentAccountReducer, setPickedItem } from './currentAccount';
import {
  actualizeContact,
  loginReducer,
  removeUser,
  saveUser,
  setIsSigningOut,
  setSelectedAccount,
} from './login';
import { loadFromKeychain, resetState, saveCredentials, securedLoginReducer } from './securedLogin';
import { setUserCredentials, userCredentialsReducer } from './userCredentials';

// Jest hoists this call above the imports, so the slices already get the mock when they load.
jest.mock('@/platform/credentialStorage', () => ({
  credentialStorage: { read: jest.fn(), save: jest.fn(), remove: jest.fn() },
}));
const storage = jest.mocked(credentialStorage);

/**
 * Only the slices under test are combined, under the keys by which the tests read them.
 */
const createStore = () =>
  configureStore({
    reducer: combineReducers({
      login: loginReducer,
      currentAccount: currentAccountReducer,
      securedLogin: securedLoginReducer,
      userCredentials: userCredentialsReducer,
    }),
  });

const product: UserAsset = { id: 'P1', entityType: 'product', assetType: 'mobile' };
const billing: UserAsset = { id: 'B1', entityType: 'account' };
/**
 * The session asset tells the kind of login through its assetType. It is no account to pick, as
 * the case of somebody who holds nothing shows.
 */
const session = (assetType: UserAssetType): UserAsset => ({
  id: '',
  entityType: 'session',
  assetType,
});
const gold = session(UserAssetType.GOLD_MFA_KRID);
/**
 * Without arguments this gives a user with an empty list of assets.
 */
const token = (...userAssets: UserAsset[]) => ({
  access_token: 'token',
  user_info: { sub: 'jan@example.com', userAssets },
});

let store: ReturnType<typeof createStore>;
// A new store for each test keeps a picked account or a login from leaking into the next one.
beforeEach(() => {
  store = createStore();
});

describe('the account after a login', () => {
  const picked = { id: 'B1', entityType: 'account', name: 'Household' };

  // Each row holds a title, the account picked before, the login response and the account expected
  // after. A picked account is expected to change only after a gold login whose assets do not
  // include it.
  it.each([
    [
      'is the first asset of a gold login',
      undefined,
      token(product, gold),
      { id: 'P1', entityType: 'product' },
    ],
    ['stays while it is among the assets', picked, token(product, billing, gold), picked],
    [
      'is replaced when it is not',
      picked,
      token(product, gold),
      { id: 'P1', entityType: 'product' },
    ],
    [
      'stays after a silver login',
      picked,
      token(product, session(UserAssetType.SILVER_MFA)),
      picked,
    ],
    [
      'stays after a login by the older second factor',
      picked,
      token(product, session(UserAssetType.GOLD_MFA)),
      picked,
    ],
    [
      'is the widest asset, in whatever order they come',
      undefined,
      token(gold, product, billing),
      { id: 'B1', entityType: 'account' },
    ],
    ['is none for somebody who holds nothing', picked, token(gold), {}],
    ['stays when nobody logged in', picked, undefined, picked],
  ])('%s', (_, before, response, after) => {
    // Rows with undefined start from the initial state, with no account picked.
    if (before) {
      store.dispatch(setPickedItem(before));
    }
    store.dispatch(saveUser(response));
    expect(store.getState().currentAccount).toEqual(after);
  });
});

it.each([true, false])('logs out, signing out: %s', (isSigningOut) => {
  // Read before any action, so it is the untouched initial state to compare with.
  const { login: initial } = store.getState();
  store.dispatch(saveUser(token(product, gold)));
  store.dispatch(setSelectedAccount('P1'));
  store.dispatch(setIsSigningOut(isSigningOut));
  store.dispatch(removeUser());
  // Everything but the flag must be back at its start, whichever value the flag has.
  expect(store.getState().login).toEqual({ ...initial, isSigningOut });
  // The gold login had picked P1, so an empty object proves that the logout reaches this slice
  // too.
  expect(store.getState().currentAccount).toEqual({});
});

it('updates only the contact that is given', () => {
  store.dispatch(saveUser(token()));
  // The empty email stands for one that is not given.
  store.dispatch(actualizeContact({ email: '', phoneNumber: '777123456' }));
  expect(store.getState().login.data?.user_info).toMatchObject({
    sub: 'jan@example.com',
    phoneNumber: '777123456',
    phone_number: '777123456',
  });
  // toMatchObject passes over additional keys, so the absence of the email needs its own check.
  expect(store.getState().login.data?.user_info).not.toHaveProperty('email');
});

it('replaces credentials as a whole', () => {
  store.dispatch(setUserCredentials({ email: 'a@b.cz', password: 'x' }));
  // Has no password, so the one from the first call would show up below if the two were merged.
  store.dispatch(setUserCredentials({ email: 'c@d.cz' }));
  expect(store.getState().userCredentials).toEqual({
    email: 'c@d.cz',
    creationDate: expect.any(Number),
  });
});

describe('the keychain login', () => {
  const credentials = { username: 'jan', password: 'secret' };

  // The second row matters: a missing entry is a finished load, and only a refusal ends as
  // CANCELLED.
  it.each([
    ['credentials', async () => credentials, { status: 'LOADED', ...credentials }],
    ['no entry', async () => undefined, { status: 'LOADED' }],
    ['a refusal', () => Promise.reject(new Error('cancelled')), { status: 'CANCELLED' }],
  ])('ends with %s', async (_, read, expected) => {
    // The row's function replaces the keychain read, so it can resolve or reject as needed.
    storage.read.mockImplementation(read);
    await store.dispatch(loadFromKeychain());
    expect(store.getState().securedLogin).toEqual(expected);
  });

  it('is written and deleted along with the state', () => {
    storage.save.mockResolvedValue();
    // The deletion fails on purpose, to show that the state is reset all the same.
    storage.remove.mockRejectedValue(new Error('locked'));
    store.dispatch(saveCredentials(credentials));
    // The first argument is checked only for being a string; the credentials must match.
    expect(storage.save).toHaveBeenCalledWith(expect.any(String), credentials);
    store.dispatch(resetState());
    expect(storage.remove).toHaveBeenCalled();
    expect(store.getState().securedLogin).toEqual({ status: 'NOT_LOADED' });
  });
});

import cookies from '@preeternal/react-native-cookie-manager';

import { _apiConfig } from '@/api/gateway/credentials';
import { KRIDClient } from '@/api/identity/kridClient';
import { storeLoginResponse } from '@/api/oauth/storeLoginResponse';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { CMS_QUERY_KEY } from '@/core/remoteConfig/cmsConfig';
import { setPlanCardPrice } from '@/core/store/slices/businessOverview';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { setSelectedKRTVCard } from '@/core/store/slices/krtvPurchase';
import { detailsSliceAction } from '@/core/store/slices/productDetails';
import { setHaveSIMInfo } from '@/core/store/slices/tariffPurchase';
import { changeData } from '@/core/store/slices/tealium';
import { setUserCredentials } from '@/core/store/slices/userCredentials';
import { store } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
import { BGW } from '@/packages/foundation/network/bgw';
import { hasServerPassword, setServerPassword } from '@/packages/foundation/network/keychain';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { pushContact } from '@/platform/pushContact';
import { welcomeCustomer } from './forgetCustomer';
import { getOnLogout } from './getOnLogout';

jest.mock('@/api/chat/chatCall');

const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
const resetSDK = jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
const { dispatch } = store;
const MARK = 'of the last customer';

function useTheApp() {
  const user = { sub: MARK, userAssets: [{ id: MARK }] };
  dispatch(storeLoginResponse({ access_token: MARK, token_type: 'Bearer', user_info: user }));
  dispatch(setPickedItem({ id: MARK, entityType: 'product', name: MARK }));
  dispatch(setSelectedKRTVCard({ name: MARK, price: 1 }));
  dispatch(setHaveSIMInfo({ phoneNumber: MARK, date: '', code: MARK }));
  dispatch(setUserCredentials({ email: MARK, password: MARK }));
  dispatch(setPlanCardPrice({ planCardId: MARK, price: 1 }));
  dispatch(detailsSliceAction.fetchDataSuccess({ key: MARK, data: MARK }));
  dispatch(changeData({ visitor: MARK }));
  queryClient.setQueryData(['getBills', 'A1'], MARK);
  queryClient.setQueryData(CMS_QUERY_KEY, 'settings');
}

const whatIsLeft = () =>
  JSON.stringify([
    store.getState(),
    _apiConfig,
    queryClient
      .getQueryCache()
      .getAll()
      .map(({ state }) => state.data),
  ]);

beforeEach(() => {
  jest.useFakeTimers();
  reset.mockClear();
});

it('leaves nothing of the customer, and no reason to log in on the way out', async () => {
  useTheApp();
  const setTray = jest.fn();
  const setQuestion = jest.fn();
  resetSDK.mockImplementationOnce(async () => {
    expect(store.getState().login).toMatchObject({ isSigningOut: true, data: expect.anything() });
    return null;
  });
  await getOnLogout(setTray, dispatch, setQuestion)();

  expect(whatIsLeft()).not.toContain(MARK);
  expect(queryClient.getQueryData(CMS_QUERY_KEY)).toBe('settings');
  expect(_apiConfig.tokenType).toBe('Basic');
  expect(setTray).toHaveBeenCalledWith(false);
  expect(setQuestion).toHaveBeenCalledWith(false);
  expect(reset.mock.calls).toEqual([['LoginByEmailScreen']]);

  jest.advanceTimersByTime(999);
  expect(store.getState().login.isSigningOut).toBe(true);
  jest.advanceTimersByTime(1);
  expect(store.getState().login.isSigningOut).toBe(false);
});

it('goes on to its target when the push service fails', async () => {
  const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
  jest.spyOn(pushContact, 'reset').mockRejectedValueOnce(new Error('offline'));
  await getOnLogout(undefined, dispatch, undefined, 'QMA12PreLoginScreen')();
  expect(warn.mock.calls).toEqual([['ApiError:', 'Failed to reset airship', expect.any(Error)]]);
  expect(reset.mock.calls).toEqual([['QMA12PreLoginScreen']]);
});

it("removes the cookies of the app's web pages, and ends even when that fails", async () => {
  jest.spyOn(LoggerManager, 'warn').mockImplementation(() => undefined);
  const remove = jest.mocked(cookies.clearAllStores).mockClear().mockRejectedValueOnce(new Error());
  await getOnLogout(undefined, dispatch)();
  expect(remove).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledTimes(1);
});

it('drops what the keychain holds for the gateway', async () => {
  const server = 'https://bgw.example.com';
  BGW.configure(`${server}/api`);
  await setServerPassword(server, 'jan', 'token');
  await getOnLogout(undefined, dispatch)();
  expect(await hasServerPassword(server)).toBe(false);
});

it('keeps the data for the same customer and drops it for another', () => {
  useTheApp();
  welcomeCustomer('a@example.com');
  queryClient.setQueryData(['getBills'], MARK);
  welcomeCustomer('a@example.com');
  expect(queryClient.getQueryData(['getBills'])).toBe(MARK);
  expect(JSON.stringify(store.getState().userCredentials)).toContain(MARK);
  welcomeCustomer('b@example.com');
  expect(queryClient.getQueryData(['getBills'])).toBeUndefined();
  expect(JSON.stringify(store.getState().userCredentials)).not.toContain(MARK);
});

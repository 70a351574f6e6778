import { anonymousAuthentication } from '@/api/oauth/grants';
import { storeLoginResponse } from '@/api/oauth/storeLoginResponse';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { selectIsLoggedIn, selectUserInfoData } from '@/core/session/loginSelectors';
import { dispatch, store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { endLogin } from './endLogin';

/** Lets a visitor look at what is for sale. Tells whether that has worked. */
export async function anonymousLogin() {
  try {
    const { data } = await anonymousAuthentication();
    // A slow answer must not take the place of a login that a customer has made since.
    const state = store.getState();
    if (selectIsLoggedIn(state)) return true;
    if (selectUserInfoData(state)) endLogin('lapse');
    dispatch(storeLoginResponse(data));
    return true;
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.API_ERROR, new Error('Anonymous login error'), error);
    return false;
  }
}

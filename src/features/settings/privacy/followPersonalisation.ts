import { ICookieConsentType } from '@/core/store/cookieConsents';
import { selectAcceptedCookies } from '@/core/store/selectors/cookies';
import { toggleCookie } from '@/core/store/slices/cookies';
import { dispatch, store } from '@/core/store/store';

/** Makes the cookies of this device agree with the consent that the operator has just accepted. */
export function followPersonalisation(_name: string, isGiven: boolean) {
  const type = ICookieConsentType.PERSONALIZED;
  if (selectAcceptedCookies(store.getState()).includes(type) !== isGiven) {
    dispatch(toggleCookie([type]));
  }
}

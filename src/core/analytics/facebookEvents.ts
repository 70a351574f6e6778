import { ICookieConsentType } from '@/core/store/cookieConsents';
import { selectAcceptedCookies } from '@/core/store/selectors/cookies';
import { store } from '@/core/store/store';
import { logAppEvent } from '@/platform/appEvents';

/** What the advertising network is told of a purchase. */
export enum FB_EVENTS {
  COMPLETE_REGISTRATION = 'CompleteRegistration',
  REACH_ORDER_RECAP = 'InitiateCheckout',
  PAYMENT_SUCCESS = 'Purchase',
}

/** The network hears only of users who have allowed marketing cookies. */
export function logFBEvent(name: string) {
  const accepted = selectAcceptedCookies(store.getState());
  if (accepted.includes(ICookieConsentType.MARKETING)) logAppEvent(name);
}

/*
 * Stores a cookie choice that needs no further question and reports it to analytics, for the
 * cookie modal and the tracking answer alike.
 */
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { acceptAllCookies, acceptSomeCookies } from '@/core/store/slices/cookies';
import { dispatch } from '@/core/store/store';
import type { TrackingStatus } from '@/platform/tracking';

/**
 * A status that is still undefined counts as not refused, as does 'unavailable'.
 */
export const isTrackingRefused = (status?: TrackingStatus) =>
  status === 'denied' || status === 'restricted';

export function acceptAll() {
  dispatch(acceptAllCookies());
  TealiumHelper.trackView('Dashboard:Consents');
}

export function acceptNecessary() {
  dispatch(acceptSomeCookies([ICookieConsentType.REQUIRED]));
  TealiumHelper.trackView('Dashboard:Consents');
}

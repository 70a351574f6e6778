/*
 * Reads the accepted cookies and the two visitor ids from the store and passes them to the
 * identity client as one object, once on mounting and again after a change to any of them.
 */
import { useEffect, useMemo } from 'react';

import { cookiesToKRIDNamesMap } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import type { ICookieConsentType } from '@/core/store/cookieConsents';
import { useAppSelector } from '@/core/store/hooks';
import { selectAcceptedCookies } from '@/core/store/selectors/cookies';
import { selectVisitorId, selectVisitorIdAecid } from '@/core/store/selectors/tealium';

/**
 * Every mapped name gets a value, so a consent that is missing is reported as denied rather than
 * left out. With only marketing accepted, `visitor_permission_targeting` is granted and
 * `visitor_permission_functional` denied.
 */
const toConsents = (accepted: ICookieConsentType[]) =>
  Object.fromEntries(
    Object.entries(cookiesToKRIDNamesMap).flatMap(([type, names]) => {
      const state = accepted.includes(type as ICookieConsentType) ? 'granted' : 'denied';
      return names.map((name) => [name, state]);
    }),
  );

/** Keeps the identity service informed of what the user lets analytics know. */
export function useKRIDTealium() {
  const accepted = useAppSelector(selectAcceptedCookies);
  const visitorIdAecid = useAppSelector(selectVisitorIdAecid);
  const visitorId = useAppSelector(selectVisitorId);
  // Keeps the same object between renders; a new one each time would make the effect report on
  // every render.
  const consents = useMemo(() => toConsents(accepted), [accepted]);

  useEffect(() => {
    KRIDClient.setTealiumJSON({
      visitor_id_aecid: visitorIdAecid,
      tealium_visitor_id: visitorId,
      ...consents,
    });
  }, [consents, visitorIdAecid, visitorId]);
}

/*
 * Sends one analytics view per visit to the dashboard, as soon as the screen has focus and the
 * privacy state is loaded. Two refs outlive the effect's runs: one marks the visit as reported,
 * the other holds the login data.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { describeLogin } from '@/core/analytics/loginPages';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsFirstLogin } from '@/core/store/selectors/onboarding';
import { selectIsPrivacyLoaded } from '@/core/store/selectors/tealium';
import type { TagData } from '@/platform/tagManager';

/** Reports the view each time the screen gains focus; the first also tells of the login. */
export function useTrackDashboard() {
  const isFocused = useIsFocused();
  const isPrivacyLoaded = useAppSelector(selectIsPrivacyLoaded);
  const isFirstLogin = useAppSelector(selectIsFirstLogin);
  // The ref keeps the value of the first render, so a later change of isFirstLogin does not alter
  // the event.
  const login = useRef<TagData>({
    ...describeLogin(),
    event_name: isFirstLogin ? 'visitor_register,visitor_login_complete' : 'visitor_login_complete',
  });
  const isSent = useRef(false);

  useEffect(() => {
    if (!isFocused) isSent.current = false;
    if (!isFocused || !isPrivacyLoaded || isSent.current) return;
    isSent.current = true;
    // The login data is emptied only in the callback; until that runs, a further view carries it
    // again.
    TealiumHelper.trackView('Dashboard:Login', login.current, () => (login.current = {}));
  }, [isFocused, isPrivacyLoaded]);
}

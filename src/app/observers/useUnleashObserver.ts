/*
 * Copies two values from the store into the context of the flag client, each in its own effect, so
 * that a change of one doesn't send the other again. The optional calls make both effects do
 * nothing while there is no client.
 */
import { useEffect } from 'react';

import { isProdBuild } from '@/core/config/buildType';
import { getUnleashClient } from '@/core/flags/unleashClient';
import { selectCILoginEmail } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectCrashlyticsId } from '@/core/store/selectors/privacyManagement';

/** Tells the flag service for whom it decides. Only test builds name the user. */
export function useUnleashObserver() {
  const sessionId = useAppSelector(selectCrashlyticsId);
  const email = useAppSelector(selectCILoginEmail);

  useEffect(() => {
    if (sessionId) void getUnleashClient()?.setContextField('sessionId', sessionId);
  }, [sessionId]);

  useEffect(() => {
    if (!email || isProdBuild()) return undefined;
    void getUnleashClient()?.setContextField('userId', email);
    // Runs before the effect handles another email and on unmount, so after a logout that empties
    // the email, flags are no longer decided for the previous user.
    return () => void getUnleashClient()?.removeContextField('userId');
  }, [email]);
}

/*
 * Starts registration with the identity service once the step is mounted, and opens the account
 * creation route when that succeeds.
 */
import { useEffect, useEffectEvent } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useKRIDAuthenticate } from '@/features/login';
import { FlowType } from '@/platform/identity/contract';
import { Step } from '../../shell/Step';

/** The identity service does the work, on its own page above this step. */
export function Register() {
  const { authenticate, state } = useKRIDAuthenticate({
    flowType: FlowType.REGISTER_SKIP_2FA,
    onAuthenticate: () => navigationAdapter.navigate('KRIDCreateAccountDAVivad'),
  });
  const start = useEffectEvent(() => void authenticate());
  useEffect(() => {
    // The cleanup cancels a start that has not yet run, so an effect that is set up, torn down and
    // set up again at once authenticates a single time.
    const timer = setTimeout(() => start());
    return () => clearTimeout(timer);
  }, []);

  // The step has no content to wait for, so its one source reports loading throughout; refetch
  // starts the authentication again.
  const login = { isLoading: true, isError: state.isError, refetch: () => authenticate() };
  return <Step sources={[login]}>{null}</Step>;
}

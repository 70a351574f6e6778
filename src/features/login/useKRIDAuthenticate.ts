import { useEffect, useReducer, useRef } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { useIsGone } from '@/core/hooks/useIsGone';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import {
  ServerResponsesEnum,
  type FlowType,
  type LoginOptions,
} from '@/platform/identity/contract';
import { handleError } from './handleError';
import { logIn } from './logIn';
import { defaultState, loginReducer, LoginReducerAction } from './loginReducer';
import { useKRIDTealium } from './useKRIDTealium';

const MAX_RETRIES = 2;

/** Called after a login; what it returns is called next. */
export type OnAuthenticate = () => (() => void) | void;

interface AuthenticateOptions {
  onAuthenticate?: OnAuthenticate;
  flowType?: FlowType;
  prefilledEmail?: string;
}

/** The app's one way to log a user in; the state is that of the latest attempt. */
export function useKRIDAuthenticate({
  onAuthenticate,
  flowType,
  prefilledEmail,
}: AuthenticateOptions = {}) {
  const [state, setState] = useReducer(loginReducer, defaultState);
  const isGone = useIsGone();
  useKRIDTealium();

  // While the login page is open, a link can ask for another place to go on to.
  const goOn = useRef(onAuthenticate);
  useEffect(() => {
    goOn.current = onAuthenticate;
  });

  /** What the customer has yet to do at the identity service. */
  const flow = useRef(flowType);
  /** Those of the latest attempt. */
  const latest = useRef<LoginOptions>({});

  async function attempt(options: LoginOptions, retries: number) {
    latest.current = options;
    const wasGone = isGone.current;
    const isStanding = watchLogin();
    /** Not once the customer has gone back, or the app on, as it does to stop an old version. */
    const goesOn = () => isGone.current === wasGone && isStanding();
    const setError = () => setState({ type: LoginReducerAction.SET_ERROR, payload: true });
    const retry = () => (retries ? void attempt({}, retries - 1) : setError());

    setState({ type: LoginReducerAction.START_LOADING, payload: true });
    try {
      const isLoggedIn = await logIn(
        { flowType: flow.current, userName: prefilledEmail, ...options },
        goesOn,
      );
      if (isLoggedIn && goesOn()) goOn.current?.()?.();
      setState({ type: LoginReducerAction.START_LOADING, payload: false });
    } catch (error) {
      // The identity service fails with a code, so this is the gateway, and the account is made.
      if (error instanceof Error) flow.current = undefined;
      const isQMA12 = isFeatureAllowed(UnleashFF.BPU_230_QMA12);
      if (goesOn()) await handleError(error, isQMA12, setError, retry);
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'authenticate error', error);
    } finally {
      setState({ type: LoginReducerAction.END_LOADING });
    }
  }

  /**
   * Tries again after a failure, without a page and unless the customer does so meanwhile. Tells
   * whether that was enough; rejects where it may be the next time.
   */
  async function authenticateUnseen(isWanted: () => boolean) {
    const options: LoginOptions = { flowType: flow.current, isSilent: true };
    latest.current = options;
    const isStanding = watchLogin();
    const goesOn = () =>
      !isGone.current && isStanding() && latest.current === options && isWanted();
    try {
      if (!(await logIn(options, goesOn))) throw new LoginEndedError();
      goOn.current?.()?.();
      return true;
    } catch (error) {
      // With this code the identity service asks for the customer.
      if (error === ServerResponsesEnum.GENERIC_ERROR) return false;
      throw error;
    }
  }

  /** Never rejects. */
  const authenticate = (options: LoginOptions = {}) => attempt(options, MAX_RETRIES);
  return { authenticate, authenticateUnseen, state };
}

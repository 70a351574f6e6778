import { useCallback, useEffect, useReducer } from 'react';
import { Platform } from 'react-native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { ShareCodeConsumer } from './identityConfiguration';
import { KRIDClient } from './kridClient';

export enum ActionTypes {
  LOADING = 'LOADING',
  ERROR = 'ERROR',
  SUCCESS = 'SUCCESS',
}

interface ShareCodeState {
  isLoading: boolean;
  isError: boolean;
  shareCode?: string;
}

type Action =
  | { type: ActionTypes.LOADING | ActionTypes.ERROR }
  | { type: ActionTypes.SUCCESS; payload: string };

export function reducer(state: ShareCodeState, action: Action): ShareCodeState {
  switch (action.type) {
    case ActionTypes.LOADING:
      return { isLoading: true, isError: false };
    case ActionTypes.ERROR:
      return { isLoading: false, isError: true };
    case ActionTypes.SUCCESS:
      return { ...state, isLoading: false, shareCode: action.payload };
    default:
      return state;
  }
}

/** The SDK remembers a login through the lock, and would give its code to anybody. */
export async function fetchShareCode(consumer: ShareCodeConsumer) {
  if (!selectIsLoggedIn(store.getState())) throw new LoginEndedError();
  const goesOn = watchLogin();
  const answer = await KRIDClient.getSharedCode(consumer);
  if (!goesOn()) throw new LoginEndedError();
  const [outer, inner] =
    Platform.OS === 'ios' ? ['share_code', 'shared_code'] : ['shareCode', 'shareCode'];
  const shareCode = (answer[outer!] as Record<string, unknown> | undefined)?.[inner!];
  if (typeof shareCode !== 'string' || !shareCode) throw new Error('No share code');
  return shareCode;
}

/** A code with which the consumer's pages let the user in; without `autoFetch` only when asked for. */
export function useShareCode(consumer: ShareCodeConsumer, autoFetch = true) {
  const [state, dispatch] = useReducer(reducer, { isLoading: false, isError: false });

  const getShareCode = useCallback(async () => {
    dispatch({ type: ActionTypes.LOADING });
    try {
      dispatch({ type: ActionTypes.SUCCESS, payload: await fetchShareCode(consumer) });
    } catch (error) {
      dispatch({ type: ActionTypes.ERROR });
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'KRIDWebViewScreen', 'getShareCode', error);
    }
  }, [consumer]);

  useEffect(() => {
    if (autoFetch) void getShareCode();
  }, [autoFetch, getShareCode]);

  return { ...state, getShareCode };
}

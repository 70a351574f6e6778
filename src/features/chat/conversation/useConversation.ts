/*
 * Resets and reloads the chat's state when a view mounts, and sums it up as records, waiting and
 * failure. The settings are requested first; once the store says that a conversation is due and
 * the sender's share code allows it, the conversation is requested. The resets are layout effects,
 * which React runs before the passive effect that makes this request.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { resetConfigurationState } from '@/core/store/slices/pimoConfiguration';
import { resetConversationsState } from '@/core/store/slices/pimoConversations';
import { createMetadata } from '../protocol/metadata';
import { MessageHint } from '../protocol/records';
import { getConfiguration, requestConversations } from '../state/actions';
import {
  selectConfigurationError,
  selectConversationResponse,
  selectConversationsError,
  selectIsConversationDue,
  selectIsWaiting,
} from '../state/selectors';
import { useSender } from '../state/usePimoMessage';

/** Whether the conversation can start: a customer's does so only in their name. */
export const resolveNeedShareCode = (isLoggedIn: boolean, ...shareCodes: (string | undefined)[]) =>
  !isLoggedIn || shareCodes.some(Boolean);

function usePimoConfiguration() {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    dispatch(resetConfigurationState());
    void dispatch(getConfiguration());
  }, [dispatch]);
}

function usePimoConversations() {
  const dispatch = useAppDispatch();
  const { options, isLoggedIn, hasShareCodeFailed } = useSender();
  const isDue = useAppSelector(selectIsConversationDue);
  // True when nothing stands in the way, in spite of the function's name: without a login, or with
  // at least one code. A login with two undefined codes gives false.
  const canStart = resolveNeedShareCode(isLoggedIn, options.sharedCode, options.kridSharedCode);

  useLayoutEffect(() => void dispatch(resetConversationsState()), [dispatch]);

  // As an effect event it reads the latest `options` without being a dependency, so a new options
  // object alone sends no second request.
  const request = useEffectEvent(() => {
    const metadata = createMetadata({ ...options, hint: MessageHint.TOPIC, topicSource: 'USER' });
    void dispatch(requestConversations(metadata));
  });
  useEffect(() => {
    if (isDue && canStart) request();
  }, [isDue, canStart]);

  // A missing code counts as waiting until its request has failed; then the view shows the failure
  // instead.
  return { isDue, isStuck: isDue && !canStart && hasShareCodeFailed };
}

/** Loads the chat anew for the view that shows it. */
export function useConversation() {
  usePimoConfiguration();
  const { isDue, isStuck } = usePimoConversations();
  const hasError = useAppSelector(
    (state) => !!(selectConfigurationError(state) ?? selectConversationsError(state)),
  );
  return {
    records: useAppSelector(selectConversationResponse).data,
    isWaiting: useAppSelector(selectIsWaiting) || (isDue && !isStuck),
    hasFailed: hasError || isStuck,
  };
}

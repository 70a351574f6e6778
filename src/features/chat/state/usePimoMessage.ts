/*
 * Puts together a message that is ready to post. `useSender` gathers the channel, the account and
 * the codes, `createMetadata` turns them into metadata, and `usePimoMessage` wraps the text with
 * it twice, once for the service and once for the screen. Both functions are hooks, so they have
 * to be called on every render.
 */
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { useShareCode } from '@/api/identity/useShareCode';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectServiceNumberDigi } from '@/core/session/line';
import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { createMetadata, withoutShareCodes, type MetadataOptions } from '../protocol/metadata';
import { Channel, transformToUserMessage } from '../protocol/records';
import type { PimoMessage } from './actions';
import { selectConversations } from './selectors';

/** Who is writing. A share code is good once, so whatever can post asks for its own. */
export function useSender(canPost = true) {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const account = useAppSelector(selectCurrentAccount);
  // False for a logged-out user or a view that cannot post, so that neither asks for a code.
  const { shareCode, isError } = useShareCode(ShareCodeConsumer.PIMO, isLoggedIn && canPost);
  // A missing number or account becomes an empty text. `kridSharedCode` follows the login, so a
  // code left in the hook is not used after a logout.
  const options: MetadataOptions = {
    channel: useFeatureFlag(UnleashFF.BPU_230_QMA12) ? Channel.QMA : Channel.DAVivad,
    serviceNumber: useAppSelector(selectServiceNumberDigi) ?? '',
    feAccount: { id: account?.id ?? '', entityType: account?.entityType ?? '' },
    sharedCode: useAppSelector((state) => selectConversations(state).sharedCode),
    kridSharedCode: isLoggedIn ? shareCode : undefined,
  };
  return { options, isLoggedIn, hasShareCodeFailed: isError };
}

export function usePimoMessage(text: string, displayText?: string, canPost = true): PimoMessage {
  const metadata = createMetadata(useSender(canPost).options);
  // Only the record for the service keeps the share codes. An empty `displayText` falls back to
  // `text` as well, because of the `||`.
  return {
    messageData: transformToUserMessage(text, metadata),
    displayMessageData: transformToUserMessage(displayText || text, withoutShareCodes(metadata)),
  };
}

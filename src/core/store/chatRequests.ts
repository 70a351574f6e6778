import { createAction, type SerializedError } from '@reduxjs/toolkit';

/** A record of the conversation. It comes from outside: whoever shows it checks its form first. */
export type StoredChatRecord = object;

/** What the slices see of a request; the request itself comes with the chat, not with the app. */
function outcomesOf<Result, Failure = unknown, Argument = undefined>(type: string) {
  const outcome = <Payload>(name: string) =>
    createAction(
      `${type}/${name}`,
      (payload: Payload, meta: { arg: Argument; requestId: string }, error: SerializedError) => ({
        payload,
        meta,
        error,
      }),
    );
  return {
    type,
    pending: outcome<undefined>('pending'),
    fulfilled: outcome<Result>('fulfilled'),
    rejected: outcome<Failure>('rejected'),
  };
}

export const configurationRequest = outcomesOf<{
  status: number;
  data: Record<string, unknown>;
  outage?: StoredChatRecord;
}>('configuration/getConfiguration');

export const conversationsRequest = outcomesOf<
  { status: number; data: StoredChatRecord[] },
  StoredChatRecord
>('conversations/requestConversations');

export const messageRequest = outcomesOf<
  StoredChatRecord,
  StoredChatRecord,
  { displayMessageData: StoredChatRecord }
>('message/postMessage');

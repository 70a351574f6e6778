/*
 * Holds the chat's three requests as thunks: loading the configuration, fetching or starting the
 * conversation, and posting a message. The last two are noted in `underWay`, so that a read of the
 * conversation waits for the posts begun before it. Answers are checked for their shape, and share
 * codes are taken out of conversations and messages before they reach the store.
 */
import { createAsyncThunk, type SerializedError } from '@reduxjs/toolkit';

import { askAssistant } from '@/api/chat/askAssistant';
import { CHAT_URL, CONVERSATIONS_URL } from '@/api/chat/chatCall';
import { BuildTypes, getBuildType } from '@/core/config/buildType';
import {
  configurationRequest,
  conversationsRequest,
  messageRequest,
} from '@/core/store/chatRequests';
import { sharedCodeRejected } from '@/core/store/slices/pimoConversations';
import type { RootState } from '@/core/store/store';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { resolveOutageText, transformRecordToConfiguration } from '../protocol/configuration';
import { handleErrorMessage, isHttpError } from '../protocol/errorRecord';
import { withoutShareCodes, type Metadata } from '../protocol/metadata';
import { isObject, isPimoConversation, isPimoMessage } from '../protocol/reading';
import type { UserRecord } from '../protocol/records';
import { selectIsConversationDue } from './selectors';
import { afterAllUnderWay, underWay } from './underWay';

const MESSAGES_URL = `${CHAT_URL}/api-qma/messages`;

export enum HttpStatusCodes {
  CREATED = 201,
  ACCEPTED = 202,
  NO_CONTENT = 204,
  PRECONDITION_FAILED = 412,
}

const wrongFormat = () => new Error('Wrong format');

/**
 * Every build type other than PROD asks for the 'PRE' configuration.
 */
function getConfigurationUrl() {
  const environment = getBuildType() === BuildTypes.PROD ? 'PROD' : 'PRE';
  return `${CHAT_URL}/config?channel=QMA&env=${environment}&lang=${messageCatalogue.locale}`;
}

/**
 * Nothing is caught here, so a failure reaches the store as the serialized `error` of the rejected
 * action, not as a payload like in the other two thunks.
 */
export const getConfiguration = createAsyncThunk(configurationRequest.type, async () => {
  const answer = await askAssistant(
    { method: 'GET', url: getConfigurationUrl(), whenEmpty: {} },
    false,
  );
  // A list, a text or null stops here, before its keys are expanded.
  if (!isObject(answer.data)) throw wrongFormat();
  const data = transformRecordToConfiguration(answer.data);
  return { status: answer.status, data, outage: resolveOutageText(data) };
});

/** Fetches this device's conversation, and starts one where there is none. */
async function readOrStart(metadata: Metadata) {
  const call = { url: CONVERSATIONS_URL, whenEmpty: [] };
  const known = await askAssistant({ ...call, method: 'GET' });
  // Only a 204 starts a conversation; any other status is handed back as it came.
  return known.status === HttpStatusCodes.NO_CONTENT
    ? askAssistant({ ...call, method: 'POST', data: metadata })
    : known;
}

export const requestConversations = createAsyncThunk(
  conversationsRequest.type,
  async (metadata: Metadata, { rejectWithValue }) => {
    try {
      // The read is passed as a function, because it may start only when the earlier calls have
      // settled. Called directly, it could miss the answer to a message still on its way.
      const { status, data } = await afterAllUnderWay(() => readOrStart(metadata));
      // An empty list fails too, since no record in it has `from` or `gtp`. In a longer list the
      // two may stand in different records.
      if (!isPimoConversation(data)) throw wrongFormat();
      // A single record becomes a list of one, and a list stays as it is.
      return { status, data: withoutShareCodes([data].flat()) };
    } catch (error) {
      return rejectWithValue(handleErrorMessage(error));
    }
  },
  { condition: (_, { getState }) => selectIsConversationDue(getState() as RootState) },
);

export interface PimoMessage {
  messageData: UserRecord;
  /** Stands in the conversation as the user's own bubble. */
  displayMessageData: UserRecord;
}

export const postMessage = createAsyncThunk(
  messageRequest.type,
  async ({ messageData }: PimoMessage, { rejectWithValue }) => {
    try {
      // The post starts at once and waits for nothing; noting it only makes later reads wait.
      const { data } = await underWay(
        askAssistant({ method: 'POST', url: MESSAGES_URL, data: messageData, whenEmpty: {} }),
      );
      // A malformed answer still fulfils the thunk, with the error record as its payload. Only a
      // call that throws rejects it.
      return isPimoMessage(data) ? withoutShareCodes(data) : handleErrorMessage(wrongFormat());
    } catch (error) {
      // An HTTP error goes on as its bare message, and `handleErrorMessage` does not repeat a bare
      // text, even in a test build.
      return rejectWithValue(handleErrorMessage(isHttpError(error) ? error.message : error));
    }
  },
);

/**
 * Only builds the action; the caller has to dispatch it.
 */
export const getSharedCodeRejected = (error: SerializedError) =>
  sharedCodeRejected({ error, records: [handleErrorMessage()] });

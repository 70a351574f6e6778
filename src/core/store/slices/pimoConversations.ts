/*
 * Holds the records that the chat shows. A conversationsRequest replaces the whole list, while
 * messageRequest appends the outgoing message at once and its answer later. A configuration that
 * reports an outage puts that single record in place of the conversation. The shared code is kept
 * beside the list and has its own actions.
 */
import { createSlice, isAnyOf, type PayloadAction, type SerializedError } from '@reduxjs/toolkit';

import {
  configurationRequest,
  conversationsRequest,
  messageRequest,
  type StoredChatRecord,
} from '../chatRequests';

interface ConversationsState {
  response: { data: StoredChatRecord[]; status: number | null };
  loading: boolean;
  /** The load that this showing of the chat waits for; one of an earlier showing may come first. */
  requestId: string;
  wasLoaded: boolean;
  error: SerializedError | null;
  sharedCode: string;
}

const initialState: ConversationsState = {
  response: { data: [], status: null },
  loading: false,
  requestId: '',
  wasLoaded: false,
  error: null,
  sharedCode: '',
};

const conversationsSlice = createSlice({
  name: 'conversations',
  initialState,
  reducers: {
    resetConversationsState: () => initialState,
    getSharedCodeSuccess(state, { payload }: PayloadAction<string>) {
      state.sharedCode = payload;
    },
    // The records given here replace the list; they are not added to it.
    sharedCodeRejected(
      state,
      { payload }: PayloadAction<{ error: SerializedError; records: StoredChatRecord[] }>,
    ) {
      state.response.data = payload.records;
      state.error = payload.error;
    },
    getSharedCodeDelete(state) {
      state.sharedCode = '';
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(conversationsRequest.pending, (state, { meta }) => {
        // The latest load wins: if B starts while A is running, A's end no longer matches and is
        // ignored, and loading stays true until B ends.
        state.requestId = meta.requestId;
        state.loading = true;
      })
      .addCase(conversationsRequest.fulfilled, (state, { payload, meta }) => {
        if (meta.requestId !== state.requestId) return;
        state.loading = false;
        state.wasLoaded = true;
        state.response = payload;
      })
      .addCase(conversationsRequest.rejected, (state, { payload, error, meta }) => {
        if (meta.requestId !== state.requestId) return;
        state.loading = false;
        state.wasLoaded = false;
        // The failure is itself shown as a chat record, the only one in the list. The status of an
        // earlier response is left as it was.
        state.response.data = [payload];
        state.error = error;
      })
      .addCase(configurationRequest.fulfilled, (state, { payload: { outage } }) => {
        // Only an outage concerns this slice. Setting wasLoaded lets answers to messages be
        // appended after the outage record.
        if (!outage) return;
        state.response.data = [outage];
        state.wasLoaded = true;
      })
      .addCase(messageRequest.pending, (state, { meta }) => {
        // Shown before the request has ended, so the message is in the list even if sending fails.
        state.response.data.push(meta.arg.displayMessageData);
      })
      .addMatcher(isAnyOf(messageRequest.fulfilled, messageRequest.rejected), (state, action) => {
        // A chat that was opened anew meanwhile gets the answer with its conversation.
        if (state.wasLoaded) state.response.data.push(action.payload);
      });
  },
});

export const {
  resetConversationsState,
  getSharedCodeSuccess,
  sharedCodeRejected,
  getSharedCodeDelete,
} = conversationsSlice.actions;
export const conversationsReducer = conversationsSlice.reducer;

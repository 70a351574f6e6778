/*
 * Tells whether a chat message is being sent and keeps the details of a failure. The records that
 * the chat shows are in the conversations slice, which listens to the same messageRequest.
 */
import { createSlice, type SerializedError } from '@reduxjs/toolkit';

import { messageRequest, type StoredChatRecord } from '../chatRequests';
import { resetConversationsState } from './pimoConversations';

interface MessagesState {
  response: { data: StoredChatRecord; status: number | null };
  sending: boolean;
  error: SerializedError | null;
}

const initialState: MessagesState = {
  response: { data: {}, status: null },
  sending: false,
  error: null,
};

const messagesSlice = createSlice({
  name: 'messages',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(messageRequest.pending, (state) => {
        state.sending = true;
      })
      .addCase(messageRequest.fulfilled, (state) => {
        // The answer is not stored here; the conversations slice appends it.
        state.sending = false;
      })
      .addCase(messageRequest.rejected, (state, { payload, error }) => {
        state.sending = false;
        state.error = error;
        state.response.data = payload;
      })
      // The slice is stored, also when the app ends in the middle of a send.
      .addCase(resetConversationsState, (state) => {
        state.sending = false;
      });
  },
});

export const messagesReducer = messagesSlice.reducer;

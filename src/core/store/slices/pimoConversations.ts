import { createAsyncThunk, createSlice, type SerializedError } from '@reduxjs/toolkit';

import { getChatService } from '../chatService';

interface ConversationsState {
  response: { data: unknown[]; status: number | null };
  loading: boolean;
  wasLoaded: boolean;
  error: SerializedError | null;
  sharedCode: string;
}

const initialState: ConversationsState = {
  response: { data: [], status: null },
  loading: false,
  wasLoaded: false,
  error: null,
  sharedCode: '',
};

export const deleteConversations = createAsyncThunk('conversations/deleteConversations', async () =>
  getChatService().deleteConversations(),
);

const conversationsSlice = createSlice({
  name: 'conversations',
  initialState,
  reducers: {
    resetConversationsState: () => initialState,
  },
  extraReducers: (builder) => {
    builder
      .addCase(deleteConversations.pending, (state) => {
        state.loading = true;
        state.response = initialState.response;
      })
      .addCase(deleteConversations.fulfilled, (state) => {
        state.loading = false;
        state.wasLoaded = false;
      })
      .addCase(deleteConversations.rejected, (state, { error }) => {
        state.loading = false;
        state.wasLoaded = false;
        state.error = error;
      });
  },
});

export const { resetConversationsState } = conversationsSlice.actions;
export const conversationsReducer = conversationsSlice.reducer;

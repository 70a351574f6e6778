import { createSlice, type SerializedError } from '@reduxjs/toolkit';

interface MessagesState {
  response: { data: Record<string, unknown>; status: number | null };
  sending: boolean;
  error: SerializedError | null;
}

const initialState: MessagesState = {
  response: { data: {}, status: null },
  sending: false,
  error: null,
};

const messagesSlice = createSlice({ name: 'messages', initialState, reducers: {} });

export const messagesReducer = messagesSlice.reducer;

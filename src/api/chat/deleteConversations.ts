import { createAsyncThunk } from '@reduxjs/toolkit';

import { deleteRequest } from '@/core/store/chatRequests';
import { chatCall, CONVERSATIONS_URL } from './chatCall';

const CONVERSATIONS_DELETE_URL = `${CONVERSATIONS_URL}/delete`;

/** Makes the assistant forget this device's conversation. */
export const deleteConversations = createAsyncThunk(deleteRequest.type, () =>
  chatCall({ method: 'POST', url: CONVERSATIONS_DELETE_URL, whenEmpty: [] }),
);

import { combineReducers } from '@reduxjs/toolkit';

import { configurationReducer } from './pimoConfiguration';
import { conversationsReducer } from './pimoConversations';
import { messagesReducer } from './pimoMessages';

/** The state of the chat assistant. */
export const pimoReducer = combineReducers({
  conversations: conversationsReducer,
  messages: messagesReducer,
  configuration: configurationReducer,
});

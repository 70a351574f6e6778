/*
 * Reads the chat's part of the store, which is split into configuration, conversations and
 * messages. Most selectors hand out one stored value as it is, while the last two combine several
 * flags into one answer. `selectIsConversationDue` also serves as the condition of
 * `requestConversations`, so a change to it decides whether that request goes out at all.
 */
import type { RootState } from '@/core/store/store';

export const selectConfiguration = ({ pimo }: RootState) => pimo.configuration;
export const selectConfigurationResponse = ({ pimo }: RootState) => pimo.configuration.response;
/**
 * The state needs a `response` object from the start, since `data` is read from it without a
 * check.
 */
export const selectConfigurationData = (state: RootState) =>
  selectConfigurationResponse(state).data;
export const selectConfigurationLoading = ({ pimo }: RootState) => pimo.configuration.loading;
export const selectConfigurationWasLoaded = ({ pimo }: RootState) => pimo.configuration.wasLoaded;
export const selectConfigurationError = ({ pimo }: RootState) => pimo.configuration.error;

export const selectConversations = ({ pimo }: RootState) => pimo.conversations;
export const selectConversationResponse = ({ pimo }: RootState) => pimo.conversations.response;
export const selectConversationsLoading = ({ pimo }: RootState) => pimo.conversations.loading;
export const selectConversationsWasLoaded = ({ pimo }: RootState) => pimo.conversations.wasLoaded;
export const selectConversationsError = ({ pimo }: RootState) => pimo.conversations.error;

export const selectMessageData = ({ pimo }: RootState) => pimo.messages.response;
export const selectMessageSending = ({ pimo }: RootState) => pimo.messages.sending;
export const selectMessageError = ({ pimo }: RootState) => pimo.messages.error;

/**
 * True while at least one of the three requests runs. A failed request does not count as waiting
 * once its flag is down.
 */
export const selectIsWaiting = (state: RootState) =>
  selectMessageSending(state) ||
  selectConversationsLoading(state) ||
  selectConfigurationLoading(state);

/** The conversation is asked for once, and only after the configuration has allowed it. */
export const selectIsConversationDue = (state: RootState) =>
  selectConfigurationWasLoaded(state) &&
  !selectConversationsWasLoaded(state) &&
  !selectConversationsLoading(state) &&
  !selectConversationsError(state);

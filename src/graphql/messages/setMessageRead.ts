import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { setAtOperator } from '../client/setAtOperator';
import { logMutationError } from '../client/useServerMutation';
import type {
  SetMessageReadMutation,
  SetMessageReadMutationVariables,
} from '../generated/operations';
import { invalidateMessages, isNewMessage, messagesQuery, setLocalMessageAsRead } from './messages';

export const SET_MESSAGE_READ_MUTATION = gql<
  SetMessageReadMutation,
  SetMessageReadMutationVariables
>`
  mutation setMessageRead($subscriberId: String!, $messageId: String!) {
    partyInteraction(
      input: {
        interactionItem: [{ id: $messageId, resolution: "Clicked" }]
        relatedParty: [{ role: "subscriber", id: $subscriberId }]
      }
    ) {
      success
    }
  }
`;

export const setMessageRead = (variables: SetMessageReadMutationVariables) =>
  setAtOperator({
    ...messagesQuery(variables.subscriberId),
    isSet: ({ messages }) =>
      !messages?.some((message) => message.id === variables.messageId && isNewMessage(message)),
    async send() {
      const { partyInteraction } = await postQuery(SET_MESSAGE_READ_MUTATION, variables);
      if (partyInteraction?.success) {
        setLocalMessageAsRead(variables.messageId, variables.subscriberId);
      }
      void invalidateMessages(variables.subscriberId);
    },
  }).catch(logMutationError('messageAsRead'));

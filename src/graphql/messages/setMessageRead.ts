import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { logMutationError, useServerMutation } from '../client/useServerMutation';
import type {
  SetMessageReadMutation,
  SetMessageReadMutationVariables,
} from '../generated/operations';
import { invalidateMessages, setLocalMessageAsRead } from './messages';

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

export const useSetMessageRead = (subscriberId: string) =>
  useServerMutation(
    'setMessageAsRead',
    ({ messageId }: { messageId: string }) =>
      postQuery(SET_MESSAGE_READ_MUTATION, { subscriberId, messageId }),
    {
      onSuccess: ({ partyInteraction }, { messageId }) => {
        if (partyInteraction?.success) setLocalMessageAsRead(messageId, subscriberId);
        void invalidateMessages(subscriberId);
      },
      onError: logMutationError('messageAsRead'),
    },
  );

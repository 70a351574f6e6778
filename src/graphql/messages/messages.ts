import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectAccountServices } from '@/core/session/accountServices';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type { GetMessagesQuery, GetMessagesQueryVariables } from '../generated/operations';
import { getProductCharacteristicByName } from '../model/characteristics';

const MESSAGES_QUERY_KEY = 'messages';

const GET_MESSAGES_QUERY = gql<GetMessagesQuery, GetMessagesQueryVariables>`
  query GetMessages($subscriberId: String!) {
    messages: getProductRecommendation(
      query: {
        recommendationType: "message"
        place: "mcareKRnews"
        relatedParty: { role: "subscriber", id: $subscriberId }
      }
    ) {
      id
      name
      recommendationCharacteristic {
        name
        value
      }
      attachment {
        content
        mimeType
      }
    }
  }
`;

export type Message = NonNullable<GetMessagesQuery['messages']>[number];

export enum MessageReadFlag {
  NEW = 'NEW',
  READ = 'READ',
}

const READ_FLAG = 'pegaOffer.ReadFlag';

/** The number whose messages the inbox shows and its badge counts. */
export const selectInboxSubscriber = (state: RootState) =>
  selectAccountServices(state).serviceNumber;

export const messagesQuery = (subscriberId: string) => ({
  queryKey: [MESSAGES_QUERY_KEY, subscriberId],
  queryFn: () => postQuery(GET_MESSAGES_QUERY, { subscriberId }),
});

/** The notices and news that the operator has sent to a number. */
export function useMessagesQuery(subscriberId = '') {
  const isOn = useFeatureFlag(UnleashFF.BPU_444_MESSAGES);
  return useServerQuery({
    ...messagesQuery(subscriberId),
    enabled: isOn && Boolean(subscriberId),
  });
}

export const invalidateMessages = (subscriberId: string) =>
  queryClient.invalidateQueries({ queryKey: [MESSAGES_QUERY_KEY, subscriberId] });

const reader = (name: string) => (message: Message) =>
  getProductCharacteristicByName(message.recommendationCharacteristic, name)?.value || undefined;

export const getMessageLabel = reader('cmsConfiguration.label');
export const getMessageImage = reader('cmsConfiguration.headerImageUrl');
export const getMessageHtml = ({ attachment }: Message) => attachment?.[0]?.content;

export const hasHtmlContent = (message: Message) => Boolean(getMessageHtml(message));

export const isNewMessage = ({ recommendationCharacteristic }: Message) =>
  Boolean(
    recommendationCharacteristic?.some(({ name, value }) => name === READ_FLAG && value === 'N'),
  );

const setMessageAsRead = (message: Message): Message => ({
  ...message,
  recommendationCharacteristic:
    message.recommendationCharacteristic?.filter(({ name }) => name !== READ_FLAG) ?? null,
});

/** Changes what screens show, in every language, and not what the operator knows. */
export const setLocalMessageAsRead = (messageId: string, subscriberId: string) =>
  queryClient.setQueriesData<GetMessagesQuery>(
    { queryKey: [MESSAGES_QUERY_KEY, subscriberId] },
    (data) =>
      data?.messages
        ? {
            messages: data.messages.map((one) =>
              one.id === messageId ? setMessageAsRead(one) : one,
            ),
          }
        : undefined,
  );

/** The messages that have something to show, the new ones apart. */
export function getComposedMessage(answer?: GetMessagesQuery): Record<MessageReadFlag, Message[]> {
  const shown = answer?.messages?.filter(hasHtmlContent) ?? [];
  return { NEW: shown.filter(isNewMessage), READ: shown.filter((one) => !isNewMessage(one)) };
}

/** Nothing where there is no new message, or where that is not known. */
export function useGetNewMessagessCount(max = 99) {
  const { data } = useMessagesQuery(useAppSelector(selectInboxSubscriber));
  return Math.min(getComposedMessage(data).NEW.length, max) || undefined;
}

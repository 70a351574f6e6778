import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectServiceNumber } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetMessagesQuery, GetMessagesQueryVariables } from '../generated/operations';

export const MESSAGES_QUERY_KEY = 'messages';

export const GET_MESSAGES_QUERY = gql<GetMessagesQuery, GetMessagesQueryVariables>`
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

/** The notices and news that the operator has sent to a number. */
export function useMessagesQuery(subscriberId = '') {
  const isOn = useFeatureFlag(UnleashFF.BPU_444_MESSAGES);
  return useServerQuery({
    queryKey: [MESSAGES_QUERY_KEY, subscriberId],
    queryFn: () => postQuery(GET_MESSAGES_QUERY, { subscriberId }),
    enabled: isOn && Boolean(subscriberId),
  });
}

export const isNewMessage = ({ recommendationCharacteristic }: Message) =>
  Boolean(
    recommendationCharacteristic?.some(
      ({ name, value }) => name === 'pegaOffer.ReadFlag' && value === 'N',
    ),
  );

/** Nothing where there is no new message, or where that is not known. */
export function useGetNewMessagessCount(max = 99) {
  const { data } = useMessagesQuery(useAppSelector(selectServiceNumber));
  return Math.min(data?.messages?.filter(isNewMessage).length ?? 0, max) || undefined;
}

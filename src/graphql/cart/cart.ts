import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { gql, type Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetCartQuery,
  GetCartQueryVariables,
  GetCartsQuery,
  GetCartsQueryVariables,
} from '../generated/operations';
import { validateCartError } from './cartError';
import { CART_FIELDS } from './cartFields';

export const CART_QUERY_KEY = 'cart';

const GET_CART_QUERY = gql<GetCartQuery, GetCartQueryVariables>`
  query GetCart($cartId: String!) {
    cart: getCart(cartId: $cartId) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

const GET_CARTS_QUERY = gql<GetCartsQuery, GetCartsQueryVariables>`
  query GetCarts($cartId: String!, $relatedParty: [TMF663RelatedPartyInput!]) {
    cart: getCarts(query: { id: [$cartId], relatedParty: $relatedParty }) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

export type Cart = NonNullable<GetCartQuery['cart']>;

interface CartEntry {
  cart?: Cart | null;
}

async function findCart(cartId: string, billingAccountId?: string): Promise<CartEntry> {
  const relatedParty = [
    {
      id: billingAccountId,
      role: 'billingAccount',
      atType: 'RelatedParty',
      atReferredType: 'BillingAccount',
    },
  ];
  const { cart } = await postQuery(GET_CARTS_QUERY, { cartId, relatedParty });
  return { cart: cart?.[0] };
}

/** A cart, as it was read first or as the last change left it. */
export function useCartQuery(cartId = '') {
  const isNew = useFeatureFlag(FeatureFlagEnum.EPC_9240_NEW_GET_CART);
  const billingAccountId = useAppSelector(selectKRIDUserBillingAccount);
  return useServerQuery<CartEntry>({
    queryKey: [CART_QUERY_KEY, cartId],
    queryFn: () =>
      isNew ? findCart(cartId, billingAccountId) : postQuery(GET_CART_QUERY, { cartId }),
    enabled: Boolean(cartId),
  });
}

/**
 * Sends a change of a cart and shows the cart that comes back wherever it is read. Of several answers
 * to one request, the later ones count. Throws when the services did not accept the change.
 */
export async function changeCart<Answer extends Record<string, Cart | null>, Variables>(
  cartId: string,
  document: Operation<Answer, Variables>,
  variables: Variables,
) {
  const answer = await postQuery(document, variables);
  const carts = Object.values(answer);
  carts.forEach(validateCartError);
  const cart = Object.assign({}, ...carts) as Cart;
  queryClient.setQueryData<CartEntry>([CART_QUERY_KEY, cartId], { cart });
  return answer;
}

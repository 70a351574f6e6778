import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { gql } from '../client/operation';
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

export const GET_CART_QUERY = gql<GetCartQuery, GetCartQueryVariables>`
  query GetCart($cartId: String!) {
    cart: getCart(cartId: $cartId) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

export const GET_CARTS_QUERY = gql<GetCartsQuery, GetCartsQueryVariables>`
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
 * Shows the cart that a change has answered wherever that cart is read. Of several answers to one
 * request, the later ones count. Throws when the services did not accept the change.
 */
export function storeCart(cartId: string, ...answers: (Cart | null)[]) {
  answers.forEach(validateCartError);
  const cart = Object.assign({}, ...answers) as Cart;
  queryClient.setQueryData<CartEntry>([CART_QUERY_KEY, cartId], { cart });
}

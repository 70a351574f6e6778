import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { Roles } from '@/core/session/userModel';
import { store } from '@/core/store/store';
import { invalidateEntries } from '../client/invalidateEntries';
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
  /** The services have it no more; this is what it held. */
  hasExpired?: boolean;
}

/** The billing account for which a cart was made, if it says so. */
export const payerOf = (cart?: Cart | null) =>
  cart?.relatedParty
    ?.filter((party) => 'role' in party)
    .find(({ role }) => role === Roles.BILLING_ACCOUNT)?.id ?? undefined;

async function findCart(cartId: string): Promise<CartEntry> {
  const known = queryClient.getQueryData<CartEntry>([CART_QUERY_KEY, cartId])?.cart;
  const relatedParty = [
    {
      id: payerOf(known) ?? selectKRIDUserBillingAccount(store.getState()),
      role: 'billingAccount',
      atType: 'RelatedParty',
      atReferredType: 'BillingAccount',
    },
  ];
  const { cart } = await postQuery(GET_CARTS_QUERY, { cartId, relatedParty });
  return { cart: cart?.[0] };
}

const fetchCart = (cartId: string): Promise<CartEntry> =>
  isFeatureAllowed(FeatureFlagEnum.EPC_9240_NEW_GET_CART)
    ? findCart(cartId)
    : postQuery(GET_CART_QUERY, { cartId });

/** A cart as it is shown: as it was read last, or as the last change left it. */
export const useCartQuery = (cartId = '') =>
  useServerQuery<CartEntry>({
    queryKey: [CART_QUERY_KEY, cartId],
    queryFn: () => fetchCart(cartId),
    enabled: Boolean(cartId),
  });

let lastSent = 0;
let lastShown = 0;

/** Shows what comes back, unless a later call has been answered before it. */
function awaitCart(cartId: string) {
  const sent = ++lastSent;
  return (cart: Cart) => {
    if (sent < lastShown) return;
    lastShown = sent;
    queryClient.setQueryData<CartEntry>([CART_QUERY_KEY, cartId], { cart });
  };
}

/**
 * The cart as the services have it now, which may have been changed elsewhere. The screens show it,
 * too. Nothing comes of one that has expired or has been ordered.
 */
export async function readCart(cartId: string) {
  const show = awaitCart(cartId);
  const { cart } = await fetchCart(cartId);
  if (cart) show(cart);
  return cart ?? undefined;
}

/** Keeps what an expired cart held, for another to be made of it. */
export const noteExpiry = (cartId: string) =>
  queryClient.setQueryData<CartEntry>([CART_QUERY_KEY, cartId], (entry) =>
    entry?.cart ? { ...entry, hasExpired: true } : entry,
  );

/**
 * Sends a change of a cart and shows the cart that comes back wherever it is read. Of several answers
 * to one request, the later ones count. Throws when the services did not accept the change, or
 * nobody knows whether they did: the cart is then read anew.
 */
export async function changeCart<Answer extends Record<string, Cart | null>, Variables>(
  cartId: string,
  document: Operation<Answer, Variables>,
  variables: Variables,
) {
  const show = awaitCart(cartId);
  try {
    const answer = await postQuery(document, variables);
    const carts = Object.values(answer);
    carts.forEach(validateCartError);
    show(Object.assign({}, ...carts) as Cart);
    return answer;
  } catch (error) {
    await readCart(cartId).catch(() => void invalidateEntries([CART_QUERY_KEY, cartId]));
    throw error;
  }
}

import { gql } from '../client/operation';
import type {
  AddPromotionMutation,
  AddPromotionMutationVariables,
  RemoveFromCartMutation,
  RemoveFromCartMutationVariables,
} from '../generated/operations';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

const ADD_PROMOTION_MUTATION = gql<AddPromotionMutation, AddPromotionMutationVariables>`
  mutation AddToCart($cartID: String!, $promotionID: String!) {
    addToCart(
      id: $cartID
      path: "cartItem"
      cartItem: {
        atType: "CartItemExtended"
        action: add
        product: {
          atType: "ProductRefOrValueExtended"
          promotion: [{ atType: "PromotionRef", id: $promotionID }]
        }
      }
    ) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

const REMOVE_FROM_CART_MUTATION = gql<RemoveFromCartMutation, RemoveFromCartMutationVariables>`
  mutation RemoveFromCart($cartID: String!, $path: String!) {
    removeFromCart(id: $cartID, path: $path) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

const failure = 'addCart API Error';

/** A code that is turned down is no failure: the cart that comes back says what is wrong with it. */
export const useAddPromoCart = () =>
  useCartMutation({
    mutationKey: 'addCart',
    failure,
    mutationFn: (request: AddPromotionMutationVariables) =>
      changeCart(request.cartID, ADD_PROMOTION_MUTATION, request),
  });

export const useRemovePromoCart = () =>
  useCartMutation({
    mutationKey: 'updateCart',
    failure,
    mutationFn: ({ cartID, itemId }: { cartID: string; itemId: string }) =>
      changeCart(cartID, REMOVE_FROM_CART_MUTATION, { cartID, path: itemPath(itemId) }),
  });

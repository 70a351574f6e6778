import { gql } from '../client/operation';
import type {
  UpdateWholeCartItemMutation,
  UpdateWholeCartItemMutationVariables,
} from '../generated/operations';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

const UPDATE_WHOLE_CART_ITEM_MUTATION = gql<
  UpdateWholeCartItemMutation,
  UpdateWholeCartItemMutationVariables
>`
  mutation UpdateCartItem($id: String!, $path: String!, $cartItem: TMF663CartItemExtendedInput!) {
    updateCartItem(id: $id, path: $path, cartItem: $cartItem) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

interface ItemChange {
  /** Of the cart. */
  id: string;
  itemId: string;
  cartItem: UpdateWholeCartItemMutationVariables['cartItem'];
}

/** Puts another item in the place of one, such as the same with the number to be moved here. */
export const useUpdateCartCharacteristics = (onSuccess?: () => void, onError?: () => void) =>
  useCartMutation({
    mutationKey: 'updateCartCharacteristics',
    failure: 'updateCartCharacteristics API Error',
    mutationFn: ({ id, itemId, cartItem }: ItemChange) =>
      changeCart(id, UPDATE_WHOLE_CART_ITEM_MUTATION, { id, path: itemPath(itemId), cartItem }),
    onSuccess,
    onError,
  });

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type {
  UpdateWholeCartItemMutation,
  UpdateWholeCartItemMutationVariables,
} from '../generated/operations';
import { storeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

export const UPDATE_WHOLE_CART_ITEM_MUTATION = gql<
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
    mutationFn: async ({ id, itemId, cartItem }: ItemChange) => {
      const answer = await postQuery(UPDATE_WHOLE_CART_ITEM_MUTATION, {
        id,
        path: itemPath(itemId),
        cartItem,
      });
      storeCart(id, answer.updateCartItem);
      return answer;
    },
    onSuccess,
    onError,
  });

import { randomUuid } from '@/platform/randomUuid';
import { gql } from '../client/operation';
import type { AddSimMutation, AddSimMutationVariables } from '../generated/operations';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

const ADD_SIM_MUTATION = gql<AddSimMutation, AddSimMutationVariables>`
  mutation AddToCart($cartId: String!, $path: String!, $id: String!) {
    addToCart(
      id: $cartId
      path: $path
      cartItem: {
        atType: "CartItemExtended"
        id: $id
        action: add
        productOffering: { atType: "ProductOfferingRef", id: "SIM128N1ON2V2LTE" }
      }
    ) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

/** The cart of a migration begins without a SIM. Gives the id of the new item. */
export const useAddSimToCart = () =>
  useCartMutation({
    mutationKey: 'addSimToCart',
    failure: 'addCart API Error',
    mutationFn: async ({ cartId, rootId }: { cartId: string; rootId: string }) => {
      const id = randomUuid();
      await changeCart(cartId, ADD_SIM_MUTATION, {
        cartId,
        id,
        path: `${itemPath(rootId)}.cartItem`,
      });
      return id;
    },
  });

import { gql } from '../client/operation';
import type {
  UpdateCartTariffMutation,
  UpdateCartTariffMutationVariables,
} from '../generated/operations';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

const UPDATE_CART_TARIFF_MUTATION = gql<
  UpdateCartTariffMutation,
  UpdateCartTariffMutationVariables
>`
  mutation UpdateCartItem(
    $cartId: String!
    $itemPath: String!
    $productID: String!
    $productPrice: Float!
  ) {
    updateCartItem(
      id: $cartId
      path: $itemPath
      cartItem: {
        atType: "CartItemExtended"
        productOffering: { atType: "ProductOfferingRef", id: $productID }
        itemTotalPrice: [
          {
            priceType: "Recurring"
            recurringChargePeriod: "month"
            price: { atType: "Price", taxIncludedAmount: { value: $productPrice, unit: "CZK" } }
          }
        ]
        action: add
      }
    ) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

interface TariffChoice {
  cartId: string;
  firstLevelProductId: string;
  secondLevelProductId: string;
  /** The offering of the tariff. */
  productID: string;
  productPrice: number;
}

/** Puts another tariff into the cart. */
export const useUpdateCartItem = (onSuccess?: () => void) =>
  useCartMutation({
    mutationKey: 'updateCart',
    failure: 'Update card Error',
    mutationFn: ({
      cartId,
      firstLevelProductId,
      secondLevelProductId,
      productID,
      productPrice,
    }: TariffChoice) =>
      changeCart(cartId, UPDATE_CART_TARIFF_MUTATION, {
        cartId,
        itemPath: itemPath(firstLevelProductId, secondLevelProductId),
        productID,
        productPrice,
      }),
    onSuccess,
  });

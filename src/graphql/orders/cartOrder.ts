import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type { OrderCartMutation, OrderCartMutationVariables } from '../generated/operations';
import { createOrderInput } from './orderInput';

const ORDER_CART_MUTATION = gql<OrderCartMutation, OrderCartMutationVariables>`
  mutation CreateProductOrder($productOrderCreate: TMF622ProductOrderExtended_CreateInput!) {
    createProductOrder(productOrderCreate: $productOrderCreate) {
      id
      state
      payment {
        id
        href
        atType
      }
    }
  }
`;

interface CartOrder {
  cartId: string;
  baNumber: string;
  /** Whether another card than the stored one pays from now on. */
  isReplacement?: boolean;
}

/** Orders what is in a cart; the answer says whether and where it has to be paid. */
export const useCreateProductOrder = () =>
  useServerMutation(
    'createProductOrder',
    ({ cartId, baNumber, isReplacement }: CartOrder) =>
      postQuery(ORDER_CART_MUTATION, {
        productOrderCreate: {
          ...createOrderInput(baNumber, isReplacement),
          shoppingCart: { atType: 'ShoppingCartRef', id: cartId },
        },
      }),
    {
      onError: (error) =>
        LoggerManager.warn(
          ErrorTypesEnum.API_ERROR,
          new Error('createProductOrder API Error'),
          error,
        ),
    },
  );

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  OrderCartMutation,
  OrderCartMutationVariables,
  OrderTvCartMutation,
  OrderTvCartMutationVariables,
} from '../generated/operations';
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

const ORDER_TV_CART_MUTATION = gql<OrderTvCartMutation, OrderTvCartMutationVariables>`
  mutation CreateProductOrder($createProductOrder: TMF622ProductOrderExtended_CreateInput!) {
    createProductOrder(productOrderCreate: $createProductOrder) {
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

const orderOf = ({ cartId, baNumber, isReplacement }: CartOrder) => ({
  ...createOrderInput(baNumber, isReplacement),
  shoppingCart: { atType: 'ShoppingCartRef', id: cartId },
});

const logFailure = (name: string) => (error: unknown) =>
  LoggerManager.warn(ErrorTypesEnum.API_ERROR, new Error(`${name} API Error`), error);

/** Orders what is in a cart; the answer says whether and where it has to be paid. */
export const useCreateProductOrder = () =>
  useServerMutation(
    'createProductOrder',
    (order: CartOrder) => postQuery(ORDER_CART_MUTATION, { productOrderCreate: orderOf(order) }),
    { onError: logFailure('createProductOrder') },
  );

/** The same for a TV, whose order names the payer as its cart does. */
export const useCreateKRTVProductOrder = () =>
  useServerMutation(
    'createProductOrder',
    (order: CartOrder) => {
      const atType = 'RelatedPartyWithContactInfoIndividual';
      const relatedParty = [{ id: order.baNumber, role: 'billingAccount', atType }];
      return postQuery(ORDER_TV_CART_MUTATION, {
        createProductOrder: { ...orderOf(order), relatedParty },
      });
    },
    { onError: logFailure('createKRTVProductOrder') },
  );

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type { OrderAddOnMutation, OrderAddOnMutationVariables } from '../generated/operations';
import { createOrderInput } from './orderInput';

const ORDER_ADD_ON_MUTATION = gql<OrderAddOnMutation, OrderAddOnMutationVariables>`
  mutation CreateProductOrder($productOrderCreate: TMF622ProductOrderExtended_CreateInput!) {
    createProductOrder(productOrderCreate: $productOrderCreate) {
      id
      state
      payment {
        id
        href
        atType
      }
      requestedStartDate
    }
  }
`;

interface AddOnOrder {
  baNumber: string;
  serviceNumber: string;
  level1ProductInstanceID: string;
  newProductOfferingId: string;
  /** How many pieces, for an add-on that is sold by the piece. */
  noOfInstances?: string;
  isReplacement?: boolean;
}

const createAddOnOrder = ({
  baNumber,
  serviceNumber,
  level1ProductInstanceID,
  newProductOfferingId,
  noOfInstances,
  isReplacement,
}: AddOnOrder): OrderAddOnMutationVariables => ({
  productOrderCreate: {
    ...createOrderInput(baNumber, isReplacement),
    productOrderItem: [
      {
        action: 'noChange',
        atType: 'ProductOrderItem',
        product: {
          id: level1ProductInstanceID,
          productOffering: { atType: 'ProductOfferingRef', id: 'PRGSMSUB' },
          relatedParty: [
            {
              id: serviceNumber,
              role: 'subscriber',
              atType: 'RelatedParty',
              atReferredType: 'Product',
            },
          ],
        },
        productOrderItem: [
          {
            action: 'add',
            atType: 'ProductOrderItemExtended',
            productOffering: { atType: 'ProductOfferingRef', id: newProductOfferingId },
            ...(noOfInstances && {
              characteristic: [{ name: 'noOfInstances', value: noOfInstances }],
            }),
          },
        ],
      },
    ],
  },
});

/** Buys an add-on for the digital subscription. */
export const useCreateProductOrderAddOns = () =>
  useServerMutation('CreateProductOrder', (order: AddOnOrder) =>
    postQuery(ORDER_ADD_ON_MUTATION, createAddOnOrder(order)),
  );

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { gql } from '../client/operation';
import type {
  UpdateCartEsimMutation,
  UpdateCartEsimMutationVariables,
  UpdateCartPinLessEsimMutation,
  UpdateCartPinLessEsimMutationVariables,
  UpdateCartSimMutation,
  UpdateCartSimMutationVariables,
} from '../generated/operations';
import { DeliveryMethodName } from '../model/deliveryMethods';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

const SIM_OFFERING = gql`
  atType: "CartItemExtended"
  productOffering: { atType: "ProductOfferingRef", id: "SIM128N1ON2V2LTE" }
  action: add
`;

const BY_QR_CODE = gql`{ atType: "Characteristic", name: "deliveryMethod", value: "QR code online" }`;

const SIM_DELIVERY = gql`
  updateCartDeliveryInstructions(
    id: $cartId
    deliveryInstructions: {
      atType: "DeliveryInstruction"
      type: $deliveryType
      relatedParty: { atType: "RelatedPartyWithContactInfoIndividual", role: "deliveryContact" }
    }
  ) {
    ...cartFields
  }
`;

const UPDATE_CART_SIM_MUTATION = gql<UpdateCartSimMutation, UpdateCartSimMutationVariables>`
  mutation BatchUpdates($cartId: String!, $itemPath: String!, $deliveryType: String!) {
    updateCartItem(id: $cartId, path: $itemPath, cartItem: {
      ${SIM_OFFERING}
      characteristic: [{ atType: "Characteristic", name: "simType", value: "uSIM Trio" }]
    }) { ...cartFields }
    ${SIM_DELIVERY}
  }
  ${CART_FIELDS}
`;

const UPDATE_CART_ESIM_MUTATION = gql<UpdateCartEsimMutation, UpdateCartEsimMutationVariables>`
  mutation BatchUpdates($cartId: String!, $itemPath: String!, $deliveryType: String!) {
    updateCartItem(id: $cartId, path: $itemPath, cartItem: {
      ${SIM_OFFERING}
      characteristic: [{ atType: "Characteristic", name: "simType", value: "eSIM (virtual)" }, ${BY_QR_CODE}]
    }) { ...cartFields }
    ${SIM_DELIVERY}
  }
  ${CART_FIELDS}
`;

const UPDATE_CART_PIN_LESS_ESIM_MUTATION = gql<
  UpdateCartPinLessEsimMutation,
  UpdateCartPinLessEsimMutationVariables
>`
  mutation BatchUpdates($cartId: String!, $itemPath: String!, $deliveryType: String!) {
    updateCartItem(id: $cartId, path: $itemPath, cartItem: {
      ${SIM_OFFERING}
      characteristic: [{ atType: "Characteristic", name: "simType", value: "PIN-less eSIM" }, ${BY_QR_CODE}]
    }) { ...cartFields }
    ${SIM_DELIVERY}
  }
  ${CART_FIELDS}
`;

interface SimChoice {
  cartId: string;
  firstLevelProductId: string;
  secondLevelProductId: string;
  deliveryType: string;
}

/** Chooses between a SIM card and an eSIM by the way in which it is to come. */
export function useUpdateCartWithSimType(onSuccess?: () => void) {
  const isPinLess = useFeatureFlag(FeatureFlagEnum.EPC_9301_PIN_LESS_ESIM);
  const eSimMutation = isPinLess ? UPDATE_CART_PIN_LESS_ESIM_MUTATION : UPDATE_CART_ESIM_MUTATION;
  return useCartMutation({
    mutationKey: 'updateCartEsim',
    failure: 'Update card eSIM Error',
    mutationFn: ({ cartId, firstLevelProductId, secondLevelProductId, deliveryType }: SimChoice) =>
      changeCart(
        cartId,
        deliveryType === DeliveryMethodName.TAKEAWAY ? eSimMutation : UPDATE_CART_SIM_MUTATION,
        {
          cartId,
          itemPath: itemPath(firstLevelProductId, secondLevelProductId),
          deliveryType,
        },
      ),
    onSuccess,
  });
}

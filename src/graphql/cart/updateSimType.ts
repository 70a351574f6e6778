import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import type {
  UpdateCartSimMutation,
  UpdateCartSimMutationVariables,
} from '../generated/operations';
import { DeliveryMethodName } from '../model/deliveryMethods';
import { storeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

export const UPDATE_CART_SIM_MUTATION = gql<UpdateCartSimMutation, UpdateCartSimMutationVariables>`
  mutation BatchUpdates(
    $cartId: String!
    $itemPath: String!
    $deliveryType: String!
    $characteristic: [TMF663CharacteristicInput!]!
  ) {
    updateCartItem(
      id: $cartId
      path: $itemPath
      cartItem: {
        atType: "CartItemExtended"
        productOffering: { atType: "ProductOfferingRef", id: "SIM128N1ON2V2LTE" }
        action: add
        characteristic: $characteristic
      }
    ) {
      ...cartFields
    }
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
  }
  ${CART_FIELDS}
`;

const characteristic = (name: string, value: string) => ({
  atType: 'Characteristic',
  name,
  value,
});

const physicalSim = [characteristic('simType', 'uSIM Trio')];

const eSim = (simType: string) => [
  characteristic('simType', simType),
  characteristic('deliveryMethod', 'QR code online'),
];

interface SimChoice {
  cartId: string;
  firstLevelProductId: string;
  secondLevelProductId: string;
  deliveryType: string;
}

/** Chooses between a SIM card and an eSIM by the way in which it is to come. */
export function useUpdateCartWithSimType(onSuccess?: () => void) {
  const isPinLess = useFeatureFlag(FeatureFlagEnum.EPC_9301_PIN_LESS_ESIM);
  return useCartMutation({
    mutationKey: 'updateCartEsim',
    failure: 'Update card eSIM Error',
    mutationFn: async ({
      cartId,
      firstLevelProductId,
      secondLevelProductId,
      deliveryType,
    }: SimChoice) => {
      const answer = await postQuery(UPDATE_CART_SIM_MUTATION, {
        cartId,
        itemPath: itemPath(firstLevelProductId, secondLevelProductId),
        deliveryType,
        characteristic:
          deliveryType === DeliveryMethodName.TAKEAWAY
            ? eSim(isPinLess ? 'PIN-less eSIM' : 'eSIM (virtual)')
            : physicalSim,
      });
      storeCart(cartId, answer.updateCartItem, answer.updateCartDeliveryInstructions);
      return answer;
    },
    onSuccess,
  });
}

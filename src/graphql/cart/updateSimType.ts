import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { gql } from '../client/operation';
import type {
  UpdateCartSimMutation,
  UpdateCartSimMutationVariables,
} from '../generated/operations';
import { DeliveryMethodName } from '../model/deliveryMethods';
import { changeCart } from './cart';
import { CART_FIELDS } from './cartFields';
import { itemPath } from './itemPath';
import { useCartMutation } from './useCartMutation';

export const UPDATE_CART_SIM_MUTATION = gql<UpdateCartSimMutation, UpdateCartSimMutationVariables>`
  mutation BatchUpdates(
    $cartId: String!
    $itemPath: String!
    $deliveryType: String!
    $sim: TMF663CartItemExtendedInput!
  ) {
    updateCartItem(id: $cartId, path: $itemPath, cartItem: $sim) {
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

const createSim = (
  characteristics: Record<string, string>,
): UpdateCartSimMutationVariables['sim'] => ({
  atType: 'CartItemExtended',
  productOffering: { atType: 'ProductOfferingRef', id: 'SIM128N1ON2V2LTE' },
  action: 'add',
  characteristic: Object.entries(characteristics).map(([name, value]) => ({
    atType: 'Characteristic',
    name,
    value,
  })),
});

const physicalSim = createSim({ simType: 'uSIM Trio' });
const eSim = (simType: string) => createSim({ simType, deliveryMethod: 'QR code online' });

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
    mutationFn: ({ cartId, firstLevelProductId, secondLevelProductId, deliveryType }: SimChoice) =>
      changeCart(cartId, UPDATE_CART_SIM_MUTATION, {
        cartId,
        itemPath: itemPath(firstLevelProductId, secondLevelProductId),
        deliveryType,
        sim:
          deliveryType === DeliveryMethodName.TAKEAWAY
            ? eSim(isPinLess ? 'PIN-less eSIM' : 'eSIM (virtual)')
            : physicalSim,
      }),
    onSuccess,
  });
}

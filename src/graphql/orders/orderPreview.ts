import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { PreviewOrderMutation, PreviewOrderMutationVariables } from '../generated/operations';
import { getProductCharacteristicByName } from '../model/characteristics';
import {
  findTariffPrice,
  getPriceValueFromTypeWithTax,
  getTariffPriceWithTax,
  roundedNumber,
} from '../model/offeringPrices';
import { PriceType } from '../model/productTypes';
import { ORDER_FIELDS } from './orderFields';

const PREVIEW_ORDER_MUTATION = gql<PreviewOrderMutation, PreviewOrderMutationVariables>`
  mutation GetPreviewProductOrder($billingAccountNumber: ID!, $cartId: ID!) {
    previewProductOrder(
      productOrderCreate: {
        atType: "ProductOrderExtended_CreatePreview"
        shoppingCart: { atType: "ShoppingCartRef", id: $cartId }
        relatedParty: [
          {
            id: $billingAccountNumber
            role: "billingAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
        ]
      }
    ) {
      characteristic {
        name
        valueType
        value
      }
      requestedStartDate
      ${ORDER_FIELDS}
    }
  }
`;

export enum CharacteristicPaymentTypes {
  REGISTRATION = 'registrationPayment',
  REMAINING = 'remainingCredit',
}

type Preview = PreviewOrderMutation['previewProductOrder'];

const getPrices = (order?: Preview) =>
  order?.productOrderItem?.[0]?.productOrderItem
    ?.filter(
      ({ action, productOffering }) => action === 'add' && productOffering?.productOfferingPrice,
    )
    .at(-1)?.productOffering?.productOfferingPrice;

export function productOrderPreviewMapper(order?: Preview) {
  const prices = getPrices(order);
  const regular = getPriceValueFromTypeWithTax(prices, PriceType.RECURRING);
  const credit = getProductCharacteristicByName(
    order?.characteristic,
    CharacteristicPaymentTypes.REMAINING,
  );
  return {
    currentPrice: getTariffPriceWithTax(prices),
    originalPrice: roundedNumber(regular?.price?.taxIncludedAmount?.value ?? 0),
    deliveryType: order?.deliveryInstruction?.type ?? undefined,
    /** Nothing where the operator names the credit and leaves it empty. */
    remaining: credit && !credit.value?.trim() ? undefined : Math.trunc(Number(credit?.value)) || 0,
  };
}

async function previewOrder(cartId: string, billingAccountNumber: string) {
  const answer = await postQuery(PREVIEW_ORDER_MUTATION, { cartId, billingAccountNumber });
  if (findTariffPrice(getPrices(answer.previewProductOrder)) === undefined) {
    throw new Error('The preview holds no price.');
  }
  return answer;
}

/**
 * What a cart would come to as an order. Not kept, since the cart may have changed.
 *
 * @param terms of the cart: another preview is made when they change
 */
export const useGetPreviewProductOrderQuery = (
  cartId: string,
  billingAccountNumber: string,
  terms = '',
) =>
  useServerQuery({
    queryKey: ['previewProductOrder', cartId, billingAccountNumber, terms],
    queryFn: () => previewOrder(cartId, billingAccountNumber),
    enabled: Boolean(cartId && billingAccountNumber),
    gcTime: 0,
  });

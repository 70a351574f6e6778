import { randomUuid } from '@/platform/randomUuid';
import { gql, type Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import type {
  CreateMigrationCartMutation,
  CreateMigrationCartMutationVariables,
  CreateTariffCartMutation,
  CreateTariffCartMutationVariables,
  CreateTvCartMutation,
  CreateTvCartMutationVariables,
} from '../generated/operations';
import { CART_QUERY_KEY, type Cart } from './cart';
import { validateCartError } from './cartError';
import { CART_FIELDS } from './cartFields';
import { useCartMutation } from './useCartMutation';

const SERVICE_NUMBER = gql`{ atType: "Characteristic", name: "serviceNumber", value: $serviceNumber }`;
const PLASTIC_SIM = gql`{ atType: "Characteristic", name: "simType", value: "uSIM Trio" }`;

const CREATE_TARIFF_CART_MUTATION = gql<
  CreateTariffCartMutation,
  CreateTariffCartMutationVariables
>`
  mutation CreateCart(
    $productID: String!
    $productName: String
    $productPrice: Float!
    $relatedParty: [TMF663RelatedPartyInput!]
    $serviceNumber: String
  ) {
    createCart(
      shoppingCartCreate: {
        atType: "ShoppingCartCreate"
        relatedParty: $relatedParty
        cartItem: [{
          atType: "CartItemExtended"
          action: add
          productOffering: { atType: "ProductOfferingRef", id: "PRGSMSUB" }
          characteristic: [${SERVICE_NUMBER}]
          cartItem: [
            {
              atType: "CartItem"
              action: add
              productOffering: { atType: "ProductOfferingRef", id: $productID, name: $productName }
              itemTotalPrice: [{
                atType: "CartPrice"
                priceType: "Recurring"
                recurringChargePeriod: "month"
                price: { atType: "Price", taxIncludedAmount: { value: $productPrice, unit: "CZK" } }
              }]
            }
            {
              atType: "CartItemExtended"
              action: add
              productOffering: { atType: "ProductOfferingRef", id: "SIM128N1ON2V2LTE" }
              characteristic: [${PLASTIC_SIM}]
            }
          ]
        }]
      }
    ) { ...cartFields }
  }
  ${CART_FIELDS}
`;

const CREATE_MIGRATION_CART_MUTATION = gql<
  CreateMigrationCartMutation,
  CreateMigrationCartMutationVariables
>`
  mutation CreateCart(
    $relatedParty: [TMF663RelatedPartyInput!]
    $rootId: String
    $productMigrationId: String
    $serviceNumber: String
    $productIdLvL1: String
    $productIdLvL2_1: String
    $productIdLvL2_2: String
    $productOfferingId: String
    $oldSelectedTariffId: String
  ) {
    createCart(
      shoppingCartCreate: {
        atType: "ShoppingCartCreate"
        relatedParty: $relatedParty
        cartItem: [{
          atType: "CartItemExtended"
          id: $productIdLvL1
          action: modify
          product: {
            id: $rootId
            productOffering: { atType: "ProductOfferingRef", id: "PRGSMSUB" }
            relatedParty: [
              { id: $serviceNumber, role: "subscriber", atType: "RelatedParty", atReferredType: "Product" }
            ]
          }
          characteristic: [${SERVICE_NUMBER}]
          cartItem: [
            {
              atType: "CartItem"
              id: $productIdLvL2_1
              action: delete
              product: {
                id: $productMigrationId
                productOffering: { atType: "ProductOfferingRef", id: $oldSelectedTariffId }
              }
              characteristic: [${PLASTIC_SIM}, ${SERVICE_NUMBER}]
            }
            {
              atType: "CartItem"
              id: $productIdLvL2_2
              action: add
              productOffering: { atType: "ProductOfferingRef", id: $productOfferingId }
              characteristic: [${PLASTIC_SIM}, ${SERVICE_NUMBER}]
            }
          ]
        }]
      }
    ) { ...cartFields }
  }
  ${CART_FIELDS}
`;

const CREATE_TV_CART_MUTATION = gql<CreateTvCartMutation, CreateTvCartMutationVariables>`
  mutation CreateCart($krtvID: String!, $relatedParty: [TMF663RelatedPartyInput!]) {
    createCart(
      shoppingCartCreate: {
        atType: "ShoppingCartCreate"
        relatedParty: $relatedParty
        cartItem: [
          {
            atType: "CartItemExtended"
            action: add
            productOffering: { atType: "ProductOfferingRef", id: "PRKRTV" }
            cartItem: [
              {
                atType: "CartItem"
                action: add
                productOffering: { atType: "ProductOfferingRef", id: $krtvID }
              }
            ]
          }
        ]
      }
    ) {
      ...cartFields
    }
  }
  ${CART_FIELDS}
`;

/** Gives the id of the new cart, which is then known without being asked for. */
async function create<Variables>(
  document: Operation<{ createCart: Cart | null }, Variables>,
  variables: Variables,
) {
  const { createCart: cart } = await postQuery(document, variables);
  validateCartError(cart);
  if (!cart?.id) throw new Error('The answer holds no cart.');
  queryClient.setQueryData([CART_QUERY_KEY, cart.id], { cart });
  return cart.id;
}

interface Buyer {
  baNumber: string;
  salesAgent?: string;
}

const getRelatedParty = ({ baNumber, salesAgent }: Buyer) => [
  { id: baNumber, role: 'billingAccount', atType: 'RelatedParty' },
  ...(salesAgent ? [{ id: salesAgent, role: 'salesAgent', atType: 'RelatedParty' }] : []),
];

const creation = { mutationKey: 'createCart', failure: 'createCart API Error' };

export const useCreateCart = () =>
  useCartMutation({
    ...creation,
    mutationFn: (request: Buyer & CreateTariffCartMutationVariables) =>
      create(CREATE_TARIFF_CART_MUTATION, { ...request, relatedParty: getRelatedParty(request) }),
  });

/** A cart that takes the tariff of a line away and gives it another. */
export const useCreateMigrationCart = () =>
  useCartMutation({
    ...creation,
    mutationFn: (request: Buyer & CreateMigrationCartMutationVariables) =>
      create(CREATE_MIGRATION_CART_MUTATION, {
        ...request,
        productIdLvL1: randomUuid(),
        productIdLvL2_1: randomUuid(),
        productIdLvL2_2: randomUuid(),
        relatedParty: getRelatedParty(request),
      }),
  });

export const useCreateKRTVCart = () =>
  useCartMutation({
    ...creation,
    failure: 'createKRTVCart API Error',
    mutationFn: (request: { baNumber: string; oaNumber: string; krtvID: string }) => {
      const atType = 'RelatedPartyWithContactInfoIndividual';
      return create(CREATE_TV_CART_MUTATION, {
        krtvID: request.krtvID,
        relatedParty: [
          { atType, id: request.baNumber, role: 'billingAccount' },
          { atType, id: request.oaNumber, role: 'owningAccount', atReferredType: 'Customer' },
        ],
      });
    },
  });

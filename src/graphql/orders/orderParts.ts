import { gql } from '../client/operation';

// Parts of the input of orders. A name with a dollar is a variable of the document around the part.

export const BILLING_ACCOUNT = gql`{
  id: $baNumber
  role: "billingAccount"
  atType: "RelatedParty"
  atReferredType: "BillingAccount"
}`;

/** The subscription that stays, and below which an item says what changes. */
export const KEPT_SUBSCRIPTION = gql`
  action: noChange
  atType: "ProductOrderItem"
  product: {
    id: $level1ProductInstanceID
    productOffering: { atType: "ProductOfferingRef", id: "PRGSMSUB" }
    relatedParty: [
      {
        id: $serviceNumber
        role: "subscriber"
        atType: "RelatedParty"
        atReferredType: "Product"
      }
    ]
  }
`;

export const DELETED_TARIFF = gql`
  action: delete
  atType: "ProductOrderItemExtended"
  product: {
    atType: "ProductRefOrValue"
    id: $deleteL2ProductId
    productOffering: { atType: "ProductOfferingRef", id: $deleteL2ProductOfferingId }
  }
`;

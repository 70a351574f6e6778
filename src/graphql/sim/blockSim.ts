import type { LineIds } from '@/core/session/line';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { logMutationError, useServerMutation } from '../client/useServerMutation';
import type {
  CreateServiceOrderMutation,
  CreateServiceOrderMutationVariables,
} from '../generated/operations';
import {
  invalidateServiceQualification,
  TMF645ServiceQualificationCategory,
  TMF645ServiceQualificationItemIdType,
} from '../orders/serviceQualification';
import type { TMF641ServiceStateType } from '../schema/enumerations';

const CREATE_SERVICE_ORDER_MUTATION = gql<
  CreateServiceOrderMutation,
  CreateServiceOrderMutationVariables
>`
  mutation CreateServiceOrder(
    $baNumber: String!
    $customerAccountNumber: String!
    $serviceNumber: String!
    $serviceOrderItemId: String!
    $category: String!
    $state: TMF641ServiceStateType
  ) {
    createServiceOrder(
      serviceOrderCreate: {
        atType: "ServiceOrder_Create"
        relatedParty: [
          {
            id: $baNumber
            role: "billingAccount"
            atType: "RelatedParty"
            atReferredType: "BillingAccount"
          }
          {
            id: $customerAccountNumber
            role: "owningAccount"
            atType: "RelatedParty"
            atReferredType: "CustomerAccount"
          }
          {
            id: $serviceNumber
            role: "subscriber"
            atType: "RelatedParty"
            atReferredType: "subscriber"
          }
        ]
        category: $category
        serviceOrderItem: [
          {
            id: $serviceOrderItemId
            action: modify
            service: { atType: "ServiceRefOrValue", id: $serviceOrderItemId, state: $state }
          }
        ]
      }
    ) {
      serviceOrderItem {
        id
      }
    }
  }
`;

/** @param state of the service that blocks a card: "active" does */
export const describeBlock = (line: LineIds, state: TMF641ServiceStateType) => ({
  serviceNumber: line.serviceNumber,
  baNumber: line.baNumber,
  customerAccountNumber: line.caNumber,
  category: TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND,
  serviceOrderItemId: TMF645ServiceQualificationItemIdType.SERVICE_SIM_SUSPEND_LOST_STOLEN,
  state,
});

/** Blocks a lost or stolen SIM card, or lets it in again. */
export const useCreateServiceOrderMutation = () =>
  useServerMutation(
    'blockSIM',
    (order: CreateServiceOrderMutationVariables) => postQuery(CREATE_SERVICE_ORDER_MUTATION, order),
    {
      onSuccess: (_, { serviceNumber }) =>
        void invalidateServiceQualification(serviceNumber, {
          searchCategory: TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND,
        }),
      onError: logMutationError('BlockSIM'),
    },
  );

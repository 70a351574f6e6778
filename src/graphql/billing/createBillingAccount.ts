import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import type {
  CreateBillingAccountMutation,
  CreateBillingAccountMutationVariables,
} from '../generated/operations';
import { AccountCharacteristicsName } from '../model/characteristics';

const CREATE_BILLING_ACCOUNT_MUTATION = gql<
  CreateBillingAccountMutation,
  CreateBillingAccountMutationVariables
>`
  mutation CreateBillingAccount($billingAccount: BillingAccountInput!) {
    createBillingAccountIdempotent(input: $billingAccount) {
      body {
        id
      }
    }
  }
`;

const billingAccount = {
  atType: 'BillingAccountCreateExtended',
  accountCharacteristics: [
    {
      atType: 'Characteristic',
      name: AccountCharacteristicsName.IS_DIGISUB,
      value: true,
      valueType: 'bool',
    },
  ],
};

/** Opens an account for digital subscriptions. Only the next login knows of it. */
export const useCreateBillingAccount = () =>
  useServerMutation<void, CreateBillingAccountMutation>('CreateBillingAccount', () =>
    postQuery(CREATE_BILLING_ACCOUNT_MUTATION, { billingAccount }),
  );

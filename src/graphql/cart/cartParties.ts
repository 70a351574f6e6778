import { gql, type Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { validateCartError, type CheckedCart } from './cartError';
import { useCartMutation } from './useCartMutation';

/** Who pays, as both changes of these people name them. */
export const PAYER = gql`{
  id: $billingAccountNumber
  role: "billingAccount"
  atType: "RelatedPartyWithContactInfoIndividual"
  atReferredType: "BillingAccount"
}`;

interface Answer {
  updateCartRelatedParty: CheckedCart;
}

/** Says whose cart it is and who pays. The cart as the app knows it stays as it was. */
export const useCartPartiesMutation = <Changed extends Answer, Variables>(
  mutationKey: string,
  document: Operation<Changed, Variables>,
  onSuccess?: () => void,
) =>
  useCartMutation({
    mutationKey,
    failure: 'update cart related instructions',
    mutationFn: async (parties: Variables) => {
      const answer = await postQuery(document, parties);
      validateCartError(answer.updateCartRelatedParty);
      return answer;
    },
    onSuccess,
  });

import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type {
  GetCartDocumentsQuery,
  GetCartDocumentsQueryVariables,
} from '../generated/operations';

const GET_CART_DOCUMENTS_QUERY = gql<GetCartDocumentsQuery, GetCartDocumentsQueryVariables>`
  query GetDocumentsForShoppingCart($cartId: String!, $billingAccountNumber: String!) {
    getDocumentsForShoppingCart(shoppingCartId: $cartId, billingAccountId: $billingAccountNumber) {
      documentType
      name
      attachment {
        attachmentType
        content
      }
    }
  }
`;

/** Made anew each time, since the cart may have changed. */
export const useDocumentCartQuery = (cartId: string, billingAccountNumber: string) =>
  useServerQuery({
    queryKey: ['getDocumentsForShoppingCart', cartId, billingAccountNumber],
    queryFn: () => postQuery(GET_CART_DOCUMENTS_QUERY, { cartId, billingAccountNumber }),
    enabled: Boolean(cartId),
    staleTime: 0,
    gcTime: 0,
  });

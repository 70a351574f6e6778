import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetBillSummaryQuery, GetBillSummaryQueryVariables } from '../generated/operations';

export const GET_BILL_SUMMARY_QUERY_KEY = 'getBillSummary';

export const GET_BILL_SUMMARY_QUERY = gql<GetBillSummaryQuery, GetBillSummaryQueryVariables>`
  query getCustomerBill(
    $billingAccountId: String!
    $billNo: String
    $fields: String
    $excludedFields: String
  ) {
    getBillSummary(
      query: {
        billingNo: $billNo
        relatedParty: [{ id: $billingAccountId, role: "billingAccount" }]
      }
      option: { fields: $fields, fieldsExcluded: $excludedFields }
    ) {
      id
      productRef {
        id
        name
      }
      billDocument {
        id
        name
      }
      discountAmount {
        value
        unit
      }
      totalAmount {
        value
        unit
      }
      relatedParty {
        id
        href
        name
        role
      }
      billSummaryItem {
        productRef {
          id
          name
          href
        }
        description
        totalAmount {
          value
        }
        billSummaryItemCategory {
          name
          value
        }
      }
    }
  }
`;

/** The items of one bill. */
export const useGetBillSummary = (
  billingAccountId: string,
  billNo: string,
  fields?: string,
  excludedFields?: string,
) =>
  useServerQuery({
    queryKey: [GET_BILL_SUMMARY_QUERY_KEY, billingAccountId, billNo, fields, excludedFields],
    queryFn: () =>
      postQuery(GET_BILL_SUMMARY_QUERY, { billingAccountId, billNo, fields, excludedFields }),
    enabled: Boolean(billNo),
  });

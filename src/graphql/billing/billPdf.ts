import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerQuery } from '../client/useServerQuery';
import type { GetBillPdfQuery, GetBillPdfQueryVariables } from '../generated/operations';

export const GET_BILL_PDF_QUERY_KEY = 'billPdf';

const GET_BILL_PDF_QUERY = gql<GetBillPdfQuery, GetBillPdfQueryVariables>`
  query GetPDF($billingAccountId: String!, $billNo: String!) {
    billPdf: getBillSummary(
      query: {
        relatedParty: [{ id: $billingAccountId, role: "billingAccount" }]
        billingNo: $billNo
      }
      option: { fields: "billDocument" }
    ) {
      billDocument {
        id
        name
        mimeType
        content
      }
    }
  }
`;

/** The documents of one bill, each with its bytes in base64. */
export const useGetBillPDF = (billingAccountId: string, billNo: string) =>
  useServerQuery({
    queryKey: [GET_BILL_PDF_QUERY_KEY, billingAccountId, billNo],
    queryFn: () => postQuery(GET_BILL_PDF_QUERY, { billingAccountId, billNo }),
    enabled: Boolean(billNo),
  });

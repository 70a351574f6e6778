/*
 * Holds the selection of bill fields as a fragment of text that queries splice in. It has no
 * braces or operation of its own, so it is valid only inside the selection of a bill. A field
 * added here is requested by every query that uses it.
 */
import { gql } from '../client/operation';

/**
 * The fields common to the references to other objects, such as accounts and payments. Where one
 * needs more, it is added beside the splice, as role is for relatedParty. The bill itself spells
 * its type fields without "at", so this list does not fit there.
 */
const REFERENCE = gql`
  id
  href
  name
  atBaseType
  atSchemaLocation
  atType
  atReferredType
`;

/** What both queries of bills ask for. */
export const BILL_FIELDS = gql`
  id
  href
  billDate
  billNo
  category
  lastUpdate
  nextBillDate
  paymentDueDate
  runType
  amountDue {
    unit
    value
  }
  appliedPayment {
    appliedAmount {
      unit
      value
    }
    payment {
      ${REFERENCE}
    }
    atBaseType
    atSchemaLocation
    atType
  }
  billDocument {
    id
    href
    attachmentType
    content
    description
    mimeType
    name
    url
    size {
      amount
      units
    }
    validFor {
      endDateTime
      startDateTime
    }
    atBaseType
    atSchemaLocation
    atType
    atReferredType
  }
  billingAccount {
    ${REFERENCE}
  }
  billingPeriod {
    endDateTime
    startDateTime
  }
  financialAccount {
    ${REFERENCE}
  }
  paymentMethod {
    ${REFERENCE}
  }
  relatedParty {
    ${REFERENCE}
    role
  }
  remainingAmount {
    unit
    value
  }
  state
  taxExcludedAmount {
    unit
    value
  }
  taxIncludedAmount {
    unit
    value
  }
  taxItem {
    taxCategory
    taxRate
    taxAmount {
      unit
      value
    }
    atBaseType
    atSchemaLocation
    atType
  }
  basetype
  schemalocation
  type
  billCycle {
    ${REFERENCE}
  }
`;

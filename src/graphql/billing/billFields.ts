import { gql } from '../client/operation';

/** What both queries of bills ask for. */
export const BILL_FIELDS = gql`
  fragment BillReference on Reference {
    id
    href
    name
    atBaseType
    atSchemaLocation
    atType
    atReferredType
  }

  fragment BillFields on TMF678CustomerBill {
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
        ...BillReference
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
      ...BillReference
    }
    billingPeriod {
      endDateTime
      startDateTime
    }
    financialAccount {
      ...BillReference
    }
    paymentMethod {
      ...BillReference
    }
    relatedParty {
      id
      href
      name
      atBaseType
      atSchemaLocation
      atType
      atReferredType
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
      atBaseType
      atReferredType
      atSchemaLocation
      atType
      href
      id
      name
    }
  }
`;

import { gql } from '../client/operation';

/** What both queries of payment instructions ask for. */
export const INSTRUCTION_FIELDS = gql`
  type
  version
  status
  created {
    value
  }
  lastModified {
    value
  }
  lastActivityDate {
    value
  }
  details {
    authorisedAmount {
      value
      currencyID
    }
  }
  roles {
    payer {
      billingAccount {
        id {
          value
        }
      }
    }
    receiver {
      billingAccount {
        id {
          value
        }
      }
      serviceIdentifier {
        value
      }
    }
  }
  parts {
    schedule {
      status
      fromDate {
        date
      }
      toDate {
        date
      }
      recurrence {
        frequency {
          value
        }
        runLimit {
          value
        }
      }
      nextRunDate {
        date
      }
    }
  }
`;

// Written by "npm run types" from the schema of the operator.

import type * as Types from './schema';

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> =
  T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Both members are required and may not be null. A bill read through `GetBillsQuery` can have a
 * null `billNo`, so the caller has to rule that out before it can ask for the document. `Exact`
 * copies the members one to one, optional marks included. It adds no check of its own: the
 * compiler refuses unknown members in an object literal, but not in an object that was built
 * earlier.
 */
export type GetBillPdfQueryVariables = Exact<{
  billingAccountId: string;
  billNo: string;
}>;

/**
 * An answer type lists what the operation selects, not all that the schema offers. To get a
 * further field, change the operation and run `npm run types`, since an edit made here by hand is
 * gone after the next run. The types vanish when the code is compiled, so nothing compares a real
 * answer with them.
 */
export type GetBillPdfQuery = {
  billPdf: {
    /**
     * Nothing to show can come in three ways: `billPdf` is null, the list is null, or the list is
     * empty. The members are not marked nullable, which fits `serializer.parse`, where null
     * members of a list are dropped. A list sent as [null, document] arrives with length 1, and
     * the document is then at index 0.
     */
    billDocument: Array<{
      id: string | null;
      name: string | null;
      mimeType: string | null;
      /**
       * JSON has no binary type, so the contents travel as text, whatever `mimeType` says. They
       * may be null beside a filled `id` and `name`. A listed document is therefore no promise
       * that there is something to open.
       */
      content: string | null;
    }> | null;
  } | null;
};

/**
 * A member that is undefined and one that is null are sent differently. `JSON.stringify` leaves
 * the undefined one out, so the variable counts as not given and a default of the operation would
 * apply, while null is sent as null. The one thing a caller cannot leave out is
 * `billingAccountId`.
 */
export type GetBillSummaryQueryVariables = Exact<{
  billingAccountId: string;
  billNo?: string | null | undefined;
  fields?: string | null | undefined;
  excludedFields?: string | null | undefined;
}>;

/**
 * The documents in a summary have an `id` and a `name` but no contents. They can be listed from
 * this answer, while showing one takes `GetBillPdfQuery`, which also needs the bill number.
 */
export type GetBillSummaryQuery = {
  getBillSummary: {
    id: string | null;
    productRef: { id: string | null; name: string | null } | null;
    billDocument: Array<{ id: string | null; name: string | null }> | null;
    /**
     * `value` and `unit` can be null independently of each other. An amount that is not known is
     * not zero, but JavaScript computes null + 5 as 5. A type assertion that silences the compiler
     * here would turn an unknown discount into none at all.
     */
    discountAmount: { value: number | null; unit: string | null } | null;
    totalAmount: { value: number | null; unit: string | null } | null;
    relatedParty: Array<{
      id: string | null;
      href: string | null;
      name: string | null;
      role: string | null;
    }> | null;
    /**
     * The amount of an item has no unit, unlike the total and the discount of the summary. Code
     * that prints an item has to get the unit from one of those, and they can be null themselves.
     */
    billSummaryItem: Array<{
      description: string | null;
      productRef: { id: string | null; name: string | null; href: string | null } | null;
      totalAmount: { value: number | null } | null;
      /**
       * Pairs of name and value, a pattern that returns in the characteristics of accounts, carts
       * and products. Find a pair by its name and not by its place in the list, and expect that
       * none matches.
       */
      billSummaryItemCategory: Array<{ name: string | null; value: string | null }> | null;
    }> | null;
  } | null;
};

/**
 * The filter is one input object declared in `./schema`. Which of its members may be left out is
 * decided there, so this type alone does not tell whether a query is complete.
 */
export type GetBillingAccountQueryVariables = Exact<{
  query: Types.TMF666BillingAccountQueryInput;
}>;

/**
 * Of the account's own members `id` is the one that cannot be null. Once `billingAccount` itself
 * has been checked, the id can go straight into variables such as `billingAccountId`, while the
 * ids of nested objects still need their own check.
 */
export type GetBillingAccountQuery = {
  billingAccount: {
    id: string;
    state: string | null;
    name: string | null;
    accountType: string | null;
    /**
     * The other account is given by its id alone. Its name or state has to be read with a query of
     * its own, and the id is reached past three possible nulls: the list, `account` and `id`.
     */
    accountRelationship: Array<{
      relationshipType: string | null;
      account: { id: string | null } | null;
    }> | null;
    billStructure: {
      cycleSpecification: { billingPeriod: string | null } | null;
      format: { id: string | null; name: string | null } | null;
      presentationMedia: Array<{ name: string | null }> | null;
    } | null;
    contact: Array<{
      contactName: string | null;
      partyRoleType: string | null;
      contactType: string | null;
      /**
       * A union told apart by `__typename`: after a comparison with one of the four names the
       * compiler offers the fields of that kind. Two kinds have no fields besides the name, yet
       * they take up places in the list. One e-mail address and one `AddressContactMedium` give
       * length 2 with a single entry to show, so filter before counting.
       */
      contactMedium: Array<
        | { __typename: 'AddressContactMedium' }
        | {
            __typename: 'EmailContactMedium';
            emailAddress: string | null;
            /**
             * Three states are possible: true, false and not told, the last one through a null
             * `characteristic` or a null `verified`. A test with `!` lumps the last two together,
             * so compare with false where it matters that the address is known to be unverified.
             */
            characteristic: { verified: boolean | null } | null;
          }
        | {
            __typename: 'GeographicAddressContactMedium';
            city: string | null;
            streetName: string | null;
          }
        | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
      > | null;
    }> | null;
    defaultPaymentMethod: { id: string | null } | null;
    relatedParty: Array<{ id: string | null; role: string | null }> | null;
    financialAccount: { id: string | null; name: string | null } | null;
    financialPlan: Array<{
      id: string | null;
      name: string | null;
      description: string | null;
    }> | null;
    accountCharacteristics: Array<{ name: string | null; value: string | null }> | null;
  } | null;
};

/**
 * The input type differs from that of `GetBillingAccountQuery` by one letter, Accounts against
 * Account. They are two types of the schema, so a filter object written for one call should be
 * checked again before it is used for the other.
 */
export type GetBillingAccountsQueryVariables = Exact<{
  query: Types.TMF666BillingAccountsQueryInput;
}>;

/**
 * An account in this list is not a smaller or larger version of the one in
 * `GetBillingAccountQuery`. It has `description`, `validFor` and value types, but no contacts, no
 * financial account and no bill format. Neither can stand in for the other, so the two need
 * separate cache entries.
 */
export type GetBillingAccountsQuery = {
  billingAccounts: Array<{
    id: string;
    accountType: string | null;
    name: string | null;
    state: string | null;
    description: string | null;
    atType: string | null;
    billStructure: {
      /**
       * The same path leads to other contents than in `GetBillingAccountQuery`: there it ends in
       * `billingPeriod`, a text, and here in a pair of times. Code that shows the cycle has to
       * know which query its account came from.
       */
      cycleSpecification: {
        validFor: { startDateTime: string | null; endDateTime: string | null } | null;
      } | null;
    } | null;
    defaultPaymentMethod: { id: string | null; atType: string | null } | null;
    financialPlan: Array<{
      id: string | null;
      name: string | null;
      description: string | null;
    }> | null;
    relatedParty: Array<{ id: string | null; role: string | null; name: string | null }> | null;
    /**
     * Either end may be null by itself, so a period can be open on one side. Both ends are text,
     * since JSON has no type for dates. Parse them before comparing: as text, 10:30+02:00 sorts
     * after 09:00Z, although it is half an hour earlier.
     */
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    accountCharacteristics: Array<{
      name: string | null;
      /**
       * The value is text whatever `valueType` says. The text 'false' is truthy and '10' sorts
       * before '9', so convert a value before testing or ordering by it.
       */
      value: string | null;
      valueType: string | null;
      atType: string | null;
    }> | null;
    /**
     * Tells the kind of relation and how long it holds, but not which account is at the other end.
     * For that `GetBillingAccountQuery` has `account.id`.
     */
    accountRelationship: Array<{
      relationshipType: string | null;
      validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    }> | null;
  }> | null;
};

/**
 * GraphQL turns a single value given for a list into a list of one, hence the choice: 'A1' and
 * ['A1'] ask for the same bills. In a query key they are hashed differently and would make two
 * cache entries, so keep to one form.
 */
export type GetBillsQueryVariables = Exact<{
  billingAccountIds?: Array<string> | string | null | undefined;
}>;

/**
 * A bill here has all that a bill of `GetCustomerBillsQuery` has, and `customerBillCharacteristic`
 * on top. Types are compared by structure, so it fits wherever the other is expected, but not the
 * other way round. The keys differ as well: `customerBill` here and `customerBills` there, both of
 * them lists.
 */
export type GetBillsQuery = {
  customerBill: Array<{
    id: string | null;
    href: string | null;
    billDate: string | null;
    billNo: string | null;
    category: string | null;
    lastUpdate: string | null;
    nextBillDate: string | null;
    paymentDueDate: string | null;
    runType: string | null;
    /**
     * The compiler knows the values that the schema had when the types were written. A value added
     * by the server later still arrives, since nothing filters it out. A `switch` over the state
     * therefore needs a default branch.
     */
    state: Types.TMF678StateValue | null;
    basetype: string | null;
    schemalocation: string | null;
    /**
     * On the bill itself these fields are spelled `type`, `basetype` and `schemalocation`, while
     * its parts have `atType`, `atBaseType` and `atSchemaLocation`. A helper that looks for
     * `atType` finds it on the parts and not on the bill.
     */
    type: string | null;
    amountDue: { value: number | null; unit: string | null } | null;
    /**
     * The amount belongs to the pairing of payment and bill and stands beside `payment`, which is
     * a reference without any amount. To learn how much was set against the bill, add up
     * `appliedAmount.value`: entries of 20 and 15 make 35.
     */
    appliedPayment: Array<{
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      appliedAmount: { value: number | null; unit: string | null } | null;
      payment: {
        id: string | null;
        href: string | null;
        name: string | null;
        atBaseType: string | null;
        atSchemaLocation: string | null;
        atType: string | null;
        atReferredType: string | null;
      } | null;
    }> | null;
    /**
     * A document may bring its `content`, a `url` or neither, since both are nullable.
     * `GetBillPdfQuery` returns documents by bill number and is the other way to the contents.
     */
    billDocument: Array<{
      id: string | null;
      href: string | null;
      attachmentType: string | null;
      content: string | null;
      description: string | null;
      mimeType: string | null;
      name: string | null;
      url: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
      /**
       * Sizes have `amount` and `units`, money has `value` and `unit`. The two look alike but are
       * not interchangeable, and a formatter for one finds no matching field in the other.
       */
      size: { amount: number | null; units: string | null } | null;
      validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    }> | null;
    /**
     * A reference with an id, a link and a name, not the account with its state and contacts.
     * `financialAccount`, `paymentMethod` and `billCycle` have exactly the same members, so the
     * compiler accepts any of them in place of another and does not notice a mix-up.
     */
    billingAccount: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    /**
     * A pair of times here, whereas `billingPeriod` in `GetBillingAccountQuery` is one text. The
     * shared name is no sign of a shared format.
     */
    billingPeriod: { startDateTime: string | null; endDateTime: string | null } | null;
    financialAccount: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    paymentMethod: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    relatedParty: Array<{
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
      role: string | null;
    }> | null;
    /**
     * A null amount or a null `value` means that nothing was told. It must not be read as a
     * remainder of zero, or an unknown bill would be shown as paid.
     */
    remainingAmount: { value: number | null; unit: string | null } | null;
    taxExcludedAmount: { value: number | null; unit: string | null } | null;
    taxIncludedAmount: { value: number | null; unit: string | null } | null;
    taxItem: Array<{
      taxCategory: string | null;
      taxRate: number | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      taxAmount: { value: number | null; unit: string | null } | null;
    }> | null;
    billCycle: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    customerBillCharacteristic: Array<{ name: string | null; value: string | null }> | null;
  }> | null;
};

export type CreateBillingAccountMutationVariables = Exact<{
  billingAccount: Types.BillingAccountInput;
}>;

/**
 * The new id lies two levels down, and each level may be null even though the call itself has
 * resolved. Check for the id before going on to a step that needs it.
 */
export type CreateBillingAccountMutation = {
  createBillingAccountIdempotent: { body: { id: string | null } | null } | null;
};

/**
 * The optional variable is called `option` here, while other queries in these types, such as
 * `GetCaBaProductsQueryVariables`, have `options`. GraphQL matches variables by their exact name,
 * so a value under the wrong one does not reach the operation.
 */
export type GetCustomerBillsQueryVariables = Exact<{
  query: Types.TMF678CustomerBillQueryInput;
  option?: Types.TMF678CustomerBillQueryOptionsInput | null | undefined;
}>;

/**
 * Of the two bill types this is the narrower one. A function meant for the bills of both queries
 * should take a member of `customerBills` as its parameter, because it then accepts a member of
 * `GetBillsQuery` too.
 */
export type GetCustomerBillsQuery = {
  customerBills: Array<{
    id: string | null;
    href: string | null;
    billDate: string | null;
    billNo: string | null;
    category: string | null;
    lastUpdate: string | null;
    nextBillDate: string | null;
    paymentDueDate: string | null;
    runType: string | null;
    state: Types.TMF678StateValue | null;
    basetype: string | null;
    schemalocation: string | null;
    type: string | null;
    amountDue: { value: number | null; unit: string | null } | null;
    appliedPayment: Array<{
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      appliedAmount: { value: number | null; unit: string | null } | null;
      payment: {
        id: string | null;
        href: string | null;
        name: string | null;
        atBaseType: string | null;
        atSchemaLocation: string | null;
        atType: string | null;
        atReferredType: string | null;
      } | null;
    }> | null;
    billDocument: Array<{
      id: string | null;
      href: string | null;
      attachmentType: string | null;
      content: string | null;
      description: string | null;
      mimeType: string | null;
      name: string | null;
      url: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
      size: { amount: number | null; units: string | null } | null;
      validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    }> | null;
    billingAccount: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    billingPeriod: { startDateTime: string | null; endDateTime: string | null } | null;
    financialAccount: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    paymentMethod: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
    relatedParty: Array<{
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
      role: string | null;
    }> | null;
    remainingAmount: { value: number | null; unit: string | null } | null;
    /**
     * The totals with and without tax and the single taxes are given side by side, each with its
     * own unit. Each can be null while the others are filled, so the presence of one says nothing
     * about the rest.
     */
    taxExcludedAmount: { value: number | null; unit: string | null } | null;
    taxIncludedAmount: { value: number | null; unit: string | null } | null;
    taxItem: Array<{
      taxCategory: string | null;
      taxRate: number | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      taxAmount: { value: number | null; unit: string | null } | null;
    }> | null;
    billCycle: {
      id: string | null;
      href: string | null;
      name: string | null;
      atBaseType: string | null;
      atSchemaLocation: string | null;
      atType: string | null;
      atReferredType: string | null;
    } | null;
  }> | null;
};

/**
 * The filter is passed as `input` here, not as `query` like in
 * `GetSubscriberUsageConsumptionQueryVariables`. The two also have different input types, so
 * neither the name nor the object can be carried over.
 */
export type GetUsageQueryVariables = Exact<{
  input: Types.TMF635UsageQueryInput;
}>;

/**
 * A usage can have several rated parts, each with an amount of its own. Its cost is the sum over
 * `ratedProductUsage`: parts of 1.5 and 0.5 make 2, whereas reading the first alone would give
 * 1.5. Add up only amounts of the same `unit`.
 */
export type GetUsageQuery = {
  usages: Array<{
    description: string | null;
    ratedProductUsage: Array<{
      taxRate: number | null;
      productRef: {
        id: string | null;
        atType: string | null;
        atReferredType: string | null;
      } | null;
      taxIncludedRatingAmount: {
        unit: string | null;
        value: number | null;
        atType: string | null;
      } | null;
    }> | null;
    relatedParty: Array<{ id: string | null; role: string | null; atType: string | null }> | null;
    category: Array<{
      id: string | null;
      name: string | null;
      value: string | null;
      atType: string | null;
    }> | null;
  }> | null;
};

/**
 * Three texts with the same type, so the compiler cannot notice when `path` and `id` get each
 * other's value. None of the cart answers has a field called `path`, so the caller has to put it
 * together itself.
 */
export type AddSimMutationVariables = Exact<{
  cartId: string;
  path: string;
  id: string;
}>;

/**
 * The answer holds the whole cart in the shape of `cartFields`, not just the part that was added.
 * It can take the place of the cart held before without another read, provided that `addToCart` is
 * not null.
 */
export type AddSimMutation = {
  addToCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    /**
     * One object, next to a list of what is available. The two share nothing but `type`, so that
     * is what a comparison goes by. Address and recipient exist for the selected instruction
     * alone.
     */
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        /**
         * The address is a member of a list and not the place itself. The list may be null or
         * empty, and with an empty one `place[0]` is undefined, which the compiler points out only
         * under its stricter setting for index access.
         */
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      /**
       * A single party here, while `relatedParty` of the cart itself is a list. Null is one of the
       * three members of this union, so rule it out before reading `__typename`. Names are there
       * after narrowing to `RelatedPartyWithContactInfoIndividual`.
       */
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    /**
     * Items nest two levels deep, and the levels differ. An outer item has `product`, but its
     * `itemTotalPrice` names just the kind and the period of a price. The amounts are on the inner
     * items. Two inner prices of 10 and 5 do not appear as 15 anywhere, so a total has to be added
     * up from within.
     */
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          /**
           * An alteration is a percentage without an amount. What it is worth in money has to be
           * worked out from `taxIncludedAmount` beside it. The type does not tell whether that
           * amount already includes the alteration, so settle this before computing anything.
           */
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    /**
     * Pick a party by its `role` and not by its position. The role exists on one member of the
     * union alone, so narrow by `__typename` first. Plain `RelatedParty` entries stay in the list
     * without anything else to read.
     */
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          /**
           * Two of the four kinds have contents here, addresses and phone numbers. The other two
           * are named by `__typename` alone, so an e-mail address cannot be learned from a cart,
           * even when there is an entry for one.
           */
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    /**
     * Codes without any wording, in lists within a list. The length of the outer list is not the
     * number of errors: two entries with one and zero codes make one error. An entry whose
     * `errorItems` is null has none to report either.
     */
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

export type GetCartQueryVariables = Exact<{
  cartId: string;
}>;

/**
 * `cart` is one cart or null here, while in `GetCartsQuery` the same key holds a list. The two
 * answers must not share a cache entry, since `cart.id` is undefined on a list and the types would
 * not notice at run time.
 */
export type GetCartQuery = {
  cart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      /**
       * Inner items have no `product` and no items of their own, and a third level is not asked
       * for. If the server nested deeper, nothing of it would show up here.
       */
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * `cartId` is required even though the answer is a list, so this cannot be used to look for carts
 * by their parties alone. `relatedParty` may be left out, given as one party or given as several.
 */
export type GetCartsQueryVariables = Exact<{
  cartId: string;
  relatedParty?:
    Array<Types.TMF663RelatedPartyInput> | Types.TMF663RelatedPartyInput | null | undefined;
}>;

/**
 * Each member has the shape of `cartFields`, so whatever shows the cart of `GetCartQuery` can show
 * these too. Null and an empty list both leave the caller without a cart and are best treated
 * alike.
 */
export type GetCartsQuery = {
  cart: Array<{
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    /**
     * A null end is not an end that has passed. `new Date(null)` is the zero point of the clock,
     * so passing the value on unchecked makes a cart look long expired.
     */
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  }> | null;
};

/**
 * Besides the cart the number of the billing account has to be known. It is not a named field of
 * the cart, so the caller must bring it along from where the account was chosen.
 */
export type GetCartDocumentsQueryVariables = Exact<{
  cartId: string;
  billingAccountNumber: string;
}>;

/**
 * The contents are one level below the document, in `attachment`, and a document can have several
 * of them. There is no `mimeType` as with the documents of a bill, so `attachmentType` is what a
 * viewer has to go by.
 */
export type GetCartDocumentsQuery = {
  getDocumentsForShoppingCart: Array<{
    documentType: string | null;
    name: string | null;
    attachment: Array<{ attachmentType: string | null; content: string | null }> | null;
  }> | null;
};

/**
 * The cart answers repeat this shape in full instead of naming it. Since TypeScript compares
 * structures, a cart from `GetCartQuery` or `RemoveFromCartMutation` can still be passed wherever
 * `cartFields` is asked for, which makes it the type for shared helpers.
 * `UpdateCartRelatedPartyMutation` and `UpdateCartResidenceMutation` return less and do not fit.
 */
export type cartFields = {
  id: string | null;
  availableDeliveryInstruction: Array<{ type: string | null }> | null;
  selectedDeliveryInstruction: {
    type: string | null;
    geographicSite: {
      name: string | null;
      description: string | null;
      place: Array<{
        streetNr: string | null;
        city: string | null;
        streetName: string | null;
        streetNrLast: string | null;
        postcode: string | null;
      }> | null;
    } | null;
    relatedParty:
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          familyName: string | null;
          givenName: string | null;
          fullName: string | null;
        }
      | null;
  } | null;
  cartItem: Array<{
    atType: string | null;
    id: string | null;
    action: Types.TMF663CartItemActionType | null;
    productOffering: { id: string | null; atType: string | null; name: string | null } | null;
    product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
    itemTotalPrice: Array<{
      atType: string | null;
      priceType: string | null;
      recurringChargePeriod: string | null;
    }> | null;
    characteristic: Array<{
      atType: string | null;
      name: string | null;
      value: string | null;
    }> | null;
    /**
     * The inner items need a type of their own, `cartItem` of `cartFields['cartItem']`, because
     * they lack `product`. A helper that treats both levels alike can rely on the fields they
     * share: ids, action, offering and characteristics, but not on amounts.
     */
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
        price: {
          atType: string | null;
          taxIncludedAmount: { value: number | null; unit: string | null } | null;
        } | null;
        priceAlteration: Array<{
          name: string | null;
          description: string | null;
          price: { percentage: number | null } | null;
        }> | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
    }> | null;
  }> | null;
  relatedParty: Array<
    | { __typename: 'RelatedParty' }
    | {
        __typename: 'RelatedPartyWithContactInfoIndividual';
        id: string | null;
        role: string | null;
        atType: string | null;
        contact: Array<
          | {
              __typename: 'AddressContactMedium';
              place: Array<{
                city: string | null;
                country: string | null;
                postcode: string | null;
                streetName: string | null;
                streetNr: string | null;
                streetNrLast: string | null;
                note: Array<{ text: string | null }> | null;
              }> | null;
            }
          | { __typename: 'EmailContactMedium' }
          | { __typename: 'GeographicAddressContactMedium' }
          | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
        > | null;
      }
  > | null;
  validFor: { startDateTime: string | null; endDateTime: string | null } | null;
  qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
};

/**
 * The price is a required number and goes along without a unit. Name and service number may be
 * missing. Mind the spelling `productID`: names of GraphQL variables are case-sensitive, and other
 * calls have `productOfferingId` or `productOfferingID`.
 */
export type CreateTariffCartMutationVariables = Exact<{
  productID: string;
  productName?: string | null | undefined;
  productPrice: number;
  relatedParty?:
    Array<Types.TMF663RelatedPartyInput> | Types.TMF663RelatedPartyInput | null | undefined;
  serviceNumber?: string | null | undefined;
}>;

/**
 * The id of the new cart is nullable, but the calls that follow, such as `AddSimMutation` or
 * `UpdateCartSimMutation`, require it as a string. Check it once here, before the chain goes on,
 * and not in each later step.
 */
export type CreateTariffCartMutation = {
  createCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * Each member is optional, so even an empty object compiles. The compiler cannot point out a
 * forgotten value, and the caller has to make sure that all the server needs for a migration is
 * there.
 */
export type CreateMigrationCartMutationVariables = Exact<{
  relatedParty?:
    Array<Types.TMF663RelatedPartyInput> | Types.TMF663RelatedPartyInput | null | undefined;
  rootId?: string | null | undefined;
  productMigrationId?: string | null | undefined;
  serviceNumber?: string | null | undefined;
  productIdLvL1?: string | null | undefined;
  /**
   * Two separate slots and not a list, so a third product of this level has no place. A slot left
   * undefined disappears from the request, whereas null is sent as a value.
   */
  productIdLvL2_1?: string | null | undefined;
  productIdLvL2_2?: string | null | undefined;
  productOfferingId?: string | null | undefined;
  oldSelectedTariffId?: string | null | undefined;
}>;

/**
 * Answers under `createCart` in the same shape as the tariff and the TV cart. Nothing at the top
 * of the answer tells which of the three calls has made the cart, so a caller that needs to know
 * must remember it.
 */
export type CreateMigrationCartMutation = {
  createCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * `krtvID` has to be given, while the parties may be left out. A single party needs no brackets,
 * since GraphQL makes a list of one out of it.
 */
export type CreateTvCartMutationVariables = Exact<{
  krtvID: string;
  relatedParty?:
    Array<Types.TMF663RelatedPartyInput> | Types.TMF663RelatedPartyInput | null | undefined;
}>;

/**
 * Null under `createCart` leaves no cart to go on with, even when the call has not rejected. As
 * the shape equals that of `CreateTariffCartMutation`, one check can serve both.
 */
export type CreateTvCartMutation = {
  createCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * The cart is called `cartID` here and in `RemoveFromCartMutationVariables`, `cartId` in
 * `AddSimMutationVariables` and plain `id` in `UpdateWholeCartItemMutationVariables`. One object
 * of variables cannot serve them all, so each call needs its own mapping.
 */
export type AddPromotionMutationVariables = Exact<{
  cartID: string;
  promotionID: string;
}>;

/**
 * Shares the root field `addToCart` with `AddSimMutation`, and the shape as well. Code that takes
 * the cart out of the answer works for both.
 */
export type AddPromotionMutation = {
  addToCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      /**
       * Promotions are listed by id on the product of an outer item. Their names and conditions
       * are not part of a cart and have to come from somewhere else.
       */
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * What goes is named by its `path` and not by the id of an item. The path has to fit the cart as
 * it is on the server, so a path worked out from an older copy may point to something else after
 * another change.
 */
export type RemoveFromCartMutationVariables = Exact<{
  cartID: string;
  path: string;
}>;

/**
 * What is left of the cart. After the last item has gone the type allows both an empty `cartItem`
 * and a null one, so test for both when deciding whether the cart is empty.
 */
export type RemoveFromCartMutation = {
  removeFromCart: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * Takes the item as one input object, where `UpdateCartTariffMutationVariables` has single values.
 * `id` is that of the cart and not of the item, which is named by `path`.
 */
export type UpdateWholeCartItemMutationVariables = Exact<{
  id: string;
  path: string;
  cartItem: Types.TMF663CartItemExtendedInput;
}>;

/**
 * `updateCartItem` is also the root field of the SIM, eSIM and tariff changes, with the same
 * shape. A cart can be taken out of any of these answers by the same code.
 */
export type UpdateWholeCartItemMutation = {
  updateCartItem: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * All twelve values are required, `streetNrLast` among them. A cart returns the parts of an
 * address as nullable texts, so copying an address from a cart into these variables needs a
 * decision for each part that may be null.
 */
export type UpdateCartDeliveryMutationVariables = Exact<{
  cartId: string;
  city: string;
  postcode: string;
  streetName: string;
  streetNr: string;
  deliveryType: string;
  familyName: string;
  givenName: string;
  streetNrLast: string;
  phone: string;
  baNumber: string;
  owningAccountId: string;
}>;

/**
 * One request with two root fields. GraphQL runs those of a mutation one after another and answers
 * each on its own, so the delivery may be stored while the second part comes back null. A caller
 * that looks at one of them alone can miss a half-finished change.
 */
export type UpdateCartDeliveryMutation = {
  updateCartDeliveryInstructions: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
  /**
   * The second whole cart in the same answer. It is produced after the delivery step, so where the
   * two differ this is the later state and the one to keep.
   */
  updateCartRelatedParty: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * Two account numbers, both plain texts. If they are swapped the compiler says nothing, so take
 * care where the values are filled in. All four members are required, the phone number too.
 */
export type UpdateCartRelatedPartyMutationVariables = Exact<{
  cartId: string;
  customerAccountNumber: string;
  billingAccountNumber: string;
  phone: string;
}>;

/**
 * Returns only the id, the parties and the error codes of the cart. Stored in place of a full cart
 * it would wipe out the items and the delivery. Merge it into the cart that is held, and let its
 * `relatedParty` and `qualificationData` replace the old ones.
 */
export type UpdateCartRelatedPartyMutation = {
  updateCartRelatedParty: {
    id: string | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          /**
           * Addresses come without their `place` here, in contrast to the parties of `cartFields`.
           * Even a careful merge into a held cart loses the street and the city, so read the cart
           * again if they are needed afterwards.
           */
          contact: Array<
            | { __typename: 'AddressContactMedium' }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * The variables of `UpdateCartRelatedPartyMutation` with an address added. Here the `country` is
 * required, while the delivery address of `UpdateCartDeliveryMutationVariables` has none.
 */
export type UpdateCartResidenceMutationVariables = Exact<{
  cartId: string;
  customerAccountNumber: string;
  billingAccountNumber: string;
  phone: string;
  city: string;
  country: string;
  postcode: string;
  streetName: string;
  streetNr: string;
  streetNrLast: string;
}>;

/**
 * Uses the same root field as `UpdateCartRelatedPartyMutation`, but asks for the full address. Its
 * parties have the shape of those in `cartFields` and can replace them without loss. Items and
 * delivery are still absent, so it is no whole cart.
 */
export type UpdateCartResidenceMutation = {
  updateCartRelatedParty: {
    id: string | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * The SIM, eSIM and PIN-less eSIM changes take the same three variables and return the same
 * shapes. What sets them apart is in the operations and not in the types, so calling the wrong one
 * compiles and has to be ruled out where the choice is made.
 */
export type UpdateCartSimMutationVariables = Exact<{
  cartId: string;
  itemPath: string;
  deliveryType: string;
}>;

/**
 * Changes the item and the delivery in one request, in this order. Either part can be null by
 * itself, and a null second part does not undo the first.
 */
export type UpdateCartSimMutation = {
  updateCartItem: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
  /**
   * The cart after both steps, provided that it is not null. The cart under `updateCartItem` was
   * answered before the delivery was set and may still show the former instruction.
   */
  updateCartDeliveryInstructions: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * `deliveryType` is free text here. It can be checked against `type` in
 * `availableDeliveryInstruction` of the cart, since the compiler does not catch a misspelled one.
 */
export type UpdateCartEsimMutationVariables = Exact<{
  cartId: string;
  itemPath: string;
  deliveryType: string;
}>;

/**
 * As with the plain SIM there are two carts in one answer. Neither has a mark of its own that
 * tells it from the other, so whoever passes one on should do so by the name of its root field.
 */
export type UpdateCartEsimMutation = {
  updateCartItem: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
  /**
   * To get the latest cart that has come, prefer this one and fall back on the other:
   * `updateCartDeliveryInstructions ?? updateCartItem`. With the operands swapped, the older state
   * would win whenever both are there.
   */
  updateCartDeliveryInstructions: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * `itemPath` names the item to change, as `path` does in `RemoveFromCartMutationVariables`. The
 * different name matters, because a value given as `path` would not be matched with this variable.
 */
export type UpdateCartPinLessEsimMutationVariables = Exact<{
  cartId: string;
  itemPath: string;
  deliveryType: string;
}>;

/**
 * Equal in structure to `UpdateCartSimMutation` and `UpdateCartEsimMutation`. A function that
 * chooses among the three can thus have one return type, and its callers need not know which was
 * sent.
 */
export type UpdateCartPinLessEsimMutation = {
  updateCartItem: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
  updateCartDeliveryInstructions: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

/**
 * Product and price are passed separately, and nothing ties them together. Take both from the same
 * offering, or the cart is asked to hold one tariff at the price of another.
 */
export type UpdateCartTariffMutationVariables = Exact<{
  cartId: string;
  itemPath: string;
  productID: string;
  productPrice: number;
}>;

/**
 * Unlike the SIM changes this has a single root field and so a single cart. Code that looks for
 * `updateCartDeliveryInstructions` finds nothing here and must fall back on `updateCartItem`.
 */
export type UpdateCartTariffMutation = {
  updateCartItem: {
    id: string | null;
    availableDeliveryInstruction: Array<{ type: string | null }> | null;
    selectedDeliveryInstruction: {
      type: string | null;
      geographicSite: {
        name: string | null;
        description: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
      } | null;
      relatedParty:
        | { __typename: 'RelatedParty' }
        | {
            __typename: 'RelatedPartyWithContactInfoIndividual';
            familyName: string | null;
            givenName: string | null;
            fullName: string | null;
          }
        | null;
    } | null;
    cartItem: Array<{
      atType: string | null;
      id: string | null;
      action: Types.TMF663CartItemActionType | null;
      productOffering: { id: string | null; atType: string | null; name: string | null } | null;
      product: { id: string | null; promotion: Array<{ id: string | null }> | null } | null;
      itemTotalPrice: Array<{
        atType: string | null;
        priceType: string | null;
        recurringChargePeriod: string | null;
      }> | null;
      characteristic: Array<{
        atType: string | null;
        name: string | null;
        value: string | null;
      }> | null;
      cartItem: Array<{
        atType: string | null;
        id: string | null;
        action: Types.TMF663CartItemActionType | null;
        productOffering: { id: string | null; atType: string | null; name: string | null } | null;
        itemTotalPrice: Array<{
          atType: string | null;
          priceType: string | null;
          recurringChargePeriod: string | null;
          price: {
            atType: string | null;
            taxIncludedAmount: { value: number | null; unit: string | null } | null;
          } | null;
          priceAlteration: Array<{
            name: string | null;
            description: string | null;
            price: { percentage: number | null } | null;
          }> | null;
        }> | null;
        characteristic: Array<{
          atType: string | null;
          name: string | null;
          value: string | null;
        }> | null;
      }> | null;
    }> | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          contact: Array<
            | {
                __typename: 'AddressContactMedium';
                place: Array<{
                  city: string | null;
                  country: string | null;
                  postcode: string | null;
                  streetName: string | null;
                  streetNr: string | null;
                  streetNrLast: string | null;
                  note: Array<{ text: string | null }> | null;
                }> | null;
              }
            | { __typename: 'EmailContactMedium' }
            | { __typename: 'GeographicAddressContactMedium' }
            | { __typename: 'PhoneNumberContactMedium'; phoneNumber: string | null }
          > | null;
        }
    > | null;
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    qualificationData: Array<{ errorItems: Array<{ code: string | null }> | null }> | null;
  } | null;
};

export type GetMarketplaceProductOfferingsQueryVariables = Exact<{
  query: Types.TMF620MPProductOfferingQueryInput;
  options?: Types.TMF620MPProductOfferingQueryOptionsInput | null | undefined;
}>;

/**
 * Characteristics and terms occur on two levels, on the offering and again on each of its prices.
 * A lookup by name has to say which level it means, since the same name may be present on both.
 */
export type GetMarketplaceProductOfferingsQuery = {
  getMarketplaceProductOfferings: Array<{
    id: string | null;
    href: string | null;
    isBundle: boolean | null;
    description: string | null;
    lastUpdate: string | null;
    name: string | null;
    atType: string | null;
    attachment: Array<{
      attachmentType: string | null;
      description: string | null;
      mimeType: string | null;
      name: string | null;
      url: string | null;
      atType: string | null;
    }> | null;
    category: Array<{ name: string | null }> | null;
    channel: Array<{ id: string | null; name: string | null }> | null;
    /**
     * A characteristic holds a list of values and not a single one. Taking the first is right just
     * where one value is expected, and the list may be empty or null.
     */
    prodSpecCharValueUse: Array<{
      description: string | null;
      name: string | null;
      productSpecCharacteristicValue: Array<{ value: string | null }> | null;
    }> | null;
    productOfferingPrice: Array<{
      id: string | null;
      href: string | null;
      recurringChargePeriodType: string | null;
      /**
       * A list of prices, each with its own type, value and unit, and with no word on tax. In
       * `GetProductOfferingQualificationQuery` the `price` is one object with `taxIncludedAmount`.
       * Code for one shape does not work on the other.
       */
      price: Array<{ priceType: string | null; unit: string | null; value: number | null }> | null;
      prodSpecCharValueUse: Array<{
        description: string | null;
        name: string | null;
        productSpecCharacteristicValue: Array<{ value: string | null }> | null;
      }> | null;
      /**
       * How long a term lasts is given as a number and its unit. 24 months and 2 years are the
       * same length though 24 is greater than 2, so convert before comparing or sorting.
       */
      productOfferingTerm: Array<{
        name: string | null;
        description: string | null;
        atType: string | null;
        duration: { amount: number | null; units: string | null } | null;
      }> | null;
    }> | null;
    /**
     * Related offerings are given by id, name and kind of relation alone. For their prices, look
     * the id up among the offerings that have been read, and expect that it may not be there.
     */
    productOfferingRelationship: Array<{
      id: string | null;
      name: string | null;
      relationshipType: string | null;
    }> | null;
    productOfferingTerm: Array<{
      name: string | null;
      description: string | null;
      atType: string | null;
      duration: { amount: number | null; units: string | null } | null;
    }> | null;
    relatedParty: Array<{
      id: string | null;
      href: string | null;
      name: string | null;
      role: string | null;
    }> | null;
  }> | null;
};

export type GetMessagesQueryVariables = Exact<{
  subscriberId: string;
}>;

/**
 * `id` cannot be null and can be passed on as `messageId` without a check. There is no field of
 * its own for a title or for whether the message was read. Such details would have to be found by
 * name in `recommendationCharacteristic`.
 */
export type GetMessagesQuery = {
  messages: Array<{
    id: string;
    name: string | null;
    recommendationCharacteristic: Array<{ name: string | null; value: string | null }> | null;
    attachment: Array<{ content: string | null; mimeType: string | null }> | null;
  }> | null;
};

/**
 * The message alone is not enough: the subscriber for whom it was read has to be named as well.
 * Keep the `subscriberId` of `GetMessagesQueryVariables` together with the messages for this.
 */
export type SetMessageReadMutationVariables = Exact<{
  subscriberId: string;
  messageId: string;
}>;

/**
 * The call can resolve with `success` false or null. `setAtOperator` takes a `send` that resolves
 * as accepted, so a sender made from this mutation has to throw unless `success` is true.
 * Otherwise a refusal would pass as done and the operator would not be asked what it holds.
 */
export type SetMessageReadMutation = { partyInteraction: { success: boolean | null } | null };

export type GetProductOfferingQualificationQueryVariables = Exact<{
  productOfferingQualificationCreate: Types.TMF679ProductOfferingQualification_CreateInput;
}>;

/**
 * The outer items and the items within them each have a result and reasons of their own. The types
 * allow a refused item inside an accepted one, so check both levels before offering anything.
 */
export type GetProductOfferingQualificationQuery = {
  productOfferingQualificationItems: {
    productOfferingQualificationItem: Array<{
      id: string | null;
      action: Types.TMF679ProductActionType | null;
      /**
       * Plain text and not an enum, unlike `action` above it. A comparison with a misspelled
       * result compiles and is simply false each time.
       */
      qualificationItemResult: string | null;
      eligibilityUnavailabilityReason: Array<{ code: string | null; label: string | null }> | null;
      productOfferingQualificationItem: Array<{
        id: string | null;
        action: Types.TMF679ProductActionType | null;
        qualificationItemResult: string | null;
        eligibilityUnavailabilityReason: Array<{
          code: string | null;
          label: string | null;
        }> | null;
        /**
         * An offering can be reached in two ways: through `product`, where just its id is given,
         * and through `productOffering` below, which has the prices. Each may be null, so having
         * one is no sign of having the other.
         */
        product: { id: string | null; productOffering: { id: string | null } | null } | null;
        qualificationItemRelationship: Array<{
          id: string | null;
          relationshipType: string | null;
        }> | null;
        productOffering: {
          id: string | null;
          name: string | null;
          prodSpecCharValueUse: Array<{
            id: string | null;
            productSpecCharacteristicValue: Array<{ value: string | null }> | null;
          }> | null;
          productOfferingPrice: Array<{
            priceType: string | null;
            /**
             * A reduction with a length: `applicationDuration` says for how long it applies, in an
             * amount and its units. A percentage shown without it could suggest that it lasts. If
             * the duration is null, nothing is said about an end.
             */
            priceAlteration: Array<{
              id: string | null;
              name: string | null;
              priceType: string | null;
              recurringChargePeriod: string | null;
              price: { percentage: number | null } | null;
              applicationDuration: { amount: number | null; units: string | null } | null;
            }> | null;
            price: {
              taxIncludedAmount: { value: number | null; unit: string | null } | null;
            } | null;
          }> | null;
        } | null;
      }> | null;
    }> | null;
  } | null;
};

/**
 * The caller builds the complete order as an input object. Calls such as
 * `ChangeProductMutationVariables` take just the ids, so more of the responsibility for a
 * consistent order lies with the caller here.
 */
export type OrderAddOnMutationVariables = Exact<{
  productOrderCreate: Types.TMF622ProductOrderExtended_CreateInput;
}>;

/**
 * An id shows that there is an order and not that it has been carried out. `state` tells how far
 * it has come, and `requestedStartDate` may still lie ahead.
 */
export type OrderAddOnMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
    /**
     * References to payments, with a link that may be null. Neither a null list nor an empty one
     * proves by itself that the order costs nothing.
     */
    payment: Array<{ id: string | null; href: string | null; atType: string | null }> | null;
  } | null;
};

/**
 * `status` is free text, although `state` in the answer is an enum. The compiler accepts any
 * spelling, so a typo shows itself by the orders that come back and not by an error in the code.
 */
export type GetBillingAccountOrdersQueryVariables = Exact<{
  billingAccountId: string;
  status?: Array<string> | string | null | undefined;
}>;

export type GetBillingAccountOrdersQuery = {
  productOrder: Array<{
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    substate: string | null;
    atType: string | null;
    requestedStartDate: string | null;
    category: Array<{ name: string | null }> | null;
    productOrderItem: Array<{
      product: {
        /**
         * The reverse of the cart types: here the plain `RelatedParty` has the id and the role,
         * and `RelatedPartyWithContactInfoIndividual` has nothing but its name. A helper that was
         * written for the parties of a cart would skip the very entries that matter.
         */
        relatedParty: Array<
          | {
              __typename: 'RelatedParty';
              id: string | null;
              role: string | null;
              atType: string | null;
            }
          | { __typename: 'RelatedPartyWithContactInfoIndividual' }
        > | null;
      } | null;
      productOrderItem: Array<{
        action: Types.TMF622OrderItemActionType | null;
        productOffering: {
          name: string | null;
          atType: string | null;
          /**
           * An offering can come with several prices, told apart by `priceType` and `lastUpdate`.
           * Pick by these and not by position. The amounts have no unit here.
           */
          productOfferingPrice: Array<{
            lastUpdate: string | null;
            priceType: string | null;
            price: { taxIncludedAmount: { value: number | null } | null } | null;
          }> | null;
          prodSpecCharValueUse: Array<{
            id: string | null;
            productSpecCharacteristicValue: Array<{
              atType: string | null;
              value: string | null;
            }> | null;
          }> | null;
        } | null;
      }> | null;
    }> | null;
  }> | null;
};

/**
 * Each value may be a string or a number, as GraphQL accepts both for an ID. Strings are the
 * better choice. As a number 00123 becomes 123, and beyond 9007199254740991 the last digits are no
 * longer exact, so another account or product could be named.
 */
export type CancelSubscriptionMutationVariables = Exact<{
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  deleteL2ProductId: string | number;
  deleteL2ProductOfferingId: string | number;
}>;

/**
 * The id of the order itself is not asked for. What identifies it is in `externalIdentifier`, a
 * list in which the right entry is found by `externalIdentifierType`.
 */
export type CancelSubscriptionMutation = {
  createProductOrder: {
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
    externalIdentifier: Array<{ id: string | null; externalIdentifierType: string | null }> | null;
  } | null;
};

/**
 * Names the offering and the product instance, but nothing under `deleteL2ProductId` as
 * `CancelSubscriptionMutationVariables` does. The two calls cannot share their variables. The
 * offering is spelled `productOfferingID` here.
 */
export type CancelTvSubscriptionMutationVariables = Exact<{
  baNumber: string | number;
  serviceNumber: string | number;
  productOfferingID: string | number;
  level1ProductInstanceID: string | number;
}>;

/**
 * Far more detailed than the answer of `CancelSubscriptionMutation` and close to that of
 * `PreviewOrderMutation`. In contrast to the preview it has the parties, but no
 * `requestedStartDate` and no characteristics of the order as a whole.
 */
export type CancelTvSubscriptionMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    atType: string | null;
    category: Array<{ name: string | null }> | null;
    channel: Array<{ id: string | null; atType: string | null }> | null;
    payment: Array<{ id: string | null; href: string | null; atType: string | null }> | null;
    productOrderItem: Array<{
      id: string | null;
      action: Types.TMF622OrderItemActionType | null;
      atType: string | null;
      productOffering: { id: string | null; atType: string | null } | null;
      productOrderItem: Array<{
        id: string | null;
        action: Types.TMF622OrderItemActionType | null;
        atType: string | null;
        /**
         * The amount is one level deeper than in a cart: between the total price and its `price`
         * there is `productOfferingPrice`. Code that reads the inner items of a cart finds no
         * `price` at this place.
         */
        itemTotalPrice: Array<{
          atType: string | null;
          productOfferingPrice: {
            id: string | null;
            name: string | null;
            atType: string | null;
            description: string | null;
            priceType: string | null;
            recurringChargePeriod: string | null;
            /**
             * The length belongs to `recurringChargePeriod` beside it. The same amount with the
             * same period but with the lengths 1 and 12 stands for two different rhythms of
             * payment, so do not show the period alone.
             */
            recurringChargePeriodLength: number | null;
            price: {
              atType: string | null;
              taxIncludedAmount: { value: number | null; unit: string | null } | null;
            } | null;
          } | null;
        }> | null;
        productOffering: {
          id: string | null;
          name: string | null;
          atType: string | null;
          description: string | null;
          prodSpecCharValueUse: Array<{
            name: string | null;
            atType: string | null;
            productSpecCharacteristicValue: Array<{
              value: string | null;
              valueType: string | null;
              atType: string | null;
            }> | null;
          }> | null;
          /**
           * The prices of the offering itself, with the same members as the one under
           * `itemTotalPrice`. Both describe what the item costs in their own way, so adding them
           * together would count it twice.
           */
          productOfferingPrice: Array<{
            id: string | null;
            name: string | null;
            atType: string | null;
            description: string | null;
            priceType: string | null;
            recurringChargePeriod: string | null;
            recurringChargePeriodLength: number | null;
            price: {
              atType: string | null;
              taxIncludedAmount: { value: number | null; unit: string | null } | null;
            } | null;
          }> | null;
        } | null;
      }> | null;
      characteristic: Array<{
        name: string | null;
        value: string | null;
        valueType: string | null;
        atType: string | null;
      }> | null;
    }> | null;
    deliveryInstruction: {
      atType: string | null;
      reservationId: string | null;
      type: string | null;
      geographicSite: {
        id: string | null;
        atType: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
        relatedParty:
          | { __typename: 'RelatedParty' }
          | {
              __typename: 'RelatedPartyWithContactInfoIndividual';
              familyName: string | null;
              givenName: string | null;
            }
          | null;
      } | null;
    } | null;
    relatedParty: Array<
      | { __typename: 'RelatedParty' }
      | {
          __typename: 'RelatedPartyWithContactInfoIndividual';
          id: string | null;
          role: string | null;
          atType: string | null;
          atReferredType: string | null;
          /**
           * Without `__typename` the kind of a contact is not told. For a contact of another kind
           * the object is empty, yet the compiler gives `phoneNumber` the type string or null,
           * while it is undefined when the code runs. A check with `=== null` misses that, whereas
           * `== null` covers both.
           */
          contact: Array<{ phoneNumber: string | null } | Record<PropertyKey, never>> | null;
        }
    > | null;
  } | null;
};

export type OrderCartMutationVariables = Exact<{
  productOrderCreate: Types.TMF622ProductOrderExtended_CreateInput;
}>;

/**
 * Tells neither the start nor the items of the order, in contrast to `OrderAddOnMutation`, which
 * has `requestedStartDate`. What is to be shown about the contents must come from the cart or from
 * the preview.
 */
export type OrderCartMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    payment: Array<{ id: string | null; href: string | null; atType: string | null }> | null;
  } | null;
};

/**
 * The same input type as in `OrderCartMutationVariables`, but the variable is called
 * `createProductOrder` and not `productOrderCreate`. Swapping the two names leaves a required
 * variable without a value.
 */
export type OrderTvCartMutationVariables = Exact<{
  createProductOrder: Types.TMF622ProductOrderExtended_CreateInput;
}>;

export type OrderTvCartMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    payment: Array<{ id: string | null; href: string | null; atType: string | null }> | null;
  } | null;
};

/**
 * Names the new offering together with the product and the offering that go. All six are required,
 * so a product cannot be added with this call unless another is replaced by it.
 */
export type ChangeProductMutationVariables = Exact<{
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  newProductOfferingId: string | number;
  deleteL2ProductOfferingId: string | number;
  deleteL2ProductId: string | number;
}>;

/**
 * No id comes back, so the order cannot be followed from this answer. It would have to be found
 * again among the orders of the account, for which `GetBillingAccountOrdersQuery` gives ids.
 */
export type ChangeProductMutation = {
  createProductOrder: {
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
  } | null;
};

export type GetFreePortingDatesQueryVariables = Exact<{
  serviceNumber: string;
  code: string;
}>;

/**
 * Each slot is given by its end alone, so the start cannot be shown or checked. Read an empty list
 * together with `status`, which tells the state of the search: no slots yet and no slots at all
 * would otherwise look the same.
 */
export type GetFreePortingDatesQuery = {
  freePortingDates: {
    status: Types.TMF646SearchTimeSlotStateType | null;
    availableTimeSlot: Array<{ validFor: { endDateTime: string | null } | null }> | null;
  } | null;
};

export type PreviewOrderMutationVariables = Exact<{
  billingAccountNumber: string | number;
  cartId: string | number;
}>;

/**
 * Comes under `previewProductOrder`, although it has `id`, `state` and `payment` just like an
 * order that was placed. The root key is what tells them apart, so do not pass the inner object on
 * as if an order existed.
 */
export type PreviewOrderMutation = {
  previewProductOrder: {
    requestedStartDate: string | null;
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    atType: string | null;
    /**
     * Characteristics of the order as a whole. Those of a single item are further down, on the
     * outer items. A name looked up in one list may well be in the other.
     */
    characteristic: Array<{
      name: string | null;
      valueType: string | null;
      value: string | null;
    }> | null;
    category: Array<{ name: string | null }> | null;
    channel: Array<{ id: string | null; atType: string | null }> | null;
    payment: Array<{ id: string | null; href: string | null; atType: string | null }> | null;
    productOrderItem: Array<{
      id: string | null;
      action: Types.TMF622OrderItemActionType | null;
      atType: string | null;
      productOffering: { id: string | null; atType: string | null } | null;
      /**
       * The priced positions are on this inner level, as in a cart. The outer items have an
       * action, a reference to the offering and characteristics, but no amounts.
       */
      productOrderItem: Array<{
        id: string | null;
        action: Types.TMF622OrderItemActionType | null;
        atType: string | null;
        itemTotalPrice: Array<{
          atType: string | null;
          productOfferingPrice: {
            id: string | null;
            name: string | null;
            atType: string | null;
            description: string | null;
            priceType: string | null;
            recurringChargePeriod: string | null;
            recurringChargePeriodLength: number | null;
            price: {
              atType: string | null;
              taxIncludedAmount: { value: number | null; unit: string | null } | null;
            } | null;
          } | null;
        }> | null;
        productOffering: {
          id: string | null;
          name: string | null;
          atType: string | null;
          description: string | null;
          prodSpecCharValueUse: Array<{
            name: string | null;
            atType: string | null;
            productSpecCharacteristicValue: Array<{
              value: string | null;
              valueType: string | null;
              atType: string | null;
            }> | null;
          }> | null;
          productOfferingPrice: Array<{
            id: string | null;
            name: string | null;
            atType: string | null;
            description: string | null;
            priceType: string | null;
            recurringChargePeriod: string | null;
            recurringChargePeriodLength: number | null;
            price: {
              atType: string | null;
              taxIncludedAmount: { value: number | null; unit: string | null } | null;
            } | null;
          }> | null;
        } | null;
      }> | null;
      characteristic: Array<{
        name: string | null;
        value: string | null;
        valueType: string | null;
        atType: string | null;
      }> | null;
    }> | null;
    deliveryInstruction: {
      atType: string | null;
      reservationId: string | null;
      type: string | null;
      geographicSite: {
        id: string | null;
        atType: string | null;
        place: Array<{
          streetNr: string | null;
          city: string | null;
          streetName: string | null;
          streetNrLast: string | null;
          postcode: string | null;
        }> | null;
        /**
         * The recipient is given by name alone. A phone number, which
         * `CancelTvSubscriptionMutation` has among its parties, is not part of the preview.
         */
        relatedParty:
          | { __typename: 'RelatedParty' }
          | {
              __typename: 'RelatedPartyWithContactInfoIndividual';
              familyName: string | null;
              givenName: string | null;
            }
          | null;
      } | null;
    } | null;
  } | null;
};

export type OrderTracesQueryVariables = Exact<{
  billingAccountId: string;
}>;

/**
 * A small cut of what `GetBillingAccountOrdersQuery` reads, under the same key `productOrder`. The
 * offering is given by id without name or price. Under a shared query key a screen could find the
 * smaller objects and show blanks, so each needs its own.
 */
export type OrderTracesQuery = {
  productOrder: Array<{
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
    category: Array<{ name: string | null }> | null;
    productOrderItem: Array<{
      product: {
        /**
         * Entries of another kind arrive as empty objects and still count towards the length.
         * `role` is undefined on them, so a search by role passes over them, while reading the
         * first entry may hit one.
         */
        relatedParty: Array<
          { id: string | null; role: string | null } | Record<PropertyKey, never>
        > | null;
      } | null;
      productOrderItem: Array<{
        action: Types.TMF622OrderItemActionType | null;
        productOffering: { id: string | null } | null;
      }> | null;
    }> | null;
  }> | null;
};

/**
 * Only adds an offering: nothing to be deleted is named, in contrast to
 * `ChangeProductMutationVariables`. The product instance says where it is added.
 */
export type RenewSubscriptionMutationVariables = Exact<{
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  addProductOfferingId: string | number;
}>;

/**
 * Besides `state` there is `substate`, a plain text that the compiler does not check. The payment
 * has no `atType` here, so this list does not fit where the one of `OrderCartMutation` is
 * expected.
 */
export type RenewSubscriptionMutation = {
  createProductOrder: {
    state: Types.TMF622ProductOrderStateType | null;
    substate: string | null;
    payment: Array<{ id: string | null; href: string | null }> | null;
  } | null;
};

export type GetServiceQualificationQueryVariables = Exact<{
  serviceNumber: string;
  searchCategory: string;
  searchServiceId?: string | null | undefined;
}>;

/**
 * `searchCriteria` repeats what was searched for, and what was found is under
 * `serviceQualificationItem`. Both have a `service` with an id and a name, so take care to read
 * the right one: the first can be filled although nothing was found.
 */
export type GetServiceQualificationQuery = {
  serviceQualification: {
    effectiveQualificationDate: string | null;
    id: string | null;
    instantSyncQualification: boolean | null;
    queryServiceQualificationDate: string | null;
    relatedParty: Array<{ id: string | null; role: string | null; atType: string | null }> | null;
    searchCriteria: {
      atType: string | null;
      category: { name: string | null; atType: string | null } | null;
      service: { id: string | null; name: string | null } | null;
    } | null;
    serviceQualificationItem: Array<{
      id: string | null;
      expectedActivationDate: string | null;
      atType: string | null;
      service: {
        id: string | null;
        category: string | null;
        description: string | null;
        name: string | null;
        startMode: string | null;
        state: Types.TMF645ServiceStateType | null;
        atType: string | null;
        /**
         * Details of a service are in two places: grouped by feature here, and directly on the
         * service in `serviceCharacteristic`. The entries have the same members, so one lookup
         * function serves both, but it must be given the right list.
         */
        feature: Array<{
          id: string | null;
          name: string | null;
          atType: string | null;
          featureCharacteristic: Array<{
            id: string | null;
            name: string | null;
            valueType: string | null;
            value: string | null;
            atType: string | null;
          }> | null;
        }> | null;
        serviceCharacteristic: Array<{
          id: string | null;
          name: string | null;
          valueType: string | null;
          value: string | null;
          atType: string | null;
        }> | null;
        serviceSpecification: {
          id: string | null;
          name: string | null;
          version: string | null;
          atType: string | null;
        } | null;
      } | null;
    }> | null;
  } | null;
};

/**
 * Asks by service number, whereas `GetBillingAccountOrdersQueryVariables` asks by account.
 * `status` may be one text or several, and leaving it out sets no condition.
 */
export type GetSubscriberOrdersQueryVariables = Exact<{
  serviceNumber: string;
  status?: Array<string> | string | null | undefined;
}>;

/**
 * The orders have no id here. A list on screen needs another key, and the same order cannot be
 * matched safely with one from `GetBillingAccountOrdersQuery`. Characteristics are found on the
 * products of the inner items alone.
 */
export type GetSubscriberOrdersQuery = {
  subscriberOrders: Array<{
    state: Types.TMF622ProductOrderStateType | null;
    orderDate: string | null;
    requestedStartDate: string | null;
    category: Array<{ name: string | null }> | null;
    productOrderItem: Array<{
      productOrderItem: Array<{
        product: {
          productCharacteristic: Array<{ name: string | null; value: string | null }> | null;
        } | null;
      }> | null;
    }> | null;
  }> | null;
};

/**
 * Has exactly the five members of `CancelSubscriptionMutationVariables`. An object built for one
 * call fits the other, so nothing but the choice of the operation decides between suspending and
 * cancelling.
 */
export type SuspendProductMutationVariables = Exact<{
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  deleteL2ProductId: string | number;
  deleteL2ProductOfferingId: string | number;
}>;

/**
 * A resolved call tells that the order was answered, and `state` tells what became of it. Both it
 * and the start are nullable, so the answer alone may not be enough to show the product as
 * suspended.
 */
export type SuspendProductMutation = {
  createProductOrder: {
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
  } | null;
};

/**
 * This type and its answer lack the word Query in their names, which their neighbours have. Keep
 * that in mind when searching for them or when deriving one name from another.
 */
export type GetServicesProblemVariables = Exact<{
  query: Types.ServiceProblemsQueryInput;
  options?: Types.TMF656ServiceProblemsQueryOptionsInput | null | undefined;
}>;

export type GetServicesProblem = {
  outages: Array<{
    id: string | null;
    status: Types.TMF656ServiceProblemStateType | null;
    creationDate: string | null;
    /**
     * A bare number: the type does not say whether a low or a high one is the more urgent. Null
     * needs its own place in the order, since JavaScript would sort it like 0.
     */
    priority: number | null;
    originatingSystem: string | null;
    reason: string | null;
    impact: string | null;
    /**
     * An end that is null leaves the period open, so such a problem must not be filtered out as
     * over. Test for null before parsing.
     */
    validFor: { startDateTime: string | null; endDateTime: string | null } | null;
    characteristic: Array<{ id: string | null; value: string | null; name: string | null }> | null;
  }> | null;
};

export type GetAccountInstructionsQueryVariables = Exact<{
  billingAccountId: string;
}>;

/**
 * Most plain values are wrapped in an object here, and `id` is even a list of such objects. The id
 * of an instruction is read as `id?.[0]?.value`, and comparing `id` itself with a text is never
 * true.
 */
export type GetAccountInstructionsQuery = {
  paymentInstruction: Array<{
    type: string | null;
    version: string | null;
    status: string | null;
    id: Array<{ value: string | null }> | null;
    created: { value: string | null } | null;
    lastModified: { value: string | null } | null;
    lastActivityDate: { value: string | null } | null;
    details: {
      /**
       * The amount is text here, not a number as in bills and payments, and its currency is
       * `currencyID` and not `unit`. With texts '10' + '5' gives '105', so convert before adding.
       */
      authorisedAmount: { value: string | null; currencyID: string | null } | null;
    } | null;
    roles: {
      payer: { billingAccount: { id: Array<{ value: string | null }> | null } | null } | null;
      receiver: {
        billingAccount: { id: Array<{ value: string | null }> | null } | null;
        serviceIdentifier: { value: string | null } | null;
      } | null;
    } | null;
    parts: {
      /**
       * The schedule has a `status` of its own besides that of the instruction. Both have to be
       * looked at, since one does not follow from the other in the type. Its days are wrapped as
       * `date`, while the times above are wrapped as `value`.
       */
      schedule: {
        status: string | null;
        fromDate: { date: string | null } | null;
        toDate: { date: string | null } | null;
        recurrence: {
          frequency: { value: string | null } | null;
          runLimit: { value: string | null } | null;
        } | null;
        nextRunDate: { date: string | null } | null;
      } | null;
    } | null;
  }> | null;
};

export type GetBankCardQueryVariables = Exact<{
  billingAccountId: string;
}>;

export type GetBankCardQuery = {
  /**
   * Entries of another kind come as empty objects. No `__typename` is asked for, so test whether
   * `cardNumber` is present. Counting the list as it is would count the empty entries as cards.
   */
  bankCard: Array<
    | { brand: string | null; cardNumber: string | null; expirationDate: string | null }
    | Record<PropertyKey, never>
  > | null;
};

export type EstablishPaymentMutationVariables = Exact<{
  paymentVBOInput: Types.PaymentJSPaymentVBOInput;
}>;

/**
 * Says that a payment was set up and not that it was paid, since no status is asked for.
 * `redirectionURL` may be null, and then there is nowhere to send the user. The list in `id` can
 * hold several ids, told apart by `schemeID`.
 */
export type EstablishPaymentMutation = {
  establishPayment: {
    id: Array<{ value: string | null; schemeID: string | null }> | null;
    details: { redirectionURL: string | null } | null;
  } | null;
};

/**
 * The instruction is the single variable, so what is changed about it is fixed in the operation.
 * The id is the text inside the wrapped `id` of an instruction, and that one is nullable.
 */
export type PatchPaymentInstructionMutationVariables = Exact<{
  paymentInstrId: string;
}>;

/**
 * The `status` after the change is not part of the answer. To show it, the instructions have to be
 * read again, for instance through `GetAccountInstructionsQuery`.
 */
export type PatchPaymentInstructionMutation = {
  patchPaymentInstruction: {
    type: string | null;
    version: string | null;
    id: Array<{ value: string | null }> | null;
  } | null;
};

export type GetPaymentInstructionQryVariables = Exact<{
  billingAccountId: string;
  serviceNumber: string;
}>;

/**
 * Narrower in its question than `GetAccountInstructionsQuery`, as it asks for one service number,
 * and richer in its answer by `schemeID` and `validityPeriod`. A member of this list fits where
 * the other is expected, but not the reverse.
 */
export type GetPaymentInstructionQry = {
  paymentInstruction: Array<{
    type: string | null;
    version: string | null;
    status: string | null;
    id: Array<{ value: string | null; schemeID: string | null }> | null;
    created: { value: string | null } | null;
    lastModified: { value: string | null } | null;
    lastActivityDate: { value: string | null } | null;
    details: {
      authorisedAmount: { value: string | null; currencyID: string | null } | null;
    } | null;
    roles: {
      payer: { billingAccount: { id: Array<{ value: string | null }> | null } | null } | null;
      receiver: {
        billingAccount: { id: Array<{ value: string | null }> | null } | null;
        serviceIdentifier: { value: string | null } | null;
      } | null;
    } | null;
    parts: {
      schedule: {
        status: string | null;
        fromDate: { date: string | null } | null;
        toDate: { date: string | null } | null;
        recurrence: {
          frequency: { value: string | null } | null;
          runLimit: { value: string | null } | null;
        } | null;
        nextRunDate: { date: string | null } | null;
      } | null;
    } | null;
    /**
     * Two periods are given: this one for the instruction and another under `parts.schedule`. Each
     * of them has a `fromDate` and a `toDate`, so name in the code which one is meant.
     */
    validityPeriod: {
      toDate: { date: string | null } | null;
      fromDate: { date: string | null } | null;
    } | null;
  }> | null;
};

export type GetPaymentMethodsQueryVariables = Exact<{
  billingAccountId: string;
}>;

/**
 * The same fields as in `GetBankCardQuery`, under `paymentMethods`. Methods that are not covered
 * by these fields are empty objects, so an entry without a `cardNumber` is not necessarily a card
 * with missing data.
 */
export type GetPaymentMethodsQuery = {
  paymentMethods: Array<
    | { brand: string | null; cardNumber: string | null; expirationDate: string | null }
    | Record<PropertyKey, never>
  > | null;
};

export type GetPaymentsQueryVariables = Exact<{
  billingAccountId: string;
  status?: Array<string> | string | null | undefined;
}>;

/**
 * Here the amount is a number with a `unit`, unlike the text in the payment instructions. `status`
 * is plain text and `account` is given by id alone.
 */
export type GetPaymentsQuery = {
  payments: Array<{
    id: string | null;
    name: string | null;
    paymentDate: string | null;
    status: string | null;
    account: { id: string | null } | null;
    amount: { value: number | null; unit: string | null } | null;
    paymentMethod: { name: string | null } | null;
  }> | null;
};

export type UpsertPtpMutationVariables = Exact<{
  billingAccountId: string;
}>;

/**
 * A resolved call with a null status leaves open whether anything was stored. As `status` is free
 * text, compare it with the exact value expected and do not just test that it is there.
 */
export type UpsertPtpMutation = { upsertPtp: { status: string | null } | null };

/**
 * All nine values are optional, so a call without any of them compiles. They are texts,
 * `resultCode` included: '0' is truthy, so compare it and do not test it as a condition. Pass the
 * values on unchanged, since `signature` travels along with them.
 */
export type SettlePaymentMutationVariables = Exact<{
  paymentId?: string | null | undefined;
  paymentStatus?: string | null | undefined;
  resultCode?: string | null | undefined;
  resultMessage?: string | null | undefined;
  pgwDttm?: string | null | undefined;
  payId?: string | null | undefined;
  authCode?: string | null | undefined;
  signature?: string | null | undefined;
  merchantData?: string | null | undefined;
}>;

export type SettlePaymentMutation = { settlePayment: { status: string | null } | null };

/**
 * Neither the `caNumber` nor the `serviceNumber` is required, so the compiler accepts a change
 * that says for nobody whom it concerns. A single consent may be given without a list.
 */
export type ChangePrivacyProfileMutationVariables = Exact<{
  caNumber?: string | null | undefined;
  consents: Array<Types.TMF644Consent> | Types.TMF644Consent;
  serviceNumber?: string | null | undefined;
}>;

/**
 * Returns a status but not the consents as they are now. To know what the operator holds, the
 * profiles have to be read again through `GetPartyPrivacyProfilesQuery`, which is the sort of
 * reading that `setAtOperator` takes as its `queryFn`.
 */
export type ChangePrivacyProfileMutation = {
  changePrivacyProfileConsents: { status: string | null } | null;
};

export type GetPartyPrivacyProfilesQueryVariables = Exact<{
  query: Types.TMF644PartyPrivacyProfileQueryInput;
}>;

export type GetPartyPrivacyProfilesQuery = {
  partyPrivacyProfiles: Array<{
    id: string | null;
    atType: string | null;
    agreedByParty: { id: string | null; role: string | null; atType: string | null } | null;
    /**
     * The members of this list are declared nullable, which the neighbouring lists do not do.
     * `serializer.parse` drops such gaps from what it reads, but the compiler does not know that
     * and asks for a check all the same.
     */
    partyPrivacyProfileCharacteristic: Array<{
      name: string;
      privacyUsagePurpose: string | null;
      valueType: string | null;
      /**
       * A consent can be a boolean or a text. The text 'false' is truthy, so a plain condition
       * would read a refusal as an agreement. Bring both forms to one before testing.
       */
      value: boolean | string | null;
      atType: string | null;
    } | null> | null;
  }> | null;
};

export type GetCaBaProductsQueryVariables = Exact<{
  query: Types.TMF637ProductExtendedQueryInput;
  options?: Types.TMF637ProductQueryOptionsInput | null | undefined;
}>;

/**
 * Products hold further products in `product`, a list despite its singular name. Both levels have
 * prices and characteristics. The parties have a `name` on the outer level alone, and
 * `productRelationship` tells the kind of relation but not the other product.
 */
export type GetCaBaProductsQuery = {
  products: Array<{
    id: string | null;
    name: string | null;
    status: Types.TMF637ProductStatusType | null;
    productPrice: Array<{
      price: { taxIncludedAmount: { value: number | null } | null } | null;
    }> | null;
    product: Array<{
      id: string | null;
      name: string | null;
      status: Types.TMF637ProductStatusType | null;
      /**
       * Each level has its own prices, and the type does not say whether the outer ones include
       * the inner ones. Make sure of that before adding them up. No unit comes with the amounts.
       */
      productPrice: Array<{
        price: { taxIncludedAmount: { value: number | null } | null } | null;
      }> | null;
      productCharacteristic: Array<{
        id: string | null;
        name: string | null;
        valueType: string | null;
        value: string | null;
      }> | null;
      productOffering: { id: string | null; name: string | null } | null;
      relatedParty: Array<{ id: string | null; role: string | null }> | null;
    }> | null;
    productCharacteristic: Array<{
      id: string | null;
      name: string | null;
      valueType: string | null;
      value: string | null;
    }> | null;
    productOffering: { id: string | null; name: string | null } | null;
    productRelationship: Array<{ relationshipType: string | null }> | null;
    relatedParty: Array<{ id: string | null; role: string | null; name: string | null }> | null;
  }> | null;
};

export type GetDigitalSubscriptionQueryVariables = Exact<{
  billingAccountId: string;
  serviceNumber: string;
}>;

export type GetDigitalSubscriptionQuery = {
  /**
   * The root key is `query`, and it holds a list even though one service number is asked for. With
   * a result object called `data` the first subscription is at `data.query?.[0]?.subscription`,
   * and each step of that path may be missing.
   */
  query: Array<{
    subscription: {
      status: string | null;
      offeringId: string | null;
      offeringName: string | null;
      /**
       * A bucket tells what remains but not how large it was, so a share used up cannot be
       * computed from this alone. An amount of 0 is an empty bucket, while null is one whose rest
       * is not told.
       */
      buckets: Array<{
        id: string | null;
        status: string | null;
        partyAccount: { id: string | null } | null;
        relatedParty: Array<{ id: string | null; role: string | null }> | null;
        remainingValue: { amount: number | null; units: string | null } | null;
      }> | null;
      /**
       * These describe what can be chosen: how many values are allowed and which is the default.
       * What a product really has is in `productCharacteristic` further down. Mixing them up would
       * show a default as if it were the customer's setting.
       */
      characteristics: Array<{
        id: string | null;
        description: string | null;
        maxCardinality: number | null;
        minCardinality: number | null;
        name: string | null;
        valueType: string | null;
        productSpecCharacteristicValue: Array<{
          isDefault: boolean | null;
          rangeInterval: string | null;
          valueType: string | null;
          value: string | null;
        }> | null;
      }> | null;
      products: Array<{
        id: string | null;
        status: Types.TMF637ProductStatusType | null;
        productOffering: { id: string | null } | null;
        /**
         * The inner products have the names, prices and characteristics. The outer ones have a
         * status and an offering id, so a status has to be taken from the outer product that
         * contains the inner one.
         */
        product: Array<{
          id: string | null;
          name: string | null;
          productOffering: { id: string | null; name: string | null } | null;
          productCharacteristic: Array<{
            name: string | null;
            valueType: string | null;
            value: string | null;
          }> | null;
          productPrice: Array<{
            priceType: string | null;
            price: { taxIncludedAmount: { value: number | null } | null } | null;
          }> | null;
        }> | null;
      }> | null;
    } | null;
    /**
     * An object about the state of payment, in which another `payments` holds the single ones. The
     * list is thus at `payments.payments`, and `status` occurs on three levels here with a
     * separate meaning for each.
     */
    payments: {
      status: string | null;
      next: {
        /**
         * A bare number without a unit, in contrast to other amounts, which have a `value` and a
         * `unit`. It cannot be handed to a formatter that expects the pair.
         */
        amount: number | null;
        suspendedDate: string | null;
        renewalDate: string | null;
      } | null;
      instructions: Array<{
        status: string | null;
        id: Array<{ value: string | null; schemeID: string | null }> | null;
      }> | null;
      payments: Array<{
        id: string | null;
        status: string | null;
        paymentDate: string | null;
      }> | null;
    } | null;
    /**
     * What may be changed, what is being changed and the orders behind it are three separate
     * lists. `allowed` and `running` both go by the id of a category, so a change under way can be
     * found in the other list by comparing these ids.
     */
    changes: {
      allowed: Array<{ category: { id: string | null } | null }> | null;
      running: Array<{ date: string | null; category: { id: string | null } | null }> | null;
      orders: Array<{
        id: string | null;
        orderDate: string | null;
        completionDate: string | null;
        state: Types.TMF622ProductOrderStateType | null;
        /**
         * In the orders a category is known by its name and is one of a list, while `allowed` and
         * `running` have a single category with an id. A comparison between them needs a mapping
         * from names to ids.
         */
        category: Array<{ name: string | null }> | null;
        channel: Array<{ id: string | null }> | null;
        productOrderItem: Array<{
          action: Types.TMF622OrderItemActionType | null;
          id: string | null;
          product: {
            id: string | null;
            productOffering: { id: string | null; name: string | null } | null;
          } | null;
          productOrderItem: Array<{
            id: string | null;
            action: Types.TMF622OrderItemActionType | null;
            /**
             * `itemPrice` and `itemTotalPrice` have the same shape and name a price without giving
             * its amount. What something costs has to be looked up through the id of the price.
             */
            itemPrice: Array<{
              productOfferingPrice: { id: string | null; name: string | null } | null;
            }> | null;
            itemTotalPrice: Array<{
              productOfferingPrice: { id: string | null; name: string | null } | null;
            }> | null;
            productOffering: { id: string | null; name: string | null } | null;
          }> | null;
        }> | null;
      }> | null;
    } | null;
    relatedParty: Array<{ id: string | null; role: string | null }> | null;
  }> | null;
};

export type GetProductListQueryVariables = Exact<{
  query: Types.TMF637ProductExtendedQueryInput;
  options?: Types.TMF637ProductQueryOptionsInput | null | undefined;
}>;

/**
 * The products come without an id of their own. The id within `productOffering` is that of the
 * offering, which two products may share, so it is not a reliable key for a list.
 */
export type GetProductListQuery = {
  products: Array<{
    name: string | null;
    status: Types.TMF637ProductStatusType | null;
    productOffering: { id: string | null } | null;
    productPrice: Array<{
      price: { taxIncludedAmount: { value: number | null } | null } | null;
    }> | null;
    productCharacteristic: Array<{ name: string | null; value: string | null }> | null;
    relatedParty: Array<{ id: string | null; role: string | null }> | null;
  }> | null;
};

/**
 * The variables are the same as those of `GetCaBaProductsQuery` and `GetProductListQuery`, and all
 * three answer under `products`. A query key made from the variables alone would let them
 * overwrite each other, so it must name the operation too.
 */
export type GetProductsQueryVariables = Exact<{
  query: Types.TMF637ProductExtendedQueryInput;
  options?: Types.TMF637ProductQueryOptionsInput | null | undefined;
}>;

export type GetProductsQuery = {
  products: Array<{
    id: string | null;
    name: string | null;
    startDate: string | null;
    status: Types.TMF637ProductStatusType | null;
    productOffering: { id: string | null } | null;
    productPrice: Array<{
      price: { taxIncludedAmount: { value: number | null } | null } | null;
    }> | null;
    /**
     * Actions with a status and a reason, both as free text. They stand beside the `status` of the
     * product, which is an enum, and do not replace it.
     */
    productAction: Array<{ status: string | null; actionReason: string | null }> | null;
    productCharacteristic: Array<{
      id: string | null;
      name: string | null;
      valueType: string | null;
      value: string | null;
    }> | null;
    relatedParty: Array<{ id: string | null; role: string | null }> | null;
    /**
     * The inner products have a `description` and a `priceType` for each price, which the outer
     * ones lack. The parties are on the outer level alone, so to learn whose product an inner one
     * is, go through the product that contains it.
     */
    product: Array<{
      id: string | null;
      name: string | null;
      status: Types.TMF637ProductStatusType | null;
      description: string | null;
      productPrice: Array<{
        priceType: string | null;
        price: { taxIncludedAmount: { value: number | null } | null } | null;
      }> | null;
      productCharacteristic: Array<{
        id: string | null;
        value: string | null;
        name: string | null;
      }> | null;
      productOffering: { id: string | null; name: string | null } | null;
    }> | null;
  }> | null;
};

/**
 * The shape shared by both hardware queries. They repeat it in full, but a helper can take this
 * type, once the empty objects that their lists may contain have been sorted out.
 */
export type HardwareFields = {
  id: string | null;
  name: string | null;
  description: string | null;
  administrativeState: Types.TMF639ResourceAdministrativeStateType | null;
  operationalState: Types.TMF639ResourceOperationalStateType | null;
  resourceStatus: Types.TMF639ResourceStatusType | null;
  resourceCharacteristic: Array<{ name: string | null; value: string | null }> | null;
  resourceRelationship: Array<{ id: string | null }> | null;
};

export type GetHardwareResourceQueryVariables = Exact<{
  msisdn?: string | null | undefined;
}>;

/**
 * One entry may be a piece of hardware or an empty object for a resource of another kind. Test
 * with `'id' in entry` before treating it as `HardwareFields`, and do not take the length for the
 * number of devices.
 */
export type GetHardwareResourceQuery = {
  resource: Array<
    | {
        id: string | null;
        name: string | null;
        description: string | null;
        administrativeState: Types.TMF639ResourceAdministrativeStateType | null;
        operationalState: Types.TMF639ResourceOperationalStateType | null;
        resourceStatus: Types.TMF639ResourceStatusType | null;
        resourceCharacteristic: Array<{ name: string | null; value: string | null }> | null;
        resourceRelationship: Array<{ id: string | null }> | null;
      }
    | Record<PropertyKey, never>
  > | null;
};

/**
 * Neither variable is required. `hardware` has three states on the way out: true, false, and left
 * out, where undefined is not sent at all. Leaving it out is therefore not the same as false.
 */
export type GetHardwareResourcesQueryVariables = Exact<{
  msisdn?: string | null | undefined;
  hardware?: boolean | null | undefined;
}>;

export type GetHardwareResourcesQuery = {
  resource: Array<
    | {
        id: string | null;
        name: string | null;
        description: string | null;
        administrativeState: Types.TMF639ResourceAdministrativeStateType | null;
        operationalState: Types.TMF639ResourceOperationalStateType | null;
        resourceStatus: Types.TMF639ResourceStatusType | null;
        resourceCharacteristic: Array<{ name: string | null; value: string | null }> | null;
        resourceRelationship: Array<{ id: string | null }> | null;
      }
    | Record<PropertyKey, never>
  > | null;
};

/**
 * `linkedDeviceID` has to be known beforehand. The ids in `resourceRelationship` are nullable,
 * while this variable is not, so an id from there needs a check first.
 */
export type RemoveKrtvLinkedDeviceMutationVariables = Exact<{
  serviceNumber: string;
  linkedDeviceID: string;
}>;

/**
 * The answer has nothing but a status as text. Devices that were read before still contain the
 * removed one until they are read again.
 */
export type RemoveKrtvLinkedDeviceMutation = {
  updateResourceRemoveDevice: { status: string | null } | null;
};

export type ResetKrtvPasswordMutationVariables = Exact<{
  serviceNumber: string;
  caNumber: string;
  newPassword: string;
}>;

/**
 * Resolving is not the same as success: the outcome is in `status`, which is free text and may be
 * null. Tell the user that the password has changed only after comparing it.
 */
export type ResetKrtvPasswordMutation = {
  updateResourceChangePassword: { status: string | null } | null;
};

/**
 * The shape of a SIM in both SIM queries. They spell it out again, so a card taken from either
 * fits this type after the empty objects have been left out.
 */
export type SimFields = {
  id: string | null;
  imsi: string | null;
  msisdn: string | null;
  /**
   * These four values are texts, and they should stay so. A code such as 0042 turned into a number
   * becomes 42 and would then be shown with two digits missing.
   */
  chv1: string | null;
  chv2: string | null;
  uchv1: string | null;
  uchv2: string | null;
  technology: Types.TMF639SIMType | null;
  resourceCharacteristic: Array<{
    name: string | null;
    valueType: string | null;
    value: string | null;
  }> | null;
  /**
   * The state of the network profile is apart from that of the card and may be null as a whole.
   * Its `iccid` is written in lower case, while the variable of the SIM queries is `iccId`.
   */
  networkProfile: {
    smdpAdministrativeStatus: string | null;
    networkOperationalState: string | null;
    activationCode: string | null;
    matchingId: string | null;
    smdpfqdn: string | null;
    iccid: string | null;
    id: string | null;
    atType: string | null;
  } | null;
  resourceRelationship: Array<{ id: string | null }> | null;
};

/**
 * A card can be looked for by any of three numbers, and none of them is required. With all left
 * undefined the request carries no condition at all, so the caller should make sure that one is
 * known.
 */
export type GetSimResourceQueryVariables = Exact<{
  iccId?: string | null | undefined;
  imsi?: string | null | undefined;
  msisdn?: string | null | undefined;
}>;

/**
 * A list even when one number was asked for. Entries without fields are resources of another kind,
 * so look for the first one with an `imsi` or `iccid` field where a card is wanted, instead of
 * taking the first.
 */
export type GetSimResourceQuery = {
  resource: Array<
    | {
        id: string | null;
        imsi: string | null;
        msisdn: string | null;
        chv1: string | null;
        chv2: string | null;
        uchv1: string | null;
        uchv2: string | null;
        technology: Types.TMF639SIMType | null;
        resourceCharacteristic: Array<{
          name: string | null;
          valueType: string | null;
          value: string | null;
        }> | null;
        networkProfile: {
          smdpAdministrativeStatus: string | null;
          networkOperationalState: string | null;
          activationCode: string | null;
          matchingId: string | null;
          smdpfqdn: string | null;
          iccid: string | null;
          id: string | null;
          atType: string | null;
        } | null;
        resourceRelationship: Array<{ id: string | null }> | null;
      }
    | Record<PropertyKey, never>
  > | null;
};

/**
 * Adds `hardware` to the variables of `GetSimResourceQuery`. An object written for that query is
 * accepted here without complaint, so forgetting the flag goes unnoticed by the compiler.
 */
export type GetSimResourcesQueryVariables = Exact<{
  iccId?: string | null | undefined;
  imsi?: string | null | undefined;
  msisdn?: string | null | undefined;
  hardware?: boolean | null | undefined;
}>;

/**
 * Has the same structure as the answer of `GetSimResourceQuery`, under the same key `resource`.
 * `GetHardwareResourcesQuery` has that key too but other members, so hardware and cards must be
 * kept in separate cache entries.
 */
export type GetSimResourcesQuery = {
  resource: Array<
    | {
        id: string | null;
        imsi: string | null;
        msisdn: string | null;
        chv1: string | null;
        chv2: string | null;
        uchv1: string | null;
        uchv2: string | null;
        technology: Types.TMF639SIMType | null;
        resourceCharacteristic: Array<{
          name: string | null;
          valueType: string | null;
          value: string | null;
        }> | null;
        networkProfile: {
          smdpAdministrativeStatus: string | null;
          networkOperationalState: string | null;
          activationCode: string | null;
          matchingId: string | null;
          smdpfqdn: string | null;
          iccid: string | null;
          id: string | null;
          atType: string | null;
        } | null;
        resourceRelationship: Array<{ id: string | null }> | null;
      }
    | Record<PropertyKey, never>
  > | null;
};

/**
 * Stands for no variables at all: any member would need a value of type never, so just an empty
 * object fits. The query has a single answer for everyone, and its key needs no more than a name.
 */
export type GetEnumerationQueryVariables = Exact<{ [key: string]: never }>;

/**
 * Codes and names, each with further characteristics that can have several values. Take an entry
 * by its `code`, since `name` is nullable too and nothing promises that it is unique.
 */
export type GetEnumerationQuery = {
  getEnumeration: Array<{
    code: string | null;
    name: string | null;
    prodSpecCharValueUse: Array<{
      name: string | null;
      productSpecCharacteristicValue: Array<{
        value: string | null;
        valueType: string | null;
      }> | null;
    }> | null;
  }> | null;
};

export type GetCountryRegionsQueryVariables = Exact<{
  code: string;
}>;

/**
 * Two separate lists for one country code, and either can be null while the other is filled. They
 * belong together through the question alone. Do not pair them by index, the more so since
 * `serializer.parse` closes gaps in each list independently.
 */
export type GetCountryRegionsQuery = {
  countryRegions: Array<{ code: string | null }> | null;
  countryZones: Array<{ code: string | null }> | null;
};

/**
 * Seven ids may be strings or numbers, but `simSwapSerialNumber` must be a string. The two product
 * instances belong to different levels and have the same type, so a swap between them is not
 * caught.
 */
export type ActivateSimMutationVariables = Exact<{
  owningAccountID: string | number;
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  level2ProductInstanceID: string | number;
  simSwapProductOfferingId: string | number;
  channelId: string | number;
  simSwapSerialNumber: string;
}>;

/**
 * Reports an order and not an active card. Whether the SIM works is not in the answer: `state` is
 * that of the order, and the network state is a field of `SimFields`.
 */
export type ActivateSimMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
  } | null;
};

/**
 * The account numbers are strings here and not string or number as in the product orders, so
 * values typed for those calls may have to be converted first. `state` may be left out, while the
 * other five are required.
 */
export type CreateServiceOrderMutationVariables = Exact<{
  baNumber: string;
  customerAccountNumber: string;
  serviceNumber: string;
  serviceOrderItemId: string;
  category: string;
  state?: Types.TMF641ServiceStateType | null | undefined;
}>;

/**
 * Just the ids of the order items come back, neither an id of the order nor a state. Success can
 * be read off no further than that an item with an id is there.
 */
export type CreateServiceOrderMutation = {
  createServiceOrder: { serviceOrderItem: Array<{ id: string | null }> | null } | null;
};

/**
 * The ids are required, and all about the delivery is optional. The compiler thus accepts a
 * delivery type without an address or an address without a city. The caller has to see to it that
 * they are complete together.
 */
export type SwapSimMutationVariables = Exact<{
  caNumber: string | number;
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  level2ProductInstanceID: string | number;
  simSwapProductOfferingId: string | number;
  channelId: string | number;
  deliveryInstructionType?: string | null | undefined;
  city?: string | null | undefined;
  streetName?: string | null | undefined;
  postcode?: string | null | undefined;
  streetNr?: string | null | undefined;
  streetNrLast?: string | null | undefined;
  phoneNumber?: string | null | undefined;
  givenName?: string | null | undefined;
  familyName?: string | null | undefined;
}>;

/**
 * Confirms the order but does not repeat the delivery address. To show where the card goes, keep
 * the values that were sent.
 */
export type SwapSimMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
  } | null;
};

/**
 * These are the seven required ids of `SwapSimMutationVariables` without the delivery part. An
 * object built for that call would fit here as well, address and all, so pass on just what this
 * operation declares.
 */
export type SwapToEsimMutationVariables = Exact<{
  caNumber: string | number;
  baNumber: string | number;
  serviceNumber: string | number;
  level1ProductInstanceID: string | number;
  level2ProductInstanceID: string | number;
  simSwapProductOfferingId: string | number;
  channelId: string | number;
}>;

/**
 * Equal in shape to the answers of `ActivateSimMutation` and `SwapSimMutation`, so the three can
 * share their handling. An activation code is not among the fields. `SimFields` has one under
 * `networkProfile`.
 */
export type SwapToEsimMutation = {
  createProductOrder: {
    id: string | null;
    state: Types.TMF622ProductOrderStateType | null;
    requestedStartDate: string | null;
  } | null;
};

export type GetGroupAllowancesQueryVariables = Exact<{
  query: Types.TMF677UsageConsumptionQueryInput;
}>;

/**
 * The path to a figure leads through four nested lists: lines, consumptions, buckets and counters.
 * Each can be null or empty. `flatMap` with an empty list as the fallback keeps a gap on one level
 * from hiding the lines after it.
 */
export type GetGroupAllowancesQuery = {
  lines: Array<{
    usageConsumption: Array<{
      bucketRefOrValue: Array<{
        usageType: string | null;
        /**
         * One bucket has several counters, told apart by `counterType`. They are not parts of one
         * sum, so choose the counter that is wanted by its type before using its value.
         */
        bucketCounter: Array<{
          counterType: string | null;
          value: { amount: number | null; units: string | null } | null;
        }> | null;
        remainingValue: { amount: number | null; units: string | null } | null;
      }> | null;
    }> | null;
  }> | null;
};

export type GetSubscriberUsageConsumptionQueryVariables = Exact<{
  query: Types.TMF677UsageConsumptionQueryInput;
}>;

/**
 * Has more to a bucket than `GetGroupAllowancesQuery`: its name, whether it is shared, its
 * products and its period. `creationDate` belongs to the consumption above the buckets, so all
 * buckets of one consumption have the same one.
 */
export type GetSubscriberUsageConsumptionQuery = {
  subscriberUsageConsumption: Array<{
    usageConsumption: Array<{
      creationDate: string | null;
      bucketRefOrValue: Array<{
        id: string | null;
        /**
         * True, false or not told. In a shared bucket what remains is not the user's alone, so a
         * null should not be silently taken for false where that makes a difference on screen.
         */
        isShared: boolean | null;
        name: string | null;
        usageType: string | null;
        bucketCounter: Array<{
          id: string | null;
          counterType: string | null;
          level: string | null;
          /**
           * A counter can belong to one user, so a bucket may have several counters of the same
           * type for different people. Select by user as well as by `counterType`, or one person's
           * usage is shown as another's.
           */
          user: { id: string | null; role: string | null } | null;
          value: { amount: number | null; units: string | null } | null;
        }> | null;
        product: Array<{ id: string | null; name: string | null }> | null;
        /**
         * The number has a meaning only together with `units`, and the counters have units of
         * their own. A rest of 1 GB is more than a usage of 500 MB although 1 is less than 500, so
         * convert before comparing or computing a share.
         */
        remainingValue: { amount: number | null; units: string | null } | null;
        validFor: { startDateTime: string | null; endDateTime: string | null } | null;
      }> | null;
    }> | null;
  }> | null;
};

// Written by "npm run types" from the schema of the operator.

export type Maybe<T> = T | null | undefined;

/**
 * Sits on the request side, as Maybe does on the response side. Fields using it are also optional
 * with a question mark, so a caller may omit them, set undefined or set null. GraphQL does not
 * treat these alike: JSON.stringify drops an undefined property, while null is sent as an explicit
 * null that the resolver can tell apart from an absent field.
 */
export type InputMaybe<T> = T | null | undefined;

/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  /**
   * The two sides differ on purpose: an ID may be sent as a number or a string, but GraphQL
   * serializes it as a string. If 7 goes out it comes back as '7', so a strict comparison of the
   * sent and the received value is false until one side is converted.
   */
  ID: { input: string | number; output: string };
  /**
   * Dates have no scalar of their own in this schema. Fields such as billDate or startDateTime are
   * typed through this entry, so they reach the client as text and must be parsed before date
   * arithmetic.
   */
  String: { input: string; output: string };
  Boolean: { input: boolean; output: boolean };
  /**
   * Int and Float both become number, so the compiler accepts 2.5 where the schema wants an Int,
   * such as a limit. GraphQL itself rejects a fraction, or a value outside the signed 32-bit
   * range, when the request runs.
   */
  Int: { input: number; output: number };
  Float: { input: number; output: number };
  /** A boolean for a consent, a text for an identifier */
  TMF644CharacteristicValue: { input: boolean | string; output: boolean | string };
};

/**
 * Both filters are optional, so an empty object compiles. Note that relatedParty is a single
 * object here, while the bill, usage and payment queries take an array of the same
 * RelatedPartyInput.
 */
export type TMF666BillingAccountsQueryInput = {
  id?: InputMaybe<Array<Scalars['String']['input']>>;
  relatedParty?: InputMaybe<RelatedPartyInput>;
};

/**
 * The single lookup needs an id, unlike the list lookup above. Code that takes the id from a
 * Reference has to rule out null and undefined first, because Reference.id is a Maybe.
 */
export type TMF666BillingAccountQueryInput = {
  id: Scalars['String']['input'];
};

export type TMF666BillingAccount = {
  __typename?: 'TMF666BillingAccount';
  /**
   * One of the few output fields that cannot be null. By the GraphQL rules a null here would
   * spread upwards: the entries of getBillingAccounts are not nullable either, so one such account
   * would turn the whole list into null.
   */
  id: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  state?: Maybe<Scalars['String']['output']>;
  /** PRE or POST */
  accountType?: Maybe<Scalars['String']['output']>;
  /**
   * The array itself may be null but its entries may not, which is the usual list shape in this
   * schema. One null check on the list is therefore enough before looping, while the fields of
   * each entry still need their own.
   */
  accountCharacteristics?: Maybe<Array<Characteristic>>;
  accountRelationship?: Maybe<Array<TMF666AccountRelationship>>;
  billStructure?: Maybe<TMF666BillStructure>;
  contact?: Maybe<Array<TMF666Contact>>;
  defaultPaymentMethod?: Maybe<Reference>;
  financialAccount?: Maybe<Reference>;
  financialPlan?: Maybe<Array<TMF666FinancialPlan>>;
  relatedParty?: Maybe<Array<RelatedParty>>;
  validFor?: Maybe<TimePeriod>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * Links one account to another through a Reference, which carries identity and type markers but no
 * state or accountType. Those have to be read from a TMF666BillingAccount fetched separately.
 */
export type TMF666AccountRelationship = {
  __typename?: 'TMF666AccountRelationship';
  relationshipType?: Maybe<Scalars['String']['output']>;
  account?: Maybe<Reference>;
  validFor?: Maybe<TimePeriod>;
};

export type TMF666BillStructure = {
  __typename?: 'TMF666BillStructure';
  cycleSpecification?: Maybe<TMF666CycleSpecification>;
  format?: Maybe<Reference>;
  presentationMedia?: Maybe<Array<Reference>>;
};

/**
 * billingPeriod is a piece of text here, whereas the field of the same name on TMF678CustomerBill
 * is a TimePeriod with start and end. The two cannot be swapped or compared directly.
 */
export type TMF666CycleSpecification = {
  __typename?: 'TMF666CycleSpecification';
  billingPeriod?: Maybe<Scalars['String']['output']>;
  validFor?: Maybe<TimePeriod>;
};

export type TMF666Contact = {
  __typename?: 'TMF666Contact';
  contactName?: Maybe<Scalars['String']['output']>;
  contactType?: Maybe<Scalars['String']['output']>;
  partyRoleType?: Maybe<Scalars['String']['output']>;
  contactMedium?: Maybe<Array<ContactMedium>>;
};

export type TMF666FinancialPlan = {
  __typename?: 'TMF666FinancialPlan';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
};

/**
 * Selects bills by party only. The number of bills is not part of this filter; it travels in the
 * separate option argument of getCustomerBills.
 */
export type TMF678CustomerBillQueryInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

export type TMF678CustomerBillQueryOptionsInput = {
  /** For each billing account */
  limit?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Every field is nullable, the id included, so a list of bills needs a fallback wherever the id
 * serves as a key. The account and the payment method are present only as References, while
 * documents, tax items and applied payments are embedded and can be selected in the same query.
 */
export type TMF678CustomerBill = {
  __typename?: 'TMF678CustomerBill';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  billNo?: Maybe<Scalars['String']['output']>;
  billDate?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Scalars['String']['output']>;
  lastUpdate?: Maybe<Scalars['String']['output']>;
  nextBillDate?: Maybe<Scalars['String']['output']>;
  paymentDueDate?: Maybe<Scalars['String']['output']>;
  runType?: Maybe<Scalars['String']['output']>;
  /**
   * A closed set of literals, unlike the plain text states of accounts and payments, so a misspelt
   * comparison fails to compile. The check ends at compile time: a value added on the server still
   * arrives at run time, which is why a switch over it should keep a default branch.
   */
  state?: Maybe<TMF678StateValue>;
  /**
   * The four amounts are independent nullable Money objects, each with its own unit. Treating an
   * absent remainingAmount as 0 would make a bill look paid, so keep null apart from zero.
   */
  amountDue?: Maybe<Money>;
  remainingAmount?: Maybe<Money>;
  taxExcludedAmount?: Maybe<Money>;
  taxIncludedAmount?: Maybe<Money>;
  appliedPayment?: Maybe<Array<TMF678AppliedPayment>>;
  billCycle?: Maybe<Reference>;
  billDocument?: Maybe<Array<TMF678BillDocument>>;
  billingAccount?: Maybe<Reference>;
  billingPeriod?: Maybe<TimePeriod>;
  /** The symbols that a payment of this bill needs */
  customerBillCharacteristic?: Maybe<Array<Characteristic>>;
  financialAccount?: Maybe<Reference>;
  paymentMethod?: Maybe<Reference>;
  relatedParty?: Maybe<Array<RelatedParty>>;
  taxItem?: Maybe<Array<TMF678TaxItem>>;
  /**
   * These three markers are spelled differently from the atBaseType, atSchemaLocation and atType
   * of the neighbouring types. A generic helper that reads the at names finds nothing on a bill.
   */
  basetype?: Maybe<Scalars['String']['output']>;
  schemalocation?: Maybe<Scalars['String']['output']>;
  type?: Maybe<Scalars['String']['output']>;
};

export type TMF678AppliedPayment = {
  __typename?: 'TMF678AppliedPayment';
  appliedAmount?: Maybe<Money>;
  payment?: Maybe<Reference>;
  atType?: Maybe<Scalars['String']['output']>;
  atBaseType?: Maybe<Scalars['String']['output']>;
  atSchemaLocation?: Maybe<Scalars['String']['output']>;
};

/**
 * Shared by TMF678CustomerBill and BillSummary, so a change to it reaches both. A document may
 * carry its data in content, point to it through url, or have neither, because both are nullable;
 * a reader has to test for each.
 */
export type TMF678BillDocument = {
  __typename?: 'TMF678BillDocument';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  attachmentType?: Maybe<Scalars['String']['output']>;
  mimeType?: Maybe<Scalars['String']['output']>;
  content?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
  size?: Maybe<Quantity>;
  validFor?: Maybe<TimePeriod>;
  atType?: Maybe<Scalars['String']['output']>;
  atBaseType?: Maybe<Scalars['String']['output']>;
  atSchemaLocation?: Maybe<Scalars['String']['output']>;
  atReferredType?: Maybe<Scalars['String']['output']>;
};

/**
 * Holds one tax rate with its amount, and a bill may have several of these. Nothing in the type
 * says whether taxRate is a percentage or a fraction, so confirm the scale against real data
 * before calculating with it.
 */
export type TMF678TaxItem = {
  __typename?: 'TMF678TaxItem';
  taxCategory?: Maybe<Scalars['String']['output']>;
  taxRate?: Maybe<Scalars['Float']['output']>;
  taxAmount?: Maybe<Money>;
  atType?: Maybe<Scalars['String']['output']>;
  atBaseType?: Maybe<Scalars['String']['output']>;
  atSchemaLocation?: Maybe<Scalars['String']['output']>;
};

export type BillSummaryQueryInput = {
  billingNo?: InputMaybe<Scalars['String']['input']>;
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/**
 * Both options are single strings rather than arrays, so passing an array of field names does not
 * compile.
 */
export type BillSummaryOptionsInput = {
  fields?: InputMaybe<Scalars['String']['input']>;
  fieldsExcluded?: InputMaybe<Scalars['String']['input']>;
};

/** What a bill is made of */
export type BillSummary = {
  __typename?: 'BillSummary';
  id?: Maybe<Scalars['String']['output']>;
  productRef?: Maybe<Reference>;
  billDocument?: Maybe<Array<TMF678BillDocument>>;
  /**
   * The items are a flat list. Grouping has to be rebuilt from the category codes of each item,
   * since no item holds other items. discountAmount and totalAmount belong to the summary and are
   * separate from the totalAmount of each item.
   */
  billSummaryItem?: Maybe<Array<BillSummaryItem>>;
  discountAmount?: Maybe<Money>;
  totalAmount?: Maybe<Money>;
  relatedParty?: Maybe<Array<RelatedParty>>;
};

export type BillSummaryItem = {
  __typename?: 'BillSummaryItem';
  productRef?: Maybe<Reference>;
  description?: Maybe<Scalars['String']['output']>;
  totalAmount?: Maybe<Money>;
  /** The codes of its category, named lev1 to lev4 */
  billSummaryItemCategory?: Maybe<Array<Characteristic>>;
};

export type TMF635UsageQueryInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/** A charge of the period that has not been billed yet */
export type TMF635Usage = {
  __typename?: 'TMF635Usage';
  description?: Maybe<Scalars['String']['output']>;
  /**
   * The word category has several shapes in this schema. Here it is a list of characteristics, on
   * a bill it is a string, on a marketplace offering it is a list of References and on an order a
   * list of named categories. Code that handles one shape does not work for the others.
   */
  category?: Maybe<Array<Characteristic>>;
  ratedProductUsage?: Maybe<Array<TMF635RatedProductUsage>>;
  relatedParty?: Maybe<Array<RelatedParty>>;
};

/**
 * A charge has no id of its own, neither here nor on TMF635Usage, so a list of charges needs a key
 * built from other data, such as its position.
 */
export type TMF635RatedProductUsage = {
  __typename?: 'TMF635RatedProductUsage';
  taxRate?: Maybe<Scalars['Float']['output']>;
  productRef?: Maybe<Reference>;
  taxIncludedRatingAmount?: Maybe<TMF635Money>;
};

/**
 * Has the value and unit of Money but is a separate type. The differing __typename literals keep
 * the two from being assignable to each other, so a helper written for Money needs its parameter
 * widened or the value copied into a new object.
 */
export type TMF635Money = {
  __typename?: 'TMF635Money';
  value?: Maybe<Scalars['Float']['output']>;
  unit?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF678StateValue =
  'new' | 'onHold' | 'partiallyPaid' | 'sent' | 'settled' | 'validated';

/**
 * The six cart mutations and getCart all answer with this shape, so a client can replace its
 * stored cart with the answer instead of merging. A change can succeed as a request and still
 * leave entries in qualificationData, so look there as well as at the GraphQL errors.
 */
export type TMF663ShoppingCartExtended = {
  __typename?: 'TMF663ShoppingCartExtended';
  id?: Maybe<Scalars['String']['output']>;
  /**
   * Holds the choices on offer, while selectedDeliveryInstruction holds the one chosen, or null
   * before there is one. Both use DeliveryInstruction, but choosing sends a
   * TMF663DeliveryInstructionInput, which has no reservationId.
   */
  availableDeliveryInstruction?: Maybe<Array<DeliveryInstruction>>;
  cartItem?: Maybe<Array<TMF663CartItemExtended>>;
  /** What is wrong with the cart after the last change */
  qualificationData?: Maybe<Array<TMF663QualificationData>>;
  relatedParty?: Maybe<Array<RelatedPartyRefOrValue>>;
  selectedDeliveryInstruction?: Maybe<DeliveryInstruction>;
  validFor?: Maybe<TimePeriod>;
};

export type TMF663CartItemExtended = {
  __typename?: 'TMF663CartItemExtended';
  id?: Maybe<Scalars['String']['output']>;
  action?: Maybe<TMF663CartItemActionType>;
  /**
   * Items nest inside items, to a depth the type does not limit. Counting or searching only the
   * top level misses the children, so walk the tree. A GraphQL query must spell out each level it
   * wants, and deeper levels than those selected are simply not returned.
   */
  cartItem?: Maybe<Array<TMF663CartItemExtended>>;
  characteristic?: Maybe<Array<Characteristic>>;
  /**
   * A list, because one item can carry several prices told apart by priceType and
   * recurringChargePeriod. Adding them into one sum would mix, for example, a monthly price with a
   * price that has no period.
   */
  itemTotalPrice?: Maybe<Array<TMF663CartPrice>>;
  product?: Maybe<TMF663Product>;
  productOffering?: Maybe<Reference>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF663CartPrice = {
  __typename?: 'TMF663CartPrice';
  priceType?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Price>;
  priceAlteration?: Maybe<Array<PriceAlteration>>;
  recurringChargePeriod?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF663Product = {
  __typename?: 'TMF663Product';
  id?: Maybe<Scalars['String']['output']>;
  promotion?: Maybe<Array<Reference>>;
};

/**
 * The error codes sit two lists deep: each entry of qualificationData has its own errorItems. With
 * two entries holding one and two items, flattening gives three codes; reading only the first
 * entry gives one.
 */
export type TMF663QualificationData = {
  __typename?: 'TMF663QualificationData';
  errorItems?: Maybe<Array<TMF663ErrorItem>>;
};

export type TMF663ErrorItem = {
  __typename?: 'TMF663ErrorItem';
  code?: Maybe<Scalars['String']['output']>;
};

export type TMF663ShoppingCartQueryInput = {
  id?: InputMaybe<Array<Scalars['String']['input']>>;
  relatedParty?: InputMaybe<Array<TMF663RelatedPartyInput>>;
};

/**
 * Has no delivery field, so delivery can only follow in a second step: createCart first, then
 * updateCartDeliveryInstructions with the id of the new cart. That id is a Maybe in the answer but
 * a required string in the next call, so it must be checked in between.
 */
export type TMF663ShoppingCart_CreateInput = {
  cartItem?: InputMaybe<Array<TMF663CartItemExtendedInput>>;
  relatedParty?: InputMaybe<Array<TMF663RelatedPartyInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Unlike RelatedPartyInput, which knows only id and role, this one can also describe a person by
 * name and contact. The same type serves the cart, its products and its delivery instruction.
 */
export type TMF663RelatedPartyInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
  givenName?: InputMaybe<Scalars['String']['input']>;
  familyName?: InputMaybe<Scalars['String']['input']>;
  contact?: InputMaybe<Array<ContactMediumInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
  atReferredType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF663DeliveryInstructionInput = {
  type?: InputMaybe<Scalars['String']['input']>;
  geographicSite?: InputMaybe<TMF663GeographicSiteInput>;
  relatedParty?: InputMaybe<TMF663RelatedPartyInput>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Offers two ways to name a site: by id, or by spelling out its address in place. The order
 * counterpart, TMF622GeographicSiteInput, has no id and accepts the address only.
 */
export type TMF663GeographicSiteInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  place?: InputMaybe<Array<GeographicAddressInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Mirrors TMF663CartItemExtended but has no __typename, as with the other input types. Do not pass
 * a received item straight back: the compiler flags unknown fields only in object literals, while
 * a GraphQL server rejects an input object with a field that it does not define, and __typename
 * would be one.
 */
export type TMF663CartItemExtendedInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  action?: InputMaybe<TMF663CartItemActionType>;
  cartItem?: InputMaybe<Array<TMF663CartItemExtendedInput>>;
  characteristic?: InputMaybe<Array<TMF663CharacteristicInput>>;
  itemTotalPrice?: InputMaybe<Array<TMF663CartPriceInput>>;
  /**
   * The product input can name an offering, yet the TMF663Product that comes back has only id and
   * promotion. On the way out, read the offering from productOffering of the item.
   */
  product?: InputMaybe<TMF663ProductInput>;
  productOffering?: InputMaybe<TMF663ReferenceInput>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type CartDocument = {
  __typename?: 'CartDocument';
  documentType?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  /**
   * A document may have several attachments, and its name and type sit on the document rather than
   * on the attachment. Base64 takes 4 characters for every 3 bytes, so a PDF of 3000 bytes arrives
   * as 4000 characters.
   */
  attachment?: Maybe<Array<CartDocumentAttachment>>;
};

export type CartDocumentAttachment = {
  __typename?: 'CartDocumentAttachment';
  attachmentType?: Maybe<Scalars['String']['output']>;
  /** A PDF in base64 */
  content?: Maybe<Scalars['String']['output']>;
};

export type BillingAccountInput = {
  accountCharacteristics?: InputMaybe<Array<AccountCharacteristicInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type AccountCharacteristicInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  /**
   * A real boolean here, while Characteristic on the response side holds text. Convert by
   * comparing the text: Boolean('false') is true, because a string that is not empty counts as
   * true in JavaScript.
   */
  value?: InputMaybe<Scalars['Boolean']['input']>;
  valueType?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The result sits one level down, in body, and is a Reference rather than a full account. Details
 * such as state need a further query with the id it holds.
 */
export type BillingAccountCreation = {
  __typename?: 'BillingAccountCreation';
  body?: Maybe<Reference>;
};

/**
 * value is text whatever valueType says, so a number or a boolean must be turned into a string
 * first. Compare AccountCharacteristicInput, which has the same four field names but a boolean
 * value.
 */
export type TMF663CharacteristicInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  value?: InputMaybe<Scalars['String']['input']>;
  valueType?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF663CartPriceInput = {
  priceType?: InputMaybe<Scalars['String']['input']>;
  price?: InputMaybe<TMF663PriceInput>;
  priceAlteration?: InputMaybe<Array<TMF663PriceAlterationInput>>;
  recurringChargePeriod?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * An amount and a percentage share one type and both are optional, so the type permits one, both
 * or neither. The caller decides which is meant by filling in that field. The same type is used
 * for the price itself and for the price of an alteration.
 */
export type TMF663PriceInput = {
  taxIncludedAmount?: InputMaybe<TMF663MoneyInput>;
  percentage?: InputMaybe<Scalars['Float']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF663MoneyInput = {
  value?: InputMaybe<Scalars['Float']['input']>;
  unit?: InputMaybe<Scalars['String']['input']>;
};

export type TMF663PriceAlterationInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  price?: InputMaybe<TMF663PriceInput>;
};

export type TMF663ProductInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  productOffering?: InputMaybe<TMF663ReferenceInput>;
  promotion?: InputMaybe<Array<TMF663ReferenceInput>>;
  relatedParty?: InputMaybe<Array<TMF663RelatedPartyInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The cart's own form of a reference, with a string id. TMF622ReferenceInput takes an ID and has
 * no name, so an object for the cart fits there only if it is rebuilt without the name.
 */
export type TMF663ReferenceInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  name?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The same four literals appear in the action types of qualifications, product orders and service
 * orders. Being plain string unions they are assignable to one another today; if one gains a
 * literal, assignments from it to the others stop compiling.
 */
export type TMF663CartItemActionType = 'add' | 'delete' | 'modify' | 'noChange';

/**
 * The id is optional, but the query argument that holds it is not, so a request without a filter
 * still has to pass an empty object as query. The limit belongs in the separate options argument.
 */
export type TMF620MPProductOfferingQueryInput = {
  id?: InputMaybe<Scalars['String']['input']>;
};

export type TMF620MPProductOfferingQueryOptionsInput = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};

/**
 * Separate from ProductOffering, although the field names overlap. Prices and characteristics have
 * other element types here, so a component written for one cannot take the other without a
 * mapping.
 */
export type TMF620MPProductOffering = {
  __typename?: 'TMF620MPProductOffering';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  isBundle?: Maybe<Scalars['Boolean']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  lastUpdate?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
  attachment?: Maybe<Array<TMF620MPAttachment>>;
  category?: Maybe<Array<Reference>>;
  channel?: Maybe<Array<Reference>>;
  prodSpecCharValueUse?: Maybe<Array<TMF620MPCharacteristic>>;
  productOfferingPrice?: Maybe<Array<TMF620MPOfferingPrice>>;
  productOfferingRelationship?: Maybe<Array<TMF620MPRelationship>>;
  productOfferingTerm?: Maybe<Array<TMF620MPTerm>>;
  relatedParty?: Maybe<Array<RelatedParty>>;
};

export type TMF620MPAttachment = {
  __typename?: 'TMF620MPAttachment';
  attachmentType?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  mimeType?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  url?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF620MPCharacteristic = {
  __typename?: 'TMF620MPCharacteristic';
  description?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  productSpecCharacteristicValue?: Maybe<Array<TMF620MPCharacteristicValue>>;
};

export type TMF620MPCharacteristicValue = {
  __typename?: 'TMF620MPCharacteristicValue';
  value?: Maybe<Scalars['String']['output']>;
};

/**
 * The amounts are in price, a list of flat entries with their own priceType, while the period is
 * one level up in recurringChargePeriodType. Passing on just an entry of price loses the period.
 */
export type TMF620MPOfferingPrice = {
  __typename?: 'TMF620MPOfferingPrice';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Array<TMF620MPPrice>>;
  prodSpecCharValueUse?: Maybe<Array<TMF620MPCharacteristic>>;
  productOfferingTerm?: Maybe<Array<TMF620MPTerm>>;
  recurringChargePeriodType?: Maybe<Scalars['String']['output']>;
};

/**
 * Value, unit and type are side by side here. In ProductOfferingPrice the same number lies deeper,
 * at price.taxIncludedAmount.value, and this type does not state whether tax is included.
 */
export type TMF620MPPrice = {
  __typename?: 'TMF620MPPrice';
  priceType?: Maybe<Scalars['String']['output']>;
  unit?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['Float']['output']>;
};

export type TMF620MPRelationship = {
  __typename?: 'TMF620MPRelationship';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  relationshipType?: Maybe<Scalars['String']['output']>;
};

export type TMF620MPTerm = {
  __typename?: 'TMF620MPTerm';
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  duration?: Maybe<Quantity>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * The input of a check rather than of an order: getProductOfferingQualification belongs to Query
 * although its argument type is named like a creation. Items may nest, and party references can be
 * given for the whole request, for an item or for its product.
 */
export type TMF679ProductOfferingQualification_CreateInput = {
  atType?: InputMaybe<Scalars['String']['input']>;
  place?: InputMaybe<Array<TMF679PlaceInput>>;
  productOfferingQualificationItem?: InputMaybe<Array<TMF679ProductOfferingQualificationItemInput>>;
  relatedParty?: InputMaybe<Array<TMF679RelatedPartyInput>>;
};

export type TMF679PlaceInput = {
  /** A country code for the type ENUM_COUNTRY */
  id?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF679RelatedPartyInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
  atReferredType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF679ProductOfferingQualificationItemInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  action?: InputMaybe<TMF679ProductActionType>;
  product?: InputMaybe<TMF679ProductInput>;
  productOffering?: InputMaybe<TMF679ProductOfferingInput>;
  productOfferingQualificationItem?: InputMaybe<Array<TMF679ProductOfferingQualificationItemInput>>;
  relatedParty?: InputMaybe<Array<TMF679RelatedPartyInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF679ProductInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  productOffering?: InputMaybe<TMF679ProductOfferingInput>;
  relatedParty?: InputMaybe<Array<TMF679RelatedPartyInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * An offering can be described by its id or only through category, as both are optional. This
 * allows a question about a whole category without naming one offering.
 */
export type TMF679ProductOfferingInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  category?: InputMaybe<Array<TMF679CategoryInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF679CategoryInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF679ProductOfferingQualification = {
  __typename?: 'TMF679ProductOfferingQualification';
  productOfferingQualificationItem?: Maybe<Array<TMF679ProductOfferingQualificationItem>>;
};

/**
 * The answer is a tree of the same shape as the request, and the result and reasons sit on each
 * item separately. An item may read qualified while a nested one does not, so check the nested
 * items as well before using the outcome.
 */
export type TMF679ProductOfferingQualificationItem = {
  __typename?: 'TMF679ProductOfferingQualificationItem';
  id?: Maybe<Scalars['String']['output']>;
  action?: Maybe<TMF679ProductActionType>;
  /**
   * A list, so one item can carry several reasons, each with a code and a label. It is nullable
   * too, which means that an unqualified item may arrive with no reason to show.
   */
  eligibilityUnavailabilityReason?: Maybe<Array<TMF679EligibilityUnavailabilityReason>>;
  product?: Maybe<TMF679Product>;
  productOffering?: Maybe<ProductOffering>;
  productOfferingQualificationItem?: Maybe<Array<TMF679ProductOfferingQualificationItem>>;
  qualificationItemRelationship?: Maybe<Array<TMF679QualificationItemRelationship>>;
  /** qualified or unqualified */
  qualificationItemResult?: Maybe<Scalars['String']['output']>;
};

export type TMF679EligibilityUnavailabilityReason = {
  __typename?: 'TMF679EligibilityUnavailabilityReason';
  code?: Maybe<Scalars['String']['output']>;
  label?: Maybe<Scalars['String']['output']>;
};

export type TMF679QualificationItemRelationship = {
  __typename?: 'TMF679QualificationItemRelationship';
  id?: Maybe<Scalars['String']['output']>;
  relationshipType?: Maybe<Scalars['String']['output']>;
};

export type TMF679Product = {
  __typename?: 'TMF679Product';
  id?: Maybe<Scalars['String']['output']>;
  productOffering?: Maybe<Reference>;
};

export type TMF679ProductActionType = 'add' | 'delete' | 'modify' | 'noChange';

/**
 * Each field is nullable, so by the GraphQL rules a failing resolver yields null for its own field
 * plus an entry in errors, while the other fields of the request keep their data. A null is
 * therefore not the same as an empty list: check errors before showing that there is nothing.
 */
export type Query = {
  __typename?: 'Query';
  getBillingAccounts?: Maybe<Array<TMF666BillingAccount>>;
  getProductRecommendation?: Maybe<Array<TMF680Recommendation>>;
  getBillingAccount?: Maybe<TMF666BillingAccount>;
  getCustomerBills?: Maybe<Array<TMF678CustomerBill>>;
  /**
   * Returns a list despite the singular name, and takes account ids where getCustomerBills takes a
   * party filter. An answer may thus hold bills of several accounts, which billingAccount on each
   * bill tells apart.
   */
  getCustomerBill?: Maybe<Array<TMF678CustomerBill>>;
  getBillSummary?: Maybe<BillSummary>;
  getUsages?: Maybe<Array<TMF635Usage>>;
  getPaymentInstructions?: Maybe<Array<PaymentInstruction>>;
  getPayments?: Maybe<Array<TMF676Payment>>;
  getPaymentMethods?: Maybe<Array<TMF670PaymentMethod>>;
  getProducts?: Maybe<Array<TMF637Product>>;
  getUsageConsumptions?: Maybe<Array<TMF677UsageConsumptionAnswer>>;
  getMarketplaceProductOfferings?: Maybe<Array<TMF620MPProductOffering>>;
  getServiceProblems?: Maybe<Array<TMF656ServiceProblem>>;
  getBillingAccountOrders?: Maybe<Array<TMF622ProductOrder>>;
  getSubscriberOrders?: Maybe<Array<TMF622ProductOrder>>;
  /**
   * Stands under Query despite its verb. GraphQL may run the top-level fields of a query in
   * parallel, whereas those of a mutation run one after another, so nothing in the same query
   * should depend on this one having finished.
   */
  postServiceQualification?: Maybe<TMF645ServiceQualification>;
  getResource?: Maybe<Array<TMF639Resource>>;
  getResources?: Maybe<Array<TMF639Resource>>;
  getFreePortingDates?: Maybe<TMF646SearchTimeSlot>;
  getProductOfferingQualification?: Maybe<TMF679ProductOfferingQualification>;
  getEnumeration?: Maybe<Array<Enumeration>>;
  getDigitalSubscription?: Maybe<Array<DigitalSubscription>>;
  getCart?: Maybe<TMF663ShoppingCartExtended>;
  getCarts?: Maybe<Array<TMF663ShoppingCartExtended>>;
  getDocumentsForShoppingCart?: Maybe<Array<CartDocument>>;
  getPartyPrivacyProfiles?: Maybe<Array<TMF644PartyPrivacyProfile>>;
};

export type QuerygetBillingAccountsArgs = {
  query: TMF666BillingAccountsQueryInput;
};

export type QuerygetProductRecommendationArgs = {
  query: TMF680RecommendationQueryInput;
};

export type QuerygetBillingAccountArgs = {
  query: TMF666BillingAccountQueryInput;
};

/**
 * The two arguments have different duties: query selects whose bills are wanted and is required,
 * option limits how many and may be omitted. With a limit of 3 and two billing accounts, up to 6
 * bills can come back.
 */
export type QuerygetCustomerBillsArgs = {
  query: TMF678CustomerBillQueryInput;
  option?: InputMaybe<TMF678CustomerBillQueryOptionsInput>;
};

export type QuerygetCustomerBillArgs = {
  billingAccountIds?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type QuerygetBillSummaryArgs = {
  query: BillSummaryQueryInput;
  option?: InputMaybe<BillSummaryOptionsInput>;
};

export type QuerygetUsagesArgs = {
  query: TMF635UsageQueryInput;
};

export type QuerygetPaymentInstructionsArgs = {
  query: PaymentInstructionQueryInput;
};

export type QuerygetPaymentsArgs = {
  query: TMF676PaymentQueryInput;
};

export type QuerygetPaymentMethodsArgs = {
  query: TMF670PaymentMethodQueryInput;
};

/**
 * The optional argument is called options here and option in the two bill queries. GraphQL rejects
 * an argument name it does not know, so copying variables from one query to another needs care.
 */
export type QuerygetProductsArgs = {
  query: TMF637ProductExtendedQueryInput;
  options?: InputMaybe<TMF637ProductQueryOptionsInput>;
};

export type QuerygetUsageConsumptionsArgs = {
  query: TMF677UsageConsumptionQueryInput;
};

export type QuerygetMarketplaceProductOfferingsArgs = {
  query: TMF620MPProductOfferingQueryInput;
  options?: InputMaybe<TMF620MPProductOfferingQueryOptionsInput>;
};

export type QuerygetServiceProblemsArgs = {
  query: ServiceProblemsQueryInput;
  options?: InputMaybe<TMF656ServiceProblemsQueryOptionsInput>;
};

/**
 * status takes plain strings, not TMF622ProductOrderStateType, so 'inprogress' compiles although
 * the state is spelled 'inProgress'. Typing the list with that union at the call site brings the
 * check back. The subscriber variant below differs only in its key.
 */
export type QuerygetBillingAccountOrdersArgs = {
  billingAccountId: Scalars['String']['input'];
  status?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type QuerygetSubscriberOrdersArgs = {
  serviceNumber: Scalars['String']['input'];
  status?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type QuerypostServiceQualificationArgs = {
  query: TMF645ServiceQualificationQueryInput;
};

/**
 * The same four fields as TMF639ResourceQueryInput, but passed as separate arguments, whereas
 * getResources wraps them in query. All are optional, so the compiler does not notice a call that
 * names no resource.
 */
export type QuerygetResourceArgs = {
  iccId?: InputMaybe<Scalars['String']['input']>;
  imsi?: InputMaybe<Scalars['String']['input']>;
  msisdn?: InputMaybe<Scalars['String']['input']>;
  hardware?: InputMaybe<Scalars['Boolean']['input']>;
};

export type QuerygetResourcesArgs = {
  query: TMF639ResourceQueryInput;
};

/**
 * Both values are required, and the answer is a search with a status of its own, not a bare list
 * of dates.
 */
export type QuerygetFreePortingDatesArgs = {
  serviceNumber: Scalars['String']['input'];
  code: Scalars['String']['input'];
};

export type QuerygetProductOfferingQualificationArgs = {
  productOfferingQualificationCreate: TMF679ProductOfferingQualification_CreateInput;
};

export type QuerygetEnumerationArgs = {
  query: EnumerationQueryInput;
};

export type QuerygetDigitalSubscriptionArgs = {
  query: DigitalSubscriptionQueryInput;
};

export type QuerygetCartArgs = {
  cartId: Scalars['String']['input'];
};

export type QuerygetCartsArgs = {
  query: TMF663ShoppingCartQueryInput;
};

/**
 * Both ids are required, so the documents can be requested only once a billing account exists as
 * well as a cart. For a new customer that puts createBillingAccountIdempotent before this query.
 */
export type QuerygetDocumentsForShoppingCartArgs = {
  shoppingCartId: Scalars['String']['input'];
  billingAccountId: Scalars['String']['input'];
};

export type QuerygetPartyPrivacyProfilesArgs = {
  query: TMF644PartyPrivacyProfileQueryInput;
};

/**
 * The fields here are nullable as well, so a null answer has to be handled even when the request
 * itself went through. If one request holds several of these fields, GraphQL runs them in the
 * order written, which lets a later one rely on an earlier one.
 */
export type Mutation = {
  __typename?: 'Mutation';
  partyInteraction?: Maybe<TMF683PartyInteraction>;
  establishPayment?: Maybe<PaymentJSPaymentVBO>;
  settlePayment?: Maybe<PaymentJSPaymentVBO>;
  patchPaymentInstruction?: Maybe<PaymentInstruction>;
  upsertPtp?: Maybe<PromiseToPay>;
  updateResourceChangePassword?: Maybe<ResourceUpdate>;
  updateResourceRemoveDevice?: Maybe<ResourceUpdate>;
  createCart?: Maybe<TMF663ShoppingCartExtended>;
  addToCart?: Maybe<TMF663ShoppingCartExtended>;
  removeFromCart?: Maybe<TMF663ShoppingCartExtended>;
  updateCartItem?: Maybe<TMF663ShoppingCartExtended>;
  updateCartDeliveryInstructions?: Maybe<TMF663ShoppingCartExtended>;
  updateCartRelatedParty?: Maybe<TMF663ShoppingCartExtended>;
  createProductOrder?: Maybe<TMF622ProductOrder>;
  previewProductOrder?: Maybe<TMF622ProductOrder>;
  createBillingAccountIdempotent?: Maybe<BillingAccountCreation>;
  createServiceOrder?: Maybe<TMF641ServiceOrder>;
  changePrivacyProfileConsents?: Maybe<TMF644ConsentChange>;
};

export type MutationpartyInteractionArgs = {
  input: TMF683PartyInteractionInput;
};

export type MutationestablishPaymentArgs = {
  paymentVBO: PaymentJSPaymentVBOInput;
};

export type MutationsettlePaymentArgs = {
  paymentVBO: PaymentJSPaymentVBOInput;
};

/**
 * Wraps the id and the operations in one input object, whereas upsertPtp below takes both as
 * separate arguments. Their operation types differ too: 'REPLACE' is valid here and 'replace'
 * there.
 */
export type MutationpatchPaymentInstructionArgs = {
  patchPaymentInstructionInput: PatchPaymentInstructionInput;
};

export type MutationupsertPtpArgs = {
  billingAccountId: Scalars['String']['input'];
  patchOperations: Array<PatchOperationInput>;
};

export type MutationupdateResourceChangePasswordArgs = {
  msisdn: Scalars['String']['input'];
  owningAccount: Scalars['String']['input'];
  newPassword: Scalars['String']['input'];
};

export type MutationupdateResourceRemoveDeviceArgs = {
  msisdn: Scalars['String']['input'];
  id: Scalars['String']['input'];
};

export type MutationcreateCartArgs = {
  shoppingCartCreate: TMF663ShoppingCart_CreateInput;
};

/**
 * path is required next to the cart item, and its format is not fixed by the type, so a wrong path
 * shows up only at run time. removeFromCart takes the same id and path without an item, and
 * updateCartItem takes all three.
 */
export type MutationaddToCartArgs = {
  id: Scalars['String']['input'];
  path: Scalars['String']['input'];
  cartItem: TMF663CartItemExtendedInput;
};

export type MutationremoveFromCartArgs = {
  id: Scalars['String']['input'];
  path: Scalars['String']['input'];
};

export type MutationupdateCartItemArgs = {
  id: Scalars['String']['input'];
  path: Scalars['String']['input'];
  cartItem: TMF663CartItemExtendedInput;
};

/**
 * The only identifier is id, so it has to be that of the cart. One instruction is accepted, not a
 * list, matching the single selectedDeliveryInstruction on the cart.
 */
export type MutationupdateCartDeliveryInstructionsArgs = {
  id: Scalars['String']['input'];
  deliveryInstructions: TMF663DeliveryInstructionInput;
};

export type MutationupdateCartRelatedPartyArgs = {
  id: Scalars['String']['input'];
  relatedParty: Array<TMF663RelatedPartyInput>;
};

/**
 * Takes exactly the argument of previewProductOrder and returns the same type. One variables
 * object can therefore serve both calls, which keeps what was previewed and what is ordered the
 * same.
 */
export type MutationcreateProductOrderArgs = {
  productOrderCreate: TMF622ProductOrderExtended_CreateInput;
};

export type MutationpreviewProductOrderArgs = {
  productOrderCreate: TMF622ProductOrderExtended_CreateInput;
};

export type MutationcreateBillingAccountIdempotentArgs = {
  input: BillingAccountInput;
};

export type MutationcreateServiceOrderArgs = {
  serviceOrderCreate: TMF641ServiceOrder_CreateInput;
};

/**
 * Both numbers are optional, so the compiler accepts a call with neither and does not show whose
 * consents are meant. The consents list is required but may be empty as far as the type goes.
 */
export type MutationchangePrivacyProfileConsentsArgs = {
  caNumber?: InputMaybe<Scalars['String']['input']>;
  consents: Array<TMF644Consent>;
  serviceNumber?: InputMaybe<Scalars['String']['input']>;
};

/**
 * state is a checked union while substate is free text, so only the first is protected against
 * typing errors. The dates are nullable strings: a completionDate can be absent, and code that
 * sorts by it has to place such orders deliberately.
 */
export type TMF622ProductOrder = {
  __typename?: 'TMF622ProductOrder';
  id?: Maybe<Scalars['String']['output']>;
  state?: Maybe<TMF622ProductOrderStateType>;
  /** preactivated once an ordered eSIM can be installed */
  substate?: Maybe<Scalars['String']['output']>;
  orderDate?: Maybe<Scalars['String']['output']>;
  completionDate?: Maybe<Scalars['String']['output']>;
  requestedStartDate?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Array<TMF622Category>>;
  channel?: Maybe<Array<Reference>>;
  characteristic?: Maybe<Array<Characteristic>>;
  deliveryInstruction?: Maybe<DeliveryInstruction>;
  externalIdentifier?: Maybe<Array<TMF622ExternalIdentifier>>;
  payment?: Maybe<Array<Reference>>;
  productOrderItem?: Maybe<Array<TMF622ProductOrderItem>>;
  relatedParty?: Maybe<Array<RelatedPartyRefOrValue>>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF622Category = {
  __typename?: 'TMF622Category';
  name?: Maybe<Scalars['String']['output']>;
};

export type TMF622ExternalIdentifier = {
  __typename?: 'TMF622ExternalIdentifier';
  id?: Maybe<Scalars['String']['output']>;
  externalIdentifierType?: Maybe<Scalars['String']['output']>;
};

/**
 * Like cart items, order items nest through productOrderItem, and each level has its own action
 * and prices. Searching for an ordered product must go through the nested items too.
 */
export type TMF622ProductOrderItem = {
  __typename?: 'TMF622ProductOrderItem';
  id?: Maybe<Scalars['String']['output']>;
  action?: Maybe<TMF622OrderItemActionType>;
  characteristic?: Maybe<Array<Characteristic>>;
  itemPrice?: Maybe<Array<TMF622OrderPrice>>;
  itemTotalPrice?: Maybe<Array<TMF622OrderPrice>>;
  product?: Maybe<TMF622Product>;
  productOffering?: Maybe<ProductOffering>;
  productOrderItem?: Maybe<Array<TMF622ProductOrderItem>>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * Adds a layer around the price. The number of an item is reached through productOfferingPrice,
 * price, taxIncludedAmount and value, each nullable, so use optional chaining for the whole path
 * and treat undefined as unknown rather than as 0.
 */
export type TMF622OrderPrice = {
  __typename?: 'TMF622OrderPrice';
  productOfferingPrice?: Maybe<ProductOfferingPrice>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF622Product = {
  __typename?: 'TMF622Product';
  id?: Maybe<Scalars['String']['output']>;
  productCharacteristic?: Maybe<Array<Characteristic>>;
  productOffering?: Maybe<Reference>;
  relatedParty?: Maybe<Array<RelatedPartyRefOrValue>>;
};

/**
 * The order can point to a cart through shoppingCart, list its items itself, or do both, since
 * each field is optional. The compiler does not insist on one of them, so the caller has to make
 * sure that the order has content.
 */
export type TMF622ProductOrderExtended_CreateInput = {
  atType?: InputMaybe<Scalars['String']['input']>;
  category?: InputMaybe<Array<TMF622CategoryInput>>;
  channel?: InputMaybe<Array<TMF622ReferenceInput>>;
  deliveryInstruction?: InputMaybe<TMF622DeliveryInstructionInput>;
  productOrderItem?: InputMaybe<Array<TMF622ProductOrderItemInput>>;
  relatedParty?: InputMaybe<Array<TMF622RelatedPartyInput>>;
  shoppingCart?: InputMaybe<TMF622ReferenceInput>;
};

export type TMF622CategoryInput = {
  name?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Uses the ID scalar, so numbers are accepted as well as strings. A string id from a response fits
 * here, but the id of this type does not fit an input typed as String, such as
 * TMF663ReferenceInput, without a conversion.
 */
export type TMF622ReferenceInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622RelatedPartyInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
  atReferredType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622ProductOrderItemInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  /**
   * The one required field of an order item, and it applies to nested items as well. Leaving it
   * out of a child is a compile error even when the parent has it; use 'noChange' for a level that
   * is only there to hold others.
   */
  action: TMF622OrderItemActionType;
  characteristic?: InputMaybe<Array<TMF622CharacteristicInput>>;
  product?: InputMaybe<TMF622ProductInput>;
  productOffering?: InputMaybe<TMF622ReferenceInput>;
  productOrderItem?: InputMaybe<Array<TMF622ProductOrderItemInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622ProductInput = {
  id?: InputMaybe<Scalars['ID']['input']>;
  productCharacteristic?: InputMaybe<Array<TMF622CharacteristicInput>>;
  productOffering?: InputMaybe<TMF622ReferenceInput>;
  relatedParty?: InputMaybe<Array<TMF622RelatedPartyInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622CharacteristicInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  value?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622DeliveryInstructionInput = {
  type?: InputMaybe<Scalars['String']['input']>;
  geographicSite?: InputMaybe<TMF622GeographicSiteInput>;
  relatedParty?: InputMaybe<TMF622DeliveryContactInput>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF622GeographicSiteInput = {
  place?: InputMaybe<Array<GeographicAddressInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * A contact for delivery has no id, so it is described by name and contact data instead of being
 * looked up. An object built for the cart, which may carry an id, has to be copied field by field.
 */
export type TMF622DeliveryContactInput = {
  role?: InputMaybe<Scalars['String']['input']>;
  givenName?: InputMaybe<Scalars['String']['input']>;
  familyName?: InputMaybe<Scalars['String']['input']>;
  contact?: InputMaybe<Array<ContactMediumInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * One input type covers what the response side splits into the ContactMedium union. Phone number
 * and address are both optional, and there is no field for an e-mail address.
 */
export type ContactMediumInput = {
  phoneNumber?: InputMaybe<Scalars['String']['input']>;
  place?: InputMaybe<Array<GeographicAddressInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type GeographicAddressInput = {
  streetName?: InputMaybe<Scalars['String']['input']>;
  streetNr?: InputMaybe<Scalars['String']['input']>;
  /**
   * House numbers are strings, so a number with a letter such as 12a fits. streetNrLast is a
   * separate field and does not have to be filled in.
   */
  streetNrLast?: InputMaybe<Scalars['String']['input']>;
  city?: InputMaybe<Scalars['String']['input']>;
  postcode?: InputMaybe<Scalars['String']['input']>;
  country?: InputMaybe<Scalars['String']['input']>;
  note?: InputMaybe<Array<NoteInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type NoteInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  text?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The literals are case sensitive and mix styles, for example 'inProgress' next to 'held'. Decide
 * explicitly which of them count as finished: 'pendingCancellation' and 'cancelled' are different
 * states, so a test for text containing cancel would not separate them.
 */
export type TMF622ProductOrderStateType =
  | 'acknowledged'
  | 'assessingCancellation'
  | 'cancelled'
  | 'completed'
  | 'failed'
  | 'held'
  | 'inProgress'
  | 'new'
  | 'partial'
  | 'paying'
  | 'pending'
  | 'pendingCancellation'
  | 'rejected';

export type TMF622OrderItemActionType = 'add' | 'delete' | 'modify' | 'noChange';

/**
 * Categories and states are lists, so several can be given in one request. The states are plain
 * strings and are not checked against TMF656ServiceProblemStateType.
 */
export type ServiceProblemsQueryInput = {
  category?: InputMaybe<Array<Scalars['String']['input']>>;
  status?: InputMaybe<Array<Scalars['String']['input']>>;
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

export type TMF656ServiceProblemsQueryOptionsInput = {
  limit?: InputMaybe<Scalars['Int']['input']>;
};

export type TMF656ServiceProblem = {
  __typename?: 'TMF656ServiceProblem';
  id?: Maybe<Scalars['String']['output']>;
  status?: Maybe<TMF656ServiceProblemStateType>;
  creationDate?: Maybe<Scalars['String']['output']>;
  /**
   * A number without a stated direction: the type does not say whether 1 is more or less urgent
   * than 5. Establish that before sorting by it.
   */
  priority?: Maybe<Scalars['Int']['output']>;
  originatingSystem?: Maybe<Scalars['String']['output']>;
  reason?: Maybe<Scalars['String']['output']>;
  /** FULL_OUTAGE or READ_ONLY, where the operator's own systems are down */
  impact?: Maybe<Scalars['String']['output']>;
  validFor?: Maybe<TimePeriod>;
  characteristic?: Maybe<Array<Characteristic>>;
};

export type TMF656ServiceProblemStateType =
  | 'acknowledged'
  | 'cancelled'
  | 'closed'
  | 'held'
  | 'inProgress'
  | 'pending'
  | 'rejected'
  | 'resolved';

export type SchemeIdInput = {
  schemeID?: InputMaybe<Scalars['String']['input']>;
  value?: InputMaybe<Scalars['String']['input']>;
};

/**
 * An identifier together with the scheme that it belongs to. Types that use it often hold a list,
 * so find the entry by schemeID instead of taking the first one, because the type promises no
 * order.
 */
export type SchemeId = {
  __typename?: 'SchemeId';
  schemeID?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
};

/**
 * A wrapper around one string, which is why dates and counts of a payment instruction need one
 * more step, as in created.value. The wrapper and the text inside can each be null.
 */
export type TextValue = {
  __typename?: 'TextValue';
  value?: Maybe<Scalars['String']['output']>;
};

export type DateValue = {
  __typename?: 'DateValue';
  date?: Maybe<Scalars['String']['output']>;
};

export type PaymentInstructionQueryInput = {
  roles: PaymentInstructionRolesInput;
};

/**
 * payer is required but each of its fields is optional, so an empty payer satisfies the compiler
 * without naming anyone. The receiver may be left out entirely.
 */
export type PaymentInstructionRolesInput = {
  payer: PaymentInstructionPartyInput;
  receiver?: InputMaybe<PaymentInstructionPartyInput>;
};

export type PaymentInstructionPartyInput = {
  billingAccount?: InputMaybe<PaymentInstructionAccountInput>;
  /** An entry without a value stands for every service. */
  serviceIdentifier?: InputMaybe<Array<SchemeIdInput>>;
};

export type PaymentInstructionAccountInput = {
  id?: InputMaybe<Array<SchemeIdInput>>;
};

/** What is charged to a customer's card again and again */
export type PaymentInstruction = {
  __typename?: 'PaymentInstruction';
  /**
   * A list of scheme and value pairs, while PatchPaymentInstructionInput wants a single string.
   * The caller has to pick the right entry by its scheme and pass on only its value.
   */
  id?: Maybe<Array<SchemeId>>;
  type?: Maybe<Scalars['String']['output']>;
  version?: Maybe<Scalars['String']['output']>;
  /** Active, Closing, Replacing or Ready */
  status?: Maybe<Scalars['String']['output']>;
  created?: Maybe<TextValue>;
  lastModified?: Maybe<TextValue>;
  lastActivityDate?: Maybe<TextValue>;
  details?: Maybe<PaymentInstructionDetails>;
  roles?: Maybe<PaymentInstructionRoles>;
  validityPeriod?: Maybe<PaymentInstructionPeriod>;
  parts?: Maybe<PaymentInstructionParts>;
};

export type PaymentInstructionDetails = {
  __typename?: 'PaymentInstructionDetails';
  authorisedAmount?: Maybe<PaymentInstructionAmount>;
};

export type PaymentInstructionAmount = {
  __typename?: 'PaymentInstructionAmount';
  /** A decimal number */
  value?: Maybe<Scalars['String']['output']>;
  currencyID?: Maybe<Scalars['String']['output']>;
};

export type PaymentInstructionRoles = {
  __typename?: 'PaymentInstructionRoles';
  payer?: Maybe<PaymentInstructionParty>;
  receiver?: Maybe<PaymentInstructionParty>;
};

/**
 * On the response side serviceIdentifier is one SchemeId, while the query input takes an array of
 * them. A received party therefore cannot be used as a filter until its identifier is put into a
 * list.
 */
export type PaymentInstructionParty = {
  __typename?: 'PaymentInstructionParty';
  billingAccount?: Maybe<PaymentInstructionAccount>;
  serviceIdentifier?: Maybe<SchemeId>;
};

export type PaymentInstructionAccount = {
  __typename?: 'PaymentInstructionAccount';
  id?: Maybe<Array<SchemeId>>;
};

export type PaymentInstructionPeriod = {
  __typename?: 'PaymentInstructionPeriod';
  fromDate?: Maybe<DateValue>;
  toDate?: Maybe<DateValue>;
};

export type PaymentInstructionParts = {
  __typename?: 'PaymentInstructionParts';
  schedule?: Maybe<PaymentInstructionSchedule>;
};

/**
 * Has a status apart from that of the instruction, with its own set of words. 'Active' occurs in
 * both, so an active instruction can have a schedule that is Retrying; read the one that the
 * question is about.
 */
export type PaymentInstructionSchedule = {
  __typename?: 'PaymentInstructionSchedule';
  /** Active, Paid, Retrying or Terminating */
  status?: Maybe<Scalars['String']['output']>;
  fromDate?: Maybe<DateValue>;
  toDate?: Maybe<DateValue>;
  nextRunDate?: Maybe<DateValue>;
  recurrence?: Maybe<PaymentInstructionRecurrence>;
};

export type PaymentInstructionRecurrence = {
  __typename?: 'PaymentInstructionRecurrence';
  frequency?: Maybe<TextValue>;
  /**
   * Text, not a number, so convert it before comparing. As strings '10' < '9' is true, because
   * comparison goes character by character.
   */
  runLimit?: Maybe<TextValue>;
};

export type PatchPaymentInstructionInput = {
  id: Scalars['String']['input'];
  patchOperations: Array<PaymentJSPatchOperationInput>;
};

/**
 * value is optional, since removing something needs only op and path. It is a string when given,
 * so numbers and objects have to be turned into text first.
 */
export type PaymentJSPatchOperationInput = {
  op: PaymentJSPatchOperationType;
  path: Scalars['String']['input'];
  value?: InputMaybe<Scalars['String']['input']>;
};

/**
 * Upper case, unlike Op further down, which has 'add', 'remove' and 'replace' in lower case and
 * three more operations. Neither set is assignable to the other.
 */
export type PaymentJSPatchOperationType = 'ADD' | 'REMOVE' | 'REPLACE';

export type TMF676PaymentQueryInput = {
  /** In either case; all states when there is none */
  statuses?: InputMaybe<Array<Scalars['String']['input']>>;
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/**
 * Uses Money, where the amount is a number, while payment instructions carry theirs as text.
 * Mixing them without conversion goes wrong quietly: 5 + '10' gives '510' in JavaScript, not 15.
 */
export type TMF676Payment = {
  __typename?: 'TMF676Payment';
  id?: Maybe<Scalars['String']['output']>;
  /** What the payment was for */
  name?: Maybe<Scalars['String']['output']>;
  account?: Maybe<Reference>;
  amount?: Maybe<Money>;
  paymentDate?: Maybe<Scalars['String']['output']>;
  paymentMethod?: Maybe<Reference>;
  status?: Maybe<Scalars['String']['output']>;
};

export type TMF670PaymentMethodQueryInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/**
 * The members share no field except __typename, so select __typename in the query and narrow by
 * it. It is optional in the types: with strict null checks, a failed comparison with 'BankCard'
 * does not leave just DirectDebit, so test for each member by name.
 */
export type TMF670PaymentMethod = BankCard | DirectDebit;

export type BankCard = {
  __typename?: 'BankCard';
  brand?: Maybe<Scalars['String']['output']>;
  cardNumber?: Maybe<Scalars['String']['output']>;
  expirationDate?: Maybe<Scalars['String']['output']>;
};

export type DirectDebit = {
  __typename?: 'DirectDebit';
  name?: Maybe<Scalars['String']['output']>;
};

/**
 * Used for both establishPayment and settlePayment. Since all fields are optional, the compiler
 * does not tell which of them each step needs.
 */
export type PaymentJSPaymentVBOInput = {
  id?: InputMaybe<Array<SchemeIdInput>>;
  type?: InputMaybe<Scalars['String']['input']>;
  relatedParty?: InputMaybe<Array<PaymentJSRelatedPartyInput>>;
  details?: InputMaybe<PaymentJSDetailsInput>;
  parts?: InputMaybe<PaymentJSPartsInput>;
};

export type PaymentJSRelatedPartyInput = {
  role?: InputMaybe<Scalars['String']['input']>;
  id?: InputMaybe<Array<SchemeIdInput>>;
};

export type PaymentJSDetailsInput = {
  amount?: InputMaybe<PaymentJSAmountInput>;
};

export type PaymentJSAmountInput = {
  /** A decimal number */
  value?: InputMaybe<Scalars['String']['input']>;
};

export type PaymentJSPartsInput = {
  /**
   * Each line item reuses the type of details, so it holds just an amount, again as a decimal
   * string. Summing them needs a conversion: '10.50' and '4.50' make 15 as numbers but '10.504.50'
   * when joined as text.
   */
  lineItem?: InputMaybe<Array<PaymentJSDetailsInput>>;
  characteristic?: InputMaybe<Array<PaymentJSCharacteristicInput>>;
};

/**
 * The pairs lie one level deeper than elsewhere, in characteristicsValue, and the key is
 * characteristicName rather than name. Objects shaped like Characteristic do not fit here.
 */
export type PaymentJSCharacteristicInput = {
  characteristicsValue?: InputMaybe<Array<PaymentJSCharacteristicValueInput>>;
};

export type PaymentJSCharacteristicValueInput = {
  characteristicName?: InputMaybe<Scalars['String']['input']>;
  value?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The redirect address is two nullable steps away, in details.redirectionURL. Check that it is
 * there before leaving the page, because an answer without it still matches this type.
 */
export type PaymentJSPaymentVBO = {
  __typename?: 'PaymentJSPaymentVBO';
  id?: Maybe<Array<SchemeId>>;
  status?: Maybe<Scalars['String']['output']>;
  details?: Maybe<PaymentJSDetails>;
};

export type PaymentJSDetails = {
  __typename?: 'PaymentJSDetails';
  /** The address of the payment page */
  redirectionURL?: Maybe<Scalars['String']['output']>;
};

export type PromiseToPay = {
  __typename?: 'PromiseToPay';
  /** Accepted or Rejected */
  status?: Maybe<Scalars['String']['output']>;
};

/**
 * Read status together with the slots: a search may still be INPROGRESS or have ended in REJECTED,
 * and availableTimeSlot is nullable in every case. An absent list alone does not prove that no
 * dates are free.
 */
export type TMF646SearchTimeSlot = {
  __typename?: 'TMF646SearchTimeSlot';
  availableTimeSlot?: Maybe<Array<TMF646TimeSlot>>;
  status?: Maybe<TMF646SearchTimeSlotStateType>;
};

export type TMF646TimeSlot = {
  __typename?: 'TMF646TimeSlot';
  validFor?: Maybe<TimePeriod>;
};

export type TMF646SearchTimeSlotStateType =
  'DONE' | 'INPROGRESS' | 'REJECTED' | 'TERMINATEDWITHERROR';

export type TMF644PartyPrivacyProfileQueryInput = {
  relatedParty: TMF644RelatedPartyInput;
};

export type TMF644RelatedPartyInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The value is strictly boolean, whereas a profile read from the server may hold a boolean or a
 * string. Check with typeof before sending a received value back, which also filters out the
 * identifiers.
 */
export type TMF644Consent = {
  name: Scalars['String']['input'];
  value: Scalars['Boolean']['input'];
};

export type TMF644ConsentChange = {
  __typename?: 'TMF644ConsentChange';
  /** Accepted or Rejected */
  status?: Maybe<Scalars['String']['output']>;
};

export type TMF644PartyPrivacyProfile = {
  __typename?: 'TMF644PartyPrivacyProfile';
  id?: Maybe<Scalars['String']['output']>;
  agreedByParty?: Maybe<RelatedParty>;
  /**
   * An exception among the lists here: the entries themselves may be null, not only the array.
   * Filter them out before reading name, because a check on the list alone does not protect the
   * loop.
   */
  partyPrivacyProfileCharacteristic?: Maybe<Array<Maybe<TMF644PartyPrivacyProfileCharacteristic>>>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF644PartyPrivacyProfileCharacteristic = {
  __typename?: 'TMF644PartyPrivacyProfileCharacteristic';
  name: Scalars['String']['output'];
  /** consent, or ACR for an identifier */
  privacyUsagePurpose?: Maybe<Scalars['String']['output']>;
  valueType?: Maybe<Scalars['String']['output']>;
  /**
   * Its type is boolean or string or null, so a plain truth test is misleading: false is a given
   * answer, null is no answer, and a text identifier counts as true. Compare with true and false
   * explicitly.
   */
  value?: Maybe<Scalars['TMF644CharacteristicValue']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * relatedParty is required and single, but id and role inside it stay optional, so the compiler
 * does not guarantee that a customer is named.
 */
export type TMF680RecommendationQueryInput = {
  recommendationType: Scalars['String']['input'];
  place?: InputMaybe<Scalars['String']['input']>;
  relatedParty: RelatedPartyInput;
};

export type TMF680Recommendation = {
  __typename?: 'TMF680Recommendation';
  id: Scalars['String']['output'];
  name?: Maybe<Scalars['String']['output']>;
  recommendationCharacteristic?: Maybe<Array<Characteristic>>;
  attachment?: Maybe<Array<TMF680Attachment>>;
};

/**
 * Both lists are required, and so are the id and resolution of each item. The reply holds only a
 * nullable success flag, so treat null as unconfirmed and not as true.
 */
export type TMF683PartyInteractionInput = {
  interactionItem: Array<TMF683InteractionItemInput>;
  relatedParty: Array<RelatedPartyInput>;
};

export type TMF683InteractionItemInput = {
  id: Scalars['String']['input'];
  resolution: Scalars['String']['input'];
};

export type TMF683PartyInteraction = {
  __typename?: 'TMF683PartyInteraction';
  success?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Content comes as a string next to its mimeType. Both are nullable, so choose how to display the
 * content only after checking that the type is there.
 */
export type TMF680Attachment = {
  __typename?: 'TMF680Attachment';
  content?: Maybe<Scalars['String']['output']>;
  mimeType?: Maybe<Scalars['String']['output']>;
};

export type TMF637ProductExtendedQueryInput = {
  relatedParty?: InputMaybe<RelatedPartyInput>;
};

/**
 * The choice of the product variant is buried two levels down, at
 * productSpecification.atReferredType, and is separate from the filter in query. Leaving out
 * options is valid.
 */
export type TMF637ProductQueryOptionsInput = {
  productSpecification?: InputMaybe<TMF637ProductSpecificationInput>;
};

export type TMF637ProductSpecificationInput = {
  /** LargeSubscriberProduct or LargeSubscriberProductWithPrice */
  atReferredType?: InputMaybe<Scalars['String']['input']>;
};

/** A subscription, or one of the products that it consists of */
export type TMF637Product = {
  __typename?: 'TMF637Product';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  status?: Maybe<TMF637ProductStatusType>;
  startDate?: Maybe<Scalars['String']['output']>;
  /**
   * Products contain products of this same type, so a search by characteristic or offering has to
   * descend. Status and prices are held at each level, and a parent's values say nothing certain
   * about its children.
   */
  product?: Maybe<Array<TMF637Product>>;
  productAction?: Maybe<Array<TMF637ProductAction>>;
  productCharacteristic?: Maybe<Array<Characteristic>>;
  productOffering?: Maybe<Reference>;
  productPrice?: Maybe<Array<ProductOfferingPrice>>;
  productRelationship?: Maybe<Array<TMF637ProductRelationship>>;
  relatedParty?: Maybe<Array<RelatedParty>>;
};

export type DigitalSubscriptionQueryInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/**
 * Gathers in one answer what otherwise takes several queries: the products, payment instructions,
 * payments and orders are the same types that those queries return. Each of the parts is nullable
 * on its own, so one may be absent while the rest can be shown.
 */
export type DigitalSubscription = {
  __typename?: 'DigitalSubscription';
  subscription?: Maybe<DigitalSubscriptionDetails>;
  payments?: Maybe<DigitalSubscriptionPayments>;
  changes?: Maybe<DigitalSubscriptionChanges>;
  relatedParty?: Maybe<Array<RelatedParty>>;
};

export type DigitalSubscriptionDetails = {
  __typename?: 'DigitalSubscriptionDetails';
  status?: Maybe<Scalars['String']['output']>;
  offeringId?: Maybe<Scalars['String']['output']>;
  offeringName?: Maybe<Scalars['String']['output']>;
  buckets?: Maybe<Array<DigitalSubscriptionBucket>>;
  characteristics?: Maybe<Array<ProductSpecificationCharacteristicValueUse>>;
  products?: Maybe<Array<TMF637Product>>;
};

export type DigitalSubscriptionBucket = {
  __typename?: 'DigitalSubscriptionBucket';
  id?: Maybe<Scalars['String']['output']>;
  status?: Maybe<Scalars['String']['output']>;
  partyAccount?: Maybe<Reference>;
  relatedParty?: Maybe<Array<RelatedParty>>;
  /**
   * A Quantity, so the negative markers described there apply. Adding the buckets up blindly is
   * wrong: an unlimited bucket of -1 and one of 5 would give 4.
   */
  remainingValue?: Maybe<Quantity>;
};

export type DigitalSubscriptionPayments = {
  __typename?: 'DigitalSubscriptionPayments';
  status?: Maybe<Scalars['String']['output']>;
  next?: Maybe<DigitalSubscriptionNextPayment>;
  instructions?: Maybe<Array<PaymentInstruction>>;
  payments?: Maybe<Array<TMF676Payment>>;
};

export type DigitalSubscriptionNextPayment = {
  __typename?: 'DigitalSubscriptionNextPayment';
  /**
   * A bare number with no unit, unlike the Money used by payments. The currency has to come from
   * elsewhere before this is displayed.
   */
  amount?: Maybe<Scalars['Float']['output']>;
  suspendedDate?: Maybe<Scalars['String']['output']>;
  renewalDate?: Maybe<Scalars['String']['output']>;
};

/**
 * allowed and running share one entry type, so only the list an entry came from tells whether the
 * change is possible or already under way. Keep that distinction when merging them for display.
 */
export type DigitalSubscriptionChanges = {
  __typename?: 'DigitalSubscriptionChanges';
  allowed?: Maybe<Array<DigitalSubscriptionChange>>;
  running?: Maybe<Array<DigitalSubscriptionChange>>;
  orders?: Maybe<Array<TMF622ProductOrder>>;
};

export type DigitalSubscriptionChange = {
  __typename?: 'DigitalSubscriptionChange';
  category?: Maybe<Reference>;
  date?: Maybe<Scalars['String']['output']>;
};

export type TMF637ProductAction = {
  __typename?: 'TMF637ProductAction';
  status?: Maybe<Scalars['String']['output']>;
  actionReason?: Maybe<Scalars['String']['output']>;
};

export type TMF637ProductRelationship = {
  __typename?: 'TMF637ProductRelationship';
  relationshipType?: Maybe<Scalars['String']['output']>;
};

/**
 * More detailed than active or not: 'pendingTerminate' and 'suspended' are values of their own. A
 * test against 'active' alone excludes them, so decide for each use whether they belong.
 */
export type TMF637ProductStatusType =
  | 'active'
  | 'cancelled'
  | 'created'
  | 'pendingActive'
  | 'pendingTerminate'
  | 'suspended'
  | 'terminated';

export type TMF639ResourceQueryInput = {
  iccId?: InputMaybe<Scalars['String']['input']>;
  imsi?: InputMaybe<Scalars['String']['input']>;
  msisdn?: InputMaybe<Scalars['String']['input']>;
  hardware?: InputMaybe<Scalars['Boolean']['input']>;
};

/**
 * id, resourceCharacteristic and resourceRelationship exist in both members and can be read
 * without narrowing. For the rest, such as imsi or resourceStatus, compare __typename first, which
 * means that the query has to select it.
 */
export type TMF639Resource = PhysicalResourceExtended | SIMResource;

export type SIMResource = {
  __typename?: 'SIMResource';
  id?: Maybe<Scalars['String']['output']>;
  imsi?: Maybe<Scalars['String']['output']>;
  msisdn?: Maybe<Scalars['String']['output']>;
  /** PIN, PIN2, PUK and PUK2 */
  chv1?: Maybe<Scalars['String']['output']>;
  /**
   * In the order given above, chv1 is the PIN, chv2 the PIN2, uchv1 the PUK and uchv2 the PUK2.
   * They are strings, which matters because a code such as 0042 would become 42 as a number.
   */
  chv2?: Maybe<Scalars['String']['output']>;
  uchv1?: Maybe<Scalars['String']['output']>;
  uchv2?: Maybe<Scalars['String']['output']>;
  technology?: Maybe<TMF639SIMType>;
  networkProfile?: Maybe<NetworkProfileResource>;
  resourceCharacteristic?: Maybe<Array<Characteristic>>;
  resourceRelationship?: Maybe<Array<TMF639ResourceRelationship>>;
};

/**
 * Its two status fields answer different questions and have separate values, so a profile can be
 * Installed and still Inactive. Test the one that matters instead of deriving it from the other.
 */
export type NetworkProfileResource = {
  __typename?: 'NetworkProfileResource';
  id?: Maybe<Scalars['String']['output']>;
  iccid?: Maybe<Scalars['String']['output']>;
  activationCode?: Maybe<Scalars['String']['output']>;
  matchingId?: Maybe<Scalars['String']['output']>;
  smdpfqdn?: Maybe<Scalars['String']['output']>;
  /** Available, Allocated, Released, Installed or Error */
  smdpAdministrativeStatus?: Maybe<Scalars['String']['output']>;
  /** Active or Inactive */
  networkOperationalState?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type PhysicalResourceExtended = {
  __typename?: 'PhysicalResourceExtended';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  administrativeState?: Maybe<TMF639ResourceAdministrativeStateType>;
  operationalState?: Maybe<TMF639ResourceOperationalStateType>;
  resourceStatus?: Maybe<TMF639ResourceStatusType>;
  resourceCharacteristic?: Maybe<Array<Characteristic>>;
  resourceRelationship?: Maybe<Array<TMF639ResourceRelationship>>;
};

export type ResourceUpdate = {
  __typename?: 'ResourceUpdate';
  status?: Maybe<Scalars['String']['output']>;
};

export type TMF639ResourceRelationship = {
  __typename?: 'TMF639ResourceRelationship';
  id?: Maybe<Scalars['String']['output']>;
};

/**
 * Case matters: 'eSIM' starts with a small letter, and a comparison with 'ESIM' does not compile
 * against this union.
 */
export type TMF639SIMType = 'SIM' | 'eSIM';

export type TMF639ResourceAdministrativeStateType = 'locked' | 'shutdown' | 'unlocked';

export type TMF639ResourceOperationalStateType = 'disable' | 'enable';

export type TMF639ResourceStatusType =
  'alarm' | 'available' | 'reserved' | 'standby' | 'suspended' | 'unknown';

/**
 * The criteria are wrapped in serviceQualification, inside the query argument, so the variables
 * have two layers before relatedParty or searchCriteria begin.
 */
export type TMF645ServiceQualificationQueryInput = {
  serviceQualification: TMF645ServiceQualificationInput;
};

export type TMF645ServiceQualificationInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
  searchCriteria?: InputMaybe<TMF645SearchCriteriaInput>;
};

export type TMF645SearchCriteriaInput = {
  category?: InputMaybe<TMF645CategoryInput>;
  service?: InputMaybe<TMF645ServiceInput>;
};

export type TMF645CategoryInput = {
  name?: InputMaybe<Scalars['String']['input']>;
};

export type TMF645ServiceInput = {
  id?: InputMaybe<Scalars['String']['input']>;
};

export type TMF645ServiceQualification = {
  __typename?: 'TMF645ServiceQualification';
  id?: Maybe<Scalars['String']['output']>;
  effectiveQualificationDate?: Maybe<Scalars['String']['output']>;
  instantSyncQualification?: Maybe<Scalars['Boolean']['output']>;
  queryServiceQualificationDate?: Maybe<Scalars['String']['output']>;
  relatedParty?: Maybe<Array<RelatedParty>>;
  searchCriteria?: Maybe<TMF645SearchCriteria>;
  serviceQualificationItem?: Maybe<Array<TMF645ServiceQualificationItem>>;
};

export type TMF645SearchCriteria = {
  __typename?: 'TMF645SearchCriteria';
  category?: Maybe<Reference>;
  service?: Maybe<Reference>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * An item answers for one service and carries its own expected date, separate from the dates of
 * the whole qualification. An item without a date is valid and needs a fallback text.
 */
export type TMF645ServiceQualificationItem = {
  __typename?: 'TMF645ServiceQualificationItem';
  id?: Maybe<Scalars['String']['output']>;
  expectedActivationDate?: Maybe<Scalars['String']['output']>;
  service?: Maybe<TMF645Service>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF645Service = {
  __typename?: 'TMF645Service';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  category?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /**
   * Features bring their own featureCharacteristic list, apart from serviceCharacteristic on the
   * service. A name that is not found in one list may be in the other.
   */
  feature?: Maybe<Array<TMF645Feature>>;
  serviceCharacteristic?: Maybe<Array<Characteristic>>;
  serviceSpecification?: Maybe<TMF645ServiceSpecification>;
  startMode?: Maybe<Scalars['String']['output']>;
  state?: Maybe<TMF645ServiceStateType>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF645Feature = {
  __typename?: 'TMF645Feature';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  featureCharacteristic?: Maybe<Array<Characteristic>>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF645ServiceSpecification = {
  __typename?: 'TMF645ServiceSpecification';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  version?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type TMF645ServiceStateType =
  'active' | 'designed' | 'feasibilityChecked' | 'inactive' | 'reserved' | 'terminated';

export type TMF641ServiceOrder_CreateInput = {
  category?: InputMaybe<Scalars['String']['input']>;
  relatedParty?: InputMaybe<Array<TMF641RelatedPartyInput>>;
  serviceOrderItem?: InputMaybe<Array<TMF641ServiceOrderItemInput>>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

export type TMF641RelatedPartyInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
  atType?: InputMaybe<Scalars['String']['input']>;
  atReferredType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The action is required, while the service it applies to is optional for the compiler. The wanted
 * state goes into service.state, which is checked against a union.
 */
export type TMF641ServiceOrderItemInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  action: TMF641OrderItemActionType;
  service?: InputMaybe<TMF641ServiceInput>;
};

export type TMF641ServiceInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  state?: InputMaybe<TMF641ServiceStateType>;
  atType?: InputMaybe<Scalars['String']['input']>;
};

/**
 * The answer gives back only item ids, no state. Whether the change has taken effect must be
 * learned from another query.
 */
export type TMF641ServiceOrder = {
  __typename?: 'TMF641ServiceOrder';
  serviceOrderItem?: Maybe<Array<TMF641ServiceOrderItem>>;
};

export type TMF641ServiceOrderItem = {
  __typename?: 'TMF641ServiceOrderItem';
  id?: Maybe<Scalars['String']['output']>;
};

export type TMF641OrderItemActionType = 'add' | 'delete' | 'modify' | 'noChange';

export type TMF641ServiceStateType =
  'active' | 'designed' | 'feasibilityChecked' | 'inactive' | 'reserved' | 'terminated';

/**
 * Either end may be null, so test before converting: new Date(null) gives the start of 1970 and
 * not an error, which would make a period without an end look long expired.
 */
export type TimePeriod = {
  __typename?: 'TimePeriod';
  startDateTime?: Maybe<Scalars['String']['output']>;
  endDateTime?: Maybe<Scalars['String']['output']>;
};

/**
 * The value is a floating-point number, so sums can pick up small errors: 0.1 + 0.2 gives
 * 0.30000000000000004. Round for display and compare with a tolerance, and add only amounts with
 * the same unit.
 */
export type Money = {
  __typename?: 'Money';
  value?: Maybe<Scalars['Float']['output']>;
  unit?: Maybe<Scalars['String']['output']>;
};

export type Quantity = {
  __typename?: 'Quantity';
  /** -1 is unlimited, -2 is not bounded at all. */
  amount?: Maybe<Scalars['Float']['output']>;
  units?: Maybe<Scalars['String']['output']>;
};

/**
 * A name with a text value, used for many unrelated lists. Look entries up by name, since the
 * order is not promised, and convert the value yourself: valueType is only a string and does not
 * change the type of value.
 */
export type Characteristic = {
  __typename?: 'Characteristic';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  value?: Maybe<Scalars['String']['output']>;
  valueType?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * Points to something without containing it. The type markers are plain strings, so the compiler
 * cannot tell a reference to an account from one to a product; mixing up their ids compiles.
 */
export type Reference = {
  __typename?: 'Reference';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
  atBaseType?: Maybe<Scalars['String']['output']>;
  atSchemaLocation?: Maybe<Scalars['String']['output']>;
  atReferredType?: Maybe<Scalars['String']['output']>;
};

export type RelatedParty = {
  __typename?: 'RelatedParty';
  id?: Maybe<Scalars['String']['output']>;
  href?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  role?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
  atBaseType?: Maybe<Scalars['String']['output']>;
  atSchemaLocation?: Maybe<Scalars['String']['output']>;
  atReferredType?: Maybe<Scalars['String']['output']>;
};

export type RelatedPartyWithContactInfoIndividual = {
  __typename?: 'RelatedPartyWithContactInfoIndividual';
  id?: Maybe<Scalars['String']['output']>;
  role?: Maybe<Scalars['String']['output']>;
  givenName?: Maybe<Scalars['String']['output']>;
  familyName?: Maybe<Scalars['String']['output']>;
  fullName?: Maybe<Scalars['String']['output']>;
  contact?: Maybe<Array<ContactMedium>>;
  atType?: Maybe<Scalars['String']['output']>;
  atReferredType?: Maybe<Scalars['String']['output']>;
};

/**
 * Both members have id, role, atType and atReferredType, which can be read directly. The name
 * differs: RelatedParty has name, the other has givenName, familyName and fullName, so displaying
 * a person needs a branch on __typename.
 */
export type RelatedPartyRefOrValue = RelatedParty | RelatedPartyWithContactInfoIndividual;

/**
 * The four members share only __typename, so a query needs an inline fragment for each kind it
 * wants to read. A kind without a fragment still takes up an entry in the list, but without its
 * data.
 */
export type ContactMedium =
  | AddressContactMedium
  | EmailContactMedium
  | GeographicAddressContactMedium
  | PhoneNumberContactMedium;

export type AddressContactMedium = {
  __typename?: 'AddressContactMedium';
  place?: Maybe<Array<GeographicAddress>>;
};

export type EmailContactMedium = {
  __typename?: 'EmailContactMedium';
  emailAddress?: Maybe<Scalars['String']['output']>;
  /**
   * A single object here, while the field of this name on items, orders and problems is a list of
   * Characteristic. Helpers that search by name do not apply.
   */
  characteristic?: Maybe<MediumCharacteristic>;
};

export type MediumCharacteristic = {
  __typename?: 'MediumCharacteristic';
  verified?: Maybe<Scalars['Boolean']['output']>;
};

/**
 * Holds city and street directly, whereas AddressContactMedium keeps full addresses in a place
 * list. Code that prints an address has to deal with both forms.
 */
export type GeographicAddressContactMedium = {
  __typename?: 'GeographicAddressContactMedium';
  city?: Maybe<Scalars['String']['output']>;
  streetName?: Maybe<Scalars['String']['output']>;
};

export type PhoneNumberContactMedium = {
  __typename?: 'PhoneNumberContactMedium';
  phoneNumber?: Maybe<Scalars['String']['output']>;
};

export type GeographicAddress = {
  __typename?: 'GeographicAddress';
  streetName?: Maybe<Scalars['String']['output']>;
  streetNr?: Maybe<Scalars['String']['output']>;
  streetNrLast?: Maybe<Scalars['String']['output']>;
  city?: Maybe<Scalars['String']['output']>;
  postcode?: Maybe<Scalars['String']['output']>;
  country?: Maybe<Scalars['String']['output']>;
  note?: Maybe<Array<Note>>;
};

export type Note = {
  __typename?: 'Note';
  text?: Maybe<Scalars['String']['output']>;
};

/**
 * Shared by carts and orders, so a new field must suit both. The address, if there is one, is
 * inside geographicSite.place, which is a list, and the recipient is in relatedParty.
 */
export type DeliveryInstruction = {
  __typename?: 'DeliveryInstruction';
  /** TakeAway, CzechPost or Courier */
  type?: Maybe<Scalars['String']['output']>;
  reservationId?: Maybe<Scalars['String']['output']>;
  geographicSite?: Maybe<GeographicSite>;
  relatedParty?: Maybe<RelatedPartyRefOrValue>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type GeographicSite = {
  __typename?: 'GeographicSite';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  place?: Maybe<Array<GeographicAddress>>;
  relatedParty?: Maybe<RelatedPartyRefOrValue>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type ProductOffering = {
  __typename?: 'ProductOffering';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  prodSpecCharValueUse?: Maybe<Array<ProductSpecificationCharacteristicValueUse>>;
  productOfferingPrice?: Maybe<Array<ProductOfferingPrice>>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * Describes which values a characteristic may take, not a chosen one. The candidates are in
 * productSpecCharacteristicValue, where isDefault marks an entry; as that flag is nullable,
 * compare it with true.
 */
export type ProductSpecificationCharacteristicValueUse = {
  __typename?: 'ProductSpecificationCharacteristicValueUse';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  valueType?: Maybe<Scalars['String']['output']>;
  minCardinality?: Maybe<Scalars['Int']['output']>;
  maxCardinality?: Maybe<Scalars['Int']['output']>;
  productSpecCharacteristicValue?: Maybe<Array<CharacteristicValue>>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type CharacteristicValue = {
  __typename?: 'CharacteristicValue';
  value?: Maybe<Scalars['String']['output']>;
  valueType?: Maybe<Scalars['String']['output']>;
  isDefault?: Maybe<Scalars['Boolean']['output']>;
  rangeInterval?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type EnumerationQueryInput = {
  /** ENUM_COUNTRY, ENUM_REGION or ENUM_ROAMING_ZONE */
  code: Scalars['String']['input'];
  prodSpecCharValueUse?: InputMaybe<Array<EnumerationFilterInput>>;
};

/**
 * Filters by characteristic: a name plus the values wanted for it. It copies the nesting of the
 * Enumeration answer, but keeps only name and value.
 */
export type EnumerationFilterInput = {
  name?: InputMaybe<Scalars['String']['input']>;
  productSpecCharacteristicValue?: InputMaybe<Array<EnumerationValueInput>>;
};

export type EnumerationValueInput = {
  value?: InputMaybe<Scalars['String']['input']>;
};

export type Enumeration = {
  __typename?: 'Enumeration';
  code?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  prodSpecCharValueUse?: Maybe<Array<ProductSpecificationCharacteristicValueUse>>;
};

/**
 * The amount lies in price, while reductions are listed in priceAlteration with prices of their
 * own. Nothing here says whether price is before or after them, so do not subtract before checking
 * that.
 */
export type ProductOfferingPrice = {
  __typename?: 'ProductOfferingPrice';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  /** Recurring or DiscountedPrice */
  priceType?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Price>;
  priceAlteration?: Maybe<Array<PriceAlteration>>;
  recurringChargePeriod?: Maybe<Scalars['String']['output']>;
  recurringChargePeriodLength?: Maybe<Scalars['Int']['output']>;
  lastUpdate?: Maybe<Scalars['String']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

export type PriceAlteration = {
  __typename?: 'PriceAlteration';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  description?: Maybe<Scalars['String']['output']>;
  priceType?: Maybe<Scalars['String']['output']>;
  price?: Maybe<Price>;
  recurringChargePeriod?: Maybe<Scalars['String']['output']>;
  applicationDuration?: Maybe<Quantity>;
};

/**
 * Either field can be filled, and the reader has to find out which. Test against null rather than
 * for truth, because a percentage of 0 is a value and would otherwise count as absent.
 */
export type Price = {
  __typename?: 'Price';
  taxIncludedAmount?: Maybe<Money>;
  percentage?: Maybe<Scalars['Float']['output']>;
  atType?: Maybe<Scalars['String']['output']>;
};

/**
 * The plain party filter used by most of the queries. It has no type markers, so an object
 * carrying atType belongs to the product order, cart or qualification variants instead.
 */
export type RelatedPartyInput = {
  id?: InputMaybe<Scalars['String']['input']>;
  role?: InputMaybe<Scalars['String']['input']>;
};

export type PatchOperationInput = {
  op: Op;
  path: Scalars['String']['input'];
  value?: InputMaybe<Scalars['String']['input']>;
};

export type Op = 'add' | 'copy' | 'move' | 'remove' | 'replace' | 'test';

export type TMF677UsageConsumptionQueryInput = {
  relatedParty?: InputMaybe<Array<RelatedPartyInput>>;
};

/**
 * The buckets are three lists deep: answers, their usageConsumption and in each of those
 * bucketRefOrValue. Flatten all three, because taking the first entry at each level can skip
 * buckets.
 */
export type TMF677UsageConsumptionAnswer = {
  __typename?: 'TMF677UsageConsumptionAnswer';
  usageConsumption?: Maybe<Array<TMF677UsageConsumption>>;
};

export type TMF677UsageConsumption = {
  __typename?: 'TMF677UsageConsumption';
  creationDate?: Maybe<Scalars['String']['output']>;
  bucketRefOrValue?: Maybe<Array<TMF677Bucket>>;
};

export type TMF677Bucket = {
  __typename?: 'TMF677Bucket';
  id?: Maybe<Scalars['String']['output']>;
  name?: Maybe<Scalars['String']['output']>;
  isShared?: Maybe<Scalars['Boolean']['output']>;
  usageType?: Maybe<Scalars['String']['output']>;
  /**
   * Each counter reports one figure, chosen by counterType, so pick the entry by type and not by
   * position. Check a total for the negative markers before calculating: -1 with 4 used would come
   * out as -5 left.
   */
  bucketCounter?: Maybe<Array<TMF677BucketCounter>>;
  product?: Maybe<Array<Reference>>;
  remainingValue?: Maybe<Quantity>;
  validFor?: Maybe<TimePeriod>;
};

export type TMF677BucketCounter = {
  __typename?: 'TMF677BucketCounter';
  id?: Maybe<Scalars['String']['output']>;
  /** total, used, rentalCharges or installmentCharges */
  counterType?: Maybe<Scalars['String']['output']>;
  level?: Maybe<Scalars['String']['output']>;
  /**
   * Names a party for a single counter, which matters when isShared is true on the bucket. It is
   * nullable, so a counter without a user needs to be handled separately from those of a known
   * user.
   */
  user?: Maybe<RelatedParty>;
  value?: Maybe<Quantity>;
};

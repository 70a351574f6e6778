/** The kind of a product, as its characteristic "subscriptionType" names it. */
export enum SubscriptionType {
  GsmSubscription = 'GsmSubscription',
  FmsSubscription = 'FmsSubscription',
  SohoSubscription = 'SohoSubscription',
  MosSubscription = 'MosSubscription',
  SasSubscription = 'SasSubscription',
  CashRegisterSubscription = 'CashRegisterSubscription',
  FixSubscription = 'FixSubscription',
  FbbSubscription = 'FbbSubscription',
  FemtoSubscription = 'FemtoSubscription',
  SecSubscription = 'SecSubscription',
  KrtvSubscription = 'KrtvSubscription',
  ZeltoSubscription = 'ZeltoSubscription',
}

export enum PriceType {
  RECURRING = 'Recurring',
  DISCOUNTED = 'DiscountedPrice',
}

/** The kind of a product by who pays for it and how. */
export enum ProductTypes {
  PREPAID = 'PREPAID',
  POSTPAID = 'POSTPAID',
  DIGISUB = 'DIGISUB',
}

export enum BillingAccountType {
  PRE = 'PRE',
  POST = 'POST',
}

export enum OutagesType {
  INTERNET = 'INTERNET',
  KRTV = 'KRTV',
}

export enum UserAssetType {
  Mobile = 'mobile',
  Krtv = 'tv',
  Broadband = 'broadband',
  Bastionix = 'bastionix',
  Paygo30 = 'paygo30',
  Fms = 'fms',
  Fixvoice = 'fixvoice',
  SILVER_MFA = 'urn:korimo:loa:silver:pwd',
  GOLD_MFA = 'urn:korimo:loa:gold:two-factor',
  GOLD_MFA_KRID = 'urn:korimo:loa:gold',
  BILLING_ACCOUNT = 'billingAccount',
  FIXED_LINE = 'fixed',
  BUSINESS = 'Business',
  ACTUAL_CONTEXT = 'actualContext',
}

/** The kinds of asset that a user can pick a service of, in the order in which they are offered. */
export const EligibleServiceSelectionAssetType = [
  UserAssetType.Fms,
  UserAssetType.Broadband,
  UserAssetType.Bastionix,
  UserAssetType.Fixvoice,
  UserAssetType.Mobile,
  UserAssetType.Paygo30,
  UserAssetType.Krtv,
  UserAssetType.FIXED_LINE,
];

/** What a user asset is, and with it the current account. */
export enum EntityTypes {
  OWNING_ACCOUNT = 'customer',
  BILLING_ACCOUNT = 'account',
  PRODUCT = 'product',
}

/** The assets that are no account. */
export enum IEntityType {
  SESSION = 'session',
  ACTOR_CONTEXT = 'actorContext',
}

/** Asset types of related assets, and roles of related parties. */
export enum Roles {
  CUSTOMER = 'customer',
  BILLING_ACCOUNT = 'billingAccount',
  OWNING_ACCOUNT = 'owningAccount',
  SUBSCRIBER = 'subscriber',
  ZELTO = 'zelto',
}

export enum UserRoles {
  OWNER = 'owner',
  ADMIN = 'admin',
  SUBSCRIBER = 'subscriber',
  USER = 'user',
  EMPTY = 'empty',
  ZELTO = 'zelto',
}

export enum UserRelationship {
  PERSONAL = 'personalAccount',
}

export enum UserAssetStatus {
  PENDING = 'pending',
  ACTIVE = 'active',
}

export enum LoginTypes {
  MSISDN = 'MSISDN',
  CI = 'CI',
}

export enum IssuingAuthority {
  FACEBOOK = 'facebookId',
  GOOGLE = 'googleId',
  APPLE = 'appleId',
}

export enum CustomerSegment {
  EMPLOYEE = 'employee',
  BUSINESS = 'business',
  CONSUMER = 'consumer',
}

export enum PaymentType {
  PRE = 'PRE',
  POST = 'POST',
  PAYG = 'PAYG',
  PAYM = 'PAYM',
}

interface RelatedAsset {
  id: string;
  assetType?: string;
  entityType?: string;
  role?: string;
}

export interface UserAsset {
  id: string;
  assetType?: string;
  entityType?: string;
  role?: string;
  paymentType?: string;
  relatedAsset?: RelatedAsset[];
  entitlement?: unknown;
}

export interface UserInfo {
  sub: string;
  email?: string;
  email_verified?: boolean | string;
  given_name?: string;
  family_name?: string;
  name?: string;
  locale?: string;
  phone_number?: string;
  phone_number_verified?: boolean | string;
  phoneNumber?: string;
  category?: string;
  role?: string[];
  userinfoRelationship?: { relationshipType?: string; userinfo?: { sub?: string } }[];
  userAssets?: UserAsset[];
}

/** Who a login is. Its subject is an e-mail address, and a customer can change theirs. */
export function userIdOf(user?: UserInfo) {
  const { relationshipType, userinfo } = user?.userinfoRelationship?.[0] ?? {};
  return (relationshipType === UserRelationship.PERSONAL && userinfo?.sub) || user?.sub;
}

/** The answer of a login, kept as received. */
export interface TokenResponse {
  access_token: string;
  token_type?: string;
  expires_in?: string | number;
  expires_at?: string | number;
  refresh_token?: string;
  refresh_expires_at?: string | number;
  refresh_expires_in?: string | number;
  scope?: string;
  user_info?: UserInfo;
}

export const isGoldAccessKRID = (assetType?: string) => assetType === UserAssetType.GOLD_MFA_KRID;
export const isGoldAccessCUAM = (assetType?: string) => assetType === UserAssetType.GOLD_MFA;

/** The level of assurance that counts as logged in. */
export const isGoldAccessToken = (assetType?: string) =>
  isGoldAccessKRID(assetType) || isGoldAccessCUAM(assetType);

export const findSessionAsset = (assets: UserAsset[] = []) =>
  assets.find(({ entityType }) => entityType === IEntityType.SESSION);

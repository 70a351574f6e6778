import {
  EntityTypes,
  IEntityType,
  PaymentType,
  Roles,
  UserAssetType,
  UserRoles,
  type UserAsset,
} from '@/core/session/userModel';

const account = (id: string, assetType: string) => ({
  id,
  assetType,
  entityType: EntityTypes.BILLING_ACCOUNT,
});

export const creteUserAsset = (
  id: string,
  assetType: UserAssetType,
  role = UserRoles.OWNER,
  paymentType = PaymentType.PAYM,
): UserAsset => ({
  id,
  assetType,
  entityType: EntityTypes.PRODUCT,
  role,
  paymentType,
  relatedAsset: [account('100200300', 'userAccount'), account('400500600', Roles.BILLING_ACCOUNT)],
});

const phones = (count: number) =>
  Array.from({ length: count }, (_, index) =>
    creteUserAsset(String(420777000101 + index), UserAssetType.Mobile),
  );

export const MFA_SESSION_SILVER_ASSET: UserAsset = {
  id: '',
  assetType: UserAssetType.SILVER_MFA,
  entityType: IEntityType.SESSION,
  paymentType: PaymentType.PAYG,
  relatedAsset: [],
};

export const ONE_ASSET = phones(1);
export const FEW_ASSETS_ONLY_PHONES = phones(5);
export const MANY_ASSETS_ONLY_PHONES = phones(11);
export const MANY_ASSETS = [
  creteUserAsset('420212000001', UserAssetType.Fixvoice),
  creteUserAsset('420212000002', UserAssetType.Fms),
  ...phones(16),
  creteUserAsset('80000001', UserAssetType.Krtv),
  creteUserAsset('420212000003', UserAssetType.Broadband),
  creteUserAsset('420212000004', UserAssetType.Bastionix),
  creteUserAsset('80000002', UserAssetType.Krtv),
  MFA_SESSION_SILVER_ASSET,
];

const names = { given_name: 'Jana', family_name: 'Vzorová', name: 'Jana Vzorová' };

export const MOCK_LOGIN_DATA = {
  ...names,
  accountName: 'Account Name',
  email: 'jana.vzorova@example.com',
  email_verified: false,
  phone_number: '420777000101',
  phoneNumber: '420777000101',
  phone_number_verified: false,
  locale: 'cs',
  userType: 'payM',
  role: [UserRoles.OWNER],
  userAssets: MANY_ASSETS,
};

export const upfrontLoginResponse = {
  access_token: 'TEST_STUB_ENTRY_CREDIT',
  token_type: 'Bearer',
  expires_in: '3599',
  expires_at: '1632748212',
  refresh_token: 'TEST_STUB_RENEWAL_GRANT9',
  refresh_expires_at: '1632831013',
  refresh_expires_in: '86400',
  scope:
    'OAUTH2_TOKEN_EXCHANGE_GRANT OAUTH2_PASSWORD_GRANT BALANCE_AND_PRODUCTS_ALL BILL_ANALYSIS_ALL',
  user_info: {
    '@type': 'UserinfoExtended',
    ...names,
    sub: '420777000101',
    email: 'jana.vzorova@example.com',
    email_verified: false,
    phone_number: '420777000101',
    phone_number_verified: false,
    locale: 'cs',
    role: [UserRoles.USER],
    userAssets: [
      {
        '@type': 'Product',
        ...creteUserAsset('420777000101', UserAssetType.Mobile, UserRoles.USER),
        relatedAsset: [
          account('100200300', Roles.OWNING_ACCOUNT),
          account('400500600', Roles.BILLING_ACCOUNT),
        ],
      },
      {
        '@type': 'UserAsset',
        id: '',
        assetType: UserAssetType.SILVER_MFA,
        entityType: IEntityType.SESSION,
        entitlement: [],
      },
    ],
  },
};

const GATEWAY_TOKEN = 'urn:korimo:params:oauth:token-type:legacy-bearer';

export const tokenExchangeGrantResponse = {
  access_token: 'TEST_STUB_SWAPPED_PERMIT_ENTRY_VALUES',
  issued_token_type: GATEWAY_TOKEN,
  token_type: GATEWAY_TOKEN,
};

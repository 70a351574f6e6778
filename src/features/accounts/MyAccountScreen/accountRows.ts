/*
 * Defines the rows of the account page as plain data: their ids, icons and texts. The first list
 * is narrowed down to the current account by useAccountRows, the second is shown as it stands.
 * What a tap does is kept apart in useRowActions, and the id ties the two together.
 */
import type { PictureName } from '@/core/theme';

/**
 * The values also serve as test ids of the rows, and with "-title" behind them as those of the
 * titles, so changing one affects more than this file.
 */
export enum AccountItems {
  PERSONAL_INFO = 'myAccountPersonalInfo',
  USER_SERVICES = 'myAccountUserServices',
  CONTRACTS = 'myAccountContracts',
  LINKED_ACCOUNTS = 'myAccountLinkedAccounts',
  PAYMENT_METHOD = 'myAccountPaymentMethod',
  SIM_ESIM_SETTINGS = 'myAccountSimEsimSettings',
  END_CONTRACT = 'myAccountEndContract',
}

export enum AppType {
  BUSINESS = 'business',
  KR_TARVO = 'daVivad',
  QMA12 = 'QMA12',
  MIGRATION_KR_TARVO = 'MIGRATION_KR_TARVO',
}

/**
 * useRowActions must have an action for each of these, so a new id does not compile until it gets
 * one.
 */
export type RowId =
  AccountItems | 'myAccountAppSettings' | 'myAccountPrivacySettings' | 'myAccountLoginSettings';

export interface AccountRow {
  id: RowId;
  /**
   * Looked up in the images of the current theme when the row is drawn.
   */
  iconName: PictureName;
  /** Catalogue keys. */
  title: string;
  subTitle: string;
  /** The kind of app that the row is meant for. Whether it shows is decided by the account alone. */
  displayTo?: AppType;
  /** It is not known yet whether there is such a row, or what stands above it. */
  isAwaited?: boolean;
}

/**
 * The order here is the order on the page, as filtering keeps it. A row whose id is not among the
 * known answers of useAccountRows is shown for every account, as LINKED_ACCOUNTS and END_CONTRACT
 * are; a new row that depends on the account needs an entry there.
 */
export const ACCOUNT_SETTINGS_DATA: AccountRow[] = [
  {
    id: AccountItems.PERSONAL_INFO,
    iconName: 'icAccountSettingsAdmin',
    title: 'my_account_personal_info_title',
    subTitle: 'my_account_personal_info_subtitle',
  },
  {
    id: AccountItems.USER_SERVICES,
    iconName: 'icAccountUserSystem',
    title: 'my_account_user_services_title',
    subTitle: 'my_account_user_services_subtitle',
    displayTo: AppType.BUSINESS,
  },
  {
    id: AccountItems.CONTRACTS,
    iconName: 'icSystemBilling',
    title: 'my_account_contracts_title',
    subTitle: 'my_account_contracts_subtitle',
  },
  {
    id: AccountItems.LINKED_ACCOUNTS,
    iconName: 'icUsersSystem',
    title: 'my_account_linked_accounts_title',
    subTitle: 'my_account_linked_accounts_subtitle',
  },
  {
    id: AccountItems.PAYMENT_METHOD,
    iconName: 'icPayment',
    title: 'my_account_payment_method_title',
    subTitle: 'my_account_payment_method_subtitle',
  },
  {
    id: AccountItems.SIM_ESIM_SETTINGS,
    iconName: 'icSimSystem',
    title: 'my_account_sim_settings_title',
    subTitle: 'my_account_sim_settings_subtitle',
  },
  {
    id: AccountItems.END_CONTRACT,
    iconName: 'icSystemCancelContract',
    title: 'my_account_end_contract_title',
    subTitle: 'my_account_end_contract_subtitle',
  },
];

/**
 * None of these is marked as awaited, so they can be tapped while the first card is still loading.
 */
export const OTHER_SETTINGS_DATA: AccountRow[] = [
  {
    id: 'myAccountAppSettings',
    iconName: 'icAppsSystem',
    title: 'my_account_app_settings_title',
    subTitle: 'my_account_app_settings_subtitle',
  },
  {
    id: 'myAccountPrivacySettings',
    iconName: 'icSecurityPrivacySystem',
    title: 'my_account_privacy_settings_title',
    subTitle: 'my_account_privacy_settings_subtitle',
  },
  {
    id: 'myAccountLoginSettings',
    iconName: 'icSystemLogIn',
    title: 'my_account_login_settings_title',
    subTitle: 'my_account_login_settings_subtitle',
  },
];

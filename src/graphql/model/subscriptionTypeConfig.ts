/*
 * Says for each kind of product which pictures and fallback title it has and under which category
 * of the tray it falls. The table is partial and keyed by plain strings, so looking up an unknown
 * kind gives undefined, and the caller has to handle that. Several kinds may share a category:
 * GsmSubscription and FixSubscription are both Phone, FmsSubscription and FbbSubscription both
 * Internet.
 */
import type { PictureName } from '@/core/theme';
import { SubscriptionType } from './productTypes';

export enum TrayItemCategoryEnum {
  /**
   * No entry of the table has this value; each kind there takes one of the other four.
   */
  All = 'all',
  Phone = 'phone',
  Internet = 'internet',
  Krtv = 'krtv',
  Other = 'other',
}

/**
 * Only the category is required. SohoSubscription has nothing else, and ZeltoSubscription has a
 * picture for lists but none for a card, so each optional field needs its own check.
 */
export interface SubscriptionTypeEntry {
  /** For a card of the tray. */
  icon?: PictureName;
  /** For lists of products. */
  systemIcon?: PictureName;
  /** For a product without a name. */
  titleKey?: string;
  trayItemCategory: TrayItemCategoryEnum;
}

const { Phone, Internet, Krtv, Other } = TrayItemCategoryEnum;

/** How each kind of product is shown. */
export const SubscriptionTypeConfig: Partial<Record<string, SubscriptionTypeEntry>> = {
  [SubscriptionType.GsmSubscription]: {
    icon: 'icSimTray',
    systemIcon: 'icMobileSystem',
    titleKey: 'tray_asset_title_phone',
    trayItemCategory: Phone,
  },
  [SubscriptionType.KrtvSubscription]: {
    icon: 'icKrtv',
    systemIcon: 'icTvVtSystem',
    titleKey: 'dashboard_service_krtv_name',
    trayItemCategory: Krtv,
  },
  [SubscriptionType.FmsSubscription]: {
    icon: 'icUsbModem',
    systemIcon: 'icWifiGoodSystem',
    titleKey: 'dashboard_fms_title',
    trayItemCategory: Internet,
  },
  [SubscriptionType.FbbSubscription]: {
    icon: 'icRouterTray',
    systemIcon: 'icWifiGoodSystem',
    titleKey: 'dashboard_service_broadband_name',
    trayItemCategory: Internet,
  },
  [SubscriptionType.FixSubscription]: {
    icon: 'icBusinessPhone',
    systemIcon: 'icCalls',
    titleKey: 'dashboard_fix_voice_title',
    trayItemCategory: Phone,
  },
  [SubscriptionType.SecSubscription]: {
    icon: 'icVirusProtectionTray',
    systemIcon: 'icAlarmAssistantSystem',
    titleKey: 'dashboard_service_bastionix_name',
    trayItemCategory: Other,
  },
  [SubscriptionType.CashRegisterSubscription]: {
    titleKey: 'dashboard_service_cashRegister_name',
    trayItemCategory: Other,
  },
  [SubscriptionType.SasSubscription]: {
    titleKey: 'dashboard_service_sas_name',
    trayItemCategory: Other,
  },
  [SubscriptionType.FemtoSubscription]: {
    titleKey: 'dashboard_service_femto_name',
    trayItemCategory: Other,
  },
  [SubscriptionType.MosSubscription]: {
    titleKey: 'dashboard_service_mos_name',
    trayItemCategory: Other,
  },
  [SubscriptionType.SohoSubscription]: { trayItemCategory: Other },
  [SubscriptionType.ZeltoSubscription]: {
    systemIcon: 'icNumberOneSystem',
    trayItemCategory: Other,
  },
};

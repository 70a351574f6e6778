/*
 * Holds a value per flag and app environment, and derives from that one table the fallback for a
 * single flag, the flag client's bootstrap and an initial state of developer flags. The bootstraps
 * and the initial state are computed once, when the module loads, while isFeatureAllowedByDefault
 * and getBootstrapValue ask for the environment on each call.
 */
import { AppEnvEnum, getEnv } from '@/core/config/environment';
import { FeatureFlagEnum, UnleashFF, type FeatureFlag } from './featureFlags';

/**
 * The first argument counts in test and the second in production, so createFlag(true, false) is on
 * in test only.
 */
const createFlag = (test: boolean, prod: boolean) => ({
  [AppEnvEnum.TEST]: test,
  [AppEnvEnum.PROD]: prod,
});

/**
 * The Record type demands an entry for each FeatureFlag, so a flag added to that type without
 * defaults here fails type checking.
 */
export const FeatureMap: Record<FeatureFlag, ReturnType<typeof createFlag>> = {
  DASHBOARD: createFlag(true, false),
  ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY: createFlag(false, true),
  ZEPT_1600_PRIVACY_SETTINGS_2_0: createFlag(true, false),
  ZEPT_2296_BLOCK_BIG_USERS: createFlag(true, true),
  BPU_0_BLOCK_REISSUE_SIM: createFlag(true, true),
  BPU_0_CHANGE_SUBSCRIPTION: createFlag(true, true),
  BPU_0_RENEW_SUBSCRIPTION: createFlag(true, true),
  BPU_76_SIM_TO_ESIM_TRANSFER: createFlag(true, true),
  BPU_908_SIM_REORDER: createFlag(true, false),
  BPU_1199_SYSTEM_OUTAGE_ALLOWED: createFlag(true, false),
  BPU_2174_JUBIL_TILE: createFlag(true, false),
  BPU_456_QMA12_CVM_BANNERS: createFlag(true, true),
  BPU_2175_JUBIL_PRELOGIN_BANNERS: createFlag(true, false),
  BPU_1176_NICKNAMES: createFlag(true, false),
  BPU_456_QMA12_ANONYMOUS_ESHOP: createFlag(true, false),
  BPU_1170_QMA12_ANONYMOUS_PIMO: createFlag(true, true),
  BPU_1336_TOP_UP: createFlag(true, false),
  BPU_2196_ADDONS_TAB: createFlag(false, false),
  BPU_2196_DEVICE_TAB: createFlag(true, true),
  BPU_1992_JUBIL_TAB: createFlag(true, false),
  BPU_1890_ROAMING_CALCULATOR: createFlag(true, false),
  BPU_2905_ROAMING: createFlag(false, false),
  BPU_230_QMA12: createFlag(true, true),
  BPU_444_MESSAGES: createFlag(true, false),
  BPU_2872_HIDING_DISCOVER_SECTION: createFlag(true, true),
  BPU_2370_MULTISUBSCRIPTION_DASHBOARD: createFlag(true, true),
  EPC_9022_KRTV_PASSWORD_CHANGE: createFlag(true, false),
  EPC_9022_KRTV_LINKED_DEVICE: createFlag(true, false),
  EPC_9022_KRTV_REMOVE_LINKED_DEVICE: createFlag(true, false),
  EPC_8954_DASHBOARD_MOBILETARVO_OFFER: createFlag(true, false),
  EPC_8954_DASHBOARD_KRTVTARVO_OFFER: createFlag(true, false),
  EPC_8954_DASHBOARD_INTERNETTARVO_OFFER: createFlag(true, false),
  EPC_7730_CHOOSE_SALES_AGENT: createFlag(true, true),
  EPC_9301_PIN_LESS_ESIM: createFlag(false, false),
  EPC_9240_NEW_GET_CART: createFlag(true, false),
  EPC_9240_NEW_GET_RESOURCE: createFlag(true, false),
  EPC_8763_PURCHASE_KRTV: createFlag(true, false),
  EPC_8280_MIGRATE_PRE_POST_2KR_TARVO_APP: createFlag(false, false),
  EPC_8531_PURCHASE_RECAP_VOUCHER_CODE: createFlag(true, true),
  BPU_2868_ROAMING_DASCOUNT: createFlag(true, false),
  DEFAULT: createFlag(true, false),
  DASHBOARD_PRODUCT_SELECTOR_FILTER: createFlag(false, false),
  DASHBOARD_PRODUCT_SELECTOR_SEARCH_BAR: createFlag(false, false),
  KBU_BUSINESS_OVERVIEW: createFlag(true, false),
  KBU_BUSINESS_OVERVIEW_USAGE: createFlag(true, true),
  KBU_BUSINESS_OVERVIEW_PLANS: createFlag(true, true),
  KBU_MARKETPLACE: createFlag(true, false),
  KBU_BUSINESS_OVERVIEW_LICENCES: createFlag(false, false),
  KBU_QMA12_AGGREGATION_IN_PRIMARY_TILE: createFlag(true, false),
  KBU_QMA12_AGGREGATION_IN_BUSINESS_CAROUSEL: createFlag(false, false),
};

/** What a flag is while neither a service nor a developer has said otherwise. */
export const isFeatureAllowedByDefault = (flag: FeatureFlag) =>
  FeatureMap[flag]?.[getEnv()] ?? false;

/**
 * Unlike isFeatureAllowedByDefault, this looks flags up without a fallback: a name in UnleashFF
 * that had no entry in FeatureMap would throw while the module loads. For TEST, BPU_2905_ROAMING
 * becomes false and BPU_230_QMA12 becomes true.
 */
const bootstrapOf = (environment: AppEnvEnum): Partial<Record<FeatureFlag, boolean>> =>
  Object.fromEntries(Object.values(UnleashFF).map((flag) => [flag, FeatureMap[flag][environment]]));

export const testFeatureBootstrap = bootstrapOf(AppEnvEnum.TEST);
export const prodFeatureBootstrap = bootstrapOf(AppEnvEnum.PROD);

/** What the flag service's client starts with; nothing for flags that come from elsewhere. */
export const getBootstrapValue = (flag: FeatureFlag) =>
  (getEnv() === AppEnvEnum.TEST ? testFeatureBootstrap : prodFeatureBootstrap)[flag];

export interface DeveloperFlag {
  flag: boolean;
  /**
   * The time of a developer's change. While it is missing, getDeveloperChoice finds no age and
   * ignores the value of flag.
   */
  lastUpdateAt?: string;
}

/**
 * No entry gets a lastUpdateAt, so these values do not count as developer choices and cannot hide
 * what a service says. Object.fromEntries loses the names of the keys, hence the cast.
 */
export const featuresInitialState = Object.fromEntries(
  Object.values(FeatureFlagEnum).map((flag) => [flag, { flag: isFeatureAllowedByDefault(flag) }]),
) as Record<FeatureFlag, DeveloperFlag>;

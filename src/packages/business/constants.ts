export type ValueOf<Table> = Table[keyof Table];

/** The keys of the overview's built-in tabs. */
export const TABS_LABELS = {
  PLANS: 'PLANS',
  USAGE: 'USAGE',
  LICENCES: 'LICENCES',
  DEVICES: 'DEVICES',
  ADDONS: 'ADDONS',
  BUDGET: 'BUDGET',
  SETTINGS: 'SETTINGS',
} as const;

export type TabLabel = ValueOf<typeof TABS_LABELS>;

/** The built-in tabs in their order, with the catalogue keys of their titles. */
export const TABS: readonly { key: TabLabel; tab_key: string }[] = [
  { key: TABS_LABELS.PLANS, tab_key: 'soho_business_overview_plan_tab_title' },
  { key: TABS_LABELS.USAGE, tab_key: 'soho_business_overview_usage_tab_title' },
  { key: TABS_LABELS.LICENCES, tab_key: 'soho_business_overview_licences_tab_title' },
  { key: TABS_LABELS.DEVICES, tab_key: 'soho_business_overview_devices_tab_title' },
  { key: TABS_LABELS.ADDONS, tab_key: 'soho_business_overview_addons_tab_title' },
  { key: TABS_LABELS.BUDGET, tab_key: 'soho_business_overview_budget_tab_title' },
  { key: TABS_LABELS.SETTINGS, tab_key: 'soho_business_overview_settings_tab_title' },
];

export const PLAN_TYPES = {
  REGULAR: 'Regular',
  UNLIMITED: 'Unlimited',
  GROUP: 'Group',
  BROADBAND: 'broadband',
} as const;

export const PLAN_SERVICE_TYPES = { MOBILE: 'Mobile', BROADBAND: 'broadband' } as const;

export const USAGE_TYPES = { DATA: 'Data', CALLS: 'Calls', SMS: 'SMS' } as const;

/** What usage can be filtered by; `SEE_ALL` is no filter. */
export const USAGE_CATEGORIES_TYPES = { ...USAGE_TYPES, SEE_ALL: 'See-All' } as const;

/** For each category, its name in the usage tab's records of data, loading and errors. */
export const USAGE_CATEGORIES_IS_LOADING = {
  [USAGE_CATEGORIES_TYPES.SEE_ALL]: 'unfiltered',
  [USAGE_CATEGORIES_TYPES.DATA]: 'data',
  [USAGE_CATEGORIES_TYPES.SMS]: 'sms',
  [USAGE_CATEGORIES_TYPES.CALLS]: 'calls',
} as const;

export const USAGE_DISPLAY_TYPES = { CATEGORIES: 'categories', USERS: 'users' } as const;

/** The length of a usage period. */
export const USAGE_DURATION_TYPES = { DAY: 'Day', WEEK: 'Week', MONTH: 'Month' } as const;

/** The step of a usage graph. */
export const USAGE_INTERVAL_TYPES = { HOUR: 'Hour', DAY: 'Day', WEEK: 'Week' } as const;

export const CONTRACT_DATA_TYPES = {
  RENEWAL: 'renewal-date',
  CONTRACT_END: 'contract-ends',
  MINIMUM_TERM_END: 'minimum-term-ends',
  ELIGIBLE_UPGRADE_FROM: 'eligible-upgrade-from',
} as const;

export const ADDONS_MY_PROFILE_DISPLAY_TYPES = {
  MY_ADDONS: 'my addons',
  REQUESTS: 'requests',
} as const;

/** The states of a product in the inventory. */
export const PRODUCT_STATUS = {
  CREATED: 'created',
  PENDING_ACTIVE: 'pendingActive',
  CANCELLED: 'cancelled',
  ACTIVE: 'active',
  PENDING_TERMINATE: 'pendingTerminate',
  TERMINATED: 'terminated',
  SUSPENDED: 'suspended',
  ABORTED: 'aborted',
} as const;

export const ORDER_STATE = {
  PENDING: 'PENDING',
  CANCELLED: 'CANCELLED',
  REJECTED: 'REJECTED',
  INPROGRESS: 'INPROGRESS',
  COMPLETED: 'COMPLETED',
} as const;

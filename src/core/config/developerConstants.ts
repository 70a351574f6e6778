/**
 * Holds the fixed texts for backend types and for the dashboard, balance, country code and billing
 * variants, together with a mocked service number. The backend types alone come with a check for
 * values of unknown type.
 */
export const BACKEND_TYPES = {
  BGW: 'bgw',
  LOCAL_STUBS: 'local_stubs',
} as const;

const backendTypes: unknown[] = Object.values(BACKEND_TYPES);

/**
 * Compares with the values and not the keys: 'bgw' passes, 'BGW' does not. It returns a plain
 * boolean, so the caller's type isn't narrowed.
 */
export const isBackendType = (value: unknown) => backendTypes.includes(value);

export const DASHBOARD_ERROR_STATES = {
  DASHBOARD_LOADED_SUCCESSFULLY: 'dashboard_loaded_successfully',
  DASHBOARD_FAILED: 'dashboard_failed',
  CARDS_LOADING_ERROR: 'cards_loading_error',
} as const;

export const BALANCE_ERROR_STATES = {
  BALANCE_LOADED_SUCCESSFULLY: 'balance_loaded_successfully',
  BALANCE_FAILED: 'balance_failed',
  NO_BALANCE_HISTORY: 'no_balance_history',
} as const;

export const BACKEND_COUNTRY_CODES = {
  COUNTRY_CODES_GR: 'backend_country_code_gr',
  COUNTRY_CODES_TR: 'backend_country_code_tr',
  COUNTRY_CODES_EU: 'backend_country_code_eu',
} as const;

export const BACKEND_BILLING_MODES = {
  BILLING_MODES_MULTIPLE_BILLS: 'backend_billing_modes_multiple_bills',
  BILLING_MODES_TWO_BILLS: 'backend_billing_modes_two_bills',
  BILLING_MODES_ONE_BILL: 'backend_billing_modes_one_bill',
  BILLING_MODES_NO_BILLS: 'backend_billing_modes_no_bills',
  BILLING_MODES_NEGATIVE_BILLS: 'backend_billing_modes_negative_bills',
} as const;

/** Stands in for the user's own number while a purchase has none selected. */
export const SERVICE_NUMBER_MOCKED = '420777000111';

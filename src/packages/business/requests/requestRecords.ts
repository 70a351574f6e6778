/*
 * Holds the codes of requests and the record of a single one. The constants are `as const`, so the
 * union types below are derived from their values and grow with them.
 */
import type { ValueOf } from '../constants';

/** The two tabs of a view of requests. */
export const TABS_LABELS = { PENDING: 0, PAST: 1 } as const;

/**
 * In the order of the tabs, with a catalogue key for each title.
 */
export const TABS = [
  { key: TABS_LABELS.PENDING, tab_key: 'soho_requests_pending_tab_title' },
  { key: TABS_LABELS.PAST, tab_key: 'soho_requests_past_tab_title' },
] as const;

export const REQUEST_TYPES = { DEVICE: 'device', ADDON: 'addon', LICENCE: 'licence' } as const;

/**
 * The `_MULTI` actions decide on several requests at once and have question and success texts of
 * their own.
 */
export const REQUEST_ACTIONS = {
  APPROVE: 'approve',
  REJECT: 'reject',
  APPROVE_MULTI: 'approve_multi',
  REJECT_MULTI: 'reject_multi',
  CANCEL: 'cancel',
} as const;

export const REQUEST_STATUS = {
  CANCELLED: 'CANCELLED',
  COMPLETED: 'COMPLETED',
  REJECTED: 'REJECTED',
  PENDING: 'PENDING',
} as const;

export const OCCURRENCE_TYPES = { RECURRING: 'recurring', ONE_OFF: 'oneoff' } as const;

export const USAGE_TYPE = { DATA: 'data', SMS: 'sms', CALLS: 'calls' } as const;

export type RequestsTab = ValueOf<typeof TABS_LABELS>;
export type RequestType = ValueOf<typeof REQUEST_TYPES>;
/**
 * A new action also needs a success text for each type, as that table is a full record over both.
 */
export type RequestAction = ValueOf<typeof REQUEST_ACTIONS>;

interface RequestPrice {
  taxRate?: number;
  value?: number;
  unit?: string;
  /** One of `OCCURRENCE_TYPES`. */
  priceType?: string;
}

/** What one user has asked for. */
export interface UserRequest {
  /**
   * The fields are optional, so readers must cope with a record that lacks them.
   */
  id?: string;
  /** One of `REQUEST_STATUS`. */
  state?: string;
  requestedDate?: string;
  /**
   * The date shown once the request is `COMPLETED`.
   */
  requestedApprovedDate?: string;
  /** When it was rejected or cancelled. */
  cancellationDate?: string;
  cancellationReason?: string;
  price?: RequestPrice;
  user?: {
    id?: string;
    name?: string;
    icon?: { uri: string };
    role?: string;
    '@referredType'?: string;
  };
}

/*
 * Maps the chosen filter chip to its category, and the category to the slot in which the host
 * keeps its data, loading flag and error. It also holds the headings of the two views, which the
 * host can override in part. All lookups are pure; the chosen id lives with the caller.
 */
import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import {
  USAGE_CATEGORIES_IS_LOADING,
  USAGE_CATEGORIES_TYPES,
  USAGE_DISPLAY_TYPES,
  type ValueOf,
} from '../constants';
import { presentError, type HostError } from '../shared/TabError';
import type { ChartUsageEntry, UsagePeriod } from './usageRecords';

export type UsageCategory = ValueOf<typeof USAGE_CATEGORIES_TYPES>;
export type DisplayType = ValueOf<typeof USAGE_DISPLAY_TYPES>;
/**
 * One optional value for each category slot, so categories can load and fail independently.
 */
type Slots<Value> = Partial<Record<ValueOf<typeof USAGE_CATEGORIES_IS_LOADING>, Value>>;

export interface UsageByCategories {
  /**
   * The `unfiltered` slot is taken out of the chart slots because it holds periods instead of
   * charts.
   */
  usageCategories?: { unfiltered?: UsagePeriod[] } & Omit<Slots<ChartUsageEntry[]>, 'unfiltered'>;
  isUsageCategoriesLoading?: Slots<boolean>;
  usageCategoriesError?: Slots<HostError | null>;
}

export const DATA_FILTER = 1;

/**
 * The ids also reach the host when a chip is pressed or a load is retried, so changing one changes
 * what hosts receive.
 */
export const categoryFilters = [
  { id: DATA_FILTER, name: 'soho_usage_categories_filter_data', type: USAGE_CATEGORIES_TYPES.DATA },
  { id: 2, name: 'soho_usage_categories_filter_sms', type: USAGE_CATEGORIES_TYPES.SMS },
  { id: 3, name: 'soho_usage_categories_filter_calls', type: USAGE_CATEGORIES_TYPES.CALLS },
];

/**
 * An undefined or unknown id falls back to see-all.
 */
export const getLabelBasedOnTabId = (id?: number): UsageCategory =>
  categoryFilters.find((filter) => filter.id === id)?.type ?? USAGE_CATEGORIES_TYPES.SEE_ALL;

/** What the host has of the chosen category: periods without one, charts with one. */
export function getProperUsageInfo(id: number | undefined, props: UsageByCategories) {
  // For example, id 2 leads to the SMS category and from there to the `sms` slot. See-all leads to
  // `unfiltered`, which gives no charts.
  const slot = USAGE_CATEGORIES_IS_LOADING[getLabelBasedOnTabId(id)];
  return {
    charts: slot === 'unfiltered' ? undefined : props.usageCategories?.[slot],
    isLoading: !!props.isUsageCategoriesLoading?.[slot],
    error: presentError(props.usageCategoriesError?.[slot]),
  };
}

const texts = {
  users: {
    title: 'soho_usage_users_title',
    subTitle: 'soho_usage_overtime_title',
    description: 'soho_usage_users_description',
    icon: 'ic_calendar_month',
  },
  categories: {
    title: 'soho_usage_overtime_title',
    subTitle: 'soho_usage_users_title',
    description: 'soho_usage_categories_description',
    icon: 'ic_users_new',
  },
};

/**
 * Hosts may override single fields of a view; the others keep the defaults above.
 */
export type UsageScreenConfig = Partial<
  Record<DisplayType, Partial<Omit<typeof texts.users, 'icon'> & { icon: PictureOrKey }>>
>;

/** The heading of a view; its subtitle and icon name the other view. */
export const getInfoBasedOnDisplayType = (
  displayType: DisplayType,
  screenConfig?: UsageScreenConfig,
) => ({ ...texts[displayType], ...screenConfig?.[displayType] });

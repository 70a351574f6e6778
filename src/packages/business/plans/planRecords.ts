import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import { CONTRACT_DATA_TYPES, PRODUCT_STATUS } from '../constants';
import { findAndGet } from '../shared/findAndGet';
import { readDate } from '../shared/readDate';
import type { UsageDataItem } from '../usage/usageRecords';

export interface PlanUser {
  id: string;
  name?: string;
  role?: string;
  phoneNumber?: string;
  /** A picture, or its key in the host's `images`. */
  icon?: PictureOrKey;
  /** The user's allowance on the plan. */
  usageData?: UsageDataItem;
}

export interface ContractRow {
  /** Catalogue key of the label. */
  key: string;
  value: string;
  /** One of `CONTRACT_DATA_TYPES`. */
  type?: string;
}

/** One plan of a business customer. */
export interface PlanEntry {
  id?: string;
  type?: string;
  serviceType?: string;
  name?: string;
  status?: string;
  renewalDate?: string;
  users?: PlanUser[];
  unassignedUsers?: PlanUser[];
  contractData?: ContractRow[];
  /** For one user and a month. */
  price?: number | string;
  currency?: string;
  usageData?: UsageDataItem[];
}

export const isTerminated = ({ status }: PlanEntry) => status === PRODUCT_STATUS.TERMINATED;

const dateOf = ({ contractData }: PlanEntry, type: string) =>
  readDate(findAndGet(contractData, 'type', type, 'value', ''));

export const canUpgrade = (plan: PlanEntry, now: number) =>
  !isTerminated(plan) && !!dateOf(plan, CONTRACT_DATA_TYPES.ELIGIBLE_UPGRADE_FROM)?.isBefore(now);

/** Whole days until the allowances start anew; nothing without a date, or for one that has passed. */
export function daysToRenewal(plan: PlanEntry, now: number) {
  const days = dateOf(plan, CONTRACT_DATA_TYPES.RENEWAL)?.diff(now, 'day');
  return days !== undefined && days >= 0 ? days : undefined;
}

/** The plans by status, in the order in which each status first occurs, with the first of each marked. */
export function groupByStatus(plans: readonly PlanEntry[]) {
  const statuses = new Set(plans.map(({ status }) => status));
  return [...statuses].flatMap((status) =>
    plans
      .filter((plan) => plan.status === status)
      .map((plan, index) => ({ plan, isFirst: index === 0 })),
  );
}

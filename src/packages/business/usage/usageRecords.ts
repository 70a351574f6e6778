import type { PictureOrKey } from '@/packages/foundation/images/toPicture';

/** One allowance, and what is left of it. */
export interface UsageDataItem {
  id?: string;
  name?: string;
  /** One of `USAGE_TYPES`. */
  usageType: string;
  /** A picture, or its key in the host's `images`. */
  icon?: PictureOrKey;
  isUnlimited?: boolean;
  totalAmount?: number | string;
  totalUnits?: string;
  remainingAmount?: number | string;
  remainingUnits?: string;
  usedAmount?: number | string;
  usedUnits?: string;
  valuePercentage?: number | string;
  /** Wins over the choice of the view that shows it. */
  shouldShowAddUsageButton?: boolean;
}

export interface Period {
  /** One of `USAGE_DURATION_TYPES`. */
  period: string;
  /** Both as DD/MM/YYYY. */
  startDate?: string;
  endDate?: string;
}

export interface UsagePeriod extends Period {
  usageData?: UsageDataItem[];
}

export interface UsageUserInfo {
  id?: string;
  name?: string;
  role?: string;
  type?: string;
}

export interface UsageUser extends UsageUserInfo {
  usagePeriods?: UsagePeriod[];
}

export interface UsageAmount {
  value?: number | string;
  /** The unit. */
  valueType?: string;
}

/** One type of usage over one period. */
export interface UsageOverview extends Period {
  type: string;
  description?: string;
  status?: string;
  isUnlimited?: boolean;
  usage?: UsageAmount;
  total?: UsageAmount;
  remaining?: UsageAmount;
  icon?: PictureOrKey;
  valuePercentage?: number | string;
}

export interface ChartPoint {
  /** Both in ISO 8601. */
  startDate?: string;
  endDate?: string;
  usage?: UsageAmount;
}

export interface ChartSeries {
  period?: { usageInterval?: string; usageDuration?: string };
  usage?: ChartPoint[];
}

export interface ChartUsageEntry {
  title?: string;
  overview: UsageOverview;
  usage?: ChartSeries;
}

/** What all usage cards take from their host. */
export interface UsageCardOptions {
  images?: object;
  /** Writes a period in place of the package's own way. */
  getFormattedDate?: (period: Period) => string;
}

import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { USAGE_DURATION_TYPES, USAGE_TYPES } from '../constants';
import { readDate } from '../shared/readDate';
import { SohoTestKeys } from '../testKeys';
import type { Period, UsageDataItem } from './usageRecords';

type Amount = number | string;

/** An amount with its unit; messages are counted without one. */
export const getUsagePlaceholderBasedOnUsageType = (
  usageType: string,
  amount: Amount = '–',
  units = '',
) => (usageType === USAGE_TYPES.SMS ? `${amount}` : `${amount}${units}`);

/** The two values of "… left of …". */
export const getPlaceholdersBasedOnUsageType = ({
  usageType,
  amount = '–',
  units = '',
  totalAmount,
  totalUnits,
}: Pick<UsageDataItem, 'usageType' | 'totalAmount' | 'totalUnits'> & {
  amount?: Amount;
  units?: string;
}) => [
  usageType === USAGE_TYPES.DATA ? `${amount}${units}` : `${amount}`,
  getUsagePlaceholderBasedOnUsageType(usageType, totalAmount, totalUnits),
];

export const getRemainingPlaceholders = (item: UsageDataItem) =>
  getPlaceholdersBasedOnUsageType({
    ...item,
    amount: item.remainingAmount,
    units: item.remainingUnits,
  });

/** The label of a period; empty where its dates can't be read. */
export function getFormattedDate({ period, startDate, endDate }: Period) {
  const start = readDate(startDate);
  const end = readDate(endDate);
  const range = (startPattern: string, separator: string, endPattern: string) =>
    start && end
      ? formatWithPattern(start, startPattern) + separator + formatWithPattern(end, endPattern)
      : '';

  switch (period) {
    case USAGE_DURATION_TYPES.DAY:
      return start ? formatWithPattern(start, 'dddd, Do MMM') : '';
    case USAGE_DURATION_TYPES.WEEK:
      return start?.month() === end?.month()
        ? range('D', '-', 'D MMM')
        : range('D MMM', ' - ', 'D MMM');
    case USAGE_DURATION_TYPES.MONTH:
      return range(start?.year() === end?.year() ? 'D MMM' : 'D MMM, YYYY', ' - ', 'D MMM, YYYY');
    default:
      return 'invalid date';
  }
}

/** Makes a function that picks a text by the type of usage, and the empty one for any other type. */
export const byUsageType = (data: string, calls: string, sms: string) => {
  const texts = new Map<string | undefined, string>([
    [USAGE_TYPES.DATA, data],
    [USAGE_TYPES.CALLS, calls],
    [USAGE_TYPES.SMS, sms],
  ]);
  return (usageType?: string) => texts.get(usageType) ?? '';
};

export const getAddUsageButtonLabel = byUsageType(
  'soho_plans_plan_add_data_button_label',
  'soho_plans_plan_add_calls_button_label',
  'soho_plans_plan_add_sms_button_label',
);

/** A user asks for what an administrator adds. */
export const getUserAddUsageButtonLabel = byUsageType(
  'soho_my_plans_request_usage_data_label',
  'soho_my_plans_request_usage_calls_label',
  'soho_my_plans_request_usage_sms_label',
);

export const getAddUsageButtonTestKey = byUsageType(
  SohoTestKeys.PlanAddDataBtn,
  SohoTestKeys.PlanAddCallBtn,
  SohoTestKeys.PlanAddSMSBtn,
);

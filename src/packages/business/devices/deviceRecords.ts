import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { dayjs, formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { totalText } from '../shared/price';

interface ProductTerm {
  validFor?: { startDateTime?: string; endDateTime?: string };
}

export interface Device {
  id?: string;
  deviceInfo?: { brandName?: string; modelName?: string };
  user?: { name?: string };
  /** The first two count; the free upgrade applies from the start of the second. */
  productTerm?: ProductTerm[];
  /** Of the upgrade. */
  recommendationPrice?: { price?: { taxIncludedAmount?: { unit?: string; value?: number } } };
  image?: PictureSource;
}

/** Only whole days count, so a term reaches almost a day further at either end. */
function isRunning(term?: ProductTerm) {
  const { startDateTime, endDateTime } = term?.validFor ?? {};
  if (!startDateTime || !endDateTime) return false;
  return dayjs().diff(startDateTime, 'day') >= 0 && dayjs().diff(endDateTime, 'day') <= 0;
}

/** Whether a device can be upgraded today, and the rows of its card. */
export function describeDevice(
  { user, productTerm, recommendationPrice }: Device,
  isCurrencyFirst?: boolean,
) {
  const [first, second] = productTerm ?? [];
  const isUpgradeAvailable = isRunning(first) && isRunning(second);
  const { unit, value } = recommendationPrice?.price?.taxIncludedAmount ?? {};
  const start = second?.validFor?.startDateTime;
  const deviceExtraInfo = [{ title: 'soho_devices_assigned_to', subTitle: user?.name ?? '–' }];
  if (isUpgradeAvailable) {
    deviceExtraInfo.push({
      title: 'soho_devices_upgrade_today_for',
      subTitle: totalText(value, 1, { currency: unit, isCurrencyFirst }),
    });
  }
  if (start && dayjs(start).isValid())
    deviceExtraInfo.push({
      title: 'soho_devices_upgrade_from',
      subTitle: formatWithPattern(start, 'Do MMM YYYY'),
    });
  return { isUpgradeAvailable, deviceExtraInfo };
}

import type { PictureName } from '@/core/theme';
import { SubscriptionType } from './productTypes';

interface SubscriptionTypeEntry {
  /** For lists of products. */
  systemIcon?: PictureName;
}

/** How each kind of product is shown. */
export const SubscriptionTypeConfig: Partial<Record<string, SubscriptionTypeEntry>> = {
  [SubscriptionType.GsmSubscription]: { systemIcon: 'icMobileSystem' },
  [SubscriptionType.KrtvSubscription]: { systemIcon: 'icTvVtSystem' },
  [SubscriptionType.FmsSubscription]: { systemIcon: 'icWifiGoodSystem' },
  [SubscriptionType.FbbSubscription]: { systemIcon: 'icWifiGoodSystem' },
  [SubscriptionType.FixSubscription]: { systemIcon: 'icCalls' },
  [SubscriptionType.SecSubscription]: { systemIcon: 'icAlarmAssistantSystem' },
  [SubscriptionType.ZeltoSubscription]: { systemIcon: 'icNumberOneSystem' },
};

/*
 * Maps kinds of subscription to the pictures and the title key that stand for them. describePlan
 * looks up a product group here, and the business tile takes its icon and title from the entry
 * found.
 */
import type { PictureName } from '@/core/theme';
import { SubscriptionType } from '@/graphql/model/productTypes';

interface CardType {
  icon: PictureName;
  /**
   * A text key typed as a plain string, so the compiler does not catch a misspelt one.
   */
  subscriptionTypeText: string;
  productSelectorHeaderImage: PictureName;
}

/**
 * Partial, since a group may have no entry; the business tile then has neither icon nor title.
 */
export const CardTypeConfig: Partial<Record<SubscriptionType, CardType>> = {
  [SubscriptionType.GsmSubscription]: {
    icon: 'icNetworkCoverage',
    subscriptionTypeText: 'summary_card_type.gsm',
    productSelectorHeaderImage: 'icDevice',
  },
  [SubscriptionType.FmsSubscription]: {
    icon: 'icNetworkCoverage',
    subscriptionTypeText: 'summary_card_type.fms',
    productSelectorHeaderImage: 'icWifiGoodMidRed',
  },
  [SubscriptionType.FixSubscription]: {
    icon: 'icCallLogSystem',
    subscriptionTypeText: 'summary_card_type.fix',
    productSelectorHeaderImage: 'icCallLogSystem',
  },
  [SubscriptionType.FbbSubscription]: {
    icon: 'icWifiGoodSystem',
    subscriptionTypeText: 'summary_card_type.fbb',
    productSelectorHeaderImage: 'icBroadbandProductSelector',
  },
  [SubscriptionType.KrtvSubscription]: {
    icon: 'icTvVtSystem',
    subscriptionTypeText: 'summary_card_type.vttv',
    productSelectorHeaderImage: 'icKrtvProductSelector',
  },
  [SubscriptionType.SecSubscription]: {
    icon: 'icParentalControlProductSelector',
    subscriptionTypeText: 'summary_card_type.sec',
    productSelectorHeaderImage: 'icVirusProtectionProductSelector',
  },
};

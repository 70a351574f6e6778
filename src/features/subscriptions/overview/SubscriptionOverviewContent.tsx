/*
 * Shows the opened subscription with its status box and further options. The subscription, its SIM
 * card, the feature flags and the language are gathered first; getConfig turns them into one
 * config, and the boxes below only draw that config and call the actions it names. Without a
 * config the customer sees either a failure or the offer to buy.
 */
import { StyleSheet, View } from 'react-native';

import { useTrackView } from '@/core/analytics/useTrackView';
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { getIsEligibleForPayment } from '@/core/language/clock';
import { useLocale } from '@/core/language/useLocale';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics } from '@/core/theme';
import { DividerLine } from '@/core/ui/DividerLine/DividerLine';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { openTvAppPage } from '@/core/website/openTvAppPage';
import { GSMTarvoSubscriptionHistoryTab, SubscriptionHistoryTab } from '@/features/products';
import { selectPaymentEstablishmentDT } from '@/graphql/model/subscription/repayments';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { useOpenedSubscription, type SubscriptionContentProps } from '../useOpenedSubscription';
import { useSubscriptionActions } from '../useSubscriptionActions';
import { OptionRows } from './OptionRows';
import { getConfig } from './statusConfig';
import { SubscriptionNotPurchasedBox } from './SubscriptionNotPurchasedBox';
import { SubscriptionStatusBox } from './SubscriptionStatusBox';

export function SubscriptionOverviewContent(opened: SubscriptionContentProps) {
  const { isTv, mobile, tv, wanted, ...query } = useOpenedSubscription(opened);
  const sim = useSimCard({ enabled: !isTv, customServiceNumber: wanted });
  // Falls back to an empty string, so the selector and the navigation below get a string even
  // before anything has loaded.
  const serviceNumber = (mobile ?? tv)?.serviceNumber ?? '';
  const subscriptionActions = useSubscriptionActions(mobile, tv);
  // Only the first card counts, and without one its status is undefined. The hooks in this object
  // must run before the early returns below, because React needs the same hooks in the same order
  // on each render.
  const circumstances = {
    simStatus: sim.simCardData[0]?.status,
    isEligibleForPayment: getIsEligibleForPayment(
      useAppSelector(selectPaymentEstablishmentDT(serviceNumber)),
    ),
    changeSubscriptionAllowed: useFeatureFlag(FeatureFlagEnum.BPU_0_CHANGE_SUBSCRIPTION),
    renewSubscriptionAllowed: useFeatureFlag(FeatureFlagEnum.BPU_0_RENEW_SUBSCRIPTION),
    isQMA12: useFeatureFlag(FeatureFlagEnum.BPU_230_QMA12),
    isEnglish: useLocale() === 'en',
  };
  useTrackView('Subscription:Subscription overview', {
    eventName: 'journey_start',
    journeyName: 'Subscription overview',
    journeyType: 'Transaction',
  });

  // The card is awaited too, since its status goes into the config; drawing earlier could show a
  // status that changes a moment later.
  if (query.isLoading || sim.isLoading) return <LoadingView />;
  // Only a failed subscription query ends here. A failed card query matters just when no config
  // comes out.
  if (query.isError) return <FailureView onRetry={query.retry} />;
  const config = getConfig(tv ?? mobile, circumstances);
  if (!config) {
    // A line that waits for its SIM card is known by that card alone.
    return sim.isError ? (
      <FailureView onRetry={sim.refetch} />
    ) : (
      <SubscriptionNotPurchasedBox isTv={isTv} />
    );
  }

  function showPayments() {
    // Without the flag, payments have a screen of their own. With it they are a tab of the
    // products screen, which takes the place of this one.
    if (!circumstances.isQMA12)
      return navigationAdapter.navigate('SubscriptionHistory', { serviceNumber });
    // TV and mobile subscriptions have different history tabs, so the index must come from the
    // matching one.
    const { index } = isTv ? SubscriptionHistoryTab : GSMTarvoSubscriptionHistoryTab;
    navigationAdapter.replace('ProductsAndServicesScreen', { serviceNumber, activeTab: index });
  }
  // The two local handlers come last and would win over handlers of the same name.
  const actions = { ...subscriptionActions, showPayments, showTvApp: openTvAppPage };

  return (
    <View style={styles.content}>
      <H3Bold i18nKey="your_subscription_title" />
      <SubscriptionStatusBox config={config} actions={actions} />
      {config.moreOptions.length > 0 && (
        <View style={styles.more}>
          <H3Bold i18nKey="subscription_more_options" />
          <OptionRows options={config.moreOptions} actions={actions} />
          <DividerLine />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Metrics.baseMargin },
  more: { marginTop: Metrics.mainContentPadding },
});

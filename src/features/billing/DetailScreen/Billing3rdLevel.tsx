/*
 * Screen for one bill or for the running period, told apart by the route's isCurrentBill. Route
 * params and the usual payer give the ids, useGet3rdLevelDetails loads the data for them, and its
 * flags pick one of four views: no such bill, loader, failure or the details. Both containers
 * spread the same frame, so closing works alike in all four.
 */
import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { Translator } from '@/packages/foundation/services/translator';
import { BillsFailure } from '../BillsFailure';
import type { BillingDetails } from '../model/billingDetails';
import { NoSuchBill } from '../NoSuchBill';
import { useUsualPayerId } from '../usePayers';
import { Billing3rdLevelContent } from './Billing3rdLevelContent';
import { TopHeader } from './TopHeader';
import { useGet3rdLevelDetails } from './useGet3rdLevelDetails';

const goBack = () => navigationAdapter.goBack();

const frame = {
  onClose: goBack,
  headerStyle: { borderBottomWidth: 0 },
  clearStatusBarEntries: false,
  withBottomBar: true,
};

const ThirdLevelKrScreen = ({ children, ...details }: PropsWithChildren<BillingDetails>) => (
  <AppScreenContainer
    title={`${Translator.translate('billing_third_level_title')} ${details.billingMonth}`}
    showBack
    onBack={goBack}
    closeButtonTestID="ThirdLevelKrScreenCloseButtonTestID"
    {...frame}
  >
    <ScrollView bounces={false} contentContainerStyle={content}>
      <TopHeader {...details} />
      {children}
    </ScrollView>
  </AppScreenContainer>
);

/** One bill, or the period that has not been billed yet. */
export default function Billing3rdLevel() {
  // Defaults are evaluated in order and only for undefined, so link has to come first. A direct id
  // wins over link.id; with neither, the id is an empty string, which counts as missing unless the
  // running period is shown.
  const {
    link,
    id = link?.id ?? '',
    billingAccountId = link?.billingAccountId,
    isCurrentBill = false,
  } = useRouteParams('BillingScreenThird');
  const usualId = useUsualPayerId();
  // An empty account id falls back to the usual payer too, which ?? would not do.
  const payerId = billingAccountId || usualId;
  const { isLoading, hasError, isMissing, refetchData, sources, billingDetails } =
    useGet3rdLevelDetails(id, isCurrentBill, payerId);

  // Missing goes before loading and error, since the failed summary request that marks an unknown
  // bill may still be retrying or may have ended in an error.
  if (isMissing || isLoading || hasError) {
    return (
      <AppScreenContainer
        title="billing_second_layer_title"
        closeButtonTestID="DScloseIcon"
        {...frame}
      >
        {isMissing ? (
          <NoSuchBill />
        ) : isLoading ? (
          <LottieLoader />
        ) : (
          <BillsFailure onRetry={refetchData} />
        )}
      </AppScreenContainer>
    );
  }
  return (
    <ThirdLevelKrScreen {...billingDetails}>
      <Billing3rdLevelContent {...sources} payerId={payerId} />
    </ThirdLevelKrScreen>
  );
}

const content = { paddingBottom: Metrics.section };

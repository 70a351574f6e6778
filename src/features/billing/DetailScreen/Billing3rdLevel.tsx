import { ScrollView } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics } from '@/core/theme';
import { LottieLoader } from '@/core/ui/LottieLoader/LottieLoader';
import { TrayScreenContainer } from '@/core/ui/ScreenContainers/TrayScreenContainer';
import { Translator } from '@/packages/foundation/services/translator';
import { BillsFailure } from '../BillsFailure';
import { useUsualPayerId } from '../usePayers';
import { Billing3rdLevelContent } from './Billing3rdLevelContent';
import { TopHeader } from './TopHeader';
import { useGet3rdLevelDetails } from './useGet3rdLevelDetails';

const goBack = () => navigationAdapter.goBack();

/** One bill, or the period that has not been billed yet. */
export default function Billing3rdLevel() {
  const { id = '', billingAccountId, isCurrentBill = false } = useRouteParams('BillingScreenThird');
  const usualId = useUsualPayerId();
  const payerId = billingAccountId || usualId;
  const { isLoading, isError, retry, sources, billingDetails } = useGet3rdLevelDetails(
    id,
    isCurrentBill,
    payerId,
  );

  if (isLoading || isError) {
    return (
      <TrayScreenContainer
        title="billing_second_layer_title"
        onClose={goBack}
        closeButtonTestID="DScloseIcon"
        clearStatusBarEntries={false}
      >
        {isLoading ? <LottieLoader /> : <BillsFailure onRetry={retry} />}
      </TrayScreenContainer>
    );
  }
  return (
    <TrayScreenContainer
      title={`${Translator.translate('billing_third_level_title')} ${billingDetails.billingMonth}`}
      showBack
      onBack={goBack}
      onClose={goBack}
      closeButtonTestID="ThirdLevelKrScreenCloseButtonTestID"
      clearStatusBarEntries={false}
    >
      <ScrollView bounces={false} contentContainerStyle={content}>
        <TopHeader {...billingDetails} />
        <Billing3rdLevelContent {...sources} payerId={payerId} />
      </ScrollView>
    </TrayScreenContainer>
  );
}

const content = { paddingBottom: Metrics.section };

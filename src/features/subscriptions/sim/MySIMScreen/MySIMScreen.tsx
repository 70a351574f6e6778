import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { EmptyView, FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { UserJournies } from '@/graphql/sim/useActivateESim';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { ESimActivationPendingView } from '../activation/ESimActivationPendingView';
import { useESimInstallation } from '../activation/useESimInstallation';
import { SimScreenFrame } from '../SimScreenFrame';
import { getSimCardStatusConfig, SimActionsEnum } from './simCardConfig';
import { SimCardRow } from './SimCardRow';

const cardInUseFirst = (cards: SimCard[]) => [...cards].reverse();

function SimCards({ serviceNumber }: { serviceNumber?: string }) {
  const { openModal } = useModalOpener();
  const sims = useSimCard({ customServiceNumber: serviceNumber, sortSimCards: cardInUseFirst });
  const { isInstalling, install } = useESimInstallation(UserJournies.MY_SIM_SCREEN);
  const { icSimHiIco } = useThemeImages();
  const flags = {
    canTransfer: useFeatureFlag(FeatureFlagEnum.BPU_76_SIM_TO_ESIM_TRANSFER),
    canReorder: useFeatureFlag(FeatureFlagEnum.BPU_908_SIM_REORDER),
  };

  function act(action: SimActionsEnum, card: SimCard) {
    const line = { serviceNumber: card.serviceNumber };
    switch (action) {
      case SimActionsEnum.SIM_BLOCK:
      case SimActionsEnum.ESIM_BLOCK:
        return openModal(ModalEnum.SIM_SERVICE_OPERATIONS, line);
      case SimActionsEnum.SIM_UNBLOCK:
      case SimActionsEnum.ESIM_UNBLOCK:
        return openModal(ModalEnum.SIM_SERVICE_UNBLOCK, line);
      case SimActionsEnum.SIM_ACTIVATE:
        return openModal(ModalEnum.ACTIVATE_SIM, line);
      case SimActionsEnum.ESIM_ACTIVATE:
        return install(card);
      case SimActionsEnum.ESIM_DEVICE_TRANSFER:
        return;
      case SimActionsEnum.SIM_REORDER:
        return navigationAdapter.navigate('ReissueSimScreen', line);
      case SimActionsEnum.ESIM_REORDER:
        return navigationAdapter.navigate('ReissueESimScreen', line);
      case SimActionsEnum.SIM_TO_ESIM_TRANSFER:
        return navigationAdapter.navigate('ESimSwapOnboardingScreen', line);
    }
  }

  if (isInstalling) return <ESimActivationPendingView />;
  if (sims.isLoading) return <LoadingView testID="lottie-loader" />;
  if (sims.isError) {
    return (
      <FailureView
        title="billing_payment_error_title"
        description="billing_current_bill_error_text"
        onRetry={sims.refetch}
      />
    );
  }
  if (sims.simCardData.length === 0) return <EmptyView image={icSimHiIco} title="my_sim_empty" />;
  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <H3Bold i18nKey="my_sim_header_title" role="heading" testKey="SIM_Cards_List_Title" />
        <KRGText i18nKey="my_sim_header_description" regular testKey="SIM_Cards_List_Description" />
      </View>
      {sims.simCardData.map((card) => (
        <SimCardRow
          key={card.networkProfile?.iccid ?? card.status}
          card={card}
          config={getSimCardStatusConfig(card, sims.simCardData, flags)}
          onAction={(action) => act(action, card)}
        />
      ))}
    </View>
  );
}

export default function MySIMScreen() {
  const { serviceNumber } = useRouteParams('MySIMScreen');
  return (
    <SimScreenFrame
      title="my_sim_screen_title"
      onBack={() => navigationAdapter.pop()}
      backButtonTestID="MySIM_Screen_Close_Button"
    >
      <SimCards serviceNumber={serviceNumber} />
    </SimScreenFrame>
  );
}

const styles = StyleSheet.create({
  list: { gap: Metrics.QMA12.verticalMargin },
  header: { gap: Metrics.smallMargin },
});

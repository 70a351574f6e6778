/*
 * Shows the SIM cards of one mobile line and carries out what the customer chooses to do with
 * them. The route parameters select the line, and a dropdown moves to another line by navigating
 * to this same screen with its number. For that line the cards are read, each is given its status
 * and actions by getSimCardStatusConfig, and a pressed action comes back to act, which installs an
 * eSIM, opens a dialog or goes to an ordering screen. Loading, failure and an empty list each have
 * a view of their own.
 */
import { StyleSheet, View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useKeptParams } from '@/core/navigation/useKeptParams';
import type { LineIds } from '@/core/session/line';
import { Metrics } from '@/core/theme';
import { useThemeImages } from '@/core/theme/images';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { H3Bold } from '@/core/ui/KRGText/typography';
import { ProductsDropdown } from '@/core/ui/ProductsDropdown/ProductsDropdown';
import { EmptyView, FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { SubscriptionType } from '@/graphql/model/productTypes';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { useMobileLine } from '@/graphql/products/mobileLine';
import { useProductItems } from '@/graphql/products/productItems';
import { UserJournies } from '@/graphql/sim/useActivateESim';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { ESimActivationPendingView } from '../activation/ESimActivationPendingView';
import { useESimInstallation } from '../activation/useESimInstallation';
import { SimScreenFrame } from '../SimScreenFrame';
import { useCanOrderSim } from '../useCanOrderSim';
import { getSimCardStatusConfig, SimActionsEnum } from './simCardConfig';
import { SimCardRow } from './SimCardRow';

/**
 * reverse works in place, so the array is copied first to leave the caller's list as it was.
 */
const cardInUseFirst = (cards: SimCard[]) => [...cards].reverse();

const Failure = ({ onRetry }: { onRetry: () => unknown }) => (
  <FailureView
    title="billing_payment_error_title"
    description="billing_current_bill_error_text"
    onRetry={onRetry}
  />
);

/** The cards of a line. One that waits for its first card has no number yet, and nothing to do. */
function SimCards({ line }: { line?: LineIds }) {
  const { openModal } = useModalOpener();
  const sims = useSimCard({
    customServiceNumber: line?.serviceNumber,
    sortSimCards: cardInUseFirst,
  });
  const { isInstalling, install } = useESimInstallation(UserJournies.MY_SIM_SCREEN);
  const { icSimHiIco } = useThemeImages();
  // Read here rather than per card because they are hooks and apply to the whole line.
  // getSimCardStatusConfig needs all three for each card.
  const circumstances = {
    canOrder: useCanOrderSim(line?.serviceNumber),
    canTransfer: useFeatureFlag(FeatureFlagEnum.BPU_76_SIM_TO_ESIM_TRANSFER),
    canReorder: useFeatureFlag(FeatureFlagEnum.BPU_908_SIM_REORDER),
  };

  // Activation is handled ahead of the line check because install needs only the card. Every other
  // action needs the line and does nothing without it. The card itself is not passed on by those,
  // so the dialogs and screens work from the line alone.
  function act(action: SimActionsEnum, card: SimCard) {
    if (action === SimActionsEnum.ESIM_ACTIVATE) return install(card);
    if (!line) return;
    switch (action) {
      case SimActionsEnum.BLOCK_ONLY:
      case SimActionsEnum.SIM_BLOCK:
      case SimActionsEnum.ESIM_BLOCK:
        return openModal(ModalEnum.SIM_SERVICE_OPERATIONS, line);
      case SimActionsEnum.SIM_UNBLOCK:
      case SimActionsEnum.ESIM_UNBLOCK:
        return openModal(ModalEnum.SIM_SERVICE_UNBLOCK, line);
      case SimActionsEnum.SIM_ACTIVATE:
        return openModal(ModalEnum.ACTIVATE_SIM, { ...line });
      // Kept so that the switch names each remaining action. No card configuration lists it, so no
      // button leads here.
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

  // Comes before the other states so that a reading that reloads or fails during installation does
  // not hide the pending view. It also takes the action buttons off the screen meanwhile.
  if (isInstalling) return <ESimActivationPendingView />;
  if (sims.isLoading) return <LoadingView testID="lottie-loader" />;
  if (sims.isError) return <Failure onRetry={sims.refetch} />;
  if (sims.simCardData.length === 0) return <EmptyView image={icSimHiIco} title="my_sim_empty" />;
  // The whole list goes into each card's configuration, because an open swap on one card limits
  // what another offers. A card without an ICCID is keyed by its status, so two such cards of one
  // status would share a key.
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
          config={getSimCardStatusConfig(card, sims.simCardData, circumstances)}
          onAction={(action) => act(action, card)}
        />
      ))}
    </View>
  );
}

/**
 * The new number also changes the key of SimCards, which remounts it, so the installing state of
 * the previous line is not carried over.
 */
const open = (serviceNumber: string) =>
  navigationAdapter.navigate('MySIMScreen', { serviceNumber });

/** The cards of one mobile line, and the way to those of the account's others. */
function Lines() {
  const { line, isLoading, isError } = useMobileLine(useRouteParams('MySIMScreen'));
  useKeptParams(line);
  const { items } = useProductItems(SubscriptionType.GsmSubscription);
  if (isLoading) return <LoadingView testID="lottie-loader" />;
  if (isError) return <Failure onRetry={retryFailedQueries} />;
  // The dropdown needs a line, at least two items and the current number among them. With one item
  // there is nothing to switch to, and with an unlisted number there would be no selection to
  // show. SimCards is rendered even without a line.
  return (
    <View style={styles.list}>
      {line && items.length > 1 && items.some(({ id }) => id === line.serviceNumber) && (
        <ProductsDropdown
          items={items}
          selectedProduct={line.serviceNumber}
          setSelectedProduct={open}
        />
      )}
      <SimCards key={line?.serviceNumber} line={line} />
    </View>
  );
}

export default function MySIMScreen() {
  return (
    <SimScreenFrame
      title="my_sim_screen_title"
      onBack={() => navigationAdapter.pop()}
      backButtonTestID="MySIM_Screen_Close_Button"
    >
      <Lines />
    </SimScreenFrame>
  );
}

const styles = StyleSheet.create({
  list: { gap: Metrics.QMA12.verticalMargin },
  header: { gap: Metrics.smallMargin },
});

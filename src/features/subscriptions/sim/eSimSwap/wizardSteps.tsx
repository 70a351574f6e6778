/*
 * Holds the bodies of the three wizard steps: an intro that asks for a suitable connection, a step
 * that places the swap order by itself and waits, and a step that installs the new eSIM. The order
 * step does not move on of its own accord: useESimSwapWizard replaces it when the status of the
 * card changes, and the component reports back only that the order failed or was handed over. The
 * last two steps can also end on the Dashboard.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { LineIds } from '@/core/session/line';
import { useThemeColors, useThemeImages } from '@/core/theme';
import { ModalPrimaryButton, ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { useSpokenMessage } from '@/core/ui/ResultCard/useSpokenMessage';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { useESIMSwapCreate } from '@/graphql/sim/swapToESim';
import { UserJournies } from '@/graphql/sim/useActivateESim';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { useConnectionKind } from '@/platform/connectionKind';
import { Heading, Paragraph } from '../../Illustrated';
import { useLine } from '../../orders/useLine';
import { useOnceReady, useLineOrder } from '../../orders/useLineOrder';
import { ESimActivationPendingView, LargeSpinner } from '../activation/ESimActivationPendingView';
import { useESimInstallation } from '../activation/useESimInstallation';
import { StepLayout, usePictureSize } from '../StepLayout';
import { selectSwapIds } from '../swapIds';

/**
 * Five minutes. With a read every 15 seconds that leaves room for about 20 reads before the order
 * step gives up.
 */
export const CHECK_ESIM_ACTIVE_DURATION = 300_000;

const TEST_ID = 'ESimSwapWizard_Step';
const PICTURE = 200;
const dimmed = { opacity: 0.38 };

const goHome = () => navigationAdapter.navigate('Dashboard');

/** Mobile data ends with the old card. Most browsers do not tell how they are connected. */
const goodConnections = ['wifi', 'ethernet', ...(Platform.OS === 'web' ? ['unknown'] : [])];

interface IntroProps {
  serviceNumber: string;
  onContinue: () => void;
}

/**
 * The connection is checked on each render, so the button follows a change of network while the
 * intro is open.
 */
export function IntroComponent({ serviceNumber, onContinue }: IntroProps) {
  // The no-break space keeps the number from being split across two lines in the heading.
  const msisdn = krPhoneNumberFormatter(serviceNumber, '\u00a0');
  // Any kind outside the list disables the button and changes its title to the one about missing
  // wifi. On a phone that includes "unknown".
  const isConnected = goodConnections.includes(useConnectionKind());
  const { icESimHiIco } = useThemeImages();
  const size = usePictureSize(PICTURE);
  const { alert } = useThemeColors();
  return (
    <StepLayout
      picture={<Icon name={icESimHiIco} size={size} testID={`${TEST_ID}-1_Icon`} />}
      buttons={
        <ModalPrimaryButton
          title={isConnected ? 'button_continue' : 'esim_swap_wizard_step_1_cta_no_wifi'}
          disabled={!isConnected}
          onPress={onContinue}
          testKey={`${TEST_ID}-1_Button`}
        />
      }
    >
      <Heading>
        <Paragraph h4 bold i18nKey="esim_swap_wizard_step_1_title_1" />
        <Paragraph
          h4
          bold
          i18nKey="esim_swap_wizard_step_1_title_2"
          translateOption={{ msisdn }}
          color={alert.positive}
        />
      </Heading>
      <Paragraph i18nKey="esim_swap_wizard_step_1_description" />
    </StepLayout>
  );
}

interface CreateOrderProps {
  line: LineIds;
  /**
   * False while the cards have not been read and also once the new eSIM is among them, so that a
   * swap taken up again does not lead to a second order.
   */
  needsOrder: boolean;
  onFailure: () => void;
  /** A dialog has taken the order over, and it is not known whether there is one. */
  onHandOver: () => void;
}

/**
 * Orders without a press as soon as the line is read and an order is needed, then shows a spinner
 * until the wizard swaps the step. If the eSIM is already listed, it only waits.
 */
export function CreateOrderComponent({
  line: wanted,
  needsOrder,
  onFailure,
  onHandOver,
}: CreateOrderProps) {
  const line = useLine(wanted);
  const order = useLineOrder({
    intent: { kind: 'newSim' },
    isAsShown: 'always',
    mutation: useESIMSwapCreate(),
    variables: selectSwapIds(line),
    place: 'screen',
  });
  // A missing need for an order is passed off as loading, which holds back order.place. When
  // needsOrder turns true and the line is there, the order goes out.
  useOnceReady({ isLoading: line.isLoading || !needsOrder, isError: line.isError }, order.place);

  const { isHandedOver } = order.transaction;
  // True from the moment an order is needed until it has succeeded, so also before it is sent. It
  // keeps the button disabled for that time.
  const isOrdering = needsOrder && !order.isSuccess;
  // An unreadable line matters only while the order still depends on it. Once the order has
  // succeeded, a later failed read of the line is not reported as a failed order.
  const hasFailed = order.isError || (line.isError && isOrdering);
  // A handover outranks a failure: if both are true, the wizard starts over and shows no error. As
  // an effect event it sees the latest callbacks without being a dependency, so a new callback
  // does not report the same failure twice.
  const leave = useEffectEvent(() => (isHandedOver ? onHandOver() : onFailure()));
  useEffect(() => {
    if (isHandedOver || hasFailed) leave();
  }, [isHandedOver, hasFailed]);

  const isFocused = useIsFocused();
  // The screen can stay mounted beneath another one. Without the check for focus the deadline
  // would pull the user away from there to the Dashboard.
  const giveUp = useEffectEvent(() => isFocused && goHome());
  // The empty dependencies let the time run from mounting, so neither polls nor renders extend it.
  // Leaving the step clears the timer.
  useEffect(() => {
    const deadline = setTimeout(() => giveUp(), CHECK_ESIM_ACTIVE_DURATION);
    return () => clearTimeout(deadline);
  }, []);

  return (
    <StepLayout
      picture={<LargeSpinner />}
      buttons={
        <ModalSecondaryButton
          title="esim_swap_wizard_step_2_button"
          // It stands where the button of the step before did, within reach of a double press.
          disabled={isOrdering}
          disabledStyle={dimmed}
          onPress={goHome}
          testKey={`${TEST_ID}-2_Button`}
        />
      }
    >
      <Heading i18nKey="esim_swap_wizard_step_2_title" />
      <Paragraph i18nKey="esim_swap_wizard_step_2_description_1" />
      <Paragraph i18nKey="esim_swap_wizard_step_2_description_2" />
    </StepLayout>
  );
}

/**
 * Installs the new eSIM on a press, and without a card the press does nothing. During the
 * installation Android shows the pending view instead of this step, while other platforms keep the
 * step with its button disabled.
 */
export function ActivateESimComponent({ newCard }: { newCard?: SimCard }) {
  const { icCelebrate } = useThemeImages();
  const size = usePictureSize(PICTURE);
  const { isInstalling, install } = useESimInstallation(
    UserJournies.SIM_TO_ESIM_SWAP_WIZARD,
    goHome,
  );
  // Has to stand before the early return, since React needs the same hooks in the same order on
  // every render.
  useSpokenMessage(['esim_swap_wizard_step_3_title']);
  if (isInstalling && Platform.OS === 'android') return <ESimActivationPendingView />;
  return (
    <StepLayout
      picture={<Icon name={icCelebrate} size={size} testID={`${TEST_ID}-3_Icon`} />}
      buttons={
        <ModalSecondaryButton
          title="esim_swap_wizard_step_3_button"
          disabled={isInstalling}
          disabledStyle={dimmed}
          onPress={() => newCard && install(newCard)}
          testKey={`${TEST_ID}-3_Button`}
        />
      }
    >
      <Heading i18nKey="esim_swap_wizard_step_3_title" />
      <Paragraph i18nKey="esim_swap_wizard_step_3_description_1" />
      <Paragraph i18nKey="esim_swap_wizard_step_3_description_2" />
    </StepLayout>
  );
}

/*
 * Shows the confirmation of a cancellation as a sheet whose content follows a status prop: the
 * question, the wait, the success or the failure. The component keeps no state, so a pressed
 * button just calls a callback and the view changes when new props come in. `Content` is keyed by
 * the status and therefore mounts afresh for each view, while the `aria-live` box around it stays
 * in place so that screen readers can announce the change.
 */
import { StyleSheet, View } from 'react-native';

import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { getThemeImages } from '@/packages/foundation/images';
import { Translator } from '@/packages/foundation/services/translator';
import { Types, useTheme } from '@/packages/foundation/themes';
import { LoadingStep } from '@/packages/framework/ConfirmationModalJourney/LoadingStep';
import { ResultStep } from '@/packages/framework/ConfirmationModalJourney/ResultStep';
import { FrameworkTestKeys } from '../testKeys';
import { ConfirmationMenu } from './ConfirmationMenu';

/** The views of the confirmation. */
export const Status = Object.freeze({
  CONFIRMATION: 'CONFIRMATION',
  LOADING: 'LOADING',
  SUCCESS: 'SUCCESS',
  FAIL: 'FAIL',
});

/**
 * Made from the keys, it also describes the values, because each key holds its own name. A new
 * entry has to follow that pattern.
 */
export type CancellationStatus = keyof typeof Status;

/**
 * The callbacks are optional, and a button whose callback is missing does nothing when pressed.
 */
export interface ConfirmationModalProps {
  /**
   * Missing counts as hidden. ContractCancellationSummary joins the host's value with its own flag
   * before it gets here.
   */
  isConfirmationModalVisible?: boolean;
  /**
   * Left out, it gives the question, the same as CONFIRMATION.
   */
  modelRenderScreen?: CancellationStatus;
  confirmationMenuPrimaryButtonAction?: () => void;
  /**
   * ContractCancellationSummary sets this one itself, so a value from the host doesn't get as far
   * as the sheet.
   */
  confirmationMenuSecondaryButtonAction?: () => void;
  successPrimaryButtonAction?: () => void;
  successSecondaryButtonAction?: () => void;
  failPrimaryButtonAction?: () => void;
  failSecondaryButtonAction?: () => void;
}

function Content(props: ConfirmationModalProps) {
  // The theme is read before the switch because a hook must run in the same order on each render,
  // though only the failure view needs the images.
  const images = getThemeImages(useTheme().name);
  switch (props.modelRenderScreen) {
    // This view gets no callbacks: it stays until the host sets another status, so the host has to
    // do that for a failed request too.
    case Status.LOADING:
      return (
        <View testID={FrameworkTestKeys.ContractCancellationLoadingStatusContainer}>
          <LoadingStep subTitle="contract_cancellation_loading_status_text" />
        </View>
      );
    // The tick plays once and then rests, as `loop` is false. The callbacks are wrapped so that
    // they get no arguments and may be missing.
    case Status.SUCCESS:
      return (
        <View testID={FrameworkTestKeys.ContractCancellationSuccessStatus}>
          <ResultStep
            picture={{
              lottieProps: {
                type: 'tick',
                autoPlay: true,
                loop: false,
                lottieViewStyle: styles.tick,
              },
            }}
            title="contract_cancellation_success_status_title"
            description="contract_cancellation_success_status_description"
            primaryButtonProps={{
              title: 'contract_cancellation_success_status_primary_button',
              testKey: FrameworkTestKeys.ContractCancellationSuccessStatusPrimaryButton,
            }}
            onPrimaryPress={() => props.successPrimaryButtonAction?.()}
            secondaryButtonProps={{
              title: 'contract_cancellation_success_status_secondary_button',
              testKey: FrameworkTestKeys.ContractCancellationSuccessStatusSecondaryButton,
            }}
            onSecondaryPress={() => props.successSecondaryButtonAction?.()}
          />
        </View>
      );
    // What the first button means is up to the host; the sheet stays on this view until the status
    // changes. A host that tries again would set LOADING from here.
    case Status.FAIL:
      return (
        <View testID={FrameworkTestKeys.ContractCancellationFailStatus}>
          <ResultStep
            picture={{ image: images.ic_WarningHiLight_Theme }}
            title="contract_cancellation_fail_status_title"
            description="contract_cancellation_fail_status_description"
            primaryButtonProps={{
              title: 'contract_cancellation_fail_status_primary_button',
              testKey: FrameworkTestKeys.ContractCancellationFailStatusPrimaryButton,
            }}
            onPrimaryPress={() => props.failPrimaryButtonAction?.()}
            secondaryButtonProps={{
              title: 'contract_cancellation_fail_status_secondary_button',
              testKey: FrameworkTestKeys.ContractCancellationFailStatusSecondaryButton,
            }}
            onSecondaryPress={() => props.failSecondaryButtonAction?.()}
          />
        </View>
      );
    // Takes in CONFIRMATION and a missing status alike. The texts are passed as catalogue keys,
    // but the placeholders are translated here first, since they are the words to be put into
    // those texts.
    default:
      return (
        <ConfirmationMenu
          mainText="contract_cancellation_confirmation_menu_main_text"
          mainTextPlaceHolders={Translator.translate(
            'contract_cancellation_confirmation_menu_main_text_place_holder',
          )}
          subText="contract_cancellation_confirmation_menu_sub_text"
          subTextPlaceHolders={Translator.translate(
            'contract_cancellation_confirmation_menu_sub_text_place_holder',
          )}
          primaryButtonText="contract_cancellation_confirmation_menu_primary_button_text"
          onPressPrimaryButton={props.confirmationMenuPrimaryButtonAction}
          secondaryButtonText="contract_cancellation_confirmation_menu_secondary_button_text"
          onPressCancelSecondaryButton={props.confirmationMenuSecondaryButtonAction}
        />
      );
  }
}

/** The sheet that asks, waits and tells how it went. Its host picks the view; only its buttons lead on. */
export const ContractCancellationConfirmationModal = (props: ConfirmationModalProps) => (
  <QuickActionMenu
    isVisible={!!props.isConfirmationModalVisible}
    type={Types.SECONDARY}
    title="contract_cancellation_modal_title"
    withCloseButton={false}
    headerStyle={styles.header}
    contentContainerStyle={styles.content}
    testID={FrameworkTestKeys.ContractCancellationConfirmationModal}
  >
    <View aria-live="polite">
      <Content key={props.modelRenderScreen} {...props} />
    </View>
  </QuickActionMenu>
);

/**
 * The negative margin draws whatever follows the tick 15 points closer to it.
 */
const styles = StyleSheet.create({
  header: { marginHorizontal: 0 },
  content: { paddingBottom: 25 },
  tick: { width: 140, height: 140, marginBottom: -15 },
});

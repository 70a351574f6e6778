/*
 * Joins a confirmation sheet to the modal that runs the action and shows its result. The host
 * opens the sheet through the ref; confirming only marks the choice, and the action starts when
 * the sheet reports that it has hidden. Configs for the loading and result screens pass straight
 * through to the inner modal, so they should be set before the user confirms.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';

import {
  ConfirmationQuickAction,
  type ConfirmationQuickActionProps,
} from '@/packages/framework/ConfirmationQuickAction/ConfirmationQuickAction';
import {
  LoadingWithResultModal,
  type LoadingWithResultHandle,
  type LoadingWithResultModalProps,
} from './LoadingWithResultModal';

type SheetConfig = Partial<ConfirmationQuickActionProps>;

export interface ConfirmationJourneyHandle<Data> extends Pick<
  LoadingWithResultHandle<Data>,
  'setLoadingAndResultConfigs'
> {
  openQAM: () => void;
  /** Laid over every property of the sheet, its handlers too. */
  setQuickActionConfig: (config: SheetConfig) => void;
}

interface ConfirmationJourneyProps<Data> extends Omit<
  LoadingWithResultModalProps<Data>,
  'ref' | 'onExecuteAction'
> {
  ref?: Ref<ConfirmationJourneyHandle<Data>>;
  /** Fails by throwing; the message of its error is shown. */
  onConfirmPress: (data: Data) => unknown;
  onCancelPress?: () => void;
  confirmationQuickActionProps?: SheetConfig;
}

/** Asks in a sheet and, once that has left, runs what was confirmed over the whole screen. */
export function ConfirmationJourney<Data = undefined>({
  ref,
  onConfirmPress,
  onCancelPress,
  confirmationQuickActionProps,
  ...outcome
}: ConfirmationJourneyProps<Data>) {
  const [sheet, setSheet] = useState<'shown' | 'confirmed' | 'cancelled'>();
  // Each call replaces the former config whole. One that brings its own `onConfirmPress` displaces
  // the step to "confirmed", and then hiding the sheet starts nothing.
  const [config, setQuickActionConfig] = useState<SheetConfig>();
  const action = useRef<LoadingWithResultHandle<Data>>(null);

  // The empty list is enough: the state setters never change, and `action.current` is read only
  // when called.
  useImperativeHandle(
    ref,
    () => ({
      openQAM: () => setSheet('shown'),
      setQuickActionConfig,
      setLoadingAndResultConfigs: (configs) => action.current?.setLoadingAndResultConfigs(configs),
    }),
    [],
  );

  function cancel() {
    // The close and back handlers share this function, so a second call, or one after confirming,
    // must not reach the host.
    if (sheet !== 'shown') return;
    setSheet('cancelled');
    onCancelPress?.();
  }

  return (
    <>
      <ConfirmationQuickAction
        description=""
        {...confirmationQuickActionProps}
        isVisible={sheet === 'shown'}
        withCloseButton={false}
        onConfirmPress={() => setSheet('confirmed')}
        onCancelPress={cancel}
        onBackButtonPress={cancel}
        onModalHide={() => {
          // A cancelled sheet hides too, so the state tells whether anything is to run.
          if (sheet === 'confirmed') action.current?.toggleLoadingModal();
        }}
        {...config}
      />
      <LoadingWithResultModal {...outcome} ref={action} onExecuteAction={onConfirmPress} />
    </>
  );
}

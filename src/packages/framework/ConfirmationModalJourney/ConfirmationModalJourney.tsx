/*
 * Leads the user through one sheet whose content changes with `step`. The owner first hands over
 * the texts and data with `setConfigs`, then calls `openQAM`; confirming starts `run`, which shows
 * the loading step and ends in success or failure. A failure can be retried with the same data.
 * Every way out goes through `close`, which also returns to the question for the next opening.
 */
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { QuickActionMenu } from '@/packages/foundation/components/QuickActionMenu/QuickActionMenu';
import { getThemeImages } from '@/packages/foundation/images';
import { Types, useTheme } from '@/packages/foundation/themes';
import {
  RenderConfirmationBody,
  type ConfirmationBodyHandle,
  type ConfirmationBodyProps,
} from '../ConfirmationQuickAction/RenderConfirmationBody';
import { testIds } from '../testIds';
import { LoadingStep, type LoadingStepConfig } from './LoadingStep';
import { ResultStep, type ResultStepConfig } from './ResultStep';

/**
 * `Data` ties the value given here to the parameter of the operation.
 */
export interface JourneyConfigs<Data> {
  /** Handed to the operation on every run. */
  dataToBeSent?: Data;
  /** `title` heads the sheet in every step. */
  confirmationQuickActionConfig: Omit<ConfirmationBodyProps, 'ref'> & { title?: string };
  loadingScreenConfig: LoadingStepConfig;
  successConfigScreen: ResultStepConfig;
  failureConfigScreen: ResultStepConfig;
}

export interface ConfirmationModalJourneyHandle<Data> {
  setConfigs: (configs: JourneyConfigs<Data>) => void;
  openQAM: () => void;
  /** Counts while the confirmation is on screen. */
  setConfirmationButtonDisableState: (isDisabled: boolean) => void;
}

interface ConfirmationModalJourneyProps<Data> {
  ref?: Ref<ConfirmationModalJourneyHandle<Data>>;
  /** Fails by throwing; the message of its error is shown. */
  functionToBeExecuted: (data: Data) => unknown;
  /** Drawn in the confirmation, above its buttons. */
  confirmationChildren?: ReactNode;
}

/**
 * Goes from 'confirm' to 'loading' and on to 'success' or 'failure'. A retry leads from 'failure'
 * back to 'loading', and closing leads back to 'confirm'.
 */
type Step = 'confirm' | 'loading' | 'success' | 'failure';

/** One sheet that asks for confirmation, does what was confirmed and tells how it went. */
export function ConfirmationModalJourney<Data = undefined>({
  ref,
  functionToBeExecuted,
  confirmationChildren,
}: ConfirmationModalJourneyProps<Data>) {
  const images = getThemeImages(useTheme().name);
  const [configs, setConfigs] = useState<JourneyConfigs<Data>>();
  const [isVisible, setVisible] = useState(false);
  const [step, setStep] = useState<Step>('confirm');
  // Kept apart from the configuration, as it comes from the operation. When set, it is shown in
  // place of the configured description.
  const [failureMessage, setFailureMessage] = useState<string>();
  // Filled only while the confirmation step is mounted; in the other steps it is null.
  const body = useRef<ConfirmationBodyHandle>(null);

  // The handle can stay the same for the component's whole life, because it uses nothing but state
  // setters and a ref, which do not change between renders.
  useImperativeHandle(
    ref,
    () => ({
      setConfigs(next) {
        // Calls the state setter from above: a method's name is not in scope inside its own body,
        // so this does not recurse.
        setConfigs(next);
        // A message from an earlier operation must not appear under new texts.
        setFailureMessage(undefined);
      },
      openQAM: () => setVisible(true),
      setConfirmationButtonDisableState: (isDisabled) =>
        body.current?.setConfirmationButtonDisable(isDisabled),
    }),
    [],
  );

  // Used by the confirm button and by the retry alike. The operation is called inside the `try`
  // and awaited, so a plain return value, a promise, a direct throw and a rejection are all
  // handled.
  async function run() {
    setStep('loading');
    try {
      // The cast is needed because the data is optional: an operation without data receives
      // undefined.
      await functionToBeExecuted(configs?.dataToBeSent as Data);
      setStep('success');
    } catch (error) {
      // Anything can be thrown, even undefined, so neither an error nor its message is taken for
      // granted. An empty message is not stored either.
      const message = (error as Partial<Error> | undefined)?.message;
      if (message) setFailureMessage(message);
      setStep('failure');
    }
  }

  function close() {
    setVisible(false);
    setStep('confirm');
  }

  // Returns a handler for a button. Closing comes first, so an action that calls `openQAM` has the
  // last word and the sheet stays open, back at the question.
  const closeAnd = (action?: () => void) => () => {
    close();
    action?.();
  };

  // Nothing is drawn before the first `setConfigs`. The hooks stand above this return, since they
  // must run on every render.
  if (!configs) return null;
  // The title belongs to the sheet and remains through all steps; the rest goes to the
  // confirmation body, after the journey's own handlers. Children in the configuration take
  // precedence over `confirmationChildren`.
  const { title, ...confirmation } = configs.confirmationQuickActionConfig;
  // The two results differ in their primary button: success closes the sheet and then calls the
  // configured `onPress`, whereas failure runs the operation again and does not call it.
  const { successConfigScreen: success, failureConfigScreen: failure } = configs;
  return (
    <QuickActionMenu
      isVisible={isVisible}
      type={Types.SECONDARY}
      title={title}
      withCloseButton={false}
      withKeyboardAvoid
      isTitleCentred
      headerStyle={styles.header}
      TitleAccessibilityLabel={testIds.QuickActionMainTitle}
    >
      <View style={styles.content} accessibilityLiveRegion="polite">
        {step === 'confirm' && (
          <RenderConfirmationBody
            ref={body}
            onConfirmPress={run}
            onCancelPress={close}
            {...confirmation}
          >
            {confirmation.children ?? confirmationChildren}
          </RenderConfirmationBody>
        )}
        {step === 'loading' && <LoadingStep {...configs.loadingScreenConfig} />}
        {step === 'success' && (
          <ResultStep
            {...success}
            picture={{
              lottieProps: { type: 'tick', autoPlay: true, lottieViewStyle: styles.tick },
            }}
            onPrimaryPress={closeAnd(success.primaryButtonProps?.onPress)}
            onSecondaryPress={closeAnd(success.secondaryButtonProps?.onPress)}
          />
        )}
        {step === 'failure' && (
          <ResultStep
            {...failure}
            description={failureMessage ?? failure.description}
            picture={{ image: images.ic_warning_red }}
            onPrimaryPress={run}
            onSecondaryPress={closeAnd(failure.secondaryButtonProps?.onPress)}
          />
        )}
      </View>
    </QuickActionMenu>
  );
}

/**
 * The negative margin of `tick` draws the text under the animation 15 closer.
 */
const styles = StyleSheet.create({
  header: { marginTop: 12, marginHorizontal: 0 },
  content: { marginTop: 25 },
  tick: { width: 130, height: 130, marginBottom: -15 },
});

/*
 * Takes one action through loading, success and failure, with a single `run` state that decides
 * which screen is drawn. The host first stores configs through the ref and then starts the run,
 * which copies them, so later configs don't alter the result screens of a run under way. Success
 * and giving up clear the state and tell the host, while a retry begins a new run with the configs
 * stored by then.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { ThemedLottie } from '@/packages/foundation/components/ThemedLottie/ThemedLottie';
import { getThemeImages } from '@/packages/foundation/images';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { SohoTestKeys } from '../testKeys';
import { KRLottieLoadingScreen, type KRLottieLoadingScreenProps } from './KRLottieLoadingScreen';
import { ResultModal, type ResultModalProps } from './ResultModal';

interface LoadingAndResultConfigs<Data> {
  /** Handed to the action on every run. */
  dataToBeSent?: Data;
  loadingScreenConfig?: KRLottieLoadingScreenProps;
  successConfigScreen?: ResultModalProps;
  errorConfigScreen?: ResultModalProps;
}

export interface LoadingWithResultHandle<Data> {
  /** They count from the next run on. */
  setLoadingAndResultConfigs: (configs: LoadingAndResultConfigs<Data>) => void;
  /** Starts the action. While that runs, it only hides or shows the loading screen. */
  toggleLoadingModal: () => void;
}

export interface LoadingWithResultModalProps<Data> {
  ref?: Ref<LoadingWithResultHandle<Data>>;
  /** Fails by throwing; the message of its error is shown. */
  onExecuteAction: (data: Data) => unknown;
  onPrimaryBtnSuccessModalPress?: () => void;
  onPrimaryBtnErrorModalPress?: () => void;
  onSecondaryBtnErrorModalPress?: () => void;
  krLottieLoadingScreenProps?: KRLottieLoadingScreenProps;
  resultModalProps?: ResultModalProps;
}

interface Run<Data> extends LoadingAndResultConfigs<Data> {
  /**
   * An absent run means that nothing is drawn, not that nothing is running.
   */
  step: 'loading' | 'success' | 'failure';
  message?: string;
}

const renderTick = () => (
  <ThemedLottie
    type="tick"
    autoPlay
    lottieViewStyle={styles.tick}
    lottieViewTestID={SohoTestKeys.LottieViewTestID}
  />
);

/** Runs an action behind a loading screen, tells how it went, and offers to try a failure again. */
export function LoadingWithResultModal<Data = undefined>({
  ref,
  ...props
}: LoadingWithResultModalProps<Data>) {
  const images = getThemeImages(useTheme().name);
  const stored = useRef<LoadingAndResultConfigs<Data>>({});
  // A ref changes at once, whereas state waits for the next render, so two starts in quick
  // succession can't both get through.
  const isRunning = useRef(false);
  const [run, setRun] = useState<Run<Data>>();

  async function start() {
    if (isRunning.current) return;
    const configs = stored.current;
    isRunning.current = true;
    setRun({ ...configs, step: 'loading' });
    try {
      // `await` accepts a plain value as well as a promise, and the `try` catches both a direct
      // throw and a rejection.
      await props.onExecuteAction(configs.dataToBeSent as Data);
      setRun({ ...configs, step: 'success' });
    } catch (error) {
      // The optional chaining covers a rejection with undefined or null; the failure screen then
      // has no description.
      setRun({
        ...configs,
        step: 'failure',
        message: (error as Partial<Error> | undefined)?.message,
      });
    }
    isRunning.current = false;
  }

  // Without a dependency list the handle is rebuilt after each render, so it sees the current
  // `run` and `props`.
  useImperativeHandle(ref, () => ({
    setLoadingAndResultConfigs(configs) {
      stored.current = configs;
    },
    toggleLoadingModal() {
      // Hiding doesn't stop the action: when it ends, `start` sets the result and its screen
      // appears all the same.
      if (isRunning.current) setRun(run ? undefined : { ...stored.current, step: 'loading' });
      else void start();
    },
  }));

  const closeAnd = (action?: () => void) => () => {
    setRun(undefined);
    action?.();
  };

  if (!run) return null;
  if (run.step === 'loading') {
    return (
      <KRLottieLoadingScreen
        {...props.krLottieLoadingScreenProps}
        isVisible
        subTitleStyle={styles.waiting}
        {...run.loadingScreenConfig}
      />
    );
  }
  if (run.step === 'success') {
    // The second button is off by default here, but `successConfigScreen` comes later and can turn
    // it on.
    const success = {
      ...props.resultModalProps,
      withSecondaryButton: false,
      ...run.successConfigScreen,
    };
    // The back action counts as the primary button, so the host hears of the success either way.
    const finish = closeAnd(props.onPrimaryBtnSuccessModalPress);
    return (
      <ResultModal
        {...success}
        isVisible
        renderBeforeTitle={renderTick}
        onPrimaryBtnPress={finish}
        onSecondaryBtnPress={closeAnd(success.onSecondaryBtnPress)}
        onRequestClose={finish}
      />
    );
  }
  const giveUp = closeAnd(props.onSecondaryBtnErrorModalPress);
  return (
    <ResultModal
      {...props.resultModalProps}
      {...run.errorConfigScreen}
      isVisible
      renderBeforeTitle={() => <Icon name={images.ic_WarningHiLight_Theme} size={125} />}
      description={run.message}
      onPrimaryBtnPress={() => {
        // `start` runs up to its first `await` at once, so the action has been called again before
        // the host's handler runs.
        void start();
        props.onPrimaryBtnErrorModalPress?.();
      }}
      onSecondaryBtnPress={giveUp}
      onRequestClose={giveUp}
    />
  );
}

const styles = StyleSheet.create({
  tick: { width: 116, height: 116 },
  waiting: { fontFamily: Fonts.type.KorimoLt, fontSize: 20 },
});

import { Platform } from 'react-native';

import { eSimSupport } from '@/core/device/eSimSupport';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { store } from '@/core/store/store';
import { setUseProductionUrl } from '@/core/website/website';
import { endLogin } from '@/features/login/endLogin';
import { forgetOldJournals } from '@/features/payments/transactions/journal';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { startTelemetry } from '../telemetry/telemetry';
import { onLoadingEnd } from './firstScreen';
import { TrayConfig } from './TrayConfig';

interface Start {
  screenProps: Partial<ScreenProps>;
  hasUserLoggedInBefore?: boolean;
}

const START_FAILED = 'App Initialization Error';

/** iOS needs a turn to draw the splash before it can be moved. */
function onLoadingStart({ startSplashEndingAnimation }: Partial<ScreenProps>) {
  const start = () => void startSplashEndingAnimation?.({});
  if (Platform.OS === 'ios') setTimeout(start);
  else start();
}

/** Prepares the app behind the splash, and leaves it on its first screen. */
export async function appInitialization({ screenProps, hasUserLoggedInBefore = false }: Start) {
  try {
    endLogin('restart');
    forgetOldJournals().catch((error) =>
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Old payments are not forgotten', error),
    );
    startTelemetry();
    setUseProductionUrl(store.getState().developerSettings.productionWSC ?? false);
    await TrayConfig(screenProps);
    await eSimSupport();
    onLoadingStart(screenProps);
    void onLoadingEnd(hasUserLoggedInBefore);
    setTimeout(() => screenProps.dismissSplash?.({}), screenProps.endingDuration);
  } catch (error) {
    LoggerManager.error(ErrorTypesEnum.APP_ERROR, START_FAILED, error);
    // The first steps run within the effects that mount the navigator, which obeys only after them.
    await Promise.resolve();
    screenProps.dismissSplash?.({});
    navigationAdapter.navigate('AlertScreen', { errorMessage: START_FAILED });
  }
}

import { Platform } from 'react-native';

import type { TelemetryState } from '../core/telemetryState';
import { logForegroundEvent } from './foregroundEvent';

const foregroundStates = ['active', 'foreground'];

/** On iOS the library notices by itself when the app leaves and returns. */
export const createAppStateHandler =
  (state: TelemetryState) =>
  (appState: string): void => {
    if (Platform.OS === 'ios') return;
    const next = foregroundStates.includes(appState) ? 'foreground' : 'background';
    if (next === state.currentAppState || !state.currentConfig.isQuilixOn) return;

    if (next === 'background') {
      state.isInBG = true;
    } else {
      // The page that the user comes back to counts as loaded again.
      if (state.navState.currentRouteName) state.navState.prevNavRefRouteName = null;
      if (!state.logForegroundEventFromWTP) logForegroundEvent(state.currentConfig.instanceName);
    }
    state.currentAppState = next;
  };

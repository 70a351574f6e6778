/*
 * Builds the object through which the app and the packages talk to the library for one instance.
 * Its methods are closures over the shared `TelemetryState`: they pass calls on with the native
 * name, then record the outcome in the state and tell the listeners.
 */
import { Platform } from 'react-native';

import { onSessionIdChanged, telemetryCore } from '@/platform/telemetryCore';
import { quietly } from './quietly';
import type { TelemetryState } from './telemetryState';

export type CoreInstance = ReturnType<typeof createCoreInstance>;

/** The library tells its instances apart by app on Android, and by name on iOS. */
function toNativeName({ packageName, instanceName }: TelemetryState['currentConfig']) {
  const name = Platform.OS === 'ios' ? instanceName : packageName;
  // `null` stands for the default instance.
  return name === 'default' ? null : name;
}

export function createCoreInstance(state: TelemetryState) {
  const { packageName, instanceName } = state.currentConfig;
  const nativeName = toNativeName(state.currentConfig);
  const pageListeners: ((page: string) => void)[] = [];
  const sessionListeners: ((sessionId: string) => void)[] = [];

  quietly(() =>
    onSessionIdChanged(({ sessionId }) => {
      // Skips missing and repeated ids. The new id is stored before the listeners run, so
      // `getConfig` already shows it to them.
      if (!sessionId || sessionId === state.currentConfig.sessionId) return;
      state.currentConfig.sessionId = sessionId;
      sessionListeners.forEach((listener) => listener(sessionId));
    }),
  );

  // Members must stay own enumerable properties, since `disable` finds them with `Object.entries`
  // and replaces them.
  return {
    getQUILIXStatus: () => telemetryCore.getQUILIXStatus(nativeName),
    getSessionId: () => telemetryCore.getSessionId(nativeName),

    async setUserId(id: string) {
      const userId = await telemetryCore.setUserId(id, nativeName);
      state.currentConfig.userId = userId;
      return userId;
    },

    turnQUILIXOnOff(isOn: unknown) {
      if (typeof isOn !== 'boolean') return;
      // Whoever switches the telemetry off must hear of it when that fails.
      telemetryCore.turnQUILIXOnOff(isOn, nativeName);
      // Reached only if the call above did not throw, so a failed switch leaves the flag as it
      // was.
      state.currentConfig.isQuilixOn = isOn;
    },

    setPageName(page: string) {
      // A failure here is only logged; the page is still stored and announced.
      quietly(() => telemetryCore.setPageName(page, nativeName));
      state.navState.currentRouteName = page;
      pageListeners.forEach((listener) => listener(page));
    },

    getConfig: () => state.currentConfig,
    getPackageName: () => packageName,
    getInstanceName: () => instanceName,
    getNativeInstanceName: () => nativeName,

    onPageChanged: (listener: (page: string) => void) => void pageListeners.push(listener),
    onSessionIdChanged: (listener: (sessionId: string) => void) =>
      void sessionListeners.push(listener),
  };
}

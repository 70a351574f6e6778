/*
 * Builds the object through which the app reports events, timers, traces and requests to the
 * telemetry library. Events, component data and requests pass through `withoutSecrets` first, and
 * library calls end with the native name, which tells the library whose report it is. The options
 * are the very object held in the shared state, so what a setter writes there is seen by other
 * readers of the configuration. On creation the stored options are applied through those same
 * setters.
 */
import { AppState } from 'react-native';

import { telemetryAnalytics } from '@/platform/telemetryCore';
import { EventTypes } from '../core/constants';
import type { CoreInstance } from '../core/coreInstance';
import { quietly } from '../core/quietly';
import type { TelemetryState } from '../core/telemetryState';
import {
  handleNavigationStateChange,
  handleOnNavigationReady,
} from '../navigation/navigationHandlers';
import { createAppStateHandler } from './appStateHandler';
import { ANALYTICS_KEY, type AnalyticsOptions } from './configuration';
import { describeInterfaceEvent, type InterfaceAction } from './interfaceEvent';
import { createNetworkLogger } from './networkLogger';
import { withoutSecrets } from './withoutSecrets';

export type AnalyticsInstance = ReturnType<typeof createAnalyticsInstance>;

/** Cuts off what comes after two decimals. */
const cut = (seconds: number) => Number(seconds.toFixed(6).slice(0, -4));

export function createAnalyticsInstance(state?: TelemetryState, core?: CoreInstance) {
  // Nothing is found here when the configuration has no analytics entry, and creation then fails
  // with the error below.
  const options = state?.currentConfig.packages[ANALYTICS_KEY] as AnalyticsOptions | undefined;
  if (!state || !core || !options) {
    throw new Error('Pravex and coreInstance are required to initialize AnalyticsInstance');
  }
  // The navigation handlers look up an instance by this name; the library is given the native one
  // instead.
  const instanceName = core.getInstanceName();
  const nativeName = core.getNativeInstanceName();
  // A function, so that each event gets the route of its own moment and not the one at creation.
  const currentPage = () => state.navState.currentRouteName;

  const instance = {
    setTraceIdKey(key: string) {
      quietly(() => telemetryAnalytics.setTraceIdKey(key, nativeName));
      options.traceIdKey = key;
    },
    setNetworkMonitoring(isOn: boolean) {
      // While the telemetry is off, the option keeps its former value as well.
      if (!state.currentConfig.isQuilixOn) return;
      quietly(() => telemetryAnalytics.configureNetworkMonitoring(isOn, nativeName));
      options.isNetworkTrackingOn = isOn;
    },
    setUIHangMonitor(isOn: boolean) {
      quietly(() => telemetryAnalytics.setUIHangMonitor(isOn, nativeName));
      options.trackUIHangs = isOn;
    },
    // Answers from the stored option without asking the library.
    getUIHangStatus: async () => options.trackUIHangs,

    // The caller picks the id and must give the same one to `stopTimer`, which passes no name.
    startTimer: (name: string, id: number) =>
      quietly(() => telemetryAnalytics.startTimer(name, id, Date.now(), nativeName)),
    stopTimer: (id: number) =>
      quietly(() => telemetryAnalytics.stopTimer(id, Date.now(), nativeName)),
    startUITrace: (name: string) =>
      quietly(() => telemetryAnalytics.startUITrace(name, nativeName)),
    endUITrace: () => quietly(() => telemetryAnalytics.endUITrace(nativeName)),

    /** Reports the launch of the app, once. */
    appDidLaunch(page: string) {
      // The flag sits in the shared state, so it outlasts this call. The page is set before the
      // launch is reported, and later calls change neither.
      if (state.launchTimeCalculated) return;
      core.setPageName(page);
      state.launchTimeCalculated = true;
      quietly(() => telemetryAnalytics.appDidLaunch(Date.now(), nativeName));
    },
    async getAppLaunchTime() {
      // A launch time of 0 counts as not yet known and is asked for. With 2.5 seconds, `cut` makes
      // "2.500000", then "2.50", then 2.5, so the text is "2.5 secs".
      const seconds =
        telemetryAnalytics.appLaunchTime || (await telemetryAnalytics.getAppLaunchTime(nativeName));
      return `${cut(seconds)} secs`;
    },

    // Passing `undefined` for the page or the extra value picks its default, which lets a caller
    // give a payload alone.
    logEvent(
      type: string,
      name: string,
      value: string,
      page = currentPage(),
      extra: unknown = 'NA',
      payload: object = {},
    ) {
      // The values come back as a list in the order they went in, which must match the order of
      // the library's parameters.
      const event = withoutSecrets(type, name, value, page, extra, payload);
      quietly(() => telemetryAnalytics.logEvent(...event, nativeName));
    },
    logCustomEvent(name: string, value = 'NA', page = currentPage(), payload: object = {}) {
      // The fixed "NA" fills the place that `extra` has in `logEvent`.
      const event = withoutSecrets(name, value, page, 'NA', payload);
      quietly(() => telemetryAnalytics.logCustomEvent(...event, nativeName));
    },
    /** Reports what the user did with an element of the screen. */
    trackEvent(action: InterfaceAction) {
      const { type, name, value } = describeInterfaceEvent(action);
      // The library takes custom events by a call of their own, without a type. Using `instance`
      // and not `this` keeps the method working when it is passed on as a callback.
      if (type === EventTypes.custom) instance.logCustomEvent(name, value);
      else instance.logEvent(type, name, value);
    },
    logComponents: (components: unknown) =>
      telemetryAnalytics.logComponents(...withoutSecrets(components), nativeName),
    // The request is reported as soon as this is called; the caller keeps the result to log the
    // answer.
    networkLogger: (url: string, method: string, headers?: Record<string, unknown>) =>
      createNetworkLogger(nativeName, url, method, headers),

    /** The address with the telemetry session added; nothing when the library fails. */
    async appendSession(address: string) {
      try {
        // Without `await` here, a rejected promise would get past the `catch`.
        return await telemetryAnalytics.appendSession(address, nativeName);
      } catch {
        return undefined;
      }
    },

    handleAppStateChangeForLogEvent: createAppStateHandler(state),
    handleOnNavigationReady: (navigator: Parameters<typeof handleOnNavigationReady>[0]) =>
      handleOnNavigationReady(navigator, instanceName),
    // Takes only the first three arguments and adds this instance's name as the fourth, so a
    // caller can't direct the change to another instance.
    handleNavigationStateChange: (
      ...[first, second, third]: Parameters<typeof handleNavigationStateChange>
    ) => handleNavigationStateChange(first, second, third, instanceName),
  };

  if (options.enabled) {
    AppState.addEventListener('change', instance.handleAppStateChangeForLogEvent);
  }
  // Goes through the setter, so it has no effect while the telemetry is off.
  if (options.isNetworkTrackingOn) instance.setNetworkMonitoring(true);
  if (options.traceIdKey) instance.setTraceIdKey(options.traceIdKey);
  if (options.trackUIHangs) instance.setUIHangMonitor(true);
  return instance;
}

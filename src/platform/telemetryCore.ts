import { NativeEventEmitter, NativeModules, Platform } from 'react-native';

import { nativePart } from './nativePart';
import { standInAnalytics, standInCore, type SessionEvent } from './telemetryStandIn';

/** Which instance of the library is meant; null is its default one. */
type Instance = string | null;

export interface TelemetryCore {
  setup(configuration: object): Promise<unknown>;
  getSessionId(instance: Instance): Promise<string>;
  getQUILIXStatus(instance: Instance): Promise<unknown>;
  setUserId(userId: string, instance: Instance): Promise<string>;
  turnQUILIXOnOff(isOn: boolean, instance: Instance): void;
  setPageName(page: string, instance: Instance): void;
}

/** Times are in milliseconds. */
export interface TelemetryAnalytics {
  /** Seconds; some versions of the library know it from the start. */
  appLaunchTime?: number;
  getAppLaunchTime(instance: Instance): Promise<number>;
  appDidLaunch(time: number, instance: Instance): void;

  setTraceIdKey(key: string, instance: Instance): void;
  configureNetworkMonitoring(isOn: boolean, instance: Instance): void;
  setUIHangMonitor(isOn: boolean, instance: Instance): void;
  resetUIHangMonitor(instance: Instance): void;

  logEvent(
    type: string,
    name: string,
    value: string,
    page: string | null,
    extra: unknown,
    payload: object,
    instance: Instance,
  ): void;
  logCustomEvent(
    name: string,
    value: string,
    page: string | null,
    extra: string,
    payload: object,
    instance: Instance,
  ): void;
  logComponents(components: unknown, instance: Instance): Promise<unknown>;
  logForegroundEvent(page: string | null, instance: Instance): void;
  logStayTime(page: string, seconds: number, instance: Instance): void;

  startTimer(name: string, id: number, time: number, instance: Instance): void;
  stopTimer(id: number, time: number, instance: Instance): void;
  startUITrace(name: string, instance: Instance): void;
  endUITrace(instance: Instance): void;

  requestMetricsStart(
    requestId: number,
    url: string,
    method: string,
    headers: object,
    instance: Instance,
  ): void;
  requestMetricsEnd(
    requestId: number,
    status: number,
    headers: Record<string, string>,
    further: unknown,
    instance: Instance,
  ): void;

  /** The address with the telemetry session added. */
  appendSession(address: string, instance: Instance): Promise<string>;
}

const { RNPravexCore, RNPravexCoreEventEmitter, RNPravexAnalytics } = NativeModules;

/** Only the operator's own builds link the library; elsewhere what it is told can be read back. */
export const telemetryCore = nativePart<TelemetryCore>('RNPravexCore', RNPravexCore, standInCore, {
  getSessionId: async () => '',
  getQUILIXStatus: async () => false,
  turnQUILIXOnOff: () => undefined,
});
export const telemetryAnalytics = nativePart<TelemetryAnalytics>(
  'RNPravexAnalytics',
  RNPravexAnalytics,
  standInAnalytics,
  { appendSession: async (address) => address },
);

/** Tells of every new session, for the rest of the process. */
export function onSessionIdChanged(listener: (event: SessionEvent) => void) {
  const source = Platform.OS === 'ios' ? RNPravexCoreEventEmitter : RNPravexCore;
  new NativeEventEmitter(source ?? standInCore).addListener('onSessionIdChanged', listener);
}

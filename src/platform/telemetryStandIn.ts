/*
 * Plays the telemetry library where none is linked. Calls go through record into telemetryRecord,
 * which stands still while the telemetry is off. The core and the analytics share the switch, the
 * session id and the launch time, all kept at module level and so common to every instance.
 */
import { DeviceEventEmitter } from 'react-native';

import { randomUuid } from './randomUuid';
import type { TelemetryAnalytics, TelemetryCore } from './telemetryCore';

export interface SessionEvent {
  sessionId?: string;
}

const MAX_ENTRIES = 200;

/** What the stand-in has been told while it was switched on, oldest first. */
export const telemetryRecord: { call: string; values: unknown[] }[] = [];

const loadedAt = Date.now();
let launchSeconds = 0;
let isOn = true;
let sessionId = randomUuid();

/**
 * Keeps the newest 200 calls. With fewer, the count given to splice is negative and nothing is
 * removed.
 */
function record(call: string, ...values: unknown[]) {
  if (!isOn) return;
  telemetryRecord.push({ call, values });
  telemetryRecord.splice(0, telemetryRecord.length - MAX_ENTRIES);
}

/**
 * Makes a method that only records its arguments; typing the name by the two interfaces catches a
 * misspelt one.
 */
const recorded =
  (call: keyof TelemetryCore | keyof TelemetryAnalytics) =>
  (...values: unknown[]) =>
    record(call, ...values);

/** Whoever switches the telemetry on again begins a new session. */
function beginSession() {
  // The new id is set before the event goes out, so a listener that calls getSessionId gets the
  // same one.
  sessionId = randomUuid();
  DeviceEventEmitter.emit('onSessionIdChanged', { sessionId } satisfies SessionEvent);
}

export const standInCore = {
  setup: async (configuration) => record('setup', configuration),
  getSessionId: async () => sessionId,
  getQUILIXStatus: async () => isOn,
  // Answers with the id even while the telemetry is off and nothing is recorded.
  async setUserId(userId, instance) {
    record('setUserId', userId, instance);
    return userId;
  },
  turnQUILIXOnOff(isWanted) {
    // Compared before isOn changes: switching on what is already on keeps the session.
    const isNew = isWanted && !isOn;
    isOn = isWanted;
    if (isNew) beginSession();
  },
  setPageName: recorded('setPageName'),

  // Every native module that sends events is told how many listen.
  addListener: () => undefined,
  removeListeners: () => undefined,
} satisfies TelemetryCore & Record<string, unknown>;

export const standInAnalytics: TelemetryAnalytics = {
  getAppLaunchTime: async () => launchSeconds,
  appDidLaunch(time, instance) {
    // From milliseconds to seconds: a launch 1500 ms after this module was loaded gives 1.5. It is
    // kept even while recording is off.
    launchSeconds = (time - loadedAt) / 1000;
    record('appDidLaunch', time, instance);
  },

  setTraceIdKey: recorded('setTraceIdKey'),
  configureNetworkMonitoring: recorded('configureNetworkMonitoring'),
  setUIHangMonitor: recorded('setUIHangMonitor'),
  resetUIHangMonitor: recorded('resetUIHangMonitor'),

  logEvent: recorded('logEvent'),
  logCustomEvent: recorded('logCustomEvent'),
  logComponents: async (components, instance) => record('logComponents', components, instance),
  logForegroundEvent: recorded('logForegroundEvent'),
  logStayTime: recorded('logStayTime'),

  startTimer: recorded('startTimer'),
  stopTimer: recorded('stopTimer'),
  startUITrace: recorded('startUITrace'),
  endUITrace: recorded('endUITrace'),

  requestMetricsStart: recorded('requestMetricsStart'),
  requestMetricsEnd: recorded('requestMetricsEnd'),

  // Addresses may log a user in, so they are not recorded.
  async appendSession(address) {
    const url = new URL(address);
    // Replaces a session that the address already carries. A relative address makes the URL
    // constructor throw, and the promise rejects.
    url.searchParams.set('telemetrySession', sessionId);
    return url.href;
  },
};

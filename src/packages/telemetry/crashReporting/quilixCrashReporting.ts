import { attachPackage, type Attachments } from '../core/attachPackage';
import type { TelemetryState } from '../core/telemetryState';

interface CrashReportingOptions {
  enabled?: boolean;
}

const KEY = 'crash_reporting';

const getOptions = (state: TelemetryState) =>
  state.currentConfig.packages[KEY] as CrashReportingOptions | undefined;

/** The library itself catches and reports crashes; an instance says how it was told to. */
const createInstance = (state: TelemetryState) => ({ getOptions: () => getOptions(state) });

const attachments: Attachments<ReturnType<typeof createInstance>> = new Map();

const createConfigObject = (options: CrashReportingOptions) => ({
  nativeConfig: { ...options },
  appConfig: { ...options },
});

attachPackage({
  key: KEY,
  attachments,
  createConfigObject,
  createInstance,
  isWanted: (state) => Boolean(getOptions(state)),
});

/** Crash reports to the operator's telemetry. */
export const QuilixCrashReporting = {
  getInstance: (instanceName = 'default') => attachments.get(instanceName)?.instance,
  createConfigObject,
  getConfigKey: () => KEY,
};

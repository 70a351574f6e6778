import type { CoreInstance } from './coreInstance';
import type { PackageConfiguration, TelemetryState } from './telemetryState';

type InitCallback = (state: TelemetryState, core: CoreInstance) => void;
type FailCallback = (instanceName: string, error: unknown, state: TelemetryState) => void;
type ConfigFunction = (options: any) => PackageConfiguration;

export const initCallbacks: InitCallback[] = [];
export const failCallbacks: FailCallback[] = [];
export const configFunctions = new Map<string, ConfigFunction>();

export function onCoreInit(callback: InitCallback) {
  if (typeof callback === 'function') initCallbacks.push(callback);
}

export function onCoreFail(callback: FailCallback) {
  if (typeof callback === 'function') failCallbacks.push(callback);
}

export const registerComponentConfigFun = (packageKey: string, configFunction: ConfigFunction) =>
  void configFunctions.set(packageKey, configFunction);

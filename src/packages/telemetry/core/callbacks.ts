/*
 * Holds, for the whole process, the hooks through which packages join a core set-up. `init` runs
 * the init callbacks in the order they were added, and the fail callbacks when that set-up fails,
 * so a hook added afterwards misses the cores already set up.
 */
import type { CoreInstance } from './coreInstance';
import type { PackageConfiguration, TelemetryState } from './telemetryState';

type InitCallback = (state: TelemetryState, core: CoreInstance) => void;
type FailCallback = (instanceName: string, error: unknown, state: TelemetryState) => void;
type ConfigFunction<Options = unknown> = (options: Options) => PackageConfiguration;

export const initCallbacks: InitCallback[] = [];
export const failCallbacks: FailCallback[] = [];
/**
 * A second registration under the same key replaces the first.
 */
export const configFunctions = new Map<string, ConfigFunction>();

export function onCoreInit(callback: InitCallback) {
  if (typeof callback === 'function') initCallbacks.push(callback);
}

export function onCoreFail(callback: FailCallback) {
  if (typeof callback === 'function') failCallbacks.push(callback);
}

/** The options of a JSON document reach the function as they stand there. */
export const registerComponentConfigFun = <Options>(
  packageKey: string,
  configFunction: ConfigFunction<Options>,
) => void configFunctions.set(packageKey, configFunction as ConfigFunction);

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { telemetryCore } from '@/platform/telemetryCore';
import { configFunctions, failCallbacks, initCallbacks } from './callbacks';
import { EnvironmentTypes } from './constants';
import { createCoreInstance, type CoreInstance } from './coreInstance';
import { disable } from './disable';
import { quietly } from './quietly';
import { createTelemetryState, type InitOptions, type TelemetryState } from './telemetryState';

const instances = new Map<string, CoreInstance>();

/** A name stays here even when its set-up fails. */
const packageNames = new Set<string>();

export const getInstance = (instanceName = 'default') => instances.get(instanceName) ?? null;

const toNativeConfiguration = (
  packageName: string,
  { environment, isVerbose = false, packages = {} }: InitOptions,
) => ({
  trace_source: packageName,
  verbose_logging: isVerbose,
  production_environment: environment === EnvironmentTypes.GCP_PROD,
  ...Object.fromEntries(
    Object.entries(packages)
      .filter(([, { nativeConfig }]) => nativeConfig)
      .map(([key, { nativeConfig }]) => [key, nativeConfig]),
  ),
});

function giveUp(core: CoreInstance, state: TelemetryState, error: unknown) {
  const { instanceName } = state.currentConfig;
  LoggerManager.warn('telemetry', 'The telemetry could not be set up.', error);
  state.currentConfig.isQuilixOn = false;
  failCallbacks.forEach((callback) => callback(instanceName, error, state));
  disable(core);
  instances.delete(instanceName);
}

/**
 * Sets the library up for a package name, once per process.
 * @returns the core instance, null when the set-up failed, nothing when it was done before
 */
export async function init(options: InitOptions = {}) {
  const { instanceName = 'default', packageName = 'default' } = options;
  if (instances.has(instanceName)) throw new Error(`Instance ${instanceName} already exists`);
  if (packageNames.has(packageName)) return undefined;
  packageNames.add(packageName);

  const state = createTelemetryState(instanceName, packageName, options);
  const core = createCoreInstance(state);
  instances.set(instanceName, core);
  const attachPackages = async () => initCallbacks.forEach((callback) => callback(state, core));
  try {
    // The packages don't wait for the library: it takes calls while it is being set up.
    await Promise.all([
      telemetryCore.setup(toNativeConfiguration(packageName, options)),
      attachPackages(),
    ]);
  } catch (error) {
    giveUp(core, state, error);
    return null;
  }

  try {
    state.currentConfig.sessionId = await core.getSessionId();
  } catch {
    // It works without.
  }
  return core;
}

/** Holds for each package the options from which its configuration is made. */
type InitDocument = Omit<InitOptions, 'packages'> & { packages?: Record<string, unknown> };

/** Sets up with options from a JSON document. */
export function initWithJsonFile(document?: InitDocument) {
  if (!document) return;
  quietly(() => {
    const packages = Object.entries(document.packages ?? {}).map(([key, options]) => [
      key,
      configFunctions.get(key)?.(options) ?? options,
    ]);
    return init({ ...document, packages: Object.fromEntries(packages) });
  });
}

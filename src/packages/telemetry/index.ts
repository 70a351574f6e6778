import { onCoreFail, onCoreInit, registerComponentConfigFun } from './core/callbacks';
import { EnvironmentTypes } from './core/constants';
import { getInstance, init, initWithJsonFile } from './core/init';

// Both packages attach to the core as they are loaded, and so before it can be set up.
export { QuilixAnalytics } from './analytics/quilixAnalytics';
export { QuilixCrashReporting } from './crashReporting/quilixCrashReporting';

/** Sets up the operator's telemetry library and keeps the instances of it. */
export const QuilixCore = {
  init,
  getInstance,
  onCoreInit,
  onCoreFail,
  initWithJsonFile,
  registerComponentConfigFun,
  EnvironmentTypes,
};

import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const report = (error: unknown) =>
  LoggerManager.warn('telemetry', 'The telemetry library failed.', error);

/** Runs a call whose failure must not disturb what is being observed. */
export const quietly = (call: () => unknown) => void (async () => call())().catch(report);

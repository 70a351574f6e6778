/*
 * Turns log calls into crash reports. A warning or an error becomes a recorded error with a
 * heading, after its first value is kept as an attribute and the rest as a log line; other levels
 * add just a log line.
 */
import type { LogLevel } from '@/packages/foundation/services/loggerManager';
import { addToCrashLog, recordCrashError, setCrashAttribute } from '@/platform/crashReporting';
import { ErrorTypesEnum } from './errorTypes';
import { jsonText } from './jsonText';

export const resolveErrorMessage = (values: unknown[]) =>
  values.map((value) => (value instanceof Error ? String(value) : jsonText(value))).join('#');

/** The name under which crash reporting groups a problem. */
export function getSpecificHeading(first: unknown, rest: unknown[]) {
  switch (first) {
    case ErrorTypesEnum.API_ERROR:
      return rest.join(',');
    case ErrorTypesEnum.API_LOW_LEVEL_ERROR:
      // Counts on request details logged as pairs of label and value: after '%H url', the address,
      // '%H method', 'GET', '%H status', 404, place 1 holds the address and place 5 the status.
      return `Api Error on url: ${rest[1]} with status ${rest[5]}.`;
    case ErrorTypesEnum.GRAPHQL_ERROR:
      return 'GraphQL error.';
    default:
      return String(first);
  }
}

export async function reportToCrashReporting(level: LogLevel, first?: unknown, ...rest: unknown[]) {
  if (level !== 'warn' && level !== 'error') {
    addToCrashLog(rest.join(','));
    return;
  }
  const error = first instanceof Error ? first : new Error(`Error: ${first}`);
  await setCrashAttribute('warnType', String(first));
  addToCrashLog(resolveErrorMessage(rest));
  recordCrashError(error, getSpecificHeading(first, rest));
}

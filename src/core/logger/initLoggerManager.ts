/*
 * Registers both listeners before the callback for a missing native part, so that the sentence it
 * logs reaches crash reporting and the log file.
 */
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { onNativePartMissing } from '@/platform/nativePart';
import { reportToCrashReporting } from './crashReportListener';
import { writeToLogFile } from './logFileListener';

export function initLoggerManager() {
  LoggerManager.configure(console, [], [], false, true);
  LoggerManager.addListener(reportToCrashReporting);
  LoggerManager.addListener(writeToLogFile);
  onNativePartMissing((sentence) => LoggerManager.error(sentence));
}

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { reportToCrashReporting } from './crashReportListener';
import { writeToLogFile } from './logFileListener';

export function initLoggerManager() {
  LoggerManager.configure(console, [], [], false, true);
  LoggerManager.addListener(reportToCrashReporting);
  LoggerManager.addListener(writeToLogFile);
}

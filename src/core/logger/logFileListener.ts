import { isProdBuild } from '@/core/config/buildType';
import { now, toDateText } from '@/core/language/clock';
import { LoggerManager, type LogLevel } from '@/packages/foundation/services/loggerManager';
import { appendText, documentPath, externalPath, writeText } from '@/platform/files';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { ErrorTypesEnum } from './errorTypes';
import { jsonText } from './jsonText';

const NAME = 'krcz_log.txt';

export const LOG_FILE_PATH = externalPath(NAME);

const APPEND_FAILED = 'error append to file';

const marks: Record<LogLevel, [string, string]> = {
  log: ['🔵', '🤓'],
  info: ['🟢', '😎'],
  debug: ['🟡', '🧐'],
  warn: ['🟠', '😢'],
  error: ['🔴', '😭'],
};

const separator = '-'.repeat(63);
const stars = '*'.repeat(16);

const line = (value: unknown) =>
  typeof value === 'string'
    ? value.replace(/%H ?(.*)/, (_, heading: string) => `${stars} ${heading} ${stars}`)
    : jsonText(value);

function entry(level: LogLevel, values: unknown[]) {
  const [first, second] = marks[level];
  const header = `${first} ${toDateText(now())} - ${level.toUpperCase()} ${second}`;
  return `${[separator, header, ...values.map(line)].join('\n')}\n`;
}

/** Keeps the log of a test build in a file that its developers can open and share. */
export async function writeToLogFile(level: LogLevel, ...values: unknown[]) {
  // A file that cannot be written must not be told so in writing.
  if (isProdBuild() || values[1] === APPEND_FAILED) {
    return;
  }
  try {
    await appendText(LOG_FILE_PATH, entry(level, values));
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, APPEND_FAILED, error);
  }
}

const OWNER_KEY = 'logOwner';

/** The log holds what the operator has told of a customer, so nobody else's login leaves it there. */
export async function claimLog(owner = '') {
  if (isProdBuild()) return;
  try {
    const lastOwner = await keyValueStorage.getItem(OWNER_KEY);
    if (lastOwner === owner) return;
    if (lastOwner !== null) {
      await writeText(LOG_FILE_PATH, '');
      // It may have been kept there while the phone had no external storage.
      await writeText(documentPath(NAME), '');
    }
    await keyValueStorage.setItem(OWNER_KEY, owner);
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'clearing the log file', error);
  }
}

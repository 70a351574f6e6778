import { requireOptionalNativeModule } from 'expo';

import { nativePart } from './nativePart';

interface CrashReportingModule {
  setUserId(id: string): Promise<void>;
  setAttribute(name: string, value: string): Promise<void>;
  log(text: string): void;
  recordError(name: string, message: string, stack: string): void;
}

/** What the stand-in has been told, oldest first. */
interface CrashRecord {
  userId?: string;
  attributes: Record<string, string>;
  log: string[];
  errors: { name: string; message: string }[];
}

const MAX_ENTRIES = 200;

export const crashRecord: CrashRecord = { attributes: {}, log: [], errors: [] };

function keep<Entry>(entries: Entry[], entry: Entry) {
  entries.push(entry);
  // Drops the oldest entries above the limit: 201 entries lose one from the front, while with
  // fewer than 200 the count is negative and splice removes nothing.
  entries.splice(0, entries.length - MAX_ENTRIES);
}

const standIn: CrashReportingModule = {
  async setUserId(id) {
    crashRecord.userId = id;
  },
  async setAttribute(name, value) {
    crashRecord.attributes[name] = value;
  },
  log: (text) => keep(crashRecord.log, text),
  // The stack is left out of the record here.
  recordError: (name, message) => keep(crashRecord.errors, { name, message }),
};

const crashReporting = nativePart(
  'CrashReporting',
  requireOptionalNativeModule<CrashReportingModule>('CrashReporting'),
  standIn,
);

export const setCrashUserId = (id: string) => crashReporting.setUserId(id);

export const setCrashAttribute = (name: string, value: string) =>
  crashReporting.setAttribute(name, value);

export const addToCrashLog = (text: string) => crashReporting.log(text);

/**
 * The name is the caller's choice, not error.name, and a missing stack is sent as an empty text.
 */
export const recordCrashError = (error: Error, name: string) =>
  crashReporting.recordError(name, error.message, error.stack ?? '');

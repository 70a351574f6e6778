import { hideSecrets } from './hideSecrets';

export type LogLevel = 'log' | 'info' | 'debug' | 'warn' | 'error';
type LogListener = (level: LogLevel, ...values: unknown[]) => void | Promise<void>;
type LogOutput = Record<LogLevel, (...values: unknown[]) => void>;

let print: ((level: LogLevel, values: unknown[]) => void) | undefined;
const listeners: LogListener[] = [];

async function tell(listener: LogListener, level: LogLevel, values: unknown[]) {
  try {
    await listener(level, ...values);
  } catch {
    // Whoever logs is often handling a failure already and must not meet a second one here.
  }
}

const write =
  (level: LogLevel) =>
  (...values: unknown[]) => {
    const safeValues = values.map(hideSecrets);
    print?.(level, safeValues);
    listeners.forEach((listener) => void tell(listener, level, safeValues));
  };

const printable = (value: unknown) =>
  value instanceof Error ? (value.stack ?? String(value)) : value;

/** The one logger of the app: prints while developing and hands every call to its listeners. */
export const LoggerManager = {
  log: write('log'),
  info: write('info'),
  debug: write('debug'),
  warn: write('warn'),
  error: write('error'),

  /**
   * @param onlyTags print only calls whose first value is one of these; none means all
   * @param mutedTags never print calls whose first value is one of these
   */
  configure(
    output: LogOutput,
    onlyTags: unknown[],
    mutedTags: unknown[],
    isPrintedInRelease: boolean,
    isPrintedInDevelopment: boolean,
  ) {
    const isPrinted = __DEV__ ? isPrintedInDevelopment : isPrintedInRelease;
    print = isPrinted
      ? (level, values) => {
          const isWanted = onlyTags.length === 0 || onlyTags.includes(values[0]);
          if (isWanted && !mutedTags.includes(values[0])) {
            output[level](...values.map(printable));
          }
        }
      : undefined;
  },

  addListener(listener: LogListener) {
    listeners.push(listener);
  },
};

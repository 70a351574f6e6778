/*
 * Checks both log listeners through LoggerManager: calls go in at its methods, and the tests read
 * what arrived in crashRecord and in the mocked appendText. The listeners are registered once,
 * with a fixed clock and a silent console, so the records must be emptied before each test.
 */
import { isProdBuild } from '@/core/config/buildType';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { crashRecord } from '@/platform/crashReporting';
import { appendText } from '@/platform/files';
import { nowConfig } from '../language/clock';
import { ErrorTypesEnum } from './errorTypes';
import { initLoggerManager } from './initLoggerManager';

jest.mock('@/platform/files', () => ({
  appendText: jest.fn(),
  documentPath: (name: string) => name,
  externalPath: (name: string) => name,
}));
// Gives undefined unless a test sets a value, so the log file is written as in a test build.
jest.mock('@/core/config/buildType', () => ({ isProdBuild: jest.fn() }));

const append = jest.mocked(appendText);
const settled = () => new Promise(setImmediate);

beforeAll(() => {
  (['log', 'info', 'debug', 'warn', 'error'] as const).forEach((level) =>
    jest.spyOn(console, level).mockImplementation(() => undefined),
  );
  nowConfig.mockNow = dayjs('2024-03-05T14:03:02');
  initLoggerManager();
});

beforeEach(() => {
  // Drops a rejection set by an earlier test as well as the recorded calls.
  append.mockReset();
  Object.assign(crashRecord, { attributes: {}, log: [], errors: [] });
});

describe('crash reporting', () => {
  it('gets a line for a plain call', () => {
    LoggerManager.info('Purging store.', '0.9', 'Reducer version:', '1.0');
    expect(crashRecord.log).toEqual(['0.9,Reducer version:,1.0']);
    expect(crashRecord.errors).toEqual([]);
  });

  const request = ['%H url', 'https://x.cz/a', '%H method', 'GET', '%H status', 404];

  it.each([
    [
      ['changeProduct', 'Mutation API Error', new Error('no')],
      'changeProduct',
      '"Mutation API Error"#Error: no',
    ],
    [[ErrorTypesEnum.API_ERROR, 'loading', 'bills'], 'loading,bills', '"loading"#"bills"'],
    [
      [ErrorTypesEnum.API_LOW_LEVEL_ERROR, ...request],
      'Api Error on url: https://x.cz/a with status 404.',
      '"%H url"#"https://x.cz/a"#"%H method"#"GET"#"%H status"#404',
    ],
    [[ErrorTypesEnum.GRAPHQL_ERROR], 'GraphQL error.', ''],
  ])('gets the problem %j', async (values, name, text) => {
    LoggerManager.warn(...values);
    // The listener pauses at setCrashAttribute, so the log line and the error are not there yet
    // when warn returns.
    await settled();
    expect(crashRecord).toMatchObject({
      attributes: { warnType: values[0] },
      log: [text],
      errors: [{ name, message: `Error: ${values[0]}` }],
    });
  });
});

describe('the log file', () => {
  it('gets an entry for each call of a test build', () => {
    LoggerManager.log('%H Logging track view', 'Dashboard', { a: 1 }, undefined);
    const stars = '*'.repeat(16);
    const [path, text] = append.mock.calls[0] ?? [];
    expect(path).toBe('krcz_log.txt');
    // The entry ends in a line break, so split gives two empty parts at the end: one for the
    // undefined value, one after that break. The pattern leaves the time zone open, as it depends
    // on the machine.
    expect(text?.split('\n')).toEqual([
      '-'.repeat(63),
      expect.stringMatching(/^🔵 Tue Mar 05 2024 14:03:02 GMT[+-]\d{4} - LOG 🤓$/),
      `${stars} Logging track view ${stars}`,
      'Dashboard',
      '{"a":1}',
      '',
      '',
    ]);
  });

  it('stays away from production builds', () => {
    jest.mocked(isProdBuild).mockReturnValueOnce(true);
    LoggerManager.error('something');
    expect(append).not.toHaveBeenCalled();
  });

  it('reports that it cannot be written once, elsewhere', async () => {
    append.mockRejectedValue(new Error('disk full'));
    LoggerManager.info('something');
    await settled();
    // The failed append logs a warning with the failure text as its second value, at which
    // writeToLogFile returns early. That warning is the one recorded error, since info records
    // none.
    expect(append).toHaveBeenCalledTimes(1);
    expect(crashRecord.errors).toHaveLength(1);
  });
});

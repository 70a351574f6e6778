/*
 * Sends GraphQL and gateway calls through a faked `fetch` while crash reporting listens to the
 * logger, then searches what was recorded for known values. `reports` plays the calls for one kind
 * of build and returns the record as text, and `foundIn` lists the values which that text holds.
 */
import { BGWApiCall } from '@/api/gateway/bgwApiCall';
import { isProdBuild } from '@/core/config/buildType';
import { reportToCrashReporting } from '@/core/logger/crashReportListener';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { crashRecord } from '@/platform/crashReporting';
import { gql } from './operation';
import { postQuery } from './postQuery';
import { logMutationError } from './useServerMutation';

jest.mock('@/core/config/buildType', () => ({
  ...jest.requireActual('@/core/config/buildType'),
  isProdBuild: jest.fn(),
}));
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildUrl: () => 'https://gateway.example.com',
  getBuildValue: (key: string) => key,
}));
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => 'trace' }));

LoggerManager.addListener(reportToCrashReporting);

const secrets = { pin1: '4821', puk1: '73920146', activationCode: 'LPA:1$sm$K4' };
const code = '12345678901234';
const personal = ['Malinová', '608111222'];

/** Makes calls that succeed, half succeed and fail, and gives all that crash reporting has heard. */
async function reports(isProduction: boolean) {
  jest.mocked(isProdBuild).mockReturnValue(isProduction);
  // Both tests share this record, so without emptying it the second would also find what the test
  // build logged.
  Object.assign(crashRecord, { log: [], errors: [] });
  const data = { sim: { ...secrets, name: personal[0] } };
  // The second round rejects despite its status 200, because `postQuery` throws on a non-empty
  // `errors`. The third has none, so its message comes from the status: "GraphQL Error (Code:
  // 503)".
  for (const [errors, status] of [
    [undefined, 200],
    [[{ message: 'No profile' }], 200],
    [undefined, 503],
  ] as const) {
    // Builds a new response for each call, as a body can be read only once and each round calls
    // twice.
    jest
      .spyOn(global, 'fetch')
      .mockImplementation(async () => Response.json({ data, errors }, { status }));
    const variables = { serviceNumber: personal[1], code };
    await postQuery(
      gql`
        query GetSim {
          sim
        }
      `,
      variables,
    ).catch(logMutationError('sim'));
    const url = `/customer/${personal[1]}?name=${personal[0]}`;
    await BGWApiCall.post({ url, body: variables }).catch(logMutationError('customer'));
  }
  await new Promise((resolve) => setTimeout(resolve));
  return JSON.stringify(crashRecord);
}

const foundIn = (text: string) =>
  [...Object.values(secrets), code, ...personal].filter((value) => text.includes(value));

it('a test build logs what is sent and answered, but no secret', async () => {
  expect(foundIn(await reports(false))).toEqual(personal);
});

it("a production build tells only a call's operation, status and error", async () => {
  const text = await reports(true);
  expect(foundIn(text)).toEqual([]);
  // In JSON text a line break is a backslash and an n, which `\W+n\s+` matches.
  expect(text).toMatch(/GetSim\W+n\s+\W+status\W+200\W+n\s+\W+error\W+No profile/);
  expect(text).toContain('url: https://gateway.example.com/customer/* with status 503.');
});

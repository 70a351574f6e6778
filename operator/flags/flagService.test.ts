/*
 * Runs the real Unleash client against a test operator, to show that the flag service speaks its
 * protocol and that a switch on the admin page reaches it. Each test starts its own operator, so a
 * switched flag does not carry over.
 */
import { InMemoryStorageProvider, UnleashClient } from 'unleash-proxy-client';

import { type TestOperator, build, form, startForTest } from '../testing';

let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

test('the flag client follows a switch on the admin page', async () => {
  const client = new UnleashClient({
    url: operator.url + build.unleashUrl,
    clientKey: build.unleashToken,
    appName: 'test',
    disableRefresh: true,
    disableMetrics: true,
    storageProvider: new InMemoryStorageProvider(),
    fetch,
  });
  await client.start();
  expect(client.isEnabled('BPU_444_MESSAGES')).toBe(true);
  expect(client.isEnabled('BPU_2905_ROAMING')).toBe(false);

  const body = form({ name: 'BPU_2905_ROAMING', enabled: 'true' });
  await operator.call('/flags/admin', { method: 'POST', body });
  // Refreshing is disabled in this client, so the new state arrives only through this explicit
  // update.
  await client.updateToggles();
  expect(client.isEnabled('BPU_2905_ROAMING')).toBe(true);
  client.stop();
});

test('the flags need their token', async () => {
  expect((await operator.call(build.unleashUrl)).status).toBe(401);
});

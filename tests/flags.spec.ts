import { join } from 'node:path';

import { expect, test, type Page } from '@playwright/test';

import { startOperator } from '../operator/startOperator';
import { logIn } from './logIn';

const REFRESH_INTERVAL = 15_000;

// Flags and settings hold for everybody, so these journeys have an operator to themselves.
let operator: Awaited<ReturnType<typeof startOperator>>;

test.beforeEach(async () => {
  operator = await startOperator({
    port: 0,
    dist: process.env.APP_BUILD ?? join(__dirname, '..', 'dist'),
  });
});
test.afterEach(() => operator.close());

const switchFlag = async (page: Page, flag: string, state: 'on' | 'off') => {
  await page.goto(`${operator.url}/flags/admin`);
  await page.getByRole('button', { name: `Switch ${flag} ${state}` }).click();
};

test('a flag that is switched in the flag service changes the running app', async ({
  page,
  context,
  request,
}) => {
  const flag = 'BPU_1199_SYSTEM_OUTAGE_ALLOWED';
  const outage = page.getByText(/Vše naskočí/);
  const admin = await context.newPage();
  await switchFlag(admin, flag, 'off');

  await page.clock.install();
  await page.goto(operator.url);
  await page.getByRole('tab', { name: 'Úvod' }).click();
  const problems = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('getServiceProblems')),
  );
  await logIn(page, 'Radim Vávra');
  await problems;

  // Without the service the app goes on with what it was told last.
  const faults = `${operator.url}/operator/faults`;
  await request.post(faults, { data: { service: 'flags', answer: { refuse: true } } });
  const refused = page.waitForEvent('requestfailed', (call) =>
    Boolean(call.failure()?.errorText.includes('EMPTY_RESPONSE')),
  );
  await page.clock.fastForward(REFRESH_INTERVAL);
  await refused;
  await expect(outage).toBeHidden();

  await request.delete(faults);
  await switchFlag(admin, flag, 'on');
  await page.clock.fastForward(REFRESH_INTERVAL);
  await expect(outage).toBeVisible();
});

test('settings that nobody can read count for nothing, others change the app', async ({
  page,
  request,
}) => {
  const configure = (settings: Record<string, string>) =>
    request.patch(`${operator.url}/operator/configuration`, { data: settings });
  const services = page.getByRole('tab', { name: 'Služby' });

  await configure({ featureFlags: '{"KBU_BUSINESS', minSupportedVersion: 'the latest' });
  await page.goto(operator.url);
  await page.getByRole('tab', { name: 'Úvod' }).click();
  await logIn(page, 'Pavla Kučerová');
  await services.click();
  await expect(page.getByTestId('pendingBusinessOverview')).toBeVisible();

  await configure({
    featureFlags: '{"KBU_BUSINESS_OVERVIEW_PLANS":false,"KBU_BUSINESS_OVERVIEW_USAGE":false}',
  });
  await page.goto('about:blank');
  await page.goto(`${operator.url}/#tarvo://screen/Dashboard`);
  await services.click();
  await expect(page.getByTestId('pendingVerticalProductSelectorScreen')).toBeVisible();
});

/*
 * Changes flags and settings at the operator and checks that the app follows them. The first test
 * keeps one page open and moves its clock on to the next refresh; the second loads the app anew
 * after its change.
 */
import { expect, test } from './fixtures';

const REFRESH_INTERVAL = 15_000;

test('a flag that is switched in the flag service changes the running app', async ({
  page,
  request,
  operator,
  app,
}) => {
  const flag = 'BPU_1199_SYSTEM_OUTAGE_ALLOWED';
  const outage = page.getByText(/Vše naskočí/);
  await operator.setFlag(flag, false);

  // Installed before the app opens, so that its timers run on this clock and `fastForward` can
  // bring on a refresh without 15 seconds of waiting.
  await page.clock.install();
  await app.openAsVisitor();
  await page.getByRole('tab', { name: 'Úvod' }).click();
  const problems = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('getServiceProblems')),
  );
  await app.chooseCustomer('Radim Vávra');
  await problems;

  // Without the service the app goes on with what it was told last.
  const faults = `${operator.url}/operator/faults`;
  await request.post(faults, { data: { service: 'flags', answer: { refuse: true } } });
  // Listens before the clock moves, or the failed call could be over unseen.
  const refused = page.waitForEvent('requestfailed', (call) =>
    Boolean(call.failure()?.errorText.includes('EMPTY_RESPONSE')),
  );
  await page.clock.fastForward(REFRESH_INTERVAL);
  await refused;
  await expect(outage).toBeHidden();

  await request.delete(faults);
  await operator.setFlag(flag, true);
  await page.clock.fastForward(REFRESH_INTERVAL);
  await expect(outage).toBeVisible();
});

test('settings that nobody can read count for nothing, others change the app', async ({
  page,
  request,
  operator,
  app,
}) => {
  const configure = (settings: Record<string, string>) =>
    request.patch(`${operator.url}/operator/configuration`, { data: settings });
  const services = page.getByRole('tab', { name: 'Služby' });

  await configure({ featureFlags: '{"KBU_BUSINESS', minSupportedVersion: 'the latest' });
  await app.openAsVisitor();
  await page.getByRole('tab', { name: 'Úvod' }).click();
  await app.chooseCustomer('Pavla Kučerová');
  await services.click();
  await expect(page.getByTestId('businessOverview')).toBeVisible();

  await configure({
    featureFlags: '{"KBU_BUSINESS_OVERVIEW_PLANS":false,"KBU_BUSINESS_OVERVIEW_USAGE":false}',
  });
  // From this page the next address would differ only after the #, which loads nothing; the blank
  // page in between forces a real start.
  await page.goto('about:blank');
  await page.goto('/#tarvo://screen/Dashboard');
  await services.click();
  await expect(page.getByTestId('vertical_product_selector_screen_Close_Button')).toBeVisible();
});

/*
 * Measures how long the business overview takes to be whole after the home, how many gateway calls
 * it makes, and how smoothly its lists scroll. `logIn` returns only once the home is silent, so
 * the calls counted afterwards belong to the overview. One operator serves all runs and is closed
 * even if one fails.
 */
import type { Browser, Page } from '@playwright/test';

import { driveApp, runOperator, type RunningOperator } from '../../tests/fixtures';
import { countFrames, LARGEST, logIn, median, RUNS, SILENCE } from './home.bench';

const COMPANY = 'pavla.kucerova@example.com';
const OVERVIEW = 'tarvo://screen/BusinessOverview';

/** The header has its bill, and the first plan says what it includes. */
const isWhole = () =>
  [
    'sub-header-subtitle',
    'business_overview_plans_plan_card_consumption_row_value_unlimited',
  ].every((id) => document.querySelector(`[data-testid="businessOverview"] [data-testid="${id}"]`));

async function openOverview(
  browser: Browser,
  operator: RunningOperator,
  who: string,
  slowdown: number,
) {
  const { page } = await logIn(browser, operator, who, slowdown);
  let calls = 0;
  page.on('request', (request) => {
    if (request.url().includes('/gateway/')) calls += 1;
  });
  const started = performance.now();
  await driveApp(page, operator).openLink(OVERVIEW);
  // `isWhole` is sent to the page as text, so it can use nothing else from this module.
  await page.waitForFunction(isWhole, undefined, { timeout: 60_000 });
  const time = performance.now() - started;
  // The time is fixed already, but calls still count: one sent 800 ms after the screen is whole
  // adds to `calls` and not to `time`.
  await page.waitForTimeout(SILENCE);
  return { page, time, calls };
}

async function scroll(page: Page) {
  // The wheel scrolls what lies under the pointer, so it is put over the list first.
  await page.mouse.move(195, 600);
  return countFrames(page, async () => {
    for (let step = 0; step < 180; step += 1) await page.mouse.wheel(0, 40);
  });
}

async function measureFrames(browser: Browser, operator: RunningOperator) {
  const { page } = await openOverview(browser, operator, LARGEST, 1);
  const plans = await scroll(page);
  // Each `scroll` measures whatever is on screen, so the steps must keep this order.
  await page.getByTestId('businessOverview').getByRole('tab').last().click();
  const usage = await scroll(page);
  await driveApp(page, operator).openLink('tarvo://screen/UsersAndGroups');
  await page.getByTestId('soho_my_users_and_groups_show_more_btn').click();
  const users = await scroll(page);
  await page.close();
  return `Frames a second with 2000 services: plans ${plans}, usage ${usage}, users ${users} (goal: 60).`;
}

/** From the home to the whole business overview, for a company of usual size and the largest. */
export async function benchBusiness(browser: Browser, dist: string, slowdown: number) {
  const operator = await runOperator(dist);
  async function measure(who: string, services: number) {
    const runs = [];
    for (let run = 0; run < RUNS; run += 1) {
      // The page is split from the figures so that it can be closed before the next run.
      const { page, ...result } = await openOverview(browser, operator, who, slowdown);
      await page.close();
      runs.push(result);
    }
    const time = Math.round(median(runs.map((run) => run.time)));
    return `Business overview with ${services} services: ${time} ms after the home, ${median(runs.map((run) => run.calls))} calls`;
  }

  try {
    return [
      await measure(COMPANY, 48),
      await measure(LARGEST, 2000),
      await measureFrames(browser, operator),
    ].join('\n');
  } finally {
    await operator.close();
  }
}

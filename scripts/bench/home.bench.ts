/*
 * Measures how long the home takes to be whole after a login, how many gateway calls it makes, and
 * how many frames a second it draws when used. `logIn`, `countFrames`, `median` and the constants
 * serve the business bench as well. `benchHome` times five logins for a small and the largest
 * customer on one operator, and only then measures frames, which changes that operator's flags.
 */
import type { Browser, Page } from '@playwright/test';

import { driveApp, runOperator, type RunningOperator } from '../../tests/fixtures';

export const RUNS = 5;
const GOAL = 2;
/** The home has stopped asking once it has been silent for so long. */
export const SILENCE = 1000;

const ONE_LINE = 'jana.malinova@example.com';
export const LARGEST = 'ivana.prochazkova@example.com';

/**
 * Sorts a copy, so the caller's list keeps its order. Five runs give the third in order, an even
 * number the upper of the middle two, and an empty list NaN.
 */
export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

/** The first tile and the first card both say how their product is doing. */
const isWhole = () =>
  ['Dashboard_Single_Card_Wrapper', 'detail-'].every((id) =>
    document.querySelector(`[data-testid^="${id}"]`),
  );

export async function logIn(
  browser: Browser,
  operator: RunningOperator,
  who: string,
  slowdown: number,
) {
  // A page opened straight from the browser has a context of its own, so no session is left from
  // the run before, and closing the page closes that too.
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await driveApp(page, operator).logInAs(who);

  // The clock and the count start when the login is done. The login itself runs slowed down as
  // well, but is not measured.
  const started = performance.now();
  let calls = 0;
  let lastCall = started;
  page.on('request', (request) => {
    if (!request.url().includes('/gateway/')) return;
    calls += 1;
    lastCall = performance.now();
  });
  await page.waitForFunction(isWhole, undefined, { timeout: 120_000 });
  const time = performance.now() - started;
  // Looks every 250 ms whether the last call is 1000 ms old; each new call starts the wait again.
  // `time` was taken before, so only `calls` depends on this.
  while (performance.now() - lastCall < SILENCE) await page.waitForTimeout(SILENCE / 4);
  return { page, time, calls };
}

/**
 * The counter lives in the page, where `requestAnimationFrame` calls back once for each frame.
 * With 90 frames in 1500 ms the rate is 60. Counting goes on afterwards, but every call has its
 * own counter, so several can follow each other on one page.
 */
export async function countFrames(page: Page, act: () => Promise<void>) {
  const counter = await page.evaluateHandle(
    `(() => {
      const counter = { frames: 0, since: performance.now() };
      const count = () => { counter.frames += 1; requestAnimationFrame(count); };
      requestAnimationFrame(count);
      return counter;
    })()`,
  );
  await act();
  const rate = await counter.evaluate((counted) => {
    const { frames, since } = counted as { frames: number; since: number };
    return (1000 * frames) / (performance.now() - since);
  });
  return Math.round(rate);
}

/** With a card for each of the 2,000 services, and the search above them. */
async function measureFrames(browser: Browser, operator: RunningOperator) {
  // The flags are set before the login, so that the home starts with them. They stay for as long
  // as this operator runs, so timed runs must come first.
  await operator.call('PATCH', '/operator/configuration', {
    featureFlags: {
      KBU_QMA12_AGGREGATION_IN_PRIMARY_TILE: false,
      DASHBOARD_PRODUCT_SELECTOR_SEARCH_BAR: true,
    },
  });
  const { page } = await logIn(browser, operator, LARGEST, 1);

  await page.getByTestId('cardCarouselID').hover();
  const y = ((await page.getByTestId('cardCarouselID').boundingBox())?.y ?? 0) + 60;
  const carousel = await countFrames(page, async () => {
    // Drags 260 pixels to the left in 15 moves. The pause after it lets the tiles settle, and its
    // frames count too.
    for (let swipe = 0; swipe < 8; swipe += 1) {
      await page.mouse.move(340, y);
      await page.mouse.down();
      await page.mouse.move(80, y, { steps: 15 });
      await page.mouse.up();
      await page.waitForTimeout(350);
    }
  });

  await page.getByTestId('productSelectorFlatList').hover();
  const selector = await countFrames(page, async () => {
    for (let step = 0; step < 120; step += 1) await page.mouse.wheel(30, 0);
  });

  // Eleven single key strokes, 150 ms apart, so that the list is searched anew while frames are
  // counted.
  const search = await countFrames(page, () =>
    page.getByTestId('searchbar_text_field').pressSequentially('730 601 234', { delay: 150 }),
  );
  await page.close();
  return `Frames a second with 2000 services: tiles ${carousel}, product selector ${selector}, its search ${search} (goal: 60).`;
}

/** From a finished login to the whole home, for the smallest customer and the largest. */
export async function benchHome(browser: Browser, dist: string, slowdown: number) {
  const operator = await runOperator(dist);
  async function measure(who: string) {
    const runs = [];
    for (let run = 0; run < RUNS; run += 1) {
      const { page, ...result } = await logIn(browser, operator, who, slowdown);
      await page.close();
      runs.push(result);
    }
    return {
      time: Math.round(median(runs.map(({ time }) => time))),
      calls: median(runs.map(({ calls }) => calls)),
    };
  }

  try {
    const small = await measure(ONE_LINE);
    const large = await measure(LARGEST);
    return [
      `Home with one line: ${small.time} ms after the login, ${small.calls} calls`,
      `Home with 2000 services: ${large.time} ms after the login, ${large.calls} calls`,
      `The largest home takes ${(large.time / small.time).toFixed(2)} times the time (goal: at most ${GOAL}).`,
      await measureFrames(browser, operator),
    ].join('\n');
  } finally {
    await operator.close();
  }
}

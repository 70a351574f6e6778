import { join } from 'node:path';

import { AxeBuilder } from '@axe-core/playwright';
import { expect, test as base, type Page } from '@playwright/test';

import { startOperator } from '../operator/startOperator';
import { fixedColours } from './fixedColours';

const builds = {
  app: process.env.APP_BUILD ?? join(__dirname, '..', 'dist'),
  workshop: process.env.WORKSHOP_BUILD ?? join(__dirname, '..', '.cache', 'workshop'),
};

/** An operator that serves this build, and the means to put it into a wanted state. */
export async function runOperator(dist: string) {
  const running = await startOperator({ port: 0, dist });

  async function call(method: string, path: string, body?: object) {
    const answer = await fetch(running.url + path, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${path}: ${await answer.text()}`);
    return answer.json();
  }

  return {
    ...running,
    call,
    addFault: (fault: object) => call('POST', '/operator/faults', fault),
    removeFaults: () => call('DELETE', '/operator/faults'),
    /** Lets time pass for all that is under way. */
    skip: (seconds: number) => call('POST', '/operator/skip', { seconds }),
    async setFlag(name: string, enabled: boolean) {
      const body = new URLSearchParams({ name, enabled: String(enabled) });
      const answer = await fetch(`${running.url}/flags/admin`, { method: 'POST', body });
      if (!answer.ok) throw new Error(`There is no flag ${name}.`);
    },
  };
}

export type RunningOperator = Awaited<ReturnType<typeof runOperator>>;

/** What the phone of somebody holds who has been through the first launch and no further. */
const visitor = {
  termsAndConditions: { accepted: true },
  cookies: { acceptedCookies: ['REQUIRED'] },
};

/** The same after the first login and the onboarding. */
const returningCustomer = {
  ...visitor,
  onboarding: {
    onBoardingSteps: [],
    checkedSteps: [],
    isDone: true,
    isStarted: true,
    isFirstLogin: true,
    is2FAdone: false,
    isBiometricsModalHidden: true,
    isBiometryHandled: true,
  },
};

/**
 * After a screen or sheet has closed, the app takes the browser's history back, and the browser drops
 * an address that is entered meanwhile. No person is that fast; a journey is.
 */
const WATCH_HISTORY = `{
  const go = history.go.bind(history);
  history.go = (steps) => { globalThis.lastHistoryMove = performance.now(); go(steps); };
}`;
const WHEN_HISTORY_RESTS = `(async () => {
  do await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
  while (performance.now() - globalThis.lastHistoryMove < 500);
})()`;

export const whenHistoryRests = (page: Page) => page.evaluate(WHEN_HISTORY_RESTS);

/** Leaves the app for more than five minutes. */
export const stayAway = (page: Page) =>
  page.evaluate(() => {
    const { now } = Date;
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      Date.now = () => now() + 301_000;
    }
  });

/** Uses the app in this page as a customer would; `start` is the address that opens it. */
export function driveApp(page: Page, { url, people }: RunningOperator, start = '/') {
  /** Opens the app, by a link if one is given; a returning customer is asked to log in. */
  async function open(link?: string, stored: object = returningCustomer) {
    const parts = Object.entries(stored).map(([name, part]) => [name, JSON.stringify(part)]);
    await page.addInitScript(WATCH_HISTORY);
    await page.addInitScript(
      (record) => {
        if (localStorage.getItem('reducerVersion')) return;
        localStorage.setItem('reducerVersion', '1.0');
        localStorage.setItem('persist:primary', record);
      },
      JSON.stringify(Object.fromEntries(parts)),
    );
    await page.goto(url + start + (link ? `#${link}` : ''));
  }

  /** Chooses a customer, by name or e-mail address, on the login page that the app has opened. */
  async function chooseCustomer(who: string) {
    const email = people.find(({ email }) => email === who)?.email;
    const loginPage = page.frameLocator('iframe').last();
    const choice = email
      ? loginPage.locator(`button[value="${email}"]`)
      : loginPage.getByText(who, { exact: true });
    const exchange = page.waitForRequest(/tokenExchange/);
    await choice.click();
    await (await exchange).response();
  }

  return {
    open,
    /** Opens the app as somebody who has never logged in; that shows the visitor's home. */
    openAsVisitor: (link?: string) => open(link, visitor),
    chooseCustomer,
    /** Opens the app and logs in; that ends at home, or where the link leads. */
    async logInAs(who: string, link = 'tarvo://screen/Dashboard') {
      await open(link);
      await chooseCustomer(who);
    },
    /** Follows a link while the app runs. */
    async openLink(link: string) {
      await whenHistoryRests(page);
      await page.evaluate((hash) => void (location.hash = hash), link);
    },
  };
}

/** What axe-core finds on the page, but for the contrast of the brand's own colours. */
export async function findViolations(page: Page) {
  const { violations } = await new AxeBuilder({ page })
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'])
    // No script runs in such a frame, so axe-core would wait for its own there for ever.
    .exclude('iframe[sandbox]:not([sandbox~="allow-scripts"])')
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.flatMap(({ html, any }) => {
      const element = html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 200);
      if (id !== 'color-contrast') return `${id}: ${element}`;
      const { fgColor, bgColor, contrastRatio } = any[0]?.data ?? {};
      const colours = `${fgColor} on ${bgColor}`;
      return fixedColours.has(colours) ? [] : `${id} ${contrastRatio}, ${colours}: ${element}`;
    }),
  );
}

export const expectAccessible = (page: Page) =>
  expect(async () => expect(await findViolations(page)).toEqual([])).toPass({ timeout: 15_000 });

interface Fixtures {
  build: keyof typeof builds;
  operator: RunningOperator;
  app: ReturnType<typeof driveApp>;
}

/** Every journey has an operator to itself, so what one pays or breaks no other sees. */
export const test = base.extend<Fixtures>({
  build: ['app', { option: true }],
  operator: async ({ build }, provide) => {
    const operator = await runOperator(builds[build]);
    await provide(operator);
    await operator.close();
  },
  baseURL: ({ operator }, provide) => provide(operator.url),
  app: ({ page, operator, build }, provide) =>
    provide(driveApp(page, operator, build === 'workshop' ? '/?app' : '/')),
});

export { expect };

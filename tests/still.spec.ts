import type { Locator, Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { mainScreens } from './mainScreens';

const screens: Record<string, Record<string, string>> = {
  ...mainScreens,
  'filip.novotny': { tarif: 'Potvrdit výběr' },
  // She has no card for the overview.
  'ludmila.hovorkova': {},
  'alena.bartosova': {},
};

/** Where a login leads, and what is there; without an entry, home. */
const entrances: Partial<Record<string, [screen: string, testId: string]>> = {
  'alena.bartosova': ['MyAccountScreen', 'myAccountScreen'],
};

// So high that what stands far below is in view, too.
test.use({ viewport: { width: 390, height: 2500 } });

/** How much of the window may shift, as the browser counts it. */
const TOLERATED = 0.01;

interface Watch {
  /** Everything from now on belongs to the next screen. */
  begin: () => void;
  shift: number;
  /** What could be pressed and is no longer what or where it was. */
  changes: string[];
  /** Frames since anything that can be pressed has changed. */
  calmFrames: number;
}

/** Compares what can be pressed in each frame with the frame before. */
function watchFrames() {
  if (window !== window.top) return;
  const PRESSABLE = 'button, a[href], input, [role=button], [role=link], [role=tab], [role=radio]';
  type Pressable = { element: Element; name: string; box: number[] };
  let before: Pressable[] = [];
  let earlier = new WeakSet<Element>();

  const watch: Watch = {
    begin() {
      earlier = new WeakSet(document.querySelectorAll('*'));
      Object.assign(watch, { shift: 0, changes: [], calmFrames: 0 });
    },
    shift: 0,
    changes: [],
    calmFrames: 0,
  };
  Object.assign(globalThis, { watch });

  const boxOf = (element: Element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    return [x, y, width, height].map(Math.round);
  };
  const areSame = (one: number[], other: number[]) =>
    one.every((length, index) => Math.abs(length - other[index]!) <= 1);
  /** Whether a finger in its middle would press it. */
  function isReachable(element: Element) {
    const { x, y, width, height } = element.getBoundingClientRect();
    return element.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  }
  const readPressables = () =>
    [...document.querySelectorAll(PRESSABLE)]
      .filter((element) => !element.closest('[inert], :disabled, [aria-disabled=true]'))
      .filter(isReachable)
      .map((element) => ({
        element,
        name: element.getAttribute('aria-label') ?? element.textContent.trim(),
        box: boxOf(element),
      }));

  function findChange(was: Pressable, now: Pressable[]) {
    // A name may grow: by the number of new messages, or by that of an account which has just come.
    if (now.some(({ name, box }) => areSame(box, was.box) && name.includes(was.name))) return [];
    const is = now.find(({ element }) => element === was.element);
    // What is covered or gone together with an earlier screen was left, not changed.
    const isLeft = earlier.has(was.element) || was.element.closest('[inert]');
    if (!is && isLeft) return [];
    return `${was.name} (${was.box}) → ${is ? `${is.name} (${is.box})` : 'nothing'}`;
  }

  function look() {
    const now = readPressables();
    const changes = before.flatMap((was) => findChange(was, now));
    watch.changes.push(...changes);
    const isCalm = changes.length === 0 && now.length === before.length;
    watch.calmFrames = isCalm ? watch.calmFrames + 1 : 0;
    before = now;
    requestAnimationFrame(look);
  }
  requestAnimationFrame(look);

  new PerformanceObserver((list) => {
    // Those after a press count too: the last press is the login.
    for (const entry of list.getEntries())
      watch.shift += (entry as unknown as { value: number }).value;
  }).observe({ type: 'layout-shift', buffered: true });
}

/** Counts the calls that are under way. */
function countCalls(page: Page) {
  let open = 0;
  page.on('request', () => (open += 1));
  for (const end of ['requestfinished', 'requestfailed'] as const)
    page.on(end as 'requestfinished', () => (open -= 1));
  return () => open;
}

for (const [customer, links] of Object.entries(screens)) {
  test(`the screens of ${customer} stand still while they open`, async ({ app, page }) => {
    // What glides is meant to move; only what jumps is sought.
    await page.emulateMedia({ reducedMotion: 'reduce' });
    await page.addInitScript(watchFrames);
    const openCalls = countCalls(page);

    async function expectStill(sign: Locator) {
      await expect(sign.filter({ visible: true }).first()).toBeVisible();
      await expect.poll(openCalls).toBe(0);
      await page.waitForFunction('watch.calmFrames > 20');
      const { shift, changes } = (await page.evaluate('({ ...watch })')) as Watch;
      expect(changes).toEqual([]);
      expect(shift).toBeLessThan(TOLERATED);
    }

    const [screen, testId] = entrances[customer] ?? ['Dashboard', 'home'];
    await app.open(`tarvo://screen/${screen}`);
    await expect(page.frameLocator('iframe').last().getByRole('button').first()).toBeVisible();
    const devTools = await page.context().newCDPSession(page);
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await page.evaluate('watch.begin()');
    await app.chooseCustomer(`${customer}@example.com`);
    await expectStill(page.getByTestId(testId));

    for (const [link, text] of Object.entries(links)) {
      await page.evaluate('watch.begin()');
      await app.openLink(`tarvo://${link}`);
      await expectStill(page.getByText(text));
    }
  });
}

const slow = [
  ['getBillingAccount', 'Dashboard', 'button', /1\s248 Kč/],
  ['GetProducts', 'Dashboard', 'button', /1\s248 Kč/],
  ['getCustomer', 'Dashboard', 'tab', 'Služby'],
  ['getUsages', 'BillingScreenSecond', 'button', /^Zaplatit$/],
  ['GetProductList', 'MyAccountScreen', 'button', 'Odhlásit se'],
  ['GetProductList', 'PrivacySettings', 'switch', 'Marketingové cookies'],
] as const;

for (const [operation, screen, role, name] of slow) {
  test(`${name} does not wait for a slow ${operation}`, async ({ app, operator, page }) => {
    await operator.addFault({ operation, answer: { delay: 60_000 } });
    await app.logInAs('petr.dvoracek@example.com', `tarvo://screen/${screen}`);
    await expect(page.getByRole(role, { name })).toBeEnabled();
  });
}

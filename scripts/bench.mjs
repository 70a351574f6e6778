/*
 * Measures how soon the app's first screen stands and how much JavaScript it takes, beside two
 * builds of a minimal app with the same libraries. Each build gets its own operator, one browser
 * opens them in turns, and medians are printed at reduced and at full speed. The benches of the
 * home, other screens, the business overview and the services follow. The builds come before the
 * operators that serve them, and `open` needs `whenDrawn`, which is loaded halfway down.
 */
import { cpSync, mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { provideBrowser } from './lib/browser.mjs';
import { checkNode, fingerprint, installPackages, once, root } from './lib/project.mjs';
import { buildForBrowser, dist, exportForBrowser } from './lib/webBuild.mjs';

checkNode();
installPackages();

/**
 * An odd number, so that the median is a real run: of nine, the fifth in order.
 */
const RUNS = 9;
const SLOWDOWN = 4;

/** Builds the smallest app with the same libraries, in a folder of its own. */
function buildFloor(name, env) {
  // What shapes the floor belongs in this list: a change to a file outside it leaves the
  // fingerprint as it was.
  const settings = [
    'scripts/bench/floor',
    'metro.config.js',
    'scripts/metro',
    'babel.config.js',
    'package-lock.json',
  ];
  const project = join(root, 'node_modules', '.cache', 'my-korimo', `${name}-app`);
  const output = join(project, 'dist');
  once(name, fingerprint(settings, JSON.stringify(env ?? {})), output, () => {
    console.log(`Building the ${name} …`);
    // The old folder holds a link to `node_modules`, in which it lies itself. Removal takes the
    // link and does not follow it.
    rmSync(project, { recursive: true, force: true });
    mkdirSync(project, { recursive: true });
    cpSync(join(root, 'scripts', 'bench', 'floor'), project, { recursive: true });
    cpSync(join(root, 'babel.config.js'), join(project, 'babel.config.js'));
    cpSync(join(root, 'metro.config.js'), join(project, 'metro.config.js'));
    cpSync(join(root, 'scripts', 'metro'), join(project, 'scripts', 'metro'), { recursive: true });
    symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'dir');
    const expo = { name: 'Floor', slug: 'floor', web: { bundler: 'metro', output: 'single' } };
    writeFileSync(join(project, 'app.json'), JSON.stringify({ expo }));
    writeFileSync(join(project, 'package.json'), JSON.stringify({ name: 'floor', main: 'App.js' }));
    exportForBrowser(project, output, undefined, env);
  });
  return output;
}

/**
 * The comparison is needed because a plain sort orders numbers as text, with 1000 before 900.
 */
const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Opens the app anew and measures until its first screen stands. */
async function open(browser, url, firstScreen, slowdown) {
  // A new context starts with an empty cache, so each run loads the scripts again.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await devTools.send('Network.enable');
  // The event that brings the size does not tell the type, so the requests for scripts are
  // remembered from the earlier one. The size is what came over the network, compressed if the
  // server compresses.
  const scripts = new Set();
  let bytes = 0;
  devTools.on('Network.responseReceived', ({ requestId, type }) => {
    if (type === 'Script') scripts.add(requestId);
  });
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  // Set up before the page is opened, so it runs ahead of the page's own scripts and misses
  // nothing that they draw.
  await page.addInitScript(`globalThis.drawn = ${whenDrawn(firstScreen)}`);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction('globalThis.drawn')).jsonValue();
  // Taken before the wait for closing, during which more scripts could still arrive and be
  // counted.
  const loaded = bytes;
  await context.close();
  return { time, bytes: loaded };
}

// Like for like: the floor gains from `scripts/metro` as the app does. The plain one, which is what
// the bundler alone makes of it, shows how much that is.
const floor = buildFloor('floor');
const plainFloor = buildFloor('plain-floor', { BROWSER_BUILD: '' });
buildForBrowser();
const executablePath = provideBrowser();

// All by one loader: the browser's library refuses to be loaded a second time.
const load = createRequire(import.meta.url);
// Lets `load` read TypeScript, so it has to come before the `.ts` files below.
load('tsx/cjs');
const { chromium } = load('@playwright/test');
const { startOperator } = load('../operator/startOperator.ts');
const { benchHome } = load('./bench/home.bench.ts');
const { benchBusiness } = load('./bench/business.bench.ts');
const { benchScreens } = load('./bench/screens.bench.ts');
const { whenDrawn } = load('./bench/whenDrawn.ts');
const { benchServices } = load('./bench/services.bench.ts');

const browser = await chromium.launch({ executablePath });
const apps = [
  { name: 'Floor, built as the app is', dist: floor, firstScreen: 'firstScreen' },
  { name: 'Floor, built plainly', dist: plainFloor, firstScreen: 'firstScreen' },
  {
    name: 'My Korimo',
    dist,
    firstScreen: process.env.FIRST_SCREEN ?? 'QMA12PreLoginScreen',
  },
];
// Port 0 asks the system for any free port, so the three operators can run side by side.
for (const app of apps) app.operator = await startOperator({ port: 0, dist: app.dist });

async function compareFirstScreens(slowdown) {
  const runs = apps.map(() => []);
  // In turns, so that whatever else the machine does falls on all alike.
  for (let run = 0; run < RUNS; run += 1) {
    for (const [index, { operator, firstScreen }] of apps.entries()) {
      runs[index].push(await open(browser, operator.url, firstScreen, slowdown));
    }
  }
  const results = apps.map(({ name }, index) => ({
    name,
    time: median(runs[index].map(({ time }) => time)),
    bytes: median(runs[index].map(({ bytes }) => bytes)),
  }));
  for (const { name, bytes, time } of results) {
    console.log(
      `  ${name}: ${Math.round(bytes / 1024)} KB of JavaScript, first screen after ${Math.round(time)} ms`,
    );
  }
  // The app has to stay last in `apps`: this takes it off, and what is left are the floors. An app
  // of 3000 KB against a floor of 1500 KB prints as 2.00 times the bytes.
  const ours = results.pop();
  for (const { name, bytes, time } of results) {
    const [size, wait] = [ours.bytes / bytes, ours.time / time].map((ratio) => ratio.toFixed(2));
    console.log(`  Against "${name}": ${size} times the bytes, ${wait} times the time`);
  }
}

console.log(`Slowed ${SLOWDOWN} times`);
await compareFirstScreens(SLOWDOWN);
// The browser slows only the thread that draws, which flatters whatever is done on the others.
console.log('At full speed');
await compareFirstScreens(1);
// The home and business benches start their own operators from `dist`, but they share this
// browser, which therefore closes only after them.
for (const { operator } of apps) await operator.close();
console.log(await benchHome(browser, dist, SLOWDOWN));
console.log(await benchScreens(browser, dist));
console.log(await benchBusiness(browser, dist, SLOWDOWN));
await browser.close();
console.log(benchServices());

/**
 * The browser's back button closes a sheet or leaves a screen. For that the page's history holds one
 * entry for each step into the app, all under the same address: nothing of a screen is kept there.
 */

let screensAbove = 0;
let leaveScreens: ((screens: number) => void) | undefined;
const sheets: (() => void)[] = [];

const countSteps = () => screensAbove + sheets.length;
const readStep = () => (window.history.state as { step?: number } | null)?.step;

/** The step whose entry the history was last seen at. */
let lastStep = 0;

/** Runs while the history goes back by itself. It says when it has arrived, but not always. */
let going: ReturnType<typeof setTimeout> | undefined;
const LONGEST_WAY = 300;

/** The address holds a link that the app has yet to read. */
let hasLink = false;

/** The pages of a website lie above the app's own entries, and only go when its sheet does. */
let hasWebsite = false;

/** A frame adds an entry for each of its pages, and leaves them behind when it goes. */
let frames = 0;
let hasLostFrame = false;

/** How long the history was when each step's entry was its last. */
const lengths: number[] = [];

function noteStep() {
  lengths[lastStep] = window.history.length;
  lengths[lastStep - 1] ??= window.history.length - 1;
}

/** How many entries lie between the present one and that of a step. */
function measureWayTo(step: number) {
  const { history } = window;
  const hasPages = (frames > 0 || hasLostFrame) && history.length > (lengths[lastStep] ?? Infinity);
  if (!hasPages) return lastStep - step;
  // No browser tells which entry is the present one, but a new one is the last.
  history.pushState({ step: lastStep }, '');
  return Math.max(history.length - (lengths[step] ?? Infinity), lastStep - step + 1);
}

function arrive() {
  clearTimeout(going);
  going = undefined;
  align();
}

function align() {
  if (going || hasLink) return;
  const steps = countSteps();
  lastStep = readStep() ?? 0;
  if ((lastStep > steps || hasLostFrame) && !hasWebsite) {
    const way = measureWayTo(Math.min(steps, lastStep));
    hasLostFrame = false;
    // Going back by nothing reloads the page.
    if (way > 0) {
      window.history.go(-way);
      going = setTimeout(arrive, LONGEST_WAY);
      return;
    }
  }
  while (lastStep < steps) {
    lastStep += 1;
    window.history.pushState({ step: lastStep }, '');
    noteStep();
  }
}

/** A link that is put into the address bar makes an entry of its own. */
function adoptLink() {
  lastStep += 1;
  window.history.replaceState({ step: lastStep }, '');
  noteStep();
  clearTimeout(going);
  going = undefined;
  hasLink = true;
  const goOn = () => {
    hasLink = false;
    align();
  };
  window.addEventListener('hashchange', () => setTimeout(goOn), { once: true });
}

function follow() {
  const step = readStep();
  if (step === undefined) {
    adoptLink();
    return;
  }
  lastStep = step;
  if (going) {
    arrive();
    return;
  }
  const steps = countSteps();
  if (step < steps) {
    const closeSheet = sheets.at(-1);
    if (closeSheet) closeSheet();
    else leaveScreens?.(steps - step);
  }
  // What was asked to go may have stayed.
  setTimeout(align);
}

export function connectScreens(goBack: (screens: number) => void) {
  leaveScreens = goBack;
  if (readStep() === undefined) window.history.replaceState({ step: 0 }, '');
  window.addEventListener('popstate', follow);
  return () => window.removeEventListener('popstate', follow);
}

/** @param above how many screens lie under the one in front */
export function reportScreens(above: number) {
  screensAbove = above;
  align();
}

/**
 * Returns what to call when the sheet has closed.
 *
 * @param holdsPages a website inside adds to the history as the user moves through it
 */
export function addSheet(close: () => void, holdsPages = false) {
  sheets.push(close);
  hasWebsite ||= holdsPages;
  align();
  return () => {
    sheets.splice(sheets.indexOf(close), 1);
    if (holdsPages) hasWebsite = false;
    hasLostFrame ||= holdsPages;
    align();
  };
}

/** For a frame inside a screen or a sheet. Returns what to call when it has gone. */
export function addFrame() {
  frames += 1;
  return () => {
    frames -= 1;
    hasLostFrame = true;
    align();
  };
}

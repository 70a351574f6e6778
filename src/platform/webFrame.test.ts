/*
 * Checks the address patterns, and what followFrame reports, by dispatching load, pagehide and
 * message events by hand. `follow` builds a frame around a bare EventTarget that plays the page,
 * and `browser` takes the listeners meant for the window. `mayShow` refuses by default, so an
 * address other than the opened one is turned away. Tests that call `follow` also call `stop`, or
 * its timer and window listeners would live on into the next test.
 */
import { followFrame, isListed } from './webFrame.web';

const home = 'https://my.korimo.cz';
const browser = new EventTarget();

Object.assign(window, {
  location: { href: `${home}/`, origin: home },
  addEventListener: browser.addEventListener.bind(browser),
  removeEventListener: browser.removeEventListener.bind(browser),
});

it.each([
  ['https://shop.korimo.cz/phones', ['*'], true],
  ['/phones', [home], true],
  ['https://shop.korimo.cz/phones', ['https://*.korimo.cz'], true],
  ['https://shop.korimo.cz.example.com/', ['https://*.korimo.cz'], false],
  ['https://example.com/', [], false],
  ['javascript:alert(1)', ['*'], false],
])('says of %s, when %j may be shown: %s', (url, patterns, expected) => {
  expect(isListed(url, patterns)).toBe(expected);
});

const pay = 'https://pay.korimo.cz';

function follow(address = `${pay}/card`) {
  const events = {
    mayShow: jest.fn(() => false),
    onOpen: jest.fn(),
    onDocument: jest.fn(),
    onStart: jest.fn(),
    onArrival: jest.fn(),
    onMessage: jest.fn(),
  };
  // Without a location, reading `location.href` throws, so readWindow gives undefined as it does
  // for a page of another site. Tests that need a readable page assign one.
  const page = new EventTarget() as Window;
  const frame = Object.assign(new EventTarget(), { contentWindow: page }) as HTMLIFrameElement;
  const stop = followFrame(frame, address, events);
  return { events, page, frame, stop };
}

it('hears only its own frame, and only the site that was opened in it', () => {
  const { events, page, stop } = follow();
  const send = (source: unknown, origin: string, data: unknown) => {
    const message = new MessageEvent('message', { origin, data });
    Object.defineProperty(message, 'source', { value: source });
    browser.dispatchEvent(message);
  };
  send(page, pay, 'paid');
  send(window, pay, 'from another frame');
  send(page, 'https://example.com', 'from another site');
  send(page, pay, { not: 'a text' });
  stop();
  send(page, pay, 'too late');
  expect(events.onMessage.mock.calls).toEqual([['paid', pay]]);
});

it.each([
  ['is left for another', () => {}, 1],
  ['goes with its frame', (stop: () => void) => stop(), 0],
  ['goes with its tab', () => browser.dispatchEvent(new Event('pagehide')), 0],
])('tells whether a load begins when a page %s', (_, before, starts) => {
  const { events, page, frame, stop } = follow();
  const location = { href: `${pay}/card` };
  // Without `navigation` the code takes the browser for an older one and reports a start even when
  // the frame or tab goes, so the last two rows need it.
  Object.assign(page, { location, document: {}, navigation: new EventTarget() });
  frame.dispatchEvent(new Event('load'));
  before(stop);
  page.dispatchEvent(new Event('pagehide'));
  expect(events.onStart).toHaveBeenCalledTimes(starts);
  stop();
});

it.each([
  ['is empty', 'about:blank', 0, []],
  ['has its first document', `${pay}/card`, 200, [[false]]],
  ['has only a refusal', `${pay}/card`, 403, [[true]]],
])('tells of a frame that %s before all of it has come', (_, href, responseStatus, told) => {
  // The fake clock has to be in place before `follow`, which starts its interval at once.
  jest.useFakeTimers();
  const { events, page, stop } = follow();
  const performance = { getEntriesByType: () => [{ responseStatus }] };
  Object.assign(page, { location: { href }, performance });
  // One second is twenty ticks of 50 ms, yet `onOpen` is told once at most: the first tick that
  // finds a document ends the watch.
  jest.advanceTimersByTime(1000);
  stop();
  expect(events.onOpen.mock.calls).toEqual(told);
  jest.useRealTimers();
});

it('shows each page before all of it has come, but not one to which a redirect led', () => {
  jest.useFakeTimers();
  const { events, page, frame, stop } = follow();
  const replace = jest.fn();
  const comeTo = (href: string) => {
    Object.assign(page, { location: { href, replace }, document: { title: 'Card' } });
    jest.advanceTimersByTime(1000);
  };
  comeTo(`${pay}/card`);
  expect(events.onDocument).toHaveBeenCalledTimes(1);
  expect(events.onArrival).not.toHaveBeenCalled();
  frame.dispatchEvent(new Event('load'));
  expect(events.onArrival).toHaveBeenCalledWith({
    url: `${pay}/card`,
    title: 'Card',
    canGoBack: false,
  });

  // The load above has attached the listener that hears this and starts the watch again. Its next
  // tick finds /result, which nobody has asked about, so `mayShow` is called and refuses it.
  page.dispatchEvent(new Event('pagehide'));
  comeTo(`${pay}/result`);
  expect(events.mayShow.mock.calls).toEqual([[`${pay}/result`]]);
  expect(replace).toHaveBeenCalledWith('about:blank');
  expect(events.onDocument).toHaveBeenCalledTimes(1);
  expect(events.onArrival).toHaveBeenCalledTimes(1);
  stop();
  jest.useRealTimers();
});

it('takes such a page away also where it has loaded at once', () => {
  const { events, page, frame, stop } = follow();
  const replace = jest.fn();
  Object.assign(page, { location: { href: `${pay}/result`, replace } });
  // No tick of the watch has passed yet, so here the load handler itself must refuse the page.
  frame.dispatchEvent(new Event('load'));
  expect(replace).toHaveBeenCalledWith('about:blank');
  expect(events.onArrival).not.toHaveBeenCalled();
  stop();
});

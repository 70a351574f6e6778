import { isListedWebsite } from './webPages';
import type { PageState } from './webView';

interface FrameEvents {
  /** Decides whether the frame may show a page. */
  mayShow: (url: string) => boolean;
  /** Tells once whether the first document has come, long before all that belongs to it has. */
  onOpen?: (hasFailed: boolean) => void;
  /** The page leads on. */
  onLeave?: () => void;
  /** A document that may be shown has come, with or without what belongs to it. */
  onDocument: () => void;
  onStart: () => void;
  onArrival: (state: PageState) => void;
  /** With the status of the answer, if there was one. */
  onFailure?: (status?: number) => void;
  onMessage: (data: string, origin: string) => void;
}

/**
 * All that a page of another site needs, except leading the whole app elsewhere. A page of the
 * app's own site could lift such limits, and browsers complain about them.
 */
export const foreignPagePermissions =
  'allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts';

/** The window of the page in a frame, as long as the browser lets the app look into it. */
export function readWindow({ contentWindow }: HTMLIFrameElement) {
  try {
    return contentWindow?.location.href ? contentWindow : undefined;
  } catch {
    return undefined;
  }
}

/** In a browser an address may be relative to the app's own. */
export const isListed = (url: string, patterns: string[]) =>
  isListedWebsite(new URL(url, window.location.href).href, patterns);

function readStatus(page: Window) {
  const [entry] = (page.performance?.getEntriesByType('navigation') ?? []) as {
    responseStatus?: number;
  }[];
  return entry?.responseStatus ?? 0;
}

/**
 * Reports what happens in a frame until the returned function is called. Of a page from another
 * site the browser tells only that it has loaded, and passes on its messages.
 */
export function followFrame(frame: HTMLIFrameElement, address: string, events: FrameEvents) {
  const { origin } = new URL(address, window.location.href);
  let asked = address;
  let isOpen = false;
  let isOver = false;
  const noteTab = ({ type }: Event) => (isOver = type === 'pagehide');
  // The browser's page about a failure belongs to no site.
  const isMissing = (page?: Window) => !page && isListed(asked, [window.location.origin]);

  let watch: ReturnType<typeof setInterval> | undefined;
  awaitDocument();

  /** No event tells when a document takes the place of the one before. */
  function awaitDocument() {
    clearInterval(watch);
    watch = setInterval(greetDocument, 50);
  }

  function greetDocument() {
    const page = readWindow(frame);
    const url = page?.location.href ?? address;
    if (url === 'about:blank') return;
    clearInterval(watch);
    const hasFailed = page ? readStatus(page) >= 400 : isMissing();
    if (!hasFailed && !admit(url, page)) return;
    if (!isOpen) events.onOpen?.(hasFailed);
    isOpen = true;
    if (!hasFailed) events.onDocument();
  }

  function mayShow(url: string) {
    asked = url;
    return events.mayShow(url);
  }

  /** A redirect leads to a page without a question. */
  function admit(url: string, page?: Window) {
    if (url === asked || mayShow(url)) return true;
    clearInterval(watch);
    page?.location.replace('about:blank');
    return false;
  }

  function followPage() {
    const page = readWindow(frame);
    const url = page?.location.href ?? address;
    if (url === 'about:blank') return;
    if (isMissing(page)) events.onFailure?.();
    if (page && readStatus(page) >= 400) events.onFailure?.(readStatus(page));
    if (!admit(url, page)) return;
    page?.addEventListener('pagehide', () => {
      // A page that goes with its frame or its tab begins no load. An older browser does not tell
      // of a load that was on its way, so there it may have.
      if (!isOver || !page.navigation) events.onStart();
      if (isOver) return;
      events.onLeave?.();
      awaitDocument();
    });
    page?.navigation?.addEventListener('navigate', (event) => {
      if (!event.hashChange && !mayShow(event.destination.url)) event.preventDefault();
    });
    events.onArrival({
      url,
      title: page?.document.title ?? '',
      canGoBack: page?.navigation?.canGoBack ?? false,
    });
  }

  function receive({ source, origin: sender, data }: MessageEvent) {
    if (source !== frame.contentWindow || sender !== origin || typeof data !== 'string') return;
    events.onMessage(data, sender);
  }

  frame.addEventListener('load', followPage);
  window.addEventListener('message', receive);
  window.addEventListener('pagehide', noteTab);
  window.addEventListener('pageshow', noteTab);
  return () => {
    isOver = true;
    clearInterval(watch);
    window.removeEventListener('pagehide', noteTab);
    window.removeEventListener('pageshow', noteTab);
    frame.removeEventListener('load', followPage);
    window.removeEventListener('message', receive);
  };
}

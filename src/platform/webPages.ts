import { openLinkingURL } from './openLinkingURL';
import type { WebViewProps } from './webView';

/** Addresses that mean something only inside a page, or would reach into the phone. */
const NEVER_HANDED_ON = /^\s*(about|blob|content|data|file|javascript):/i;

function originOf(url: string) {
  try {
    const { protocol, origin } = new URL(url);
    return /^https?:$/.test(protocol) ? origin : undefined;
  } catch {
    return undefined;
  }
}

/** Whether the address is that of a website whose origin matches one of the patterns. */
export function isListedWebsite(url: string, patterns: string[]) {
  const origin = originOf(url);
  const expressionOf = (pattern: string) =>
    new RegExp(`^${pattern.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replace(/\*/g, '.*')}$`);
  return !!origin && patterns.some((pattern) => expressionOf(pattern).test(origin));
}

/**
 * Whether a web view goes to an address. One that its owner does not take and that it may not show,
 * such as a phone number, is handed to the app that it is for.
 */
export function admitPage(
  url: string,
  { originWhitelist = ['*'], onShouldStartLoadWithRequest }: WebViewProps,
  isMainFrame = true,
) {
  if (onShouldStartLoadWithRequest?.({ url }) === false) return false;
  if (isListedWebsite(url, originWhitelist) || url.startsWith('about:')) return true;
  // A frame inside the page is not what the user has asked to see.
  if (!isMainFrame && originOf(url)) return false;
  if (!NEVER_HANDED_ON.test(url)) void openLinkingURL(url);
  return false;
}

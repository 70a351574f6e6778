/*
 * Builds a whole HTML page around a title and ready-made markup, together with the headers that
 * limit what the page may do. Styles and scripts are written into the page itself, so beyond it
 * the browser loads just the fonts and whatever images the content names. page escapes the title,
 * but inserts content, action and script as they come, so callers must run outside text through
 * escapeHtml. A nonce made for each page ties its one script element to the policy in the header.
 */
import { randomBytes } from 'node:crypto';

import { type Answer, html } from './messages';

/**
 * Holds the same five signs as the pattern in escapeHtml. A sign added to the pattern alone would
 * come out as "undefined".
 */
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * Works in a single pass, so an ampersand that it writes is not escaped again: "a<b & c" becomes
 * "a&lt;b &amp; c". Both kinds of quotes are covered, so the result also fits inside a quoted
 * attribute. Text that is already escaped would be escaped a second time.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign]!);

/**
 * Exported apart from the other styles, so it can be used without them. The bold file serves
 * weights 600 to 700, which covers headings, labels and buttons. With swap, text shows in a
 * fallback font until the file arrives. The addresses are relative to the site, as the font-src
 * rule of the policy demands.
 */
export const fontFaces = `
  @font-face { font-family: Korimo; font-weight: 400; src: url(/fonts/korimo-regular.woff2); font-display: swap; }
  @font-face { font-family: Korimo; font-weight: 600 700; src: url(/fonts/korimo-bold.woff2); font-display: swap; }
`;

/**
 * Colours are custom properties, so the dark scheme only has to redefine those that change; the
 * red of the bar and buttons stays the same in both. Rules that need another colour should use a
 * property, or they will not follow the scheme. The last block tightens the spacing in windows
 * between 300 and 520 pixels high, so that more of a form stays in view.
 */
const styles = `${fontFaces}
  :root {
    color-scheme: light dark;
    --red: #e60000; --press: #bd0000; --text: #1d1d1f; --quiet: #5f6368;
    --page: #f2f2f2; --card: #fff; --line: #8a8a8a; --soft: #dedede; --error: #bd0000;
  }
  @media (prefers-color-scheme: dark) {
    :root {
      --text: #f5f5f5; --quiet: #b8b8b8; --page: #0d0d0d; --card: #262626;
      --line: #8f8f8f; --soft: #444; --error: #ff8a80;
    }
  }
  * { box-sizing: border-box; }
  body {
    margin: 0; background: var(--page); color: var(--text);
    font: 16px/1.45 Korimo, system-ui, -apple-system, 'Segoe UI', Roboto, sans-serif;
  }
  .top { display: flex; align-items: center; min-height: 60px; padding: 8px 16px; background: var(--red); color: #fff; }
  .top strong { flex: 1; font-size: 20px; letter-spacing: .01em; }
  .top button { width: auto; margin: 0; background: none; border-color: transparent; color: #fff; font-weight: 400; }
  main { max-width: 480px; margin: 0 auto; padding: 24px 16px 40px; }
  h1 { margin: 0 0 8px; font-size: 28px; line-height: 1.2; font-weight: 600; }
  h2 { margin: 32px 0 12px; font-size: 18px; line-height: 1.3; }
  p { margin: 0 0 16px; }
  .quiet { color: var(--quiet); }
  label { display: block; margin: 16px 0 6px; font-weight: 600; }
  input:not([type=hidden]):not([type=checkbox]) {
    width: 100%; height: 48px; padding: 0 12px; border: 1px solid var(--line); border-radius: 6px;
    background: var(--card); color: inherit; font: inherit;
  }
  input[aria-invalid=true] { border-color: var(--error); }
  .check { display: flex; align-items: center; gap: 12px; min-height: 44px; font-weight: 400; }
  .check input { width: 22px; height: 22px; accent-color: var(--red); }
  button, .button {
    display: inline-block; width: 100%; min-height: 48px; padding: 10px 16px; border: 1px solid var(--red);
    border-radius: 6px; background: var(--red); color: #fff; font: inherit; font-weight: 600;
    text-align: center; text-decoration: none; cursor: pointer;
  }
  button:hover { background: var(--press); }
  main form > button { margin-top: 20px; }
  button.secondary { background: none; border-color: var(--line); color: inherit; }
  button.secondary:hover { border-color: var(--text); }
  :focus-visible { outline: 3px solid #3d8bfd; outline-offset: 2px; }
  .error { margin: 8px 0 0; color: var(--error); font-weight: 600; }
  .hero { display: block; width: 100%; height: 240px; padding: 16px; border-radius: 8px; background: var(--card); object-fit: contain; }
  .choices { margin: 0 0 16px; padding: 0; list-style: none; border: 1px solid var(--soft); border-radius: 8px; background: var(--card); overflow: hidden; }
  h1 + .choices { margin-top: 16px; }
  .choices li + li { border-top: 1px solid var(--soft); }
  .choices button, .choices a, .choices li > div {
    display: block; width: 100%; min-height: 60px; margin: 0; padding: 10px 16px; border: 0; border-radius: 0;
    background: none; color: inherit; text-align: left; text-decoration: none; font-weight: 400;
  }
  .choices button:hover, .choices a:hover { background: var(--page); }
  .choices :focus-visible { outline-offset: -3px; }
  .choices li, .choices a, .choices li > div { overflow: hidden; align-content: center; }
  .choices img { float: left; width: 72px; height: 72px; margin-right: 16px; object-fit: contain; }
  .choices img + strong { margin-top: 14px; }
  .choices strong { display: block; }
  .choices span { color: var(--quiet); font-size: 14px; }
  .phone { margin: 20px 0; padding: 12px 16px 16px; border: 2px dashed var(--line); border-radius: 16px; }
  .phone h2 { margin: 0 0 8px; font-size: 14px; color: var(--quiet); }
  .phone p { margin: 0; padding: 10px 14px; border-radius: 12px; background: var(--card); }
  .phone b { font-size: 20px; letter-spacing: .12em; }
  .row { display: flex; align-items: center; gap: 12px; padding: 4px 0; }
  .row code { flex: 1; overflow-wrap: anywhere; font-size: 13px; }
  .row button { width: 72px; min-height: 44px; margin: 0; }
  @media (300px <= height <= 520px) {
    .top { min-height: 48px; padding-block: 0; }
    main { padding-block: 16px; }
    h1 { font-size: 24px; }
    main form > button { margin-top: 12px; }
  }
`;

/** Browsers ignore the attribute in a frame, where the frame itself already has the focus. */
const focusScript = "document.querySelector('[autofocus]')?.focus();";

/**
 * Only the title is plain text that page escapes; the other parts are inserted unchanged.
 */
type Page = {
  lang: 'cs' | 'en';
  title: string;
  /** Markup. What comes from outside goes through `escapeHtml` first. */
  content: string;
  /** Markup at the right end of the top bar. */
  action?: string;
  /**
   * JavaScript that runs after the focus script in the same element. It must not contain a closing
   * script tag, even inside a string, since the browser would end the element there.
   */
  script?: string;
  /** The site of the app, where the page stands on another. */
  app?: string;
};

/** A page of the operator, in its colours, that only the app's own pages may frame. */
export function page(
  { lang, title, content, action = '', script = '', app = '' }: Page,
  status = 200,
): Answer {
  // Sixteen random bytes, 24 characters in base64, new for each call. The same value must stand in
  // the script element and in the policy, or the browser runs no script at all.
  const nonce = randomBytes(16).toString('base64');
  // The script stands at the end of the body, so that the elements it looks for already exist when
  // it runs. The icon given as a data address spares the browser a request for a favicon, and the
  // img-src rule allows it.
  const markup = `<!doctype html>
<html lang="${lang}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} · Korimo</title>
<link rel="icon" href="data:,">
<style>${styles}</style>
</head>
<body>
<header class="top"><strong>korimo</strong>${action}</header>
<main><h1>${escapeHtml(title)}</h1>${content}</main>
<script nonce="${nonce}">${focusScript}${script}</script>
</body>
</html>`;
  // The policy starts from nothing and opens one kind of content at a time, so anything new, such
  // as a fetch from a script, needs a rule of its own. Inline styles are allowed for the style
  // element above. Scripts need the nonce, so event handlers written as attributes in the content
  // will not run. The app's site is added in two places: where forms may lead and who may frame
  // the page. These headers join the no-store that html sets, which keeps a page and its nonce out
  // of caches.
  return html(markup, status, {
    'Content-Security-Policy': [
      "default-src 'none'",
      "style-src 'unsafe-inline'",
      "img-src 'self' data:",
      "font-src 'self'",
      `script-src 'nonce-${nonce}'`,
      `form-action 'self' tarvo: ${app}`,
      `frame-ancestors 'self' ${app}`,
      "base-uri 'none'",
    ].join('; '),
    'Referrer-Policy': 'no-referrer',
    'X-Content-Type-Options': 'nosniff',
  });
}

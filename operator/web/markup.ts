/*
 * Defines what a page is, a function from a visit to a title and HTML, and the small builders that
 * pages share. The builders take plain text and escape it themselves, so their results can be
 * joined but must not be passed in again as text.
 */
import { escapeHtml } from '../http/page';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';

export type Language = 'cs' | 'en';

/** All that a page knows of the visit. */
export type Visit = {
  operator: Operator;
  query: URLSearchParams;
  lang: Language;
  /** Chooses between a Czech and an English text. */
  say: (cs: string, en: string) => string;
  /**
   * Absent when the visit has no known person, so a view must handle both cases.
   */
  visitor?: Person;
};

export type Content = { title: string; content: string };
export type View = (visit: Visit) => Content;

export const speaking =
  (lang: Language): Visit['say'] =>
  (cs, en) =>
    lang === 'cs' ? cs : en;

export const paragraph = (text: string) => `<p>${escapeHtml(text)}</p>`;

type Row = { title: string; text?: string; href?: string; picture?: string };

/**
 * Rows with href become links and the others plain blocks.
 */
export function list(rows: Row[]) {
  const items = rows.map(({ title, text = '', href, picture }) => {
    const image = picture ? `<img src="${escapeHtml(picture)}" alt="">` : '';
    const inner = `${image}<strong>${escapeHtml(title)}</strong><span>${escapeHtml(text)}</span>`;
    return `<li>${href ? `<a href="${escapeHtml(href)}">${inner}</a>` : `<div>${inner}</div>`}</li>`;
  });
  return `<ul class="choices">${items.join('')}</ul>`;
}

/**
 * Rounds up to whole crowns and groups digits the Czech way in both languages: 12344.2 in English
 * gives "12 345 CZK". The no-break space keeps amount and currency on one line.
 */
export const crowns = (amount: number, lang: Language) =>
  `${Math.ceil(amount).toLocaleString('cs')}\u00a0${speaking(lang)('Kč', 'CZK')}`;

type Both = [cs: string, en: string];

/** A page that only tells something: a title, a first sentence, and points with their headings. */
export const article =
  (title: Both, lead: Both, ...points: [heading: Both, text: Both][]): View =>
  ({ say }) => {
    // The language is chosen here, on each view, so one article serves both.
    const rows = points.map(([heading, text]) => ({ title: say(...heading), text: say(...text) }));
    return {
      title: say(...title),
      content: paragraph(say(...lead)) + (rows.length > 0 ? list(rows) : ''),
    };
  };

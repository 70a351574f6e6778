import type { BuildConfiguration } from '../../buildConfiguration';
import { type Answer, type Request, redirect } from '../http/messages';
import { escapeHtml, page } from '../http/page';
import type { Service } from '../http/routes';
import type { Operator } from '../state/operator';
import { beginVisit, findVisitor } from '../state/visits';
import { cookiePages, findTitle, sections } from './pages';

const BASE = '/web';
const CONSENTS = 'krconsents';

const texts = {
  cs: {
    website: 'Web Korimo',
    hint: 'Tahle stránka zastupuje skutečný web.',
    visitor: 'Přihlášený zákazník:',
    loginFailed: 'Přihlášení na web se nepovedlo',
    loginFailedHint: 'Vraťte se do aplikace a otevřete stránku znovu.',
    cookies: 'Cookies',
    cookiesHint: 'Vyberte, s čím souhlasíte. Nezbytné cookies jsou zapnuté vždycky.',
    funa: 'Výkon a funkce',
    mktg: 'Marketing',
    save: 'Uložit volbu',
  },
  en: {
    website: 'Korimo website',
    hint: 'This page stands in for the real website.',
    visitor: 'Logged-in customer:',
    loginFailed: 'The website login failed',
    loginFailedHint: 'Go back to the app and open the page again.',
    cookies: 'Cookies',
    cookiesHint: 'Choose what you agree with. Necessary cookies are always on.',
    funa: 'Performance and functions',
    mktg: 'Marketing',
    save: 'Save the choice',
  },
};

const languageOf = (path: string) => (/(^|\/)en(\/|$)/.test(path) ? 'en' : 'cs');

/** The app reads the choice from the address, so saving it leads to an address that carries it. */
function cookiePage({ url }: Request, path: string): Answer {
  const lang = languageOf(path);
  const text = texts[lang];
  const query = url.searchParams;
  if (query.has('save')) {
    const state = (name: string) => `${name}:${query.has(name) ? 'on' : 'off'}`;
    const consents = encodeURIComponent(`${state('funa')}|${state('mktg')}`);
    return redirect(`${url.pathname}?${CONSENTS}=${consents}`);
  }
  const accepted = (query.get(CONSENTS) ?? '').toLowerCase().split('|');
  const box = (name: 'funa' | 'mktg') => `
    <label class="check">
      <input type="checkbox" name="${name}" ${accepted.includes(`${name}:on`) ? 'checked' : ''}>
      ${escapeHtml(text[name])}
    </label>`;
  return page({
    lang,
    title: text.cookies,
    content: `
      <p>${escapeHtml(text.cookiesHint)}</p>
      <form>${box('funa')}${box('mktg')}<button name="save">${escapeHtml(text.save)}</button></form>`,
  });
}

/** The operator's public website, as far as the app opens its pages. */
export function website(operator: Operator, build: BuildConfiguration): Service {
  const clientId = build.kridsdkClientIdWSC;

  const showPage = (request: Request): Answer => {
    const path = request.url.pathname.replace(BASE, '').replace(/\/+$/, '');
    if (cookiePages.includes(path)) return cookiePage(request, path);
    const lang = languageOf(path);
    const text = texts[lang];
    const visitor = path.startsWith('/muj') && findVisitor(operator, request, clientId);
    return page({
      lang,
      title: findTitle(path)?.[lang] ?? text.website,
      content: `
        ${visitor ? `<p>${escapeHtml(`${text.visitor} ${visitor.email}`)}</p>` : ''}
        <p class="quiet">${escapeHtml(text.hint)}</p>`,
    });
  };

  /** Takes a share code for a login and goes on to a page of this site. */
  const shareLogin = ({ url }: Request): Answer => {
    const next = url.searchParams.get('next') ?? '';
    const lang = languageOf(next.split('?')[0] ?? '');
    const visit = beginVisit(operator, url.searchParams.get('shareCode'), clientId);
    if (!visit) {
      const text = texts[lang];
      const content = `<p>${escapeHtml(text.loginFailedHint)}</p>`;
      return page({ lang, title: text.loginFailed, content }, 403);
    }
    const target = new URL(`${BASE}/${next.replace(/^[/\\]+/, '')}`, url);
    return redirect(target.pathname + target.search, visit.headers);
  };

  // A path of the website replaces the path of its base address, so its pages answer there as well.
  const roots = new Set(Object.keys(sections).map((path) => `/${path.split('/')[1]}`));
  return {
    name: 'web',
    routes: [
      {
        method: 'GET',
        path: `${BASE}/muj/auth/share`,
        operation: 'shareLogin',
        answer: shareLogin,
      },
      ...[BASE, ...roots].map((root) => ({
        method: 'GET' as const,
        path: `${root}/*`,
        operation: 'page',
        answer: showPage,
      })),
    ],
  };
}

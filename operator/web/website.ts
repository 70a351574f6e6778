import type { BuildConfiguration } from '../../buildConfiguration';
import { type Answer, type Request, redirect, refuse } from '../http/messages';
import { page } from '../http/page';
import type { Service } from '../http/routes';
import type { Operator } from '../state/operator';
import { beginVisit, findVisitor } from '../state/visits';
import { documentRoutes } from './documents';
import { type Language, paragraph, speaking } from './markup';
import { pages } from './pages';
import { CONSENTS, cookies, readChoice } from './privacyPages';

const BASE = '/web';

const pathOf = ({ pathname }: URL) =>
  pathname.replace(new RegExp(`^${BASE}(?=/|$)`), '').replace(/\/$/, '');

const findPage = (url: URL) => pages.get(pathOf(url));

const preferredLanguage = ({ headers }: Request): Language =>
  headers['accept-language']?.startsWith('en') ? 'en' : 'cs';

/** What a page answers to a share code that is used up or meant for another. */
export function loginFailed(lang: Language) {
  const say = speaking(lang);
  const title = say('Přihlášení se nepovedlo', 'The login failed');
  const hint = say(
    'Vraťte se do aplikace a otevřete stránku znovu.',
    'Go back to the app and open the page again.',
  );
  return page({ lang, title, content: paragraph(hint) }, 403);
}

/** The operator's public website, as far as the app opens its pages. */
export function website(operator: Operator, build: BuildConfiguration): Service {
  const clientId = build.kridsdkClientIdWSC;

  const showPage = (request: Request): Answer => {
    const { pathname, searchParams: query } = request.url;
    if (pathOf(request.url) === '') return redirect(`${BASE}/osobni`);
    const found = findPage(request.url);
    if (!found) throw refuse(404, 'unknownPage', 'There is no such page.');
    // The app reads the choice from the address, so saving it leads to an address that carries it.
    if (found.view === cookies && query.has('save')) {
      return redirect(`${pathname}?${CONSENTS}=${encodeURIComponent(readChoice(query))}`);
    }
    const { view, lang = preferredLanguage(request) } = found;
    const visitor = findVisitor(operator, request, clientId);
    return page({ lang, ...view({ operator, query, lang, say: speaking(lang), visitor }) });
  };

  /** Takes a share code for a login and goes on to a page of this site, and to no other address. */
  const shareLogin = (request: Request): Answer => {
    const query = request.url.searchParams;
    const next = new URL(`${BASE}/${query.get('next')?.replace(/^\//, '') ?? ''}`, request.url);
    const found = findPage(next);
    const visit = beginVisit(operator, query.get('shareCode'), clientId);
    if (!visit) return loginFailed(found?.lang ?? preferredLanguage(request));
    return redirect(found ? next.pathname + next.search : `${BASE}/muj`, visit.headers);
  };

  // A path of the website replaces the path of its base address, so its pages answer there as well.
  const roots = new Set([...pages.keys()].flatMap((path) => /^\/[^/]+/.exec(path) ?? []));
  return {
    name: 'web',
    routes: [
      {
        method: 'GET',
        path: `${BASE}/muj/auth/share`,
        operation: 'shareLogin',
        answer: shareLogin,
      },
      ...documentRoutes,
      ...[BASE, ...roots].map((root) => ({
        method: 'GET' as const,
        path: `${root}/*`,
        operation: 'page',
        answer: showPage,
      })),
    ],
  };
}

/*
 * Serves the pages on which a customer changes their password, email address or phone number: one
 * page lists the three, and each has a form that shows and saves it. A table of changes supplies
 * the texts, the present value and the check for each, so the same routes serve them all. Opening
 * a page can begin a visit from the share code in its address, while saving needs a visit that
 * already exists. The return address and the language travel from the list to the forms in the
 * query.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { type Answer, type Request, readForm, redirect, refuse } from '../http/messages';
import { escapeHtml, page } from '../http/page';
import type { Route } from '../http/routes';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';
import { findPerson } from '../state/people';
import { beginVisit, findVisitor } from '../state/visits';
import {
  hashPassword,
  isEmail,
  isPasswordLongEnough,
  readPhoneNumber,
  showPhoneNumber,
} from './credentials';
import { button, field, form, UNPROCESSABLE } from './forms';
import { type TextName, languageOf, texts } from './texts';

type Change = {
  title: TextName;
  label: TextName;
  type: string;
  autocomplete: string;
  current: (person: Person) => string | undefined;
  /** Changes the person, or says what is wrong with the new value. */
  apply: (operator: Operator, person: Person, value: string) => TextName | undefined;
};

/**
 * Each key is the last part of a form's address, so a new entry gets a link, a form and a save
 * without another route. An entry's `apply` checks the value before it writes, which leaves the
 * person unchanged when a problem is reported.
 */
const changes: Record<string, Change> = {
  password: {
    title: 'changePassword',
    label: 'newPassword',
    type: 'password',
    autocomplete: 'new-password',
    // The person holds only a hash, so there is no present password to show.
    current: () => undefined,
    apply: (_, person, value) => {
      if (!isPasswordLongEnough(value)) return 'shortPassword';
      person.passwordHash = hashPassword(value);
    },
  },
  email: {
    title: 'changeEmail',
    label: 'newEmail',
    type: 'email',
    autocomplete: 'email',
    current: (person) => person.email,
    apply: ({ customers }, person, value) => {
      const email = value.trim();
      if (!isEmail(email)) return 'invalidEmail';
      // The holder may be the person themselves: saving one's own address again is accepted, and
      // only somebody else's counts as used.
      const holder = findPerson(customers, email);
      if (holder && holder !== person) return 'usedEmail';
      person.email = email;
    },
  },
  msisdn: {
    title: 'changePhone',
    label: 'newPhone',
    type: 'tel',
    autocomplete: 'tel',
    current: (person) => showPhoneNumber(person.phoneNumber),
    apply: (_, person, value) => {
      const phoneNumber = readPhoneNumber(value);
      if (!phoneNumber) return 'invalidPhone';
      person.phoneNumber = phoneNumber;
    },
  },
};

const HOME = '/identity/asui/r/selfcare';
const CHANGE = '/identity/asui/r/qma/update';

/** Pages on which someone who is logged in to the app changes how they log in. */
export function selfCareRoutes(operator: Operator, build: BuildConfiguration): Route[] {
  const clientId = build.kridsdkClientIdSelfcare;

  /** Where the app waits for the page to end: an address of the same host, or the app's scheme. */
  const readReturn = ({ url }: Request) => {
    const given = url.searchParams.get('redirect_uri') ?? '';
    // Relative addresses resolve against the request, so "/done?x=1" lands on the host that was
    // called. An empty one would resolve to this very page, which is why `given` is tested as
    // well.
    const target = URL.canParse(given, url) ? new URL(given, url) : undefined;
    if (target?.protocol === 'tarvo:') return target.href;
    const isOwn = target?.host === url.host && target.protocol.startsWith('http');
    // A browser would take what follows two slashes for a host.
    if (!given || !isOwn || target.pathname.startsWith('//')) {
      throw refuse(400, 'invalidRedirect', 'The redirect address must belong to the app.');
    }
    // Without scheme and host the browser stays on the host it already uses; a fragment is
    // dropped.
    return target.pathname + target.search;
  };

  const languageOfPage = ({ url }: Request) => languageOf(url.searchParams.get('ui_locales'));

  const expired = (request: Request) => {
    const text = texts[languageOfPage(request)];
    const content = `<p>${escapeHtml(text.linkUsedHint)}</p>`;
    return page({ lang: languageOfPage(request), title: text.linkUsed, content }, 403);
  };

  // A share code that begins a visit comes first, and otherwise the visit that the request already
  // belongs to counts. The headers of a new visit are merged last, so they reach the browser
  // whatever `show` answers.
  const visit = (request: Request, show: (person: Person) => Answer) => {
    const shareCode = request.url.searchParams.get('share_code');
    const begun = beginVisit(operator, shareCode, clientId);
    const person = begun?.person ?? findVisitor(operator, request, clientId);
    if (!person) return expired(request);
    const answer = show(person);
    return { ...answer, headers: { ...answer.headers, ...begun?.headers } };
  };

  const showHome = (request: Request, person: Person) => {
    const lang = languageOfPage(request);
    const text = texts[lang];
    const back = readReturn(request);
    const links = Object.entries(changes).map(([name, { title, current }]) => {
      // The share code is not passed on, so the linked form depends on the visit that was begun
      // here.
      const query = new URLSearchParams({ redirect_uri: back, ui_locales: lang });
      return `
        <li><a href="${escapeHtml(`${CHANGE}/${name}?${query}`)}">
          <strong>${escapeHtml(text[title])}</strong>
          <span>${escapeHtml(current(person) ?? '')}</span>
        </a></li>`;
    });
    return page({
      lang,
      title: text.selfCare,
      content: `
        <p>${escapeHtml(`${person.givenName} ${person.familyName}`)}</p>
        <ul class="choices">${links.join('')}</ul>
        <p><a class="button" href="${escapeHtml(back)}">${escapeHtml(text.finish)}</a></p>`,
    });
  };

  const showChange = (request: Request, change: Change, value = '', problem?: TextName) => {
    const lang = languageOfPage(request);
    const text = texts[lang];
    // Called for its refusal alone: a bad return address fails when the form opens, not first
    // after a save.
    readReturn(request);
    // After a failed save the typed value stands in the field again, except for a password, which
    // has to be typed anew.
    const content = form(
      'save',
      field({
        name: 'value',
        label: text[change.label],
        type: change.type,
        value: change.type === 'password' ? '' : value,
        autocomplete: change.autocomplete,
        error: problem && text[problem],
      }) + button(text.save),
    );
    return page({ lang, title: text[change.title], content }, problem && UNPROCESSABLE);
  };

  const readChange = ({ params }: Request): Change => {
    const { name = '' } = params;
    // Looks at own keys only; otherwise a name such as "constructor" would find something
    // inherited instead of ending in a 404.
    const change = Object.hasOwn(changes, name) ? changes[name] : undefined;
    if (!change) throw refuse(404, 'unknownPage', 'There is no such page.');
    return change;
  };

  return [
    {
      method: 'GET',
      path: HOME,
      operation: 'selfCare',
      answer: (request) => visit(request, (person) => showHome(request, person)),
    },
    {
      method: 'GET',
      path: `${CHANGE}/:name`,
      operation: 'selfCare',
      answer: (request) => {
        // Read before the visit, so an unknown name is refused before `beginVisit` sees the share
        // code.
        const change = readChange(request);
        return visit(request, (person) => showChange(request, change, change.current(person)));
      },
    },
    {
      method: 'POST',
      path: `${CHANGE}/:name`,
      operation: 'selfCare',
      answer: (request) => {
        const change = readChange(request);
        const person = findVisitor(operator, request, clientId);
        if (!person) return expired(request);
        const value = readForm(request).get('value') ?? '';
        const problem = change.apply(operator, person, value);
        return problem
          ? showChange(request, change, value, problem)
          : redirect(readReturn(request));
      },
    },
  ];
}

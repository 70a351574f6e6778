/*
 * Plays two sides of a loyalty programme. The second gateway gives a client a token for its
 * credentials, and for that token turns a customer's number into a short reference. The rewards
 * platform then shows its dashboard when the visitor is known and the reference in the address
 * belongs to that visitor. No table links the two: both compute the reference with shortAcr, so a
 * change there affects both sides alike.
 */
import { createHash } from 'node:crypto';

import type { BuildConfiguration } from '../../buildConfiguration';
import { readCredential } from '../gateway/requestHeaders';
import { type Answer, type Request, json, readForm, readJson, refuse } from '../http/messages';
import { escapeHtml, page } from '../http/page';
import type { Service } from '../http/routes';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';
import { customerOf } from '../state/people';
import { Tokens } from '../state/tokens';
import { beginVisit, findVisitor } from '../state/visits';
import { type Language, list, paragraph, speaking } from './markup';
import { loginFailed } from './website';

/**
 * The same number gives the same reference each time: "CZ-" and the first 20 hex digits of its
 * SHA-256 hash. It cannot be turned back, so a check has to hash the candidates and compare.
 */
const shortAcr = (number: string) =>
  `CZ-${createHash('sha256').update(number).digest('hex').slice(0, 20)}`;

/** Gives the app the reference by which the rewards platform knows a customer. */
export function secondGateway(build: BuildConfiguration): Service {
  // A token stands for the client and not for a customer, so its stored value is merely true. The
  // tokens belong to this one service instance.
  const tokens = new Tokens<true>(600);

  function grant(request: Request) {
    // The credentials are checked before the form is read, so an unknown client gets 401 whatever
    // it sends.
    if (readCredential(request, 'Basic') !== build.orvix2Token) {
      throw refuse(401, 'invalidClient', 'Unknown client credentials.');
    }
    if (readForm(request).get('grant_type') !== 'client_credentials') {
      throw refuse(400, 'unsupportedGrantType', 'This address takes client credentials.');
    }
    return json({
      access_token: tokens.issue(true),
      token_type: 'Bearer',
      expires_in: String(tokens.lifetimeSeconds),
    });
  }

  // Needs a token from grant. The number is hashed as it comes, without a look at whether a
  // customer has it; that question is left to the dashboard.
  function findReference(request: Request) {
    if (!tokens.find(readCredential(request, 'Bearer'))) {
      throw refuse(401, 'invalidToken', 'The token is unknown or has expired.');
    }
    // The body comes from outside, so the type of the number is checked before it is hashed.
    const { nonmsisdn, type, countryCode } = readJson(request);
    if (typeof nonmsisdn !== 'string' || type !== 'PERSISTENT' || countryCode !== 'CZ') {
      throw refuse(400, 'invalidBody', 'A number, the type and the country are needed.');
    }
    return json({ acr: shortAcr(nonmsisdn) });
  }

  return {
    name: 'gateway2',
    routes: [
      {
        method: 'POST',
        path: '/gateway2/oauth2/clientCredentials',
        operation: 'clientCredentials',
        answer: grant,
      },
      {
        method: 'POST',
        path: '/gateway2/v2/acr/nonMsisdnToShortAcr',
        operation: 'shortAcr',
        answer: findReference,
      },
    ],
  };
}

/** A phone's web view has a bridge to the app; in a browser the app is the page around. */
const script = `
  for (const button of document.querySelectorAll('[data-type]')) {
    button.addEventListener('click', () => {
      const message = JSON.stringify({ type: button.dataset.type, data: button.dataset.data ?? '' });
      if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
      else parent.postMessage(message, location.origin);
    });
  }`;

/**
 * The buttons carry their message in data attributes. The script sends it as JSON with type and
 * data, and data is an empty string where a button has none.
 */
function showRewards({ givenName, familyName }: Person, lang: Language) {
  const say = speaking(lang);
  // This text goes into an attribute of the share button, so it is escaped there.
  const invitation = say(
    'Posílám ti dárek z Korimo Jubil: kávu zdarma.',
    'Here is a gift from Korimo Jubil for you: a free coffee.',
  );
  const rewards = [
    { title: say('Káva zdarma', 'A free coffee'), text: say('Každé pondělí', 'Every Monday') },
    {
      title: say('Dva lístky do kina za cenu jednoho', 'Two cinema tickets for the price of one'),
      text: say('Do konce měsíce', 'Until the end of the month'),
    },
    {
      title: say('Soutěž o telefon Lumo 9', 'Win a Lumo 9 phone'),
      text: say('Losujeme každý pátek', 'A draw every Friday'),
    },
  ];
  return page({
    lang,
    title: 'Korimo Jubil',
    action: `<button data-type="backToKestrel">${say('Zpět do aplikace', 'Back to the app')}</button>`,
    content: `
      ${paragraph(`${givenName} ${familyName} · ${say('vaše odměny', 'your rewards')}`)}
      ${list(rewards)}
      <button class="secondary" data-type="openShareContent" data-data="${escapeHtml(invitation)}">
        ${say('Darovat kávu', 'Give the coffee away')}
      </button>`,
    script,
  });
}

/** The platform of the loyalty programme. */
export function rewardsPlatform(operator: Operator, build: BuildConfiguration): Service {
  const clientId = build.kridsdkClientIdRewards;

  // The app may have asked for a reference by e-mail, account, billing account or service number,
  // so each of these is hashed and compared. A person without a customer can match by e-mail
  // alone.
  function isReferenceOf(person: Person, acr: string) {
    const customer = customerOf(operator.customers, person);
    const accounts = [...(customer?.accounts ?? []), ...(customer?.billingAccounts ?? [])];
    const numbers = customer?.products.map(({ serviceNumber }) => serviceNumber) ?? [];
    return [person.email, ...accounts.map(({ id }) => id), ...numbers].map(shortAcr).includes(acr);
  }

  function dashboard(request: Request): Answer {
    const query = request.url.searchParams;
    // "en" and "en-US" give English; anything else, or nothing, gives Czech.
    const lang = query.get('ln')?.startsWith('en') ? 'en' : 'cs';
    // A token in the address is tried first and may begin a visit. Without one that works, a visit
    // already under way is looked for.
    const begun = beginVisit(operator, query.get('stkn'), clientId);
    const person = begun?.person ?? findVisitor(operator, request, clientId);
    // The reference arrives in base64. A missing one becomes an empty string, which cannot match,
    // since references start with "CZ-".
    const acr = Buffer.from(query.get('acr') ?? '', 'base64').toString();
    // A known visitor with somebody else's reference is turned away just like an unknown one.
    if (!person || !isReferenceOf(person, acr)) return loginFailed(lang);
    const answer = showRewards(person, lang);
    // The headers of a newly begun visit have to go out with the page. They come last and win over
    // the page's own.
    return { ...answer, headers: { ...answer.headers, ...begun?.headers } };
  }

  return {
    name: 'rewards',
    routes: [{ method: 'GET', path: '/rewards/dashboard', operation: 'page', answer: dashboard }],
  };
}

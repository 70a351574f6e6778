/*
 * Runs the login as an exchange of forms: GET shows the first page, and each POST names a step
 * that yields another page or ends the login. The login request is read anew on every call, and
 * between pages the verification id in the form ties a code to its person. Every successful path
 * meets in succeed, which remembers the session before it issues a grant or a token; people who
 * come through a code or a registration pass admit first.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { type Answer, type Request, readForm, redirect, refuse } from '../http/messages';
import type { Route } from '../http/routes';
import { createCustomer } from '../state/createCustomer';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';
import { findPerson } from '../state/people';
import { checkCode, sendCode } from '../state/verification';
import { endVisits } from '../state/visits';
import {
  hashPassword,
  isEmail,
  isPassword,
  isPasswordLongEnough,
  readPhoneNumber,
} from './credentials';
import { type Problem, loginPages } from './loginPages';
import { type LoginRequest, readLoginRequest } from './loginRequest';
import { findSession, remember, sessionCookie } from './sessions';

const SUCCESS = 200;
const CANCELLED = 5001;

/** The steps of a login, each from the form that the page before it sent. */
function loginSteps(
  operator: Operator,
  request: Request,
  login: LoginRequest,
  form = new URLSearchParams(),
) {
  const pages = loginPages(login);
  // Passwords are read straight from the form instead, since trimming would change them.
  const get = (name: string) => form.get(name)?.trim() ?? '';

  // A typed address wins over the one in the login request; || also falls back when the field was
  // left blank.
  const start = (problem?: Problem): Answer => {
    const people = operator.customers.flatMap((customer) => customer.people);
    return pages.start(people, get('email') || login.email, problem);
  };
  const startAgain = (text: Problem['text']) => start({ field: 'email', text });

  const succeed = (person: Person): Answer => {
    const session = remember(operator, request, person);
    const headers = sessionCookie(operator, session);
    // With a return address the token stays out of the URL: the app gets a grant bound to its
    // challenge and exchanges it at /identity/token.
    if (login.returnTo) {
      const { address, challenge } = login.returnTo;
      const grant = operator.grants.issue({ session, challenge });
      return redirect(`${address}?code=${SUCCESS}&grant=${grant}`, headers);
    }
    const accessToken = operator.tokens.identity.issue({ person });
    const answer = pages.result({ code: SUCCESS, accessToken });
    return { ...answer, headers: { ...answer.headers, ...headers } };
  };

  const askForCode = (person: Person, problem?: Problem) =>
    pages.code({ ...sendCode(operator, person), person }, problem);

  /** Someone who has just registered becomes a customer with their first login. */
  const admit = (person: Person): Answer => {
    // Compared as objects, not by email: if two registrations with one address both wait for a
    // code, the first to finish becomes the customer and the second is told that the address is
    // used.
    const known = findPerson(operator.customers, person.email);
    if (known && known !== person) return startAgain('usedEmail');
    if (!known) operator.customers.push(createCustomer([person]));
    return succeed(person);
  };

  const readCode = (): Answer => {
    const id = get('verification');
    const password = form.get('password') ?? '';
    const isReset = login.flow === 'resetpassword';
    // A function because it runs twice: a failed checkCode can end the verification, so the
    // earlier result may be out of date.
    const findSent = () => {
      const sent = operator.tokens.verification.find(id);
      return sent && { id, ...sent };
    };

    const sent = findSent();
    // Has to come before checkCode: a right code is used up there, and a password that is too
    // short would then cost the person a new code.
    if (sent && isReset && !isPasswordLongEnough(password)) {
      return pages.code(sent, { field: 'password', text: 'shortPassword' });
    }
    const person = checkCode(operator, id, get('code'));
    if (!person) {
      // While the verification exists the same page comes back for another try; once it is gone,
      // as after five wrong codes, the login starts over.
      const stillSent = findSent();
      return stillSent
        ? pages.code(stillSent, { field: 'code', text: 'wrongCode' })
        : startAgain('codeGone');
    }
    if (isReset) {
      person.passwordHash = hashPassword(password);
    } else if (person.passwordHash && !isPassword(password, person.passwordHash)) {
      // The right code is already spent, so the next try at the password needs a new one.
      return askForCode(person, { field: 'password', text: 'wrongPassword' });
    }
    return admit(person);
  };

  const readRegistration = (): Answer => {
    // register_skip_2fa drops the phone field and the code together: the person is admitted at
    // once.
    const needsPhone = login.flow !== 'register_skip_2fa';
    const phoneNumber = needsPhone ? readPhoneNumber(get('phoneNumber')) : undefined;
    const email = get('email');
    const givenName = get('givenName');
    const familyName = get('familyName');
    // Only the first failed check is shown, so the order follows the fields on the page: with no
    // given name and a bad email, the page complains about the name.
    const checks: [boolean, Problem][] = [
      [givenName !== '', { field: 'givenName', text: 'missingName' }],
      [familyName !== '', { field: 'familyName', text: 'missingName' }],
      [isEmail(email), { field: 'email', text: 'invalidEmail' }],
      [!findPerson(operator.customers, email), { field: 'email', text: 'usedEmail' }],
      [!needsPhone || !!phoneNumber, { field: 'phoneNumber', text: 'invalidPhone' }],
    ];
    const problem = checks.find(([passed]) => !passed)?.[1];
    if (problem) return pages.registration(form, problem);

    const about = { cs: 'Založil si účet tady', en: 'Created the account here' };
    // Not a customer yet: when a phone is needed, this object waits with the sent code until
    // readCode passes it to admit.
    const person = { email, givenName, familyName, phoneNumber, about, holds: [] };
    return needsPhone ? askForCode(person) : admit(person);
  };

  const steps: Record<string, () => Answer> = {
    start: () => start(),
    register: () => pages.registration(form),
    cancel: () =>
      login.returnTo
        ? redirect(`${login.returnTo.address}?code=${CANCELLED}`)
        : pages.result({ code: CANCELLED }),
    choose: () => {
      const person = findPerson(operator.customers, get('email'));
      return person ? succeed(person) : startAgain('unknownEmail');
    },
    email: () => {
      const person = findPerson(operator.customers, get('email'));
      if (person) return askForCode(person);
      return startAgain(isEmail(get('email').trim()) ? 'unknownEmail' : 'invalidEmail');
    },
    code: readCode,
    registration: readRegistration,
    // The form names nobody; the person comes from the session, and without a session that has
    // biometrics on the login starts from the beginning.
    biometrics: () => {
      const state = findSession(operator, request)?.state;
      return state?.biometrics ? succeed(state.person) : start();
    },
  };

  return {
    first: (): Answer => {
      // Whoever is asked to log in is not known to be the one whose pages were open here.
      endVisits(operator, request);
      // Biometrics come before the flow, so a remembered login that uses them gets its
      // confirmation page even when the flow is a registration.
      const state = findSession(operator, request)?.state;
      if (login.askBiometrics && state?.biometrics) return pages.biometrics(state.person);
      return login.flow.startsWith('register') ? pages.registration(form) : start();
    },
    next: (): Answer => {
      // hasOwn keeps names inherited from Object.prototype, such as 'constructor', from passing as
      // steps.
      const step = Object.hasOwn(steps, get('step')) ? steps[get('step')] : undefined;
      if (!step) throw refuse(400, 'unknownStep', 'There is no such step.');
      return step();
    },
  };
}

export const loginRoutes = (operator: Operator, build: BuildConfiguration): Route[] => [
  {
    method: 'GET',
    path: '/identity/login',
    operation: 'login',
    answer: (request) => loginSteps(operator, request, readLoginRequest(request, build)).first(),
  },
  {
    method: 'POST',
    path: '/identity/login',
    operation: 'login',
    answer: (request) =>
      loginSteps(operator, request, readLoginRequest(request, build), readForm(request)).next(),
  },
];

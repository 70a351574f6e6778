/*
 * Puts together the routes by which the app obtains and ends logins, after those of the login and
 * self-care pages. A finished login becomes a remembered session, and the handlers here turn that
 * session into access tokens or share codes. The session is looked up from the request each time
 * and its state object is shared, so a biometrics change made by one call governs the next.
 * Refusals are thrown, not returned.
 */
import { createHash } from 'node:crypto';

import type { BuildConfiguration } from '../../buildConfiguration';
import { type Request, json, readJson, refuse } from '../http/messages';
import type { Service } from '../http/routes';
import type { Operator } from '../state/operator';
import { loginRoutes } from './login';
import { isLoginClient } from './loginRequest';
import { selfCareRoutes } from './selfCare';
import { findSession, forget, logOut, sessionCookie } from './sessions';

/**
 * Must give the same text as the app's own challenge: SHA-256 in base64url, which has no padding.
 * String keeps a missing verifier from making update throw.
 */
const challengeOf = (verifier: unknown) =>
  createHash('sha256').update(String(verifier)).digest('base64url');

/** The identity service; README.md says how the app speaks with it. */
export function identity(operator: Operator, build: BuildConfiguration): Service {
  const requireSession = (request: Request) => {
    const session = findSession(operator, request);
    if (!session) throw refuse(401, 'loginNeeded', 'No login is remembered on this device.');
    return session;
  };
  const consumers = [
    build.kridsdkClientIdSelfcare,
    build.kridsdkClientIdWSC,
    build.kridsdkClientIdPIMO,
    build.kridsdkClientIdTarvoNumber,
    build.kridsdkClientIdRewards,
  ];

  return {
    name: 'identity',
    routes: [
      ...loginRoutes(operator, build),
      ...selfCareRoutes(operator, build),
      {
        method: 'POST',
        path: '/identity/token',
        operation: 'token',
        answer: (request) => {
          const { grant, verifier } = readJson(request);
          // The grant is taken before the verifier is compared, so a wrong verifier costs the
          // grant as well and the app has to start a new login.
          const found = operator.grants.take(String(grant));
          const login = operator.tokens.session.find(found?.session);
          // The session behind a grant may have ended since the grant was issued, hence the
          // separate check of login.
          if (!found || !login || found.challenge !== challengeOf(verifier)) {
            throw refuse(400, 'invalidGrant', 'The grant is unknown, used up or expired.');
          }
          const accessToken = operator.tokens.identity.issue({ person: login.person });
          return json({ accessToken }, 200, sessionCookie(operator, found.session));
        },
      },
      {
        method: 'POST',
        path: '/identity/session',
        operation: 'session',
        answer: (request) => {
          const { clientId, biometrics } = readJson(request);
          if (!isLoginClient(build, clientId)) {
            throw refuse(400, 'unknownClient', 'This client may not log anybody in.');
          }
          const { state } = requireSession(request);
          // Only a caller that sends 'ask' is held back: with biometrics on, 'ask' gives 401,
          // while a call without it still gets a token.
          if (biometrics === 'ask' && state.biometrics) {
            throw refuse(401, 'biometricsNeeded', 'This login waits for a biometric check.');
          }
          return json({ accessToken: operator.tokens.identity.issue({ person: state.person }) });
        },
      },
      {
        method: 'DELETE',
        path: '/identity/session',
        operation: 'logout',
        answer: (request) => {
          // Having no session is no error here: the answer is still 200, just without the headers
          // from logOut.
          const session = findSession(operator, request);
          return json({}, 200, session && logOut(operator, session));
        },
      },
      {
        method: 'POST',
        path: '/identity/shareCode',
        operation: 'shareCode',
        answer: (request) => {
          const { clientId } = readJson(request);
          const { person } = requireSession(request).state;
          if (typeof clientId !== 'string' || !consumers.includes(clientId)) {
            throw refuse(400, 'unknownClient', 'This client takes no share codes.');
          }
          return json({ shareCode: operator.tokens.shareCode.issue({ person, clientId }) });
        },
      },
      {
        method: 'GET',
        path: '/identity/biometrics',
        operation: 'biometrics',
        answer: (request) =>
          json({ enabled: findSession(operator, request)?.state.biometrics ?? false }),
      },
      {
        method: 'PUT',
        path: '/identity/biometrics',
        operation: 'enableBiometrics',
        answer: (request) => {
          // Written straight into the session's state, which later lookups read, so nothing has to
          // be saved back.
          requireSession(request).state.biometrics = true;
          return json({ enabled: true });
        },
      },
      {
        method: 'DELETE',
        path: '/identity/biometrics',
        operation: 'disableBiometrics',
        // requireSession runs first and throws 401 without a login; what forget returns goes out
        // as the answer's headers.
        answer: (request) =>
          json({ enabled: false }, 200, forget(operator, requireSession(request))),
      },
    ],
  };
}

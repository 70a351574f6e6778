/*
 * Starts an operator for a test and wraps its HTTP interface in helpers that act as the app and
 * its customer do. The helpers build on one another: logInToAsk needs logIn, which posts the login
 * page and then exchanges the identity token at the gateway, and pay needs the ask function that
 * logInToAsk returns. They share the address of the one started operator and reach it through
 * call. Whoever starts an operator here gets close with it and has to stop it.
 */
import { randomUUID } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { buildConfiguration } from '../buildConfiguration';
import { startOperator } from './startOperator';

export const build = buildConfiguration({});

/**
 * The first header is a getter, so spreading this object runs it once and copies the result. A
 * spread made for one request gets a new id, while a stored copy keeps its old one.
 */
export const gatewayHeaders = {
  /** Another one for each call. */
  get 'kr-trace-transaction-id'() {
    return randomUUID();
  },
  'kr-country-code': 'CZ',
  'kr-source': 'customerAgent',
  'kr-operator': 'selfCare',
};

export const form = (fields: Record<string, string>) => new URLSearchParams(fields);

/**
 * The given headers come last, so a test can replace even the content type.
 */
export const jsonRequest = (method: string, value: unknown, headers = {}) => ({
  method,
  headers: { 'Content-Type': 'application/json', ...headers },
  body: JSON.stringify(value),
});

export type Payment = { id: string; href: string };
type Ask = (query: string, variables?: object) => Promise<any>;

/** A started operator, and the calls that most tests begin with. */
export async function startForTest() {
  // A folder of its own for each start keeps tests that run side by side from sharing files.
  const dist = mkdtempSync(path.join(tmpdir(), 'operator-'));
  const { url, close } = await startOperator({ port: 0, dist });
  // Redirects are not followed, since pay has to read the Location header of the answer itself. A
  // test can still override this through init.
  const call = (address: string, init?: RequestInit) =>
    fetch(url + address, { redirect: 'manual', ...init });

  /** Sends a form of the login page; `query` is what the app asked for. */
  const loginPage = async (fields: Record<string, string>, query = {}, cookie = '') => {
    // Whatever the test puts in query replaces the default client and language.
    const asked = form({ client_id: build.kridsdkClientIdProducer, lang: 'en', ...query });
    const response = await call(`/identity/login?${asked}`, {
      method: 'POST',
      headers: { Cookie: cookie },
      body: form(fields),
    });
    const text = await response.text();
    // The match ends at the first closing brace followed by a comma, and a dot does not match a
    // line break. The message must therefore be a flat object on one line; without one, message
    // stays undefined.
    const message = /postMessage\((\{.*?\}),/.exec(text)?.[1];
    // The cookie is cut down to its name and value, ready to be sent back: "a=1; Path=/" becomes
    // "a=1".
    return {
      response,
      text,
      /** What a frame tells the page around it. */
      message: message && (JSON.parse(message) as { code: number; accessToken?: string }),
      cookie: response.headers.get('set-cookie')?.split(';')[0] ?? '',
    };
  };

  // Both changes and headers are spread last, so a test can spoil a single field or header and
  // leave the rest valid.
  const exchange = (identityToken: string, changes: Record<string, string> = {}, headers = {}) =>
    call('/gateway/oauth2/tokenExchange', {
      method: 'POST',
      headers: {
        ...gatewayHeaders,
        Authorization: `Basic ${build.orvixToken}`,
        kr_ext_bp_id: build.partnerId,
        ...headers,
      },
      body: form({
        grant_type: 'urn:ietf:params:oauth:grant-type:token-exchange',
        subject_token: identityToken,
        subject_token_type: 'urn:korimo:params:oauth:token-type:korimo_id',
        subject_token_iss: 'identity.example.com',
        ...changes,
      }),
    });

  /** Logs in at the identity service and the gateway. */
  const logIn = async (email: string) => {
    const { message, cookie } = await loginPage({ step: 'choose', email });
    // A refused login gives an empty token here. The exchange is still sent, and its answer is
    // returned as login for the test to look at.
    const identityToken = (message && message.accessToken) || '';
    const login = await (await exchange(identityToken)).json();
    const headers = { ...gatewayHeaders, Authorization: `Bearer ${login.access_token}` };
    return { cookie, identityToken, login, headers };
  };

  /** Logs in and gives what asks the data services; a refusal is thrown with its first message. */
  const logInToAsk = async (email: string) => {
    const { headers } = await logIn(email);
    const ask: Ask = async (query, variables = {}) => {
      // The headers from logIn hold the transaction id copied at login. Spreading gatewayHeaders
      // again after them puts a new id on this request and leaves Authorization as it was.
      const response = await call(
        '/gateway/cz/graphql',
        jsonRequest('POST', { query, variables }, { ...headers, ...gatewayHeaders }),
      );
      const { data, errors } = await response.json();
      if (errors) throw new Error(errors[0].message);
      return data;
    };
    return ask;
  };

  /** Pays on the payment page as a customer does, and settles with what it sends back. */
  const pay = async (ask: Ask, { id, href }: Payment, result = 'pay', changes = {}) => {
    // Just the path of href is used, so the request goes to this operator whatever host the link
    // names.
    const response = await call(new URL(href).pathname, { method: 'POST', body: form({ result }) });
    // The second argument lets a relative Location be parsed. If the header is missing, the result
    // has no parameters, and the status and signature are undefined.
    const answer = new URL(response.headers.get('location') ?? '', url).searchParams;
    const { paymentStatus, signature }: Record<string, string> = {
      ...Object.fromEntries(answer),
      ...changes,
    };
    // Values from changes have already replaced those of the payment page, so a test can settle
    // with a false status or signature.
    const { settlePayment } = await ask(
      `mutation($id: String, $status: String, $signature: String) {
        settlePayment(paymentVBO: {
          id: [{ schemeID: "paymentId", value: $id }]
          parts: { characteristic: [{ characteristicsValue: [
            { characteristicName: "pgwPaymentStatus", value: $status }
            { characteristicName: "pgwSignature", value: $signature }
          ] }] }
        }) { status }
      }`,
      { id, status: paymentStatus, signature },
    );
    return settlePayment.status as string;
  };

  /** Lets time pass for all that is under way. */
  const skip = (seconds: number) => call('/operator/skip', jsonRequest('POST', { seconds }));

  return { url, dist, close, call, loginPage, exchange, logIn, logInToAsk, pay, skip };
}

export type TestOperator = Awaited<ReturnType<typeof startForTest>>;

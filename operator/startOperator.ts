/*
 * Runs all services behind one HTTP server. A request is matched to a route, its body read and its
 * caller identified; then the route answers, unless a fault set for that call alters, delays or
 * drops the answer. Addresses outside the services are served as files from `dist`. The services
 * that keep state share one operator object, so what one changes the others see. Errors thrown on
 * the way become responses in a single place, the handler in `startOperator`.
 */
import { type IncomingMessage, type ServerResponse, createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { buildConfiguration } from '../buildConfiguration';
import { addressRegister } from './addresses/addressRegister';
import { assistant } from './assistant/assistant';
import { controls } from './controls';
import { profileServer } from './esim/profileServer';
import { flagService } from './flags/flagService';
import { gateway } from './gateway/gateway';
import { readCredential } from './gateway/requestHeaders';
import { type Answer, Refusal, type Request, json, readCookie, refuse } from './http/messages';
import { type Service, findRoute } from './http/routes';
import { serveFile } from './http/staticFiles';
import { identity } from './identity/identity';
import { paymentPage } from './payments/paymentPage';
import { takeFault, type Call, type FaultAnswer } from './state/faults';
import { withHoles } from './state/holes';
import { type Operator, createOperator } from './state/operator';
import { videoService } from './video/videoService';
import { pictures } from './web/pictures';
import { rewardsPlatform, secondGateway } from './web/rewards';
import { website } from './web/website';

const HOST = '127.0.0.1';
const LARGEST_BODY = 1024 * 1024;

/**
 * Exactly 1,048,576 bytes still pass; one more ends in a 413, which closes the connection because
 * the rest of the body stays unread. Text is decoded only once the chunks are joined, since a
 * character of several bytes may be split between two.
 */
async function readBody(message: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of message as AsyncIterable<Buffer>) {
    size += chunk.length;
    if (size > LARGEST_BODY) {
      throw new Refusal(413, { reason: 'bodyTooLarge' }, { Connection: 'close' });
    }
    chunks.push(chunk);
  }
  return Buffer.concat(chunks).toString('utf8');
}

function send(response: ServerResponse, { status, headers, body }: Answer): void {
  // The length is counted in bytes, not characters: "č" takes two. A HEAD request gets the same
  // headers without the body.
  response.writeHead(status, { ...headers, 'Content-Length': Buffer.byteLength(body) });
  response.end(response.req.method === 'HEAD' ? undefined : body);
}

/** Whose call this is, by any of the credentials that a person's call can carry. */
function callerOf({ tokens }: Operator, request: Request): string | undefined {
  const subject = new URLSearchParams(request.body).get('subject_token');
  // The first credential that finds a record wins. A record without a person leaves the call
  // without a customer.
  const found =
    tokens.access.find(readCredential(request, 'Bearer')) ??
    tokens.identity.find(subject) ??
    tokens.session.find(readCookie(request, 'identity'));
  return found?.person?.email;
}

const holesOf = ({ customers }: Operator, { customer, operation }: Call) =>
  customers.find(({ people }) => people.some(({ email }) => email === customer))?.holes?.[
    operation
  ];

/**
 * Undefined means that the fault leaves the body and status alone. A GraphQL error goes before a
 * given body, and a status by itself gets a stock body. A string is sent as it stands, so a fault
 * can deliver broken JSON, which `json` would have quoted.
 */
function faultyAnswer({ status, body, graphqlError }: FaultAnswer): Answer | undefined {
  if (graphqlError !== undefined) {
    return json({ data: null, errors: [{ message: graphqlError }] }, status);
  }
  if (body === undefined && status === undefined) return undefined;
  const answer = json(body ?? { reason: 'faultOnRequest' }, status);
  return typeof body === 'string' ? { ...answer, body } : answer;
}

async function answer(
  operator: Operator,
  services: Service[],
  dist: string,
  message: IncomingMessage,
  response: ServerResponse,
): Promise<void> {
  const { method = 'GET', headers } = message;
  const path = message.url?.split('?')[0] ?? '/';
  // Browsers set this header themselves; a call that comes without it passes.
  if (method !== 'GET' && headers['sec-fetch-site'] === 'cross-site') {
    throw refuse(403, 'crossSite', 'Another site may not do this.');
  }

  const match = findRoute(services, method, path);
  if (!match) {
    // The first part of the path decides: /payment/nothing is a wrong service address, while
    // /nothing is looked up as a file.
    const isService = services.some(({ name }) => path.split('/')[1] === name);
    if (isService) throw refuse(404, 'unknownAddress', 'No service answers at this address.');
    if (method !== 'GET' && method !== 'HEAD') throw refuse(405, 'wrongMethod', 'This is a file.');
    return serveFile(dist, path, message, response);
  }
  if ('allowed' in match) {
    const { allowed } = match;
    throw new Refusal(405, { reason: 'wrongMethod' }, { Allow: allowed.join(', ') });
  }

  const request: Request = {
    method,
    url: new URL(message.url ?? '/', `http://${headers.host ?? HOST}`),
    headers,
    body: await readBody(message),
    params: match.params,
  };
  const { service, route } = match;
  const call = {
    service: service.name,
    operation: typeof route.operation === 'string' ? route.operation : route.operation(request),
    customer: callerOf(operator, request),
  };
  const fault = service.name === 'operator' ? undefined : takeFault(operator.faults, call);
  // With `afterActing` the route does its work although the caller may hear of a failure. Its
  // answer is kept and reused below, so that the route does not act twice.
  const given = fault?.afterActing ? await route.answer(request) : undefined;
  if (fault?.delay) await wait(fault.delay);
  if (fault?.refuse) {
    // A browser sends a call again by itself when it has heard nothing at all.
    if (given)
      response.writeHead(200, { 'Content-Length': 2 }).write('{', () => response.destroy());
    else response.destroy();
    return;
  }
  // The route runs here only if the fault supplied no answer and it has not acted already.
  const whole = (fault && faultyAnswer(fault)) ?? given ?? (await route.answer(request));
  // Holes set by a fault replace those that the customer has for this operation.
  const holes = fault?.holes ?? holesOf(operator, call);
  send(response, holes ? { ...whole, body: withHoles(String(whole.body), holes) } : whole);
}

/** Starts all services on loopback; `dist` is the folder of the built app. */
export async function startOperator({ port, dist }: { port: number; dist: string }) {
  const operator = createOperator();
  const build = buildConfiguration(process.env);
  const services = [
    gateway(operator, build),
    identity(operator, build),
    flagService(operator, build),
    paymentPage(operator, build),
    profileServer(operator, build),
    addressRegister(),
    videoService(),
    assistant(operator, build),
    pictures(),
    website(operator, build),
    secondGateway(build),
    rewardsPlatform(operator, build),
    controls(operator),
  ];

  const server = createServer((message, response) => {
    answer(operator, services, dist, message, response).catch((error: unknown) => {
      // Once headers are out the status can no longer change, so cutting the connection is the
      // only way left to signal the failure.
      if (response.headersSent) {
        response.destroy();
      } else if (error instanceof Refusal) {
        send(response, json(error.content, error.status, error.headers));
      } else {
        console.error(error);
        send(response, json({ reason: 'operatorFault' }, 500));
      }
    });
  });
  // The error listener goes on before `listen`, so a port in use rejects this promise instead of
  // crashing the process.
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, process.env.OPERATOR_HOST || HOST, resolve);
  });

  // The port is read from the server because a requested port of 0 is replaced by a free one.
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    people: operator.customers.flatMap((customer) => customer.people),
    // `close` first stops new connections; then the open ones are cut, as they could otherwise
    // keep it from finishing.
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

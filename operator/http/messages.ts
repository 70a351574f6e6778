import type { IncomingHttpHeaders, OutgoingHttpHeaders } from 'node:http';

export type Request = {
  method: string;
  url: URL;
  headers: IncomingHttpHeaders;
  body: string;
  /** The parts of the path that the route names with a colon. */
  params: Record<string, string>;
};

export type Answer = { status: number; headers: OutgoingHttpHeaders; body: string | Buffer };

/** Thrown anywhere while a request is answered, it becomes the answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly content: Record<string, unknown>,
    readonly headers: OutgoingHttpHeaders = {},
  ) {
    super(`Refused with status ${status}`);
  }
}

/** The error form that the gateway's REST services share. */
export const refuse = (status: number, reason: string, message: string) =>
  new Refusal(status, { code: String(status), reason, message });

const answer = (type: string) => {
  return (body: string, status = 200, headers: OutgoingHttpHeaders = {}): Answer => ({
    status,
    headers: { 'Content-Type': type, 'Cache-Control': 'no-store', ...headers },
    body,
  });
};

export const html = answer('text/html; charset=utf-8');
export const text = answer('text/plain; charset=utf-8');
const jsonText = answer('application/json; charset=utf-8');

export const json = (value: unknown, status?: number, headers?: OutgoingHttpHeaders) =>
  jsonText(JSON.stringify(value), status, headers);

export const redirect = (location: string, headers: OutgoingHttpHeaders = {}) =>
  text('', 303, { Location: location, ...headers });

const hasContentType = (request: Request, type: string) =>
  request.headers['content-type']?.split(';')[0]?.trim().toLowerCase() === type;

export function readForm(request: Request): URLSearchParams {
  if (!hasContentType(request, 'application/x-www-form-urlencoded')) {
    throw refuse(415, 'unsupportedMediaType', 'The body must be a form.');
  }
  return new URLSearchParams(request.body);
}

/** The body as a JSON object; `type` is for bodies with a content type of their own. */
export function readJson(request: Request, type = 'application/json'): Record<string, unknown> {
  if (!request.body) return {};
  if (!hasContentType(request, type)) {
    throw refuse(415, 'unsupportedMediaType', `The body must be ${type}.`);
  }
  try {
    const value: unknown = JSON.parse(request.body);
    if (typeof value === 'object' && value !== null) return value as Record<string, unknown>;
  } catch {
    // Falls through to the refusal.
  }
  throw refuse(400, 'invalidBody', 'The body is not a JSON object.');
}

export function readCookie(request: Request, name: string): string | undefined {
  const pairs = (request.headers.cookie ?? '').split(';').map((pair) => pair.trim());
  return pairs.find((pair) => pair.startsWith(`${name}=`))?.slice(name.length + 1);
}

/*
 * Serves feature flags to Unleash clients and offers a page for switching them by hand. Both sides
 * use the same map on the operator, so a switch shows in the next answer to a client. The client
 * routes call authorize first, which throws when the token is not known.
 */
import { createHash } from 'node:crypto';

import type { BuildConfiguration } from '../../buildConfiguration';
import { json, readForm, redirect, refuse, text } from '../http/messages';
import type { Request } from '../http/messages';
import type { Service } from '../http/routes';
import { escapeHtml, page } from '../http/page';
import type { Operator } from '../state/operator';

/**
 * Each form carries the opposite of the flag's present state in its hidden field, so pressing the
 * button switches it.
 */
const flagPage = (operator: Operator) =>
  page({
    title: 'Feature flags',
    lang: 'en',
    content: [...operator.flags]
      .map(
        ([name, enabled]) => `
          <form method="post" class="row">
            <code>${escapeHtml(name)}</code>
            <input type="hidden" name="name" value="${escapeHtml(name)}">
            <input type="hidden" name="enabled" value="${!enabled}">
            <button class="${enabled ? '' : 'secondary'}"
              aria-label="Switch ${escapeHtml(name)} ${enabled ? 'off' : 'on'}">
              ${enabled ? 'on' : 'off'}
            </button>
          </form>`,
      )
      .join(''),
  });

export function flagService(operator: Operator, build: BuildConfiguration): Service {
  // Splitting an empty list yields one empty string, and a request without the header is also read
  // as an empty string. Filtering the empty entries keeps the two from matching.
  const tokens = [build.unleashToken, ...build.unleashTokens.split(',')].filter(Boolean);
  const authorize = (request: Request) => {
    if (!tokens.includes(request.headers.authorization ?? '')) {
      throw refuse(401, 'invalidToken', 'This token opens no flag environment.');
    }
  };

  return {
    name: 'flags',
    routes: [
      {
        method: 'GET',
        path: '/flags/proxy',
        operation: 'toggles',
        answer: (request) => {
          authorize(request);
          // Only enabled flags are sent; the client takes a flag that is not listed as off.
          const toggles = [...operator.flags]
            .filter(([, enabled]) => enabled)
            .map(([name]) => ({
              name,
              enabled: true,
              variant: { name: 'disabled', enabled: false },
              impressionData: false,
            }));
          const body = JSON.stringify({ toggles });
          // The tag is a hash of the list itself, so it changes exactly when the list does.
          // Setting an existing key keeps its place in the map, so switching a flag on and off
          // again brings back the earlier tag.
          const etag = `"${createHash('sha256').update(body).digest('base64url')}"`;
          const headers = { ETag: etag, 'Cache-Control': 'no-cache' };
          return request.headers['if-none-match'] === etag
            ? text('', 304, headers)
            : json({ toggles }, 200, headers);
        },
      },
      {
        method: 'POST',
        path: '/flags/proxy/client/metrics',
        operation: 'metrics',
        // Metrics are accepted and dropped; nothing is stored.
        answer: (request) => {
          authorize(request);
          return text('', 202);
        },
      },
      {
        method: 'GET',
        path: '/flags/admin',
        operation: 'admin',
        answer: () => flagPage(operator),
      },
      {
        method: 'POST',
        path: '/flags/admin',
        operation: 'admin',
        answer: (request) => {
          const form = readForm(request);
          const name = form.get('name') ?? '';
          // Map.set would add an unknown name as a new flag, so it is refused first.
          if (!operator.flags.has(name)) throw refuse(404, 'unknownFlag', 'There is no such flag.');
          operator.flags.set(name, form.get('enabled') === 'true');
          return redirect('/flags/admin');
        },
      },
    ],
  };
}

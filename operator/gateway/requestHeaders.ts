import { type Request, refuse } from '../http/messages';

const UUID = /^[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}$/i;

/** The headers that every call through the gateway must carry; the gateway turns others away. */
export function checkGatewayHeaders({ headers }: Request): void {
  const missing = [
    UUID.test(String(headers['kr-trace-transaction-id'])) || 'kr-trace-transaction-id',
    headers['kr-country-code'] === 'CZ' || 'kr-country-code',
    headers['kr-source'] === 'customerAgent' || 'kr-source',
    headers['kr-operator'] === 'selfCare' || 'kr-operator',
  ].filter((name) => name !== true);
  if (missing.length > 0) {
    throw refuse(400, 'invalidHeaders', `Missing or wrong headers: ${missing.join(', ')}`);
  }
}

/** The credential of the given scheme; the name of the scheme counts in any letter case. */
export function readCredential({ headers }: Request, scheme: 'Basic' | 'Bearer') {
  const [given = '', credential] = (headers.authorization ?? '').split(' ');
  return given.toLowerCase() === scheme.toLowerCase() ? credential : undefined;
}

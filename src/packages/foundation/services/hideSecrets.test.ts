/*
 * Checks that secrets are blanked in records, JSON texts, addresses and errors, and that their
 * neighbours stay readable.
 */
import { hideSecrets } from './hideSecrets';

// Some cases guard against hiding too much: 'E117' is a code but lacks the 14 digits, an id of 14
// digits is not a code, and a sentence that merely mentions a token stays whole. The doubly
// encoded text shows that backslashes before the quotes do not stop the search.
it.each([
  [
    { access_token: 'abc', token_type: 'bearer' },
    { access_token: '***', token_type: 'bearer' },
  ],
  [{ headers: [{ Authorization: 'Basic YWJjOmRlZg==' }] }, { headers: [{ Authorization: '***' }] }],
  ['{"password": "a b", "name": "Jan"}', '{"password": "***", "name": "Jan"}'],
  [
    JSON.stringify({ body: '{"refresh_token":"abc"}' }),
    '{"body":"{\\"refresh_token\\":\\"***\\"}"}',
  ],
  ['tarvo://open?code=AB12&lang=en', 'tarvo://open?code=***&lang=en'],
  ['sent with Bearer eyJhbGciOi.abc', 'sent with Bearer ***'],
  ['password=a%20b&name=Jan', 'password=***&name=Jan'],
  [
    { name: 'portoutCode', value: '604' },
    { name: 'portoutCode', value: '***' },
  ],
  [
    '[{"id":"604","type":"portoutCode"},{"id":"7"}]',
    '[{"id":"***","type":"portoutCode"},{"id":"7"}]',
  ],
  [
    JSON.stringify(JSON.stringify({ body: '{"puk1":"12345678"}' })),
    JSON.stringify(JSON.stringify({ body: '{"puk1":"***"}' })),
  ],
  [
    [{ code: '12345678901234' }, { name: 'portInCode', value: '1' }, { code: 'E117', pin: 1234 }],
    [{ code: '***' }, { name: 'portInCode', value: '***' }, { code: 'E117', pin: '***' }],
  ],
  ['{"code":"12345678901234","id":"12345678901234"}', '{"code":"***","id":"12345678901234"}'],
  ['Token validity checked', 'Token validity checked'],
])('hides what is secret in %j', (value, safe) => {
  expect(hideSecrets(value)).toEqual(safe);
});

it('copes with a record that contains itself', () => {
  const record: Record<string, unknown> = { otp: '1234' };
  record.self = record;
  const safe = hideSecrets(record) as typeof record;
  expect(safe.otp).toBe('***');
  // The copy must point to itself, not to the original, which still holds the otp. It is
  // registered before its fields are walked, which also ends the recursion.
  expect(safe.self).toBe(safe);
});

it('keeps of an error only what it says', () => {
  const request = { data: { otp: '1234' } };
  const error = Object.assign(new TypeError('GET /me?token=abc failed'), { request });
  // The array shows that errors are also treated when they lie inside another value.
  const [safe] = hideSecrets([error]) as Error[];
  expect(String(safe)).toBe('TypeError: GET /me?token=*** failed');
  expect(safe?.stack).toContain('hideSecrets.test');
  // The attached request is dropped whole, not searched for secrets.
  expect(safe).not.toHaveProperty('request');
});

/*
 * Starts one operator for the whole file, fills its folder with a page, a hashed script and a
 * Brotli copy of it, and checks what comes back over HTTP. Ordinary calls go through the
 * operator's own helper, while getRaw sends paths that must reach the server unchanged. No test
 * writes to the folder, so they can share one setup.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import path from 'node:path';
import { brotliCompressSync } from 'node:zlib';

import { type TestOperator, startForTest } from '../testing';

const script = '/_expo/index-0123456789abcdef0123456789abcdef.js';
let operator: TestOperator;
beforeAll(async () => {
  operator = await startForTest();
  const write = (name: string, content: string | Buffer) =>
    writeFileSync(path.join(operator.dist, name), content);
  // writeFileSync creates no folders, so _expo has to exist before the script and its packed copy
  // are written.
  mkdirSync(path.join(operator.dist, '_expo'));
  write('index.html', '<p>app</p>');
  write(script, 'run()');
  write(`${script}.br`, brotliCompressSync('run()'));
  writeFileSync(`${operator.dist}-secret.txt`, 'secret');
});
afterAll(() => operator.close());

/** Sends the path as it stands; `fetch` would tidy it first. */
const getRaw = (rawPath: string) =>
  new Promise<{ status?: number; body: string }>((resolve, reject) => {
    const { hostname, port } = new URL(operator.url);
    request({ hostname, port, path: rawPath }, (response) => {
      let body = '';
      response.on('data', (chunk) => (body += chunk));
      response.on('end', () => resolve({ status: response.statusCode, body }));
    })
      .on('error', reject)
      .end();
  });

test.each([
  ['a screen of the app', '/settings/language', 200, '<p>app</p>'],
  ['a missing file', '/missing.js', 404, 'Not found'],
])('%s', async (_, address, status, body) => {
  const response = await operator.call(address);
  expect([response.status, await response.text()]).toEqual([status, body]);
  expect(response.headers.get('cache-control')).not.toContain('immutable');
});

test('a hashed file is cached for long and sent packed to those who can read it', async () => {
  const packed = await operator.call(script, { headers: { 'Accept-Encoding': 'br, gzip' } });
  expect(packed.headers.get('content-encoding')).toBe('br');
  expect(packed.headers.get('content-type')).toContain('text/javascript');
  expect(packed.headers.get('cache-control')).toContain('immutable');
  expect(await packed.text()).toBe('run()');
  // getRaw sends no Accept-Encoding header, so the same address now gives the plain file although
  // a packed copy lies beside it.
  expect(await getRaw(script)).toEqual({ status: 200, body: 'run()' });
});

test.each(['/../', '/..%2f', '/%2e%2e/', '/_expo/..%2f..%2f', '//../', '/..%5c', '/%00/../'])(
  'no path leads out of the folder: %s',
  async (way) => {
    // The secret lies beside the folder and its name begins with the folder's own, so a bare
    // prefix check would let it pass; resolveInside also compares the separator that follows.
    const { status, body } = await getRaw(`${way}${path.basename(operator.dist)}-secret.txt`);
    expect(status).toBe(404);
    expect(body).not.toContain('secret');
  },
);

test('a body that is too large is refused', async () => {
  // 1,048,577 bytes, one more than 1 MiB, because each x takes one byte.
  const body = 'x'.repeat(1024 * 1024 + 1);
  const response = await operator.call('/flags/admin', { method: 'POST', body });
  expect(response.status).toBe(413);
});

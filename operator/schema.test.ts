/*
 * Runs the type generator in check mode as a separate process; any error output or non-zero exit
 * fails the test.
 */
import { spawnSync } from 'node:child_process';
import path from 'node:path';

test('the app has the types of this schema and of its own documents', () => {
  const script = path.join(__dirname, '..', 'scripts', 'graphqlTypes.mjs');
  const { status, stderr } = spawnSync(process.execPath, [script, '--check'], { encoding: 'utf8' });
  expect(stderr).toBe('');
  expect(status).toBe(0);
}, 60_000);

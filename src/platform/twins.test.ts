/*
 * Looks for modules under src that exist both plain and as `.web`, and fails with the type rows
 * that types/twins.ts still lacks for them.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';

const src = join(__dirname, '..');

it('holds every module and its twin for the browser to one type', () => {
  const rows = readFileSync(join(src, '../types/twins.ts'), 'utf8');
  // A `.web` file without a plain twin needs no row.
  const missing = readdirSync(src, { recursive: true, encoding: 'utf8' })
    .flatMap((file) => /^(.*)\.web\.tsx?$/.exec(file.replaceAll(sep, '/'))?.[1] ?? [])
    .filter((name) => ['ts', 'tsx'].some((ending) => existsSync(join(src, `${name}.${ending}`))))
    .map((name) => `  Holds<Alike<typeof import('@/${name}'), typeof import('@/${name}.web')>>,`)
    .filter((row) => !rows.includes(`\n${row}`));
  // These rows belong into types/twins.ts.
  expect(missing).toEqual([]);
});

import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

/** The gateway's whole schema: the one source of the app's types and of the resolvers here. */
export const readSchema = () =>
  readdirSync(__dirname)
    .filter((name) => name.endsWith('.graphql'))
    .sort()
    .map((name) => readFileSync(path.join(__dirname, name), 'utf8'))
    .join('\n');

/*
 * Builds the operator's schema from its files and checks that each enum served there is exported
 * by the enumerations module with the same members in the same order.
 */
import { readdirSync, readFileSync } from 'node:fs';

import { buildSchema, isEnumType } from 'graphql';

import * as enumerations from './enumerations';

/** Their members are written in documents only. */
const withoutConstant = ['PaymentJSPatchOperationType'];

test('the operator means the same by its enumerations as the app', () => {
  const files = readdirSync('operator/schema').filter((name) => name.endsWith('.graphql'));
  const schema = buildSchema(
    files.map((name) => readFileSync(`operator/schema/${name}`, 'utf8')).join(''),
  );
  // Names starting with two underscores belong to GraphQL's own introspection.
  const served = Object.values(schema.getTypeMap())
    .filter(isEnumType)
    .filter(({ name }) => !name.startsWith('__') && !withoutConstant.includes(name))
    .map((type) => [type.name, type.getValues().map(({ name }) => name)]);
  const known = Object.entries(enumerations).map(([name, members]) => [name, Object.keys(members)]);
  // The next check ignores surplus exports, so this count catches them.
  expect(known).toHaveLength(74);
  expect(known).toEqual(expect.arrayContaining(served));
});

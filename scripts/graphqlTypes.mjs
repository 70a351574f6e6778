/*
 * Generates the TypeScript types of the GraphQL schema and of the operations found in the source
 * folders. findTexts collects the tagged texts from the syntax trees, fill joins those that use
 * one another, and nameAfterConstant turns each result into a parsed document. All documents are
 * validated together and compared with the schema's fields before print runs the code generators.
 * The result is written to the target folder, or only compared with it under --check.
 */
import { existsSync, mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { fileURLToPath } from 'node:url';

import * as operationTypes from '@graphql-codegen/typescript-operations';
import * as schemaTypes from '@graphql-codegen/typescript';
import {
  buildSchema,
  isObjectType,
  parse,
  TypeInfo,
  validate,
  visit,
  visitWithTypeInfo,
} from 'graphql';
import { format, resolveConfig } from 'prettier';
import { require } from 'tsx/cjs/api';
import ts from 'typescript';

import { root, stop } from './lib/project.mjs';

/**
 * A TypeScript module cannot be imported here directly, so tsx compiles it while loading; the
 * second argument is what the relative path starts from.
 */
const { readSchema } = require('../operator/schema/readSchema.ts', import.meta.url);

const folders = ['src/graphql', 'src/features'];
const target = join(root, 'src', 'graphql', 'generated');

const shared = {
  namingConvention: 'keep',
  scalars: {
    ID: { input: 'string | number', output: 'string' },
    TMF644CharacteristicValue: 'boolean | string',
  },
  skipTypename: true,
};

/**
 * GET_BILL_DETAIL becomes GetBillDetail. Everything is lowered first, so capitals inside a word
 * are lost: billDetail would become Billdetail.
 */
const pascalCase = (constant) =>
  constant.toLowerCase().replace(/(?:^|_)(\w)/g, (_, letter) => letter.toUpperCase());

function* sources(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (entry.isDirectory()) yield* sources(path);
    else if (/(?<!\.test)\.tsx?$/.test(entry.name)) yield path;
  }
}

/** The `gql` texts of a file: the constant of each, and its parts, of which every other is a name. */
function findTexts(path) {
  const text = readFileSync(path, 'utf8');
  // Spares files without any GraphQL the cost of being parsed.
  if (!text.includes('gql')) return [];
  const found = [];
  const visit = (node) => {
    if (ts.isTaggedTemplateExpression(node) && node.tag.getText() === 'gql') {
      const { template, parent } = node;
      if (!ts.isVariableDeclaration(parent)) {
        throw new Error(`${relative(root, path)}: a GraphQL text needs a constant of its own.`);
      }
      // Texts stand at even indexes and names at odd ones, which fill relies on: a text with X
      // between "a" and "b" gives a, X, b. Without a placeholder there is just one part.
      const parts = ts.isNoSubstitutionTemplateLiteral(template)
        ? [template.text]
        : [
            template.head.text,
            ...template.templateSpans.flatMap(({ expression, literal }) => [
              expression.getText(),
              literal.text,
            ]),
          ];
      found.push({ path, constant: parent.name.getText(), parts });
    }
    ts.forEachChild(node, visit);
  };
  // The last argument sets the parent links of the nodes; without them node.parent, read above,
  // would be undefined.
  visit(ts.createSourceFile(path, text, ts.ScriptTarget.Latest, true));
  return found;
}

const isFragment = ({ parts }) => /^\s*fragment\b/.test(parts[0]);
/**
 * Other texts, such as bare lists of fields, get no document of their own and matter only where
 * fill puts them in.
 */
const isDocument = (text) => isFragment(text) || /^\s*(query|mutation)\b/.test(text.parts[0]);

/** Puts in what a text takes from others. A fragment is left out, being a document of its own. */
function fill({ path, parts }, texts) {
  return parts
    .map((part, index) => {
      if (index % 2 === 0) return part;
      // Names are looked up among the texts of all files, not through imports, so a constant that
      // is used inside another text must be unique across the folders.
      const [inner, ...others] = texts.filter(({ constant }) => constant === part);
      if (!inner || others.length > 0) {
        throw new Error(`${relative(root, path)}: ${part} must be the name of one GraphQL text.`);
      }
      return isFragment(inner) ? '' : fill(inner, texts);
    })
    .join('');
}

/** Operations of the gateway share names, so their types are named after the constants instead. */
function nameAfterConstant({ path, constant }, text) {
  // An operation in GET_BILL is renamed GetBill, whatever its text calls it. Fragments keep their
  // names, since spreads refer to them.
  const parsed = parse(text, { noLocation: true });
  const definitions = parsed.definitions.map((definition) =>
    definition.kind === 'OperationDefinition'
      ? { ...definition, name: { kind: 'Name', value: pascalCase(constant) } }
      : definition,
  );
  return { location: relative(root, path), document: { ...parsed, definitions } };
}

/**
 * The fields of the schema that no operation asks for. A screen could read them, since its types
 * have them, and would never show anything.
 */
function findUnasked(schema, operations) {
  const asked = new Set();
  const place = new TypeInfo(schema);
  // The void matters: visit() takes a returned value as a replacement for the node, and add()
  // returns the set.
  const note = ({ name }) => void asked.add(`${place.getParentType()}.${name.value}`);
  visit(operations, visitWithTypeInfo(place, { Field: note }));
  // Only types with at least one requested field are examined. If Bill.amount is asked for and
  // Bill.dueDate is not, the latter is reported, while a type that no operation reaches stays
  // silent.
  const owners = new Set([...asked].map((field) => field.split('.')[0]));
  return Object.values(schema.getTypeMap())
    .filter((type) => isObjectType(type) && owners.has(type.name))
    .flatMap((type) => Object.keys(type.getFields()).map((field) => `${type.name}.${field}`))
    .filter((field) => !asked.has(field));
}

async function print(name, plugin, schema, documents, config) {
  const outputFile = join(target, name);
  const options = { ...shared, ...config };
  const { prepend, content } = await plugin(schema, documents, options, { outputFile });
  const heading = '// Written by "npm run types" from the schema of the operator.';
  // Formatted with the settings that apply to the target path, because the comparison at the end
  // is made character by character.
  return format([heading, ...prepend, content].join('\n\n'), {
    ...(await resolveConfig(outputFile)),
    filepath: outputFile,
  });
}

/** The text of each generated file. */
async function generateTypes() {
  const schema = buildSchema(readSchema());
  // The paths of each folder are sorted, so the output does not depend on the order in which the
  // file system lists them.
  const texts = folders
    .map((folder) => join(root, folder))
    .filter(existsSync)
    .flatMap((folder) => [...sources(folder)].sort())
    .flatMap(findTexts);
  const documents = texts
    .filter(isDocument)
    .map((text) => nameAfterConstant(text, fill(text, texts)));

  // Fragments are documents of their own, so an operation is valid only when checked together with
  // them. This also reveals two constants that lead to the same operation name.
  const whole = {
    kind: 'Document',
    definitions: documents.flatMap(({ document }) => document.definitions),
  };
  const errors = validate(schema, whole);
  if (errors.length) throw new Error(errors.map(({ message }) => message).join('\n'));

  const unasked = findUnasked(schema, whole);
  if (unasked.length) throw new Error(`No operation asks for ${unasked.join(', ')}.`);

  return {
    'schema.ts': await print('schema.ts', schemaTypes.plugin, schema, [], {
      maybeValue: 'T | null | undefined',
      enumsAsTypes: true,
      skipTypename: false,
    }),
    'operations.ts': await print('operations.ts', operationTypes.plugin, schema, documents, {
      omitOperationSuffix: true,
      importSchemaTypesFrom: join(target, 'schema.ts'),
    }),
  };
}

// Generates only when started as a script, not when imported.
if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const isCheck = process.argv.includes('--check');
  for (const [name, text] of Object.entries(await generateTypes())) {
    const path = join(target, name);
    // A file that is already right is left untouched. With --check, the first one that differs or
    // is absent ends the script before anything is written.
    if (existsSync(path) && readFileSync(path, 'utf8') === text) continue;
    if (isCheck) stop(`${relative(root, path)} is out of date. Run: npm run types`);
    mkdirSync(target, { recursive: true });
    writeFileSync(path, text);
  }
}

import {
  buildClientSchema,
  getIntrospectionQuery,
  isNonNullType,
  parse,
  TypeInfo,
  visit,
  visitWithTypeInfo,
  type GraphQLSchema,
  type IntrospectionQuery,
} from 'graphql';

import { postQuery } from '@/graphql/client/postQuery';
import { serializer } from '@/graphql/client/serializer';

/**
 * A hole is named by its call and the path of its field, such as "GetProducts data.products.name".
 * In a list it is made in every member, and a path that ends in "[]" puts a null among the members.
 */
type Hole = string;

interface Answer {
  call: string;
  status: number;
  text: string;
  /** Of a GraphQL answer: the names of the fields that the schema promises. */
  promised?: Set<string>;
}

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

function punch(value: unknown, [name = '', ...rest]: string[]) {
  if (Array.isArray(value)) {
    if (name === '[]') value.unshift(null);
    else value.forEach((member) => punch(member, [name, ...rest]));
  } else if (isObject(value) && name in value) {
    if (rest.length > 0) punch(value[name], rest);
    else value[name] = null;
  }
}

/** Calls `found` with the owner and the path of each field that has a value. */
function eachField(
  value: unknown,
  found: (owner: object, path: string[]) => void,
  path: string[] = [],
) {
  if (Array.isArray(value)) {
    found(value, [...path, '[]']);
    value.forEach((member) => eachField(member, found, path));
  } else if (isObject(value)) {
    for (const [name, inner] of Object.entries(value)) {
      if (inner === null) continue;
      found(value, [...path, name]);
      eachField(inner, found, [...path, name]);
    }
  }
}

function findPromisedFields(schema: GraphQLSchema, query: string) {
  const types = new TypeInfo(schema);
  const names = new Set<string>();
  const visitor = visitWithTypeInfo(types, {
    Field({ alias, name }) {
      if (isNonNullType(types.getType())) names.add((alias ?? name).value);
    },
  });
  visit(parse(query), visitor);
  return names;
}

/**
 * Stands between the app and the running operator, whom it asks each thing once. From then on it
 * answers from memory, with the hole that is wanted.
 */
export async function createHoleyGateway() {
  const schema = buildClientSchema(
    await postQuery<IntrospectionQuery, object>(getIntrospectionQuery(), {}),
  );
  const reachOperator = globalThis.fetch;
  const answers = new Map<string, Answer>();
  const byText = new Map<string, Answer>();
  let holes = new Set<Hole>();
  let wanted: Hole | undefined;
  let remembers = false;

  async function ask(request: Request, body: string): Promise<Answer> {
    const response = await reachOperator(request);
    const answer = { status: response.status, text: await response.text() };
    const { pathname } = new URL(request.url);
    if (!pathname.endsWith('/graphql')) {
      return {
        ...answer,
        call: pathname
          .replace(/\/\d+$/, '')
          .split('/')
          .at(-1)!,
      };
    }
    const { query, operationName } = JSON.parse(body);
    return { ...answer, call: operationName, promised: findPromisedFields(schema, query) };
  }

  globalThis.fetch = async (input, init) => {
    if (!remembers) return reachOperator(input, init);
    const request = new Request(input, init);
    const body = await request.clone().text();
    const key = `${request.url} ${body}`;
    if (!answers.has(key)) answers.set(key, await ask(request, body));
    const answer = answers.get(key)!;
    const value: unknown = JSON.parse(answer.text || 'null');
    const [call, path = ''] = wanted?.split(' ') ?? [];
    if (call === answer.call) punch(value, path.split('.'));
    if (answer.promised) byText.set(answer.text, answer);
    // A REST answer has no schema, so anything in it may be missing.
    else eachField(value, (_, path) => holes.add(`${answer.call} ${path.join('.')}`));
    return Response.json(value, { status: answer.status });
  };

  // What nobody reads can be missing without harm, and that is most of what a query asks for.
  const read = serializer.parse;
  jest.spyOn(serializer, 'parse').mockImplementation((text) => {
    const value = read(text);
    const { call, promised } = byText.get(text) ?? {};
    if (wanted || !promised) return value;
    eachField(value, (owner, path) => {
      const name = path.at(-1)!;
      if (name === '[]' || path.length < 3 || promised.has(name)) return;
      const inner = (owner as Record<string, unknown>)[name];
      Object.defineProperty(owner, name, {
        get: () => (holes.add(`${call} ${path.join('.')}`), inner),
      });
    });
    return value;
  });

  return {
    /** For another customer, whose calls all reach the operator until holes are looked for. */
    forget() {
      answers.clear();
      wanted = undefined;
      remembers = false;
    },
    /** Shows something with whole answers, and gives the holes that could make a difference to it. */
    async findHoles(show: () => Promise<unknown>) {
      holes = new Set();
      remembers = true;
      await show();
      return [...holes];
    },
    answerWith(hole?: Hole) {
      wanted = hole;
    },
  };
}

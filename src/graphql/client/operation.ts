declare const types: unique symbol;

/** The text of an operation, whose type knows its variables and its answer. */
export type Operation<Data, Variables> = string & {
  readonly [types]?: (variables: Variables) => Data;
};

/** Marks a text as GraphQL. Its types are made by `npm run types`, named after the constant. */
export const gql = <Data = unknown, Variables = unknown>(
  texts: TemplateStringsArray,
  ...fragments: string[]
) => String.raw({ raw: texts }, ...fragments) as Operation<Data, Variables>;

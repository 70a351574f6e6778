declare const types: unique symbol;

/** The text of an operation, whose type knows its variables and its answer. */
export type Operation<Data, Variables> = string & {
  readonly [types]?: (variables: Variables) => Data;
};

/**
 * Marks a text as GraphQL: an operation, a fragment, or a part that several operations share. The
 * types of an operation are made by `npm run types`, named after the constant.
 */
export const gql = <Data = unknown, Variables = unknown>(
  texts: TemplateStringsArray,
  ...parts: string[]
) => String.raw({ raw: texts }, ...parts) as Operation<Data, Variables>;

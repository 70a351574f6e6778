/** The JSON codec of the GraphQL client. */
export const serializer = {
  parse(text: string): unknown {
    try {
      return JSON.parse(text);
    } catch {
      throw new Error('Problem with parsing');
    }
  },
  stringify: (value: unknown) => JSON.stringify(value),
};

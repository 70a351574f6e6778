/** GraphQL puts a null into a list for each member that could not be resolved. It says nothing. */
const withoutGaps = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter((member) => member !== null) : value;

/** The JSON codec of the GraphQL client. */
export const serializer = {
  parse(text: string): unknown {
    try {
      return JSON.parse(text, withoutGaps);
    } catch {
      throw new Error('Problem with parsing');
    }
  },
  stringify: (value: unknown) => JSON.stringify(value),
};

export type Parameters = Record<string, string | undefined>;

/** Leaves out parameters without a value. */
export const toQuery = (parameters: Parameters) =>
  Object.entries(parameters)
    .flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []))
    .join('&');

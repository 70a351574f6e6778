// What the service sends is read through these, so that no form of it can break the screen.

export const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What stands at a dotted path. */
export const valueAt = (value: unknown, path: string) =>
  path.split('.').reduce((inner, name) => (isObject(inner) ? inner[name] : undefined), value);

export function textAt(value: unknown, path: string) {
  const found = valueAt(value, path);
  return typeof found === 'string' ? found : '';
}

export function listAt(value: unknown, path: string): unknown[] {
  const found = valueAt(value, path);
  return Array.isArray(found) ? found : [];
}

export const isPimoMessage = (data: unknown): data is object =>
  isObject(data) && 'from' in data && 'gtp' in data;

export const isPimoConversation = (data: unknown): data is object | object[] =>
  Array.isArray(data)
    ? ['from', 'gtp'].every((name) => data.some((record) => valueAt(record, name)))
    : isPimoMessage(data);

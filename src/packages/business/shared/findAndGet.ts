/** What lies at a dotted path of the first element whose field has that value. */
export function findAndGet<Item extends object, Found>(
  list: readonly Item[] | null | undefined,
  field: keyof Item,
  value: unknown,
  path: string,
  fallback: Found,
): Found {
  const element: unknown = list?.find((item) => item[field] === value);
  const found = path
    .split('.')
    .reduce((at, step) => (at as Record<string, unknown> | undefined)?.[step], element);
  return (found ?? fallback) as Found;
}

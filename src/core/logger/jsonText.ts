/** The JSON text of a value; an error has nothing to show in it, an absent value no text at all. */
export function jsonText(value: unknown): string {
  if (value instanceof Error) {
    return '{}';
  }
  try {
    return JSON.stringify(value) ?? '';
  } catch {
    return String(value);
  }
}

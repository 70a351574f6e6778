import { keyValueStorage } from '@/platform/keyValueStorage';

/** Reads what is stored under a key: a value written as JSON, or else the text itself. */
export async function getAsyncStorageItem<Value>(key: string, fallback: Value): Promise<Value> {
  const text = await keyValueStorage.getItem(key);
  if (text === null) return fallback;
  try {
    return JSON.parse(text) ?? fallback;
  } catch {
    return text as Value;
  }
}

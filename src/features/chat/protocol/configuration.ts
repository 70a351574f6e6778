import { isObject, textAt } from './reading';
import { toAssistantRecord, type MessageItem } from './records';

type Configuration = Record<string, unknown>;

export const expandToObject = (key: string, value: unknown) =>
  key.split('.').reduceRight((inner, name) => ({ [name]: inner }), value);

function merge(earlier: unknown, later: unknown): unknown {
  if (!isObject(earlier) || !isObject(later)) return later;
  const merged = Object.entries(later).map(([name, value]) => [name, merge(earlier[name], value)]);
  return { ...earlier, ...Object.fromEntries(merged) };
}

/** The service names its settings by dotted paths; of two that meet, the later one wins. */
export const transformRecordToConfiguration = (record: Record<string, unknown>) =>
  Object.entries(record)
    .map(([key, value]) => expandToObject(key, value))
    .reduce(merge, {}) as Configuration;

/** What the assistant says in place of a conversation while it is out of service. */
export function resolveOutageText(configuration: Configuration) {
  try {
    const items: unknown = JSON.parse(textAt(configuration, 'texts.outage.app'));
    return Array.isArray(items) ? toAssistantRecord(items as MessageItem[], {}) : undefined;
  } catch {
    return undefined;
  }
}

/** Puts in the configuration's addresses, which a text names as {{name}}. */
export const pimoUrlParser = (text: string, urls: unknown) =>
  text.replace(/\{\{([\w.-]+)\}\}/g, (whole, name: string) => textAt(urls, name) || whole);

import type { TagData } from '@/platform/tagManager';

/** Names that the tag manager's reports have fixed. */
const ExceptionKeys: Record<string, string | undefined> = { appID: 's.contextData.a.AppID' };

const word = /[A-Z]+(?![a-z])|[A-Z]?[a-z]+|\d+/g;
const capitals = /^[A-Z]+$/;

const toSnakeCase = (key: string) => (key.match(word) ?? []).join('_').toLowerCase();

const rename = (key: string) => ExceptionKeys[key] ?? (capitals.test(key) ? key : toSnakeCase(key));

/** The same data under the names that the tag manager knows. */
export const renameTealiumProperties = (data: TagData): TagData =>
  Object.fromEntries(Object.entries(data).map(([key, value]) => [rename(key), value]));

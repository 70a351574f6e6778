/*
 * Keeps user names and passwords as text in the secure storage, under one key for the app's
 * services and another for servers. The setters go through save and the getters through read,
 * which must agree on the format: the password is JSON inside the JSON of its entry. That lets
 * read open the entry even when the password inside it is plain text.
 */
import { secureStorage } from '@/platform/secureStorage';

interface KeychainEntry<Password = unknown> {
  username: string;
  password: Password;
}

interface KeychainOptions {
  /** Which of the app's passwords it is. */
  service?: string;
}

const PASSWORD = 'password';
const SERVER_PASSWORD = 'serverPassword';
const DEFAULT_SERVICE = 'app';

const save = (key: string, service: string, username: string, value: unknown) =>
  secureStorage.setItem(
    key,
    JSON.stringify({ username, password: JSON.stringify(value) }),
    service,
  );

/** A password that is no JSON comes as it was stored, without the additions. */
async function read(
  key: string,
  service: string,
  additions?: object,
): Promise<KeychainEntry | undefined> {
  const text = await secureStorage.getItem(key, service);
  if (!text) return undefined;
  // Stands outside the try: an entry that is itself broken rejects, and only an unreadable
  // password falls back.
  const entry: KeychainEntry<string> = JSON.parse(text);
  try {
    // The parsed password comes last, to replace the text that the entry brings along.
    return { ...entry, ...additions, password: JSON.parse(entry.password) };
  } catch {
    return entry;
  }
}

export const setPassword = (
  username: string,
  value: unknown,
  { service = DEFAULT_SERVICE }: KeychainOptions = {},
) => save(PASSWORD, service, username, value);

export const getPassword = ({ service = DEFAULT_SERVICE }: KeychainOptions = {}) =>
  read(PASSWORD, service);

export const resetPassword = ({ service = DEFAULT_SERVICE }: KeychainOptions = {}) =>
  secureStorage.removeItem(PASSWORD, service);

/** The scheme and the host of an address, or what stands before its first slash. */
export const serverOf = (url = '') =>
  url
    .split('/')
    .slice(0, url.startsWith('http') ? 3 : 1)
    .join('/');

export const setServerPassword = (server: string, username: string, value: unknown) =>
  save(SERVER_PASSWORD, server, username, value);

/**
 * The server is also the storage's service, so each server has one entry and a new one replaces
 * it.
 */
export const getServerPassword = (server: string) => read(SERVER_PASSWORD, server, { server });

/**
 * Looks only for stored text and does not parse it.
 */
export const hasServerPassword = async (server: string) =>
  Boolean(await secureStorage.getItem(SERVER_PASSWORD, server));

export const resetServerPassword = (server: string) =>
  secureStorage.removeItem(SERVER_PASSWORD, server);

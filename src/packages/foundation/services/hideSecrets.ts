const secretName =
  '[\\w-]*(?:password|secret|token|api-?key)|(?:proxy-)?authorization|(?:set-)?cookie|shared?_?code|otp|p[iu][nk]\\d?|u?chv\\d|kr_ext_bp_id|stkn|activation_?code|matching_?id|signature|auth_?code';
const secretKey = new RegExp(`^(?:${secretName})$`, 'i');
// Who logs may have put asterisks in place of a secret already; those stay.
const secretInJson = new RegExp(
  `(\\\\?"(?:${secretName})\\\\?"\\s*:\\s*\\\\?")(?!\\*+["\\\\])[^"\\\\]*`,
  'gi',
);
const secretInUrl = new RegExp(
  `((?:^|[?&])(?:${secretName}|code)=)(?!\\*+(?:[&#\\s"]|$))[^&#\\s"]*`,
  'gi',
);
const credentials = /\b(Bearer|Basic)\s+[\w.~+/=-]{8,}/g;

const hidden = '***';

const hideInText = (text: string) =>
  text
    .replace(secretInJson, `$1${hidden}`)
    .replace(secretInUrl, `$1${hidden}`)
    .replace(credentials, `$1 ${hidden}`);

const isPlain = (value: object) =>
  Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;

/** An error keeps what it says, and loses what it carries along, such as the request that failed. */
const hideInError = ({ name, message, stack = '' }: Error) =>
  Object.assign(new Error(hideInText(String(message))), { name, stack: hideInText(stack) });

function hideInside(value: unknown, copies: Map<object, object>): unknown {
  if (typeof value === 'string') {
    return hideInText(value);
  }
  if (value instanceof Error) {
    return hideInError(value);
  }
  if (typeof value !== 'object' || value === null || !isPlain(value)) {
    return value;
  }
  const known = copies.get(value);
  if (known) {
    return known;
  }
  const copy: Record<string, unknown> | unknown[] = Array.isArray(value) ? [] : {};
  copies.set(value, copy);
  return Object.assign(
    copy,
    Object.fromEntries(
      Object.entries(value).map(([key, inner]) => [
        key,
        typeof inner === 'string' && secretKey.test(key) ? hidden : hideInside(inner, copies),
      ]),
    ),
  );
}

/** The same value with passwords, tokens and codes blanked out, in records as well as in texts. */
export const hideSecrets = (value: unknown) => hideInside(value, new Map());

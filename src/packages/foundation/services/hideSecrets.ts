const secretName =
  '[\\w-]*(?:password|secret|token|api-?key)|(?:proxy-)?authorization|(?:set-)?cookie|(?:krid)?shared?_?code|otp|p[iu][nk]\\d?|u?chv\\d|kr_ext_bp_id|stkn|activation_?code|matching_?id|signature|auth_?code';
const secretKey = new RegExp(`^(?:${secretName})$`, 'i');
// Who logs may have put asterisks in place of a secret already; those stay.
const secretInJson = new RegExp(
  `("(?:${secretName})\\\\*"\\s*:\\s*\\\\*")(?!\\*+["\\\\])[^"\\\\]*`,
  'gi',
);
const secretInUrl = new RegExp(
  `((?:^|[?&])(?:${secretName}|code)=)(?!\\*+(?:[&#\\s"]|$))[^&#\\s"]*`,
  'gi',
);
const credentials = /\b(Bearer|Basic)\s+[\w.~+/=-]{8,}/g;

const hidden = '***';

// The code that takes a number to another operator has no field of its own: it is the id or the
// value of a record that names it, or a "code" that its 14 digits tell from all others.
const portingName = /^port(?:out|In)Code$/;
const portingNameInText = /port(?:out|In)Code/;
const carrierKey = /^(?:id|value)$/;
const carrierInJson = /(\\*"(?:id|value)\\*"\s*:\s*\\*")[^"\\]*/g;
const portingCode = /^\d{14}$/;
const portingCodeInJson = /("code\\*"\s*:\s*\\*")\d{14}\b/g;

const hideCarriers = (text: string) =>
  portingNameInText.test(text)
    ? text.replace(/\{[^{}]*\}/g, (record) =>
        portingNameInText.test(record) ? record.replace(carrierInJson, `$1${hidden}`) : record,
      )
    : text;

const hideInText = (text: string) =>
  hideCarriers(text)
    .replace(portingCodeInJson, `$1${hidden}`)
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
  const { name } = value as { name?: unknown };
  const namesSecret =
    (typeof name === 'string' && secretKey.test(name)) ||
    Object.values(value).some((inner) => typeof inner === 'string' && portingName.test(inner));
  const isSecret = (key: string, inner: unknown) =>
    (typeof inner === 'number' || (typeof inner === 'string' && !/^\*+$/.test(inner))) &&
    (secretKey.test(key) ||
      (namesSecret && carrierKey.test(key)) ||
      (key === 'code' && portingCode.test(String(inner))));
  return Object.assign(
    copy,
    Object.fromEntries(
      Object.entries(value).map(([key, inner]) => [
        key,
        isSecret(key, inner) ? hidden : hideInside(inner, copies),
      ]),
    ),
  );
}

/** The same value with passwords, tokens and codes blanked out, in records as well as in texts. */
export const hideSecrets = (value: unknown) => hideInside(value, new Map());

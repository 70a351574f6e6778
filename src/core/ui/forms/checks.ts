import { isScriptInjection } from '@/core/language/text';

type FormValues = Record<string, unknown>;

/**
 * Judges a value of a form and gives the message key of what is wrong with it. A field's rules are
 * a list of checks: the first that finds something speaks, and a screen adds its own to a copy.
 */
export type Check = (value: unknown, form: FormValues) => string | undefined;

/** Only `required` minds that a value is missing. */
const text =
  (accepts: (text: string) => boolean, message: string): Check =>
  (value) =>
    value === undefined || value === null || accepts(String(value)) ? undefined : message;

const number = (accepts: (number: number) => boolean, message: string) =>
  text((typed) => typed === '' || accepts(Number(typed.replace(/\s/g, ''))), message);

export const required =
  (message: string): Check =>
  (value) =>
    value === undefined || value === null || value === '' ? message : undefined;

export const minLength = (length: number, message: string) =>
  text((typed) => typed.length >= length, message);

export const maxLength = (length: number, message: string) =>
  text((typed) => typed.length <= length, message);

export const matches = (pattern: RegExp, message: string) =>
  text((typed) => pattern.test(typed), message);

export const preventHTMLandScript = (message = 'form_error_general') =>
  text((typed) => !isScriptInjection(typed), message);

export const sameAs =
  (field: string, message: string): Check =>
  (value, form) =>
    value === form[field] ? undefined : message;

export const atMost = (limit: number, message: string) =>
  number((amount) => amount <= limit, message);

export const moreThan = (limit: number, message: string) =>
  number((amount) => amount > limit, message);

export function firstError(checks: Check[], value: unknown, form: FormValues = {}) {
  for (const check of checks) {
    const message = check(value, form);
    if (message) return message;
  }
  return undefined;
}

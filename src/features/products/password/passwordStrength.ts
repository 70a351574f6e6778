/*
 * Rates a password by its length and by how many kinds of characters it holds. A scale is a list
 * of levels, and passwordStrength returns the last level whose two minimums are both met, together
 * with the kinds it found.
 */
import { Colors } from '@/core/theme';

interface StrengthLevel {
  score: number;
  /** How many kinds of characters it takes. */
  minDiversity: number;
  minLength: number;
  color: string;
  label: string;
}

/** Weakest first; every password reaches the first. */
export type StrengthLevels = [StrengthLevel, ...StrengthLevel[]];

const level = (
  ...[score, minDiversity, minLength, color, label]: [number, number, number, string, string]
): StrengthLevel => ({ score, minDiversity, minLength, color, label });

/**
 * Levels must rise, because the last one reached wins. "abcde" has one kind and five characters
 * and stops at 2; "abcde1" has two kinds and six characters and gets 3.
 */
export const defaultResetOptions: StrengthLevels = [
  level(0, 0, 0, Colors.grey6, 'reset_password_modal_very_weak_password'),
  level(2, 1, 5, Colors.critical, 'reset_password_modal_weak_password'),
  level(3, 2, 6, Colors.yellow, 'reset_password_modal_moderate_password'),
  level(5, 3, 9, Colors.positive, 'reset_password_modal_strong_password'),
];

/**
 * The top level takes all four kinds, so a password without a symbol stays at 3 however long it
 * is.
 */
export const defaultOptions: StrengthLevels = [
  level(0, 0, 0, Colors.grey6, 'preferences_change_password_strength'),
  level(1, 2, 6, Colors.critical, 'signup_weak_password'),
  level(3, 3, 8, Colors.yellow, 'signup_medium_password'),
  level(5, 4, 10, Colors.positive, 'signup_strong_password'),
];

/** The punctuation of ASCII, as it stands in a class of characters. */
export const ALLOWED_SYMBOLS = '!-/:-@\\[-`{-~';

/**
 * None of these carries the g flag, which would make test remember its position between calls.
 * Only ASCII counts: a letter such as č adds to the length but to no kind.
 */
const defaultRules = { lowercase: /[a-z]/, uppercase: /[A-Z]/, number: /[0-9]/ };

export function passwordStrength(
  password: string,
  levels = defaultOptions,
  symbols = ALLOWED_SYMBOLS,
) {
  // The symbols are pasted into a character class, so a caller's own set has to escape a closing
  // bracket or a backslash. An empty set drops the symbol kind altogether.
  const rules = { ...defaultRules, ...(symbols && { symbol: new RegExp(`[${symbols}]`) }) };
  const contains = Object.entries(rules).flatMap(([name, rule]) =>
    rule.test(password) ? [name] : [],
  );
  const reached = levels.filter(
    ({ minDiversity, minLength }) =>
      contains.length >= minDiversity && password.length >= minLength,
  );
  // The fallback serves a scale whose first level has minimums that the password misses.
  return { contains, length: password.length, ...(reached.at(-1) ?? levels[0]) };
}

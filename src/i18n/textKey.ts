import type { CS_TRANSLATIONS } from './cs';
import type { EN_TRANSLATIONS } from './en';
import type { packageCatalogues } from './packagesOnly';

type Czech = keyof typeof CS_TRANSLATIONS | keyof typeof packageCatalogues.cs;
type English = keyof typeof EN_TRANSLATIONS | keyof typeof packageCatalogues.en;

/** Keys that have a text in both languages. The names for analytics are English in either. */
type TextKey = (Czech & English) | Extract<English, `analytics_${string}`>;

/**
 * What may stand where a key or a finished text is taken. A literal that is built like a key must be
 * one, and so must each key that a template gives; of a path into nested texts, the first step.
 */
export type KeyOrText<Given> = Given extends TextKey | `${string} ${string}`
  ? Given
  : Given extends `${infer Key}.${string}`
    ? Key extends KeyOrText<Key>
      ? Given
      : never
    : Given extends `${string}_${string}`
      ? // A template with a part that is any text names no key in particular.
        Record<never, true> extends Record<Given, true>
        ? Given
        : never
      : Given;

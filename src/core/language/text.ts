/*
 * Small text helpers; nonBreakableString turns null and undefined into an empty text, while
 * capitalizeFirst hands them back unchanged.
 */
import { EPatterns } from './patterns';

export const nonBreakableString = (text?: string | null) => text?.replace(/ /g, '\u00a0') ?? '';

export const capitalizeFirst = <Text extends string | null | undefined>(text: Text) =>
  (text ? text.charAt(0).toUpperCase() + text.slice(1) : text) as Text;

export const isScriptInjection = (text = '') => EPatterns.HTML_SCRIPT.test(text);

/**
 * Longer values are not cut.
 */
export const padStartWithZeros = (value: string | number, width = 2) =>
  String(value).padStart(width, '0');

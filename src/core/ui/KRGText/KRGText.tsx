/*
 * Turns boolean variant props into a list of styles for KRText. The props are split by name:
 * variants select entries of the themed style table, and the rest are passed on. Later styles win,
 * so the stack runs from the ordinary variants over the caller's `style` and single props such as
 * `color` to the firm variants.
 */
import { useMemo, type ReactNode } from 'react';
import type { TextStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import {
  KRText,
  type CheckedText,
  type KRTextProps,
} from '@/packages/foundation/components/KRText/KRText';
import { getThemedStyle, type ThemedStyle } from './themedStyle';
import { firmVariants, variants, type VariantName } from './variants';

export interface KRGTextProps
  extends Omit<KRTextProps, 'theme'>, Partial<Record<VariantName, boolean>> {
  color?: TextStyle['color'];
  textAlign?: TextStyle['textAlign'];
  lineHeight?: number;
  textTransform?: TextStyle['textTransform'];
}

/**
 * Walks the variant table rather than `chosen`, so a conflict is settled the same way however the
 * caller orders the props: `h3 bold` and `bold h3` both put `bold` last.
 */
const stylesOf = (names: Record<string, keyof ThemedStyle>, chosen: string[], table: ThemedStyle) =>
  Object.entries(names)
    .filter(([variant]) => chosen.includes(variant))
    .map(([, name]) => table[name]);

/** A nought is a text like any other. */
const isGiven = (content: ReactNode) => !!content || content === 0;

const isVariant = (name: string) => name in variants || name in firmVariants;

function AppText({
  style,
  color,
  textAlign,
  lineHeight,
  textTransform,
  i18nKey,
  children,
  ...rest
}: KRGTextProps) {
  const table = getThemedStyle(useTheme());
  const entries = Object.entries(rest);
  // Joined into a string so that the memo below can compare it by value, as `rest` is a new object
  // on each render. With nothing chosen, the split gives one empty name, which matches no variant.
  const chosen = entries
    .filter(([name, isOn]) => isVariant(name) && isOn)
    .map(([name]) => name)
    .join();

  const styles = useMemo(() => {
    const names = chosen.split(',');
    // A missing or empty value adds `false`, which React Native skips, so `color=""` doesn't wipe
    // out the colour of a variant. A `lineHeight` of 0 is dropped in the same way.
    return [
      stylesOf(variants, names, table),
      style,
      !!color && { color },
      !!textAlign && { textAlign },
      !!lineHeight && { lineHeight },
      !!textTransform && { textTransform },
      stylesOf(firmVariants, names, table),
    ];
  }, [chosen, table, style, color, textAlign, lineHeight, textTransform]);

  return (
    <KRText
      {...Object.fromEntries(entries.filter(([name]) => !isVariant(name)))}
      i18nKey={i18nKey}
      style={styles}
    >
      {/* A text without content holds a blank: an empty one would be looked up in the catalogue. */}
      {isGiven(i18nKey) ? undefined : isGiven(children) ? children : ' '}
    </KRText>
  );
}

/** The app's text: its look is chosen by switching on variants, which can be combined. */
export const KRGText: CheckedText<KRGTextProps> = AppText;

/*
 * Makes named text components, each of them a KRGText with some props already set. The caller's
 * props are spread after the preset's and therefore win, so even an explicit `undefined` switches
 * a preset off.
 */
import { Colors } from '@/core/theme';
import type { CheckedText } from '@/packages/foundation/components/KRText/KRText';
import { KRGText, type KRGTextProps } from './KRGText';

const preset = (name: string, presets: KRGTextProps): CheckedText<KRGTextProps> => {
  const Text = (props: KRGTextProps) => <KRGText {...presets} {...props} />;
  // The inner function is called `Text` in every preset, so React's tools and warnings need this
  // name to tell them apart.
  Text.displayName = name;
  return Text;
};

export const H1 = preset('H1', { h1: true });
export const H2 = preset('H2', { h2: true });
export const H3Bold = preset('H3Bold', { h3: true, bold: true });
export const H4 = preset('H4', { h4: true });
export const H5 = preset('H5', { h5: true });
export const H6 = preset('H6', { h6: true });
export const TextRegular = preset('TextRegular', { regular: true });
export const TextDescription = preset('TextDescription', { description: true });
export const TextDescriptionLink = preset('TextDescriptionLink', { description: true, link: true });
export const BiggerText = preset('BiggerText', { biggerText: true });
/**
 * Switches on `medium` and not the `light` variant, so its colour is the theme's `textColorTwo`
 * unless the caller gives another.
 */
export const TextMediumLight = preset('TextMediumLight', { medium: true });
/**
 * As a `color` prop, the preset also beats a colour in the caller's `style`; pass `color` to
 * change it.
 */
export const SuccessText = preset('SuccessText', { color: Colors.digitalGreen });

/*
 * Renders text as a level 2 heading; the caller's props are spread after the role and level and
 * can replace them, and its style is applied last.
 */
import { StyleSheet } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Fonts } from '@/packages/foundation/themes';
import { SIDE } from '../layout';

/** The heading of a section of the home, with its margins. */
export const SectionTitle = ({ style, ...text }: Omit<KRTextProps, 'theme'>) => (
  <KRText role="heading" aria-level={2} {...text} style={[styles.title, style]} />
);

/**
 * The bold font comes first so that the size and line height below win.
 */
const styles = StyleSheet.create({
  title: {
    ...Fonts.type.bold,
    fontSize: 24,
    lineHeight: 32,
    marginHorizontal: SIDE,
    marginBottom: 16,
  },
});

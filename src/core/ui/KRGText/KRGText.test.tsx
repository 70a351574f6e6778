/*
 * Pins the order in which KRGText stacks its styles, and what it shows when the key, the children
 * or both are missing. The table mainly combines props that set the same property, and the
 * flattened style of the rendered text shows which one won.
 */
import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Colors, getThemeColors } from '@/core/theme';
import { renderWithProviders } from '@/testing/render';
import { KRGText, type KRGTextProps } from './KRGText';
import { H3Bold } from './typography';

const { colors } = getThemeColors('light');
const style = () => StyleSheet.flatten(screen.getByText('Hello').props.style);

// `toMatchObject` compares only the properties listed, so a case can also show that the weaker
// side still contributes: with `h1` and a `style` of size 9, the size is 9 while the line height
// of 44 remains from the heading.
it.each<[string, KRGTextProps, object]>([
  [
    'bold over a heading',
    { h3: true, bold: true },
    { fontSize: 22, lineHeight: 31, fontWeight: 'bold' },
  ],
  ['regular over medium', { medium: true, regular: true }, { fontSize: 16, letterSpacing: -0.24 }],
  ['light over link', { link: true, light: true }, { color: colors.textColorLight }],
  ['style over variants', { h1: true, style: { fontSize: 9 } }, { fontSize: 9, lineHeight: 44 }],
  ['color over style', { color: 'red', style: { color: 'blue' } }, { color: 'red' }],
  [
    'no colour given as an empty text',
    { color: '', light: true },
    { color: colors.textColorLight },
  ],
  ['a firm variant over all', { QMA12H3: true, style: { fontSize: 9 } }, { fontSize: 24 }],
  [
    'a firm colour over color',
    { QMA12CardSectionSubtitle: true, color: 'red' },
    { color: colors.dashboardQMA12SectionTitle },
  ],
  ['nothing of a variant that is off', { h1: false, small: true }, { fontSize: 12 }],
])('puts %s', async (_, props, expected) => {
  await renderWithProviders(<KRGText {...props}>Hello</KRGText>);
  expect(style()).toMatchObject(expected);
});

it('shows a key rather than children, and a blank rather than nothing', async () => {
  await renderWithProviders(<KRGText i18nKey="Hello">Other</KRGText>);
  expect(screen.getByText('Hello')).toBeTruthy();
  expect(screen.queryByText('Other')).toBeNull();
  // `0` is falsy but counts as content, so it must not be replaced by the blank.
  await renderWithProviders(<KRGText i18nKey={0} />);
  expect(screen.getByText('0')).toBeTruthy();
  await renderWithProviders(<KRGText testID="empty" />);
  // The default normalizer trims, which would make the blank look like an empty text.
  expect(screen.getByTestId('empty')).toHaveTextContent(' ', { normalizer: String });
});

it('lets a caller switch a preset off', async () => {
  await renderWithProviders(
    <H3Bold bold={false} color={Colors.krRed}>
      Hello
    </H3Bold>,
  );
  // The caller's `bold={false}` replaces the preset's `bold: true`, while `h3` stays on and keeps
  // its size of 22.
  expect(style()).toMatchObject({ fontSize: 22, color: Colors.krRed });
  expect(style().fontWeight).toBeUndefined();
});

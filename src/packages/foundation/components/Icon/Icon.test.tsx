/*
 * Checks the box that Icon lays out for bitmaps, absent pictures and SVG documents, and which of
 * size and style wins.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Icon, type IconProps } from './Icon';

const uri = 'https://example.com/phone.png';
const document = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"></svg>';

// In the second row the style replaces the width but leaves the height to `size`, so 20 by 20
// becomes 40 by 20.
it.each<[string, IconProps, object]>([
  ['25 by 25 by default', { name: { uri } }, { width: 25, height: 25 }],
  [
    'of the given size',
    { name: { uri }, size: 20, style: { width: 40 } },
    { width: 40, height: 20 },
  ],
  ['as an empty box without a picture', { size: 32 }, { width: 32, height: 32 }],
  ['as an empty box without a document', { name: { svg: '' } }, { width: 25, height: 25 }],
])('draws a bitmap %s', async (_, props, size) => {
  render(<Icon {...props} testID="icon" />);
  expect(StyleSheet.flatten(screen.getByTestId('icon').props.style)).toMatchObject(size);
});

it('draws an SVG document whatever the type says', async () => {
  // The type asks for a bitmap on purpose: Icon looks at the source first, so the document must
  // still reach SvgXml unchanged.
  render(<Icon name={Icon.resolveSVGSource(document)} type="image" size={24} testID="icon" />);
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 24, height: 24 });
  expect(screen.UNSAFE_getByType(SvgXml).props.xml).toBe(document);
});

it('gives an SVG document the size of its style before the usual one', () => {
  // The nested array must be flattened too, or the default of 25 would show through as the height.
  const style = [{ width: 104 }, [{ height: 52.5 }]];
  render(<Icon name={Icon.resolveSVGSource(document)} style={style} testID="icon" />);
  expect(screen.getByTestId('icon')).toHaveStyle({ width: 104, height: 52.5 });
});

/*
 * Checks the ground and text colours of a badge under the light and dark themes.
 */
import { screen } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { Colors } from '@/packages/foundation/themes';
import { renderWithProviders } from '@/testing/render';
import { Badge } from './Badge';

// The first row leaves the type out and so covers the neutral default, whose text is dark instead
// of white.
it.each([
  ['light', undefined, Colors.dark_orange, Colors.dark_grey],
  ['dark', 'neutral', Colors.tangerine, Colors.dark_grey],
  ['light', 'critical', Colors.krRed, Colors.white],
] as const)('can be read in the app’s %s theme as %s', (theme, type, backgroundColor, color) => {
  renderWithProviders(<Badge type={type} text="Due" />, { theme });
  expect(screen.getByTestId(testIds.badgeView)).toHaveStyle({ backgroundColor });
  expect(screen.getByText('Due')).toHaveStyle({ color });
});

/*
 * Checks how the app's buttons combine their presets with what a caller passes. Each test renders
 * a button and then calls styles, which flattens the style arrays of the box and the title as they
 * are on the screen at that moment.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Colors } from '@/core/theme';
import { ModalSecondaryButton, PrimaryButton, TextButton } from './Buttons';

const styles = () => ({
  box: StyleSheet.flatten(screen.getByTestId('button').props.style),
  title: StyleSheet.flatten(screen.getByText('Pay').props.style),
});

it("lays a caller's box over its own and replaces its other settings whole", async () => {
  render(<PrimaryButton title="Pay" testID="button" style={{ width: '100%' }} />);
  // Only the preset width of 187 gives way to the caller's; the top margin of 25 still comes from
  // Metrics.section.
  expect(styles()).toMatchObject({
    box: { width: '100%', minHeight: 44, marginTop: 25 },
    title: { fontSize: 18, color: Colors.cardBackground },
  });

  render(
    <ModalSecondaryButton
      title="Pay"
      testID="button"
      type="primary"
      textStyle={{ color: 'green' }}
    />,
  );
  // The caller's textStyle displaced the whole preset, so its font size of 18 is gone and the
  // title shows at 16, while the preset box still stretches.
  expect(styles()).toMatchObject({
    box: { alignSelf: 'stretch', backgroundColor: Colors.krRed },
    title: { fontSize: 16, color: 'green' },
  });
});

it('shows a text button without a box, also when it is disabled', async () => {
  render(<TextButton title="Pay" testID="button" disabled />);
  expect(styles()).toMatchObject({
    box: { backgroundColor: Colors.transparent, borderWidth: 0 },
    title: { color: Colors.greyAF },
  });
});

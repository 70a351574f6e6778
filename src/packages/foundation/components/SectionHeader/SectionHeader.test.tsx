/*
 * Checks that the header's action depends on having something to show, not on its handler, and
 * that an empty subtitle is left out.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { testIds } from '@/packages/foundation/testIds';
import { SectionHeader } from './SectionHeader';

it('offers its action with a text alone, and nothing to press without one', async () => {
  const onRightSectionPress = jest.fn();
  render(<SectionHeader title="Device" subtitle="" onRightSectionPress={onRightSectionPress} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.queryByTestId(testIds.sectionHeaderSubtitleText)).toBeNull();

  // The same handler now comes with a text, which brings up the button and gives it its name.
  screen.rerender(
    <SectionHeader title="Device" rightText="Edit" onRightSectionPress={onRightSectionPress} />,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Edit' }));
  expect(onRightSectionPress).toHaveBeenCalledTimes(1);
});

/*
 * Checks that circle and row act as one control, for a press as well as for a screen reader.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { TouchableRadio } from './TouchableRadio';

it('is chosen by a press on the circle or anywhere in the row', async () => {
  const onPress = jest.fn();
  render(
    <TouchableRadio onPress={onPress} testID="circle">
      <Text>Block</Text>
    </TouchableRadio>,
  );
  // One call, not two: a press on the circle does not set off the row's handler as well.
  await userEvent.press(screen.getByTestId('circle'));
  expect(onPress).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByText('Block'));
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('is one thing to a screen reader, which else stops at the circle as well', () => {
  render(
    <TouchableRadio selected>
      <Text>Block</Text>
    </TouchableRadio>,
  );
  // Counts host elements only, since the components around them can carry the same props.
  const stops = screen.root.findAll(
    ({ type, props }) => typeof type === 'string' && props.accessible,
  );
  expect(stops.map(({ props }) => props.role)).toEqual(['radio']);
});

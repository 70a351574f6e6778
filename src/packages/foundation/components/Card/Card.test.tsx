/*
 * Checks the card's sizes through the style function alone, and its loading and pressing through a
 * rendered card.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { Card } from './Card';
import { getProperCardStyle } from './cardStyle';

// A window of 390 gives main a width of 360, so the padding taken off is 15 on each side; sec is
// 0.479 × 360 = 172.44, and addMore is 0.45 × 172.44 = 77.598 high.
it.each([
  ['main', 360, 172.44],
  ['sec', 172.44, 172.44],
  ['addMore', 172.44, 77.598],
  ['discover_fixed_component', 360, 198],
])('sizes a %s card by the window', (type, width, height) => {
  const style = getProperCardStyle(type, undefined, false, true, undefined, 390);
  expect(style.width).toBeCloseTo(width);
  expect(style.height).toBeCloseTo(height);
  expect(style.borderStyle).toBeUndefined();
});

it("leaves a card of an unknown kind to the caller's style", () => {
  expect(getProperCardStyle('src', { width: 5 })).toEqual({ width: 5 });
});

it('shows its loader in place of its content, and can be pressed all the while', async () => {
  const onPressCard = jest.fn();
  const card = (isLoading: boolean) => (
    <Card type="main" componentName="bill" onPressCard={onPressCard} isLoading={isLoading}>
      <Text>Bill</Text>
    </Card>
  );
  render(card(true));
  expect(screen.queryByText('Bill')).toBeNull();
  await userEvent.press(screen.getByTestId(testIds.cardLoadingView));
  // The object is empty because Card takes out by name each prop given here, which leaves nothing
  // in the rest.
  expect(onPressCard).toHaveBeenCalledWith('bill', {});

  screen.rerender(card(false));
  expect(screen.getByText('Bill')).toBeTruthy();
});

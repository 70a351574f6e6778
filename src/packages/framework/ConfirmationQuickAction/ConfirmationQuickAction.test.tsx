/*
 * Renders the sheet cut down to a plain note, then the price block alone with numeric, textual and
 * unparsable prices.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { testIds } from '../testIds';
import { ConfirmationQuickAction } from './ConfirmationQuickAction';
import { PriceInfo, type PriceInfoProps } from './PriceInfo';

it('serves as a note with one way out', () => {
  const onCancelPress = jest.fn();
  render(
    <ConfirmationQuickAction
      isVisible
      withCloseButton={false}
      withConfirmButton={false}
      description="Your plan"
      cancelButtonTitle="Back"
      onCancelPress={onCancelPress}
    />,
  );
  expect(screen.getByText('Your plan')).toBeTruthy();
  // getByRole throws unless exactly one element matches, so this also proves that the confirm
  // button and the close cross are gone.
  fireEvent.press(screen.getByRole('button'));
  expect(onCancelPress).toHaveBeenCalledTimes(1);
});

// The rows cover rounding up, a numeric string with its currency first, and a word that passes
// through unformatted.
it.each<[PriceInfoProps, string]>([
  [{ price: 99.999, currency: 'Kč' }, '100.00Kč'],
  [{ price: '12', currency: '€', isCurrencyFirst: true }, '€12.00'],
  [{ price: 'free' }, 'free'],
])('shows the price of %j', (price, shown) => {
  render(<PriceInfo {...price} />);
  expect(screen.getByText('price_info_title_quick_action_text')).toBeOnTheScreen();
  expect(screen.getByTestId(testIds.ConfirmationQuickActionTotalCostText)).toHaveTextContent(shown);
});

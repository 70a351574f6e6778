/*
 * Renders the card with a heart for a user who may only request a licence, then checks the price
 * text, the heart's toggle and the button's handler.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { LicenceDetailsCard } from './detailsCards';

it('lets a user ask for a licence and mark it as a favourite', () => {
  const onPress = jest.fn();
  const price = { value: 12, unit: 'CZK', unitOfMeasure: '' };
  renderWithProviders(
    <LicenceDetailsCard
      name="Mail"
      category={[]}
      price={price}
      isCurrencyFirst
      isUser
      onPrimaryButtonPress={onPress}
    />,
    { language: 'en' },
  );
  // isCurrencyFirst puts the unit before the amount, and 12 is written with two decimals.
  screen.getByText('CZK12.00');
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  // No prop changed in between: the card flipped its own state.
  screen.getByRole('checkbox', { checked: true });
  fireEvent.press(screen.getByText('Request'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

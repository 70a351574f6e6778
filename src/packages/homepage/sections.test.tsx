/*
 * Tests the timer, the greeting, the highlights and the renaming of a product through the
 * package's public index. Fake timers run in every test, so delays pass only when a test moves the
 * clock. Where a language is given, the checks look for the English texts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { Highlights, Homepage, ProductSelector, Timer } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (text: string) => fireEvent.press(screen.getByText(text));

it('pads only the single digits of a timer', () => {
  renderWithProviders(
    <Timer duration={{ days: () => 123, hours: () => 0, minutes: () => 9, seconds: () => -3 }} />,
  );
  // 0 and 9 gain a leading zero, while 123 and -3 already have two characters or more and stay as
  // they are.
  for (const text of ['123', '00', '09', '-3']) expect(screen.getByText(text)).toBeTruthy();
});

it('greets a user by name and a visitor without an avatar', () => {
  renderWithProviders(<Homepage userName="jana" />, { language: 'en' });
  expect(screen.getByText('Hey, jana')).toBeTruthy();
  expect(screen.getByText('J', { includeHiddenElements: true })).toBeTruthy();
  screen.rerender(<Homepage />);
  expect(screen.getByText('Good morning')).toBeTruthy();
  expect(screen.queryByTestId('headerProfileBadge', { includeHiddenElements: true })).toBeNull();
});

it('retries the highlight that failed, and shows no failure while one loads', () => {
  const onTryAgain = jest.fn();
  renderWithProviders(
    <Highlights
      cards={[{ errorMessage: 'a', isLoading: true }, { errorMessage: 'b' }]}
      onTryAgain={onTryAgain}
    />,
    { language: 'en' },
  );
  press('Try again');
  // The first card is loading, so its error stays hidden and only one retry is on screen. The
  // handler gets the card's position in the list, 1, not its position among the failed ones.
  expect(onTryAgain).toHaveBeenCalledWith(1);
});

it('keeps a new name of a product, and none that was refused', () => {
  renderWithProviders(
    <ProductSelector data={[{ header: { title: 'Phone', name: '777' }, products: [] }]} />,
    { language: 'en' },
  );
  // Lets the delays of a step run out before the next one looks at the screen.
  const wait = () => act(() => void jest.advanceTimersByTime(3000));
  const open = () => fireEvent.press(screen.getByRole('button', { name: 'Name this product' }));
  const rename = (name: string) => {
    open();
    fireEvent.changeText(screen.getByTestId('rename_product_input'), name);
    press('Confirm');
    wait();
  };

  rename('Work');
  expect(screen.getByText('You have successfully named Work')).toBeTruthy();
  press('Return to your account');
  wait();
  rename('Error ');
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  press('Back');
  wait();

  // After a refusal the input still holds the refused text. Closing the dialog drops it, so the
  // next opening shows the last name that was accepted.
  open();
  expect(screen.getByDisplayValue('Error ')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  wait();
  open();
  expect(screen.getByDisplayValue('Work')).toBeTruthy();
});

/*
 * Checks the masking and the format check on their own, then plays a whole change of IBAN through
 * the screen: rejected, verified, edited, verified again, failed to save and saved on the second
 * try.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { BankAccountMethodScreen } from './BankAccountMethodScreen';
import { getDecodedIBAN, validateIBAN } from './iban';

/**
 * Two letters and 20 digits, the default format. It ends in 0 so that the variants below can swap
 * that digit.
 */
const iban = 'DE12345678901234567890';

it.each([
  ['CZ6508000000192000145399', 'CZ65****************5399'],
  ['CZ6508', '******'],
  [undefined, ''],
])('masks %s', (whole, masked) => expect(getDecodedIBAN(whole)).toBe(masked));

// The last case keeps all 22 characters, so only the pattern can refuse it.
it.each([
  [iban, true],
  [iban.toLowerCase(), false],
  [`${iban}1`, false],
  [iban.slice(0, -1), false],
  [iban.replace('5', ' '), false],
])('takes "%s": %s', (text, isValid) => expect(validateIBAN(text)).toBe(isValid));

it('saves only an IBAN that was verified as it stands', async () => {
  // Only the first call rejects; later ones return undefined, which the form takes as success.
  const onNextPress = jest.fn().mockRejectedValueOnce(undefined);
  const onSavePress = jest.fn().mockRejectedValueOnce(undefined);
  renderWithProviders(
    <BankAccountMethodScreen
      bankAccountData={{ IBAN: 'DE00000000000000005399' }}
      onNextPress={onNextPress}
      onSavePress={onSavePress}
    />,
    { language: 'en' },
  );
  const button = (name: string) => screen.getByRole('button', { name });
  // The async `act` lets the host's promise settle before the next check.
  const press = (name: string) => act(async () => fireEvent.press(button(name)));
  const type = (text: string) => {
    fireEvent(screen.getByLabelText('IBAN'), 'focus');
    fireEvent.changeText(screen.getByLabelText('IBAN'), text);
  };

  await press('Edit');
  expect(button('Next')).toBeDisabled();
  type(iban);
  await press('Next');
  expect(screen.getByText(/couldn’t verify/)).toBeOnTheScreen();
  expect(button('Next')).toBeDisabled();

  type(iban.replace(/0$/, '1'));
  await press('Next');
  expect(button('Save')).toBeEnabled();
  // The edit drops the verdict on the IBAN ending in 1, so Next is back.
  type(iban.replace(/0$/, '2'));
  await press('Next');
  await press('Save');
  await press('Try again');
  // Save and Try again both sent the IBAN ending in 2.
  expect(onSavePress.mock.calls.flat()).toEqual(Array(2).fill(iban.replace(/0$/, '2')));
  expect(screen.getByText('Bank account changed')).toBeOnTheScreen();
});

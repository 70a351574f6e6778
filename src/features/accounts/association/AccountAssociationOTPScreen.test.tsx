/*
 * Tests the code formatter on its own, and then the screen as a link opens it. open() puts a code
 * into the route's link, and type() edits the field that shows a given text.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { renderWithProviders } from '@/testing/render';
import AccountAssociationOTPScreen from './AccountAssociationOTPScreen';
import { codeFormatter } from './FormInputCode';

async function open(code: string) {
  renderWithProviders(<AccountAssociationOTPScreen />, {
    route: { name: 'AccountAssociationOTPScreen', params: { link: { code } } },
  });
  // The form validates asynchronously; an empty act lets that finish before the button's state is
  // read.
  await act(async () => undefined);
}

/**
 * Finds the field by its present text, so it fails too when the field did not hold what the test
 * expects.
 */
const type = (shown: string, text: string) =>
  act(async () => fireEvent.changeText(screen.getByDisplayValue(shown), text));

// The fourth and the eighth character bring their hyphen at once. The last case has 13 letters:
// the 13th is cut off, and the third group gets no hyphen.
it.each([
  ['abc', 'ABC'],
  ['abcd', 'ABCD-'],
  ['ab cd-ef', 'ABCD-EF'],
  ['abcdefgh', 'ABCD-EFGH-'],
  ['abcdefghjklmn', 'ABCD-EFGH-JKLM'],
])('writes %s as %s', (typed, shown) => expect(codeFormatter(typed)).toBe(shown));

it('goes on only with a whole code of the alphabet', async () => {
  await open('abcdefghjklm');
  expect(screen.getByTestId('accountAssociateOTPSubmitButton')).toBeEnabled();
  // Same length, but the last character is now a zero, which the pattern refuses.
  await type('ABCD-EFGH-JKLM', 'ABCD-EFGH-JKL0');
  expect(screen.getByTestId('accountAssociateOTPSubmitButton')).toBeDisabled();
});

it('lets the user delete past a hyphen', async () => {
  await open('abcd');
  // The new text is the old one without its final hyphen, so the D goes too and ABC is left.
  await type('ABCD-', 'ABCD');
  expect(screen.getByDisplayValue('ABC')).toBeTruthy();
});

// The test gives no screen to go back to, so leaving must reset to the screen before login.
it('has a way out also when a link has opened it first', async () => {
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  await open('');
  await act(async () => fireEvent.press(screen.getByTestId('accountAssociationOTPCloseButton')));
  expect(reset).toHaveBeenCalledWith('QMA12PreLoginScreen');
});

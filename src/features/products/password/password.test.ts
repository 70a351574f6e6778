/*
 * Pins down which message the TV password gets for a given input, and how the same password scores
 * on the two scales.
 */
import { firstError } from '@/core/ui/forms/checks';
import { resetPasswordFormSchema } from './passwordRules';
import { defaultResetOptions, passwordStrength } from './passwordStrength';

// The first failing check decides the message, so these cases also guard the order of the checks:
// an empty password is told the minimum length, not that it is required.
test.each([
  ['', 'preferences_reset_password_min'],
  ['123456', 'preferences_change_password_pattern'],
  ['admin12', 'preferences_change_password_pattern'],
  ['abcdefghij1', 'preferences_change_password_pattern'],
  ['a'.repeat(26), 'preferences_change_password_new_max'],
  ['<b>abc</b>', 'form_error_general'],
  ['ADMIN12', undefined],
])('the TV password "%s" is answered with %s', (password, message) => {
  expect(firstError(resetPasswordFormSchema.newPassword, password)).toBe(message);
});

// The same input can differ widely: "abcde]" has two kinds in six characters, enough for 3 on the
// TV scale but only 1 on the other. The bracket and the backslash prove that both count as
// symbols.
test.each([
  ['aB1!', 0, 0],
  ['abcde', 2, 0],
  ['abcde1', 3, 1],
  ['abcde]', 3, 1],
  ['Abcdefgh1', 5, 3],
  ['Abcdefgh1\\', 5, 5],
])('"%s" scores %d for the TV and %d elsewhere', (password, forTv, elsewhere) => {
  expect(passwordStrength(password, defaultResetOptions).score).toBe(forTv);
  expect(passwordStrength(password).score).toBe(elsewhere);
});

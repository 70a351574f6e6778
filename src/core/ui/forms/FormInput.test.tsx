/*
 * Runs the inputs inside real forms, to check when an error appears, when a submit goes through
 * and whose text is shown. `Form` serves the first two tests; the last one builds its own form
 * with another validation mode.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useForm } from 'react-hook-form';

import { AmountInput } from './AmountInput';
import { FormInput } from './FormInput';
import { FormInputEmail, FormInputSmsCode } from './readyInputs';

type Values = { email: string; code: string; amount: string };

/**
 * Shared by the tests: the submit test reads its first call, so an earlier test that submits could
 * disturb it.
 */
const onSubmit = jest.fn();
function Form({ isOptional = false }) {
  // With 'onTouched' a field is checked at its first blur and after that at each change.
  const { control, handleSubmit } = useForm<Values>({
    mode: 'onTouched',
    defaultValues: { email: '', code: '1234', amount: '' },
  });
  return (
    <>
      <FormInputEmail control={control} name="email" isOptional={isOptional} />
      <FormInputSmsCode control={control} name="code" testID="code" />
      <AmountInput control={control} name="amount" label="amount" helperText="hint" />
      <Text onPress={handleSubmit(onSubmit)}>send</Text>
    </>
  );
}

const email = () => screen.getByLabelText('form_title_email');

it('says at the field what is wrong and keeps what was typed', async () => {
  render(<Form />);
  const user = userEvent.setup();
  // Typing ends with a blur, which sets off the first check.
  await user.type(email(), 'jana@');
  expect(screen.getByText('form_error_email_pattern')).toBeVisible();
  expect(email()).toHaveDisplayValue('jana@');

  await user.type(email(), 'korimo.cz');
  expect(screen.queryByText('form_error_email_pattern')).toBeNull();
});

it('holds a form back until all its fields are right', async () => {
  render(<Form />);
  const user = userEvent.setup();
  await user.press(screen.getByText('send'));
  expect(screen.getByText('form_error_email_required')).toBeVisible();
  expect(onSubmit).not.toHaveBeenCalled();

  await user.type(email(), 'jana@korimo.cz');
  await user.type(screen.getByTestId('amount_input'), '050');
  // The code starts as '1234', so this makes '1234567', which is refused.
  await user.type(screen.getByTestId('code'), '567');
  await user.press(screen.getByText('send'));
  expect(screen.getByText('form_error_sms_code_pattern')).toBeVisible();

  await user.clear(screen.getByTestId('code'));
  await user.type(screen.getByTestId('code'), 'ab12');
  await user.press(screen.getByText('send'));
  // The refused submits made no call, so this is the first. Only its first argument is compared,
  // as the form passes the event too. '050' keeps its zero because the amount stays text.
  expect(onSubmit.mock.calls[0][0]).toEqual({
    email: 'jana@korimo.cz',
    code: 'ab12',
    amount: '050',
  });
});

it("shows the owner's text in place of the rule's, and a hint when asked to", async () => {
  function Delivery() {
    const { control } = useForm({ mode: 'onChange', defaultValues: { street: '' } });
    const rules = { minLength: { value: 3, message: 'short' } };
    // Both inputs are bound to 'street', so they share one value and one error.
    const field = { control, rules, name: 'street' as const };
    return (
      <>
        <FormInput {...field} label="street" errorMessages="own text" />
        <FormInput {...field} label="town" errorMessages="hint" showHelperText />
      </>
    );
  }
  render(<Delivery />);
  expect(screen.queryByText('own text')).toBeNull();
  expect(screen.getByText('hint')).toBeVisible();
  // One letter is below the minimum of 3, and 'onChange' checks at once.
  await userEvent.type(screen.getByLabelText('street'), 'a');
  expect(screen.getByText('own text')).toBeVisible();
  expect(screen.queryByText('short')).toBeNull();
});

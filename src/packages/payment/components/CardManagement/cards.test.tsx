/*
 * Tests the card formatters, the form, adding, editing and the list of cards through what a user
 * sees and presses. The timers are fake, so the pauses between sheets pass only when a test calls
 * `passTime`. The amounts given there follow `pauseBetweenSheets`, which is 500, and have to
 * change along with it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { cardFormatters } from '../PaymentCardForm/formatters';
import { PaymentCardForm } from '../PaymentCardForm/PaymentCardForm';
import { PaymentMethods } from '../PaymentMethods/PaymentMethods';
import { AddPayment } from './AddPayment';
import { EditPayment } from './EditPayment';

const card = {
  cardNo: '4111111111111111',
  nameOnCard: 'Jana',
  expirationData: '08/29',
  ccvNo: '123',
  cardName: 'Mine',
};
/**
 * The base of each rejection. Its `actionTxt` names the button that the tests press on the error
 * sheet.
 */
const failure = { title: 'Not saved', actionTxt: 'Again' };

const button = (name: string) => screen.getByRole('button', { name });
/**
 * The language is fixed because the tests look for English texts.
 */
const show = (view: ReactElement) => renderWithProviders(view, { language: 'en' });

beforeEach(() => jest.useFakeTimers());

// The slash of an expiry date appears once there are four digits: '1225' becomes '12/25', while
// '12/2' loses its slash. Names lose digits, hyphens and leading spaces.
it.each([
  ['cardNo', '12 34-56x', '123456'],
  ['expirationData', '1225', '12/25'],
  ['expirationData', '12/2', '122'],
  ['nameOnCard', 'Ab-c 2', 'Abc '],
  ['nameOnCard', '  ab   cd  ', 'ab  cd '],
] as const)('cleans the %s "%s" to "%s"', (field, typed, cleaned) =>
  expect(cardFormatters[field](typed)).toBe(cleaned),
);

describe('the card form', () => {
  it('shows an error only in a field that was left with a wrong text', () => {
    show(
      <PaymentCardForm
        cardData={{ ...card, cardNo: '' }}
        validations={{ cardNo: (text) => text.length === 16 }}
      />,
    );
    // The wrong text is typed while the field has focus, and the error may appear only after the
    // blur.
    const field = screen.getByLabelText('Card number');
    fireEvent(field, 'focus');
    fireEvent.changeText(field, '4111');
    expect(screen.queryByText('Invalid card number')).toBeNull();
    fireEvent(field, 'blur');
    expect(screen.getByText('Invalid card number')).toBeOnTheScreen();
    expect(button('Save card')).toBeDisabled();
  });

  it('asks for no name of a card that is not kept', () => {
    const onPressSaveCard = jest.fn();
    show(
      <PaymentCardForm cardData={{ ...card, cardName: '' }} onPressSaveCard={onPressSaveCard} />,
    );
    // The card is to be kept at first, so its empty name blocks saving. The switch turns keeping
    // off, and a catalogue key then stands in for the name.
    expect(button('Save card')).toBeDisabled();
    fireEvent.press(screen.getByRole('switch'));
    fireEvent.press(button('Save card'));
    expect(onPressSaveCard).toHaveBeenCalledWith({
      ...card,
      saveForLater: false,
      cardName: 'quick_action_add_new_payment_temp_card_name',
    });
  });
});

describe('adding', () => {
  // Fails the first save and takes the error sheet's button. The second press on 'Save card' comes
  // 400 into the pause of 500, before the sheet is open, and must start nothing. Another 100 opens
  // the sheet, and the last 500 cover the wait before a retry.
  async function failOnce(error: object) {
    // Only the first call rejects. Later ones return undefined, which counts as success.
    const save = jest.fn().mockRejectedValueOnce({ ...failure, ...error });
    const onSuccess = jest.fn();
    show(<AddPayment cardData={card} onPressSaveCard={save} onAddPaymentSuccess={onSuccess} />);
    fireEvent.press(button('Save card'));
    await passTime(400);
    fireEvent.press(button('Save card'));
    await passTime(100);
    expect(onSuccess).not.toHaveBeenCalled();
    fireEvent.press(button('Again'));
    await passTime(500);
    return { save, onSuccess };
  }

  it('sends the same card again from the error sheet', async () => {
    const { save, onSuccess } = await failOnce({ isSavingError: true });
    // Flattening the argument lists checks the number of calls as well: two cards mean the first
    // save and the retry, with none from the early press.
    expect(save.mock.calls.flat()).toEqual(Array(2).fill({ ...card, saveForLater: true }));
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });

  it('holds back a card that is stored already until it is changed', async () => {
    await failOnce({ isAlreadyExistingError: true });
    // Without `isSavingError` the sheet's button only closes it, and the form goes on refusing the
    // card until a field changes.
    expect(button('Save card')).toBeDisabled();
    fireEvent.changeText(screen.getByLabelText('CVV'), '321');
    expect(button('Save card')).toBeEnabled();
  });
});

it('deletes a loaded card after asking, and retries the deletion rather than a save', async () => {
  const calls = {
    onPressSaveCard: jest.fn(),
    onPressDeleteCard: jest.fn().mockRejectedValueOnce({ ...failure, isSavingError: true }),
    onEditPaymentSuccess: jest.fn(),
  };
  show(<EditPayment getCardData={async () => ({ ...card, cardNo: '4111 1111' })} {...calls} />);
  // Lets the promise of `getCardData` settle, after which the number shows without its space.
  await passTime();
  expect(screen.getByLabelText('Card number')).toHaveDisplayValue('41111111');
  fireEvent.press(button('Delete card'));
  expect(screen.getByText('Delete Jana?')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('DeleteCardConfirm'));
  // Covers two pauses of 500: one for the question to leave before the deletion, one before the
  // error sheet opens.
  await passTime(1000);
  fireEvent.press(button('Again'));
  await passTime(500);
  // The counts follow the order of keys in `calls`: no save, two deletions, one success.
  expect(Object.values(calls).map(({ mock }) => mock.calls.length)).toEqual([0, 2, 1]);
});

// Three cards go in, one of them without last digits, and two containers come out. `getByRole`
// throws on several matches, so finding the button by name also proves that there is just one.
it('lists cards under their headings, and offers to prefer only the others', () => {
  const onPressMakePreferred = jest.fn();
  const saved = (id: number, lastFourDigits: string) => ({ id, lastFourDigits, expiry: '08/29' });
  show(
    <PaymentMethods
      preferredCard={saved(0, '1111')}
      cards={[saved(1, '2222'), saved(2, '')]}
      onPressMakePreferred={onPressMakePreferred}
    />,
  );
  fireEvent.press(button('Make preferred'));
  expect(onPressMakePreferred).toHaveBeenCalledWith(1);
  expect(screen.getAllByTestId('PaymentMethodCardContainer')).toHaveLength(2);
});

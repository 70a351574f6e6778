/*
 * Opens the two message modals through the modal opener hook and checks what appears on the
 * screen. The providers get a register with just these two modals, and since the rendered hook
 * draws nothing itself, the modal comes from that wrapper. Each test first calls open and then
 * queries the screen.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { createProviders } from '@/testing/render';
import { ErrorModal, type ErrorModalParams } from './ErrorModal';
import { SuccessModal } from './SuccessModal';

const register = {
  [ModalEnum.SUCCESS_MODAL]: { component: SuccessModal },
  [ModalEnum.ERROR_MODAL]: { component: ErrorModal },
};
const wrapper = createProviders({ modals: register });

/**
 * Running openModal inside act applies the state updates before it returns, so the queries that
 * follow can already find the modal.
 */
function open(name: keyof typeof register, params?: ErrorModalParams) {
  const { result } = renderHook(useModalOpener, { wrapper });
  act(() => result.current.openModal(name, params));
}

it('says that something went wrong unless it is told more', () => {
  open(ModalEnum.ERROR_MODAL, { header: 'No TV', buttonTitle: 'Without an action' });
  expect(screen.getByText('No TV')).toBeTruthy();
  expect(screen.getByText('error_general_message')).toBeTruthy();
  // The button title came without a callback, so the modal draws no action and the sheet's close
  // button is the only button left.
  expect(screen.getAllByRole('button')).toEqual([screen.getByTestId('sheet-close')]);
});

it('can leave the user only its own ways on', () => {
  const onButtonPress = jest.fn();
  const onSecondaryButtonPress = jest.fn();
  open(ModalEnum.ERROR_MODAL, {
    withCloseButton: false,
    buttonTitle: 'Again',
    onButtonPress,
    secondaryButtonTitle: 'Skip',
    onSecondaryButtonPress,
  });
  // Just the modal's own two actions; a close button would make it three.
  expect(screen.getAllByRole('button')).toHaveLength(2);
  fireEvent.press(screen.getByText('Again'));
  fireEvent.press(screen.getByText('Skip'));
  expect(onButtonPress).toHaveBeenCalledTimes(1);
  expect(onSecondaryButtonPress).toHaveBeenCalledTimes(1);
});

it('lets its caller choose the picture', () => {
  open(ModalEnum.SUCCESS_MODAL);
  const usual = screen.getByTestId('icon-genericSuccessModal').props;
  // The usual props are read before this call because screen refers to the latest render.
  open(ModalEnum.SUCCESS_MODAL, { iconName: 'icTickSuccessHifi' });
  expect(screen.getByTestId('icon-genericSuccessModal').props).not.toEqual(usual);
});

/*
 * Checks that a sheet stays away when an urgent modal interrupts its leaving and then closes as
 * well.
 */
import '@/testing/nativeModals';

import { screen } from '@testing-library/react-native';
import { Animated, Modal } from 'react-native';

import { ModalView } from '@/platform/ModalView';
import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { QuickActionMenu } from './QuickActionMenu';

/**
 * Both stay mounted and just change their visibility, so the sheet's state lasts from one step to
 * the next.
 */
const modals = (isSheetOpen: boolean, isUrgentOpen: boolean) => (
  <>
    <QuickActionMenu isVisible={isSheetOpen} />
    <ModalView visible={isUrgentOpen} isUrgent />
  </>
);

it('does not come back when an urgent modal has cut its way out short', async () => {
  jest.useFakeTimers();
  // Jest ends an animation of the native driver at once.
  const { timing } = Animated;
  // Calls the `timing` kept from before the spy; through `Animated` it would call itself.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
  renderWithProviders(modals(true, false));

  // Half a second passes before each change. The repeated last step gives a returning sheet that
  // time to show up.
  for (const next of [modals(false, true), modals(false, false), modals(false, false)]) {
    for (let step = 0; step < 10; step++) await passTime(50);
    screen.rerender(next);
  }
  expect(screen.UNSAFE_queryAllByType(Modal)).toHaveLength(0);
});

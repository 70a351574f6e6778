/*
 * Checks that the success screen shows its default texts in Czech and leads to the dashboard.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { renderWithProviders } from '@/testing/render';
import AccountAssociationSuccessScreen from './AccountAssociationSuccessScreen';

it('leads home, whatever a link asks for', () => {
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  // The path sits inside link, while the screen reads path from the params themselves, so the
  // default target must win.
  renderWithProviders(<AccountAssociationSuccessScreen />, {
    language: 'cs',
    route: { name: 'AccountAssociationSuccessScreen', params: { link: { path: 'LoggerScreen' } } },
  });
  expect(screen.getByText('A je hotovo!')).toBeTruthy();
  fireEvent.press(screen.getByText('Pokračovat'));
  expect(reset).toHaveBeenCalledWith('Dashboard');
});

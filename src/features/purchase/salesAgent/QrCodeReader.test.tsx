/*
 * Drives the screen through a mocked scanner with one bad and two good codes, then checks the
 * store and the navigation.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { store } from '@/core/store/store';
import { renderWithProviders } from '@/testing/render';
import QrCodeReader from './QrCodeReader';

// 'denied' followed by 'granted' takes the longer way, through the request; the scanner therefore
// appears late and the test has to wait for it.
jest.mock('@/platform/permissions', () => ({
  checkPermission: async () => 'denied',
  requestPermission: async () => 'granted',
}));
// Without canScanPictures in the mock, the permission check runs.
jest.mock('@/platform/QrScanner', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return { QrScanner: (props: object) => <View testID="scanner" {...props} /> };
});

it('notes the first valid code as the sales agent, and leaves once', async () => {
  const goBack = jest.spyOn(navigationAdapter, 'goBack').mockImplementation();
  renderWithProviders(<QrCodeReader />);
  const scanner = await screen.findByTestId('scanner');
  fireEvent(scanner, 'read', 'ab');
  expect(screen.getByText('qr_code_invalid_code_scanned')).toBeOnTheScreen();
  fireEvent(scanner, 'read', 'agent-7');
  // Arrives after a valid code, so it must change nothing.
  fireEvent(scanner, 'read', 'agent-8');
  expect(store.getState().tariffPurchase.salesAgent).toBe('agent-7');
  expect(goBack).toHaveBeenCalledTimes(1);
});

import { act, fireEvent, screen } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { FlowType } from '@/platform/identity/contract';
import { renderWithProviders } from '@/testing/render';
import LoginScreen from './LoginScreen';

it('begins by itself, and offers to try again or to leave when it fails', async () => {
  jest.useFakeTimers();
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  const login = jest.spyOn(KRIDClient, 'authenticateImpl').mockRejectedValue(503);
  jest.spyOn(KRIDClient, 'initialize').mockResolvedValue(undefined);
  jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
  const setTrayVisable = jest.fn();
  const params = { flowType: FlowType.REGISTER_SKIP_2FA, prefilledEmail: 'a@example.com' };

  renderWithProviders(<LoginScreen />, {
    route: { name: 'LoginByEmailScreen', params },
    screenProps: { isTrayVisable: true, setTrayVisable },
  });
  expect(setTrayVisable).toHaveBeenLastCalledWith(false);
  expect(screen.queryByTestId('retryButton')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(login.mock.lastCall?.[0]).toMatchObject({
    flowType: 'register_skip_2fa',
    userName: 'a@example.com',
  });

  await act(async () => fireEvent.press(screen.getByTestId('retryButton')));
  expect(login).toHaveBeenCalledTimes(2);
  await act(async () => fireEvent.press(screen.getByTestId('goBackButton')));
  expect(reset.mock.calls).toEqual([['QMA12PreLoginScreen']]);
});

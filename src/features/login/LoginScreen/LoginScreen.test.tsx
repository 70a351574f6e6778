import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ScreenPropsContext } from '@/core/navigation/ScreenPropsContext';
import { store } from '@/core/store/store';
import { getThemeColors } from '@/core/theme';
import { ThemeProvider } from '@/packages/foundation/themes';
import { FlowType } from '@/platform/identity/contract';
import LoginScreen from './LoginScreen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

it('begins by itself, and offers to try again or to leave when it fails', async () => {
  jest.useFakeTimers();
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  const login = jest.spyOn(KRIDClient, 'authenticateImpl').mockRejectedValue(503);
  jest.spyOn(KRIDClient, 'initialize').mockResolvedValue(undefined);
  jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
  const setTrayVisable = jest.fn();
  const params = { flowType: FlowType.REGISTER_SKIP_2FA, prefilledEmail: 'a@example.com' };

  render(
    <Provider store={store}>
      <ScreenPropsContext.Provider value={{ screenProps: { isTrayVisable: true, setTrayVisable } }}>
        <ThemeProvider theme={getThemeColors('light')}>
          <LoginScreen route={{ key: 'login', name: 'LoginByEmailScreen', params }} />
        </ThemeProvider>
      </ScreenPropsContext.Provider>
    </Provider>,
  );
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

import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { navigationAdapter } from './navigationAdapter';
import { useScreenProps } from './ScreenPropsContext';

/** Gives what closes a screen and brings the bottom bar back. */
export function useLeaveScreen() {
  const { setTrayVisable } = useScreenProps();
  return () => {
    setTrayVisable?.(true);
    // A link may have opened the screen with nothing beneath it.
    if (navigationAdapter.navigator?.canGoBack()) return navigationAdapter.goBack();
    const isLoggedIn = selectIsLoggedIn(store.getState());
    navigationAdapter.navigateWithResetAction(isLoggedIn ? 'Dashboard' : 'QMA12PreLoginScreen');
  };
}

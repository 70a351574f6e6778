/*
 * Opens the web view with a callback for its success. That callback covers the page with a loading
 * screen, logs the user in again so the session takes up the changes, and then returns to where
 * the page was opened.
 */
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import type { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { watchLogin } from '@/core/session/loginEnd';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useKRIDAuthenticate } from './useKRIDAuthenticate';

const log = (step: string) => LoggerManager.info('useOpenKRIDWebview', 'onWebviewSuccess', step);

/** Gives what opens a page of the identity service; the session follows what the user changes there. */
export function useOpenKRIDWebview(
  route: KRIDWebviewRoutes,
  onSuccess?: () => void,
  webviewNavigation = true,
) {
  const { authenticate } = useKRIDAuthenticate();

  async function onWebviewSuccess() {
    const goesOn = watchLogin();
    log('start');
    navigationAdapter.navigate('LoadingScreen');
    onSuccess?.();
    log('calling reAuthenticate');
    await authenticate({ isShowBiometricOnAppLaunch: false });
    // If the login has ended or changed meanwhile, the screens to be popped may no longer be
    // there.
    if (!goesOn()) return;
    log('navigating back');
    // Takes off the loading screen and the web view beneath it. This also happens after a failed
    // attempt, since `authenticate` doesn't reject.
    navigationAdapter.pop(2);
  }

  return () =>
    navigationAdapter.navigate('WebViewScreen', {
      route,
      consumer: ShareCodeConsumer.KRID_SELFCARE,
      showTrayOnClose: false,
      webviewNavigation,
      onWebviewSuccess,
    });
}

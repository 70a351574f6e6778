import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { urlToDLAction } from '@/core/links/decodeLink';
import { fromLink } from '@/core/links/deepLink';
import { executeAction, type OpenTarget } from '@/core/links/executeAction';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { ALLOWED_DEEP_LINK_MODALS_MAP } from '@/core/modals/linkModals';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getOpeningLink } from '@/platform/appLinks';
import { whenIdle } from '@/platform/idle';
import { airshipInit } from './airshipInit';
import { cmsConfig } from './cmsConfig';

/** Shows the login to users who have had one before, and to newcomers what there is to see. */
export function showFirstScreen(hasUserLoggedInBefore: boolean) {
  const forNewcomers = isFeatureAllowed(UnleashFF.BPU_230_QMA12)
    ? 'QMA12PreLoginScreen'
    : 'IntroScreen';
  navigationAdapter.navigateWithResetAction(
    hasUserLoggedInBefore ? 'LoginByEmailScreen' : forNewcomers,
  );
  // The screen is drawn before the answer is asked for: reading it would hold the browser up.
  void whenIdle().then(cmsConfig);
}

/** Nobody is logged in at the start, so a modal that a link asks for opens after the login. */
export const handleModalAuthorization: OpenTarget = (target, params) =>
  navigationAdapter.navigate('LoginByEmailScreen', {
    signingSuccessfulModalName: ALLOWED_DEEP_LINK_MODALS_MAP.get(target)?.modal,
    params: fromLink(params),
  });

async function followOpeningLink() {
  try {
    const link = await getOpeningLink();
    if (link) executeAction(handleModalAuthorization, urlToDLAction(link).action);
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'following the link that opened the app', error);
  }
}

/** Goes where the opening link leads, or else to the first screen; then starts the push service. */
export async function onLoadingEnd(hasUserLoggedInBefore: boolean) {
  await followOpeningLink();
  const route = navigationAdapter.navigator?.getCurrentRoute();
  if (route?.name === 'AppInitializerScreen') showFirstScreen(hasUserLoggedInBefore);
  await whenIdle();
  await airshipInit();
}

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ServerResponsesEnum } from '@/platform/identity/contract';

/** Decides what follows a login that has failed, by the code with which the identity SDK ended it. */
export async function handleError(
  error: unknown,
  isQMA12Layout: boolean,
  setError: () => void,
  retry: () => void,
) {
  switch (error) {
    case ServerResponsesEnum.AUTH_CANCELED:
    case ServerResponsesEnum.AUTH_CANCELED2:
      navigationAdapter.navigateWithResetAction(
        isQMA12Layout ? 'QMA12PreLoginScreen' : 'IntroScreen',
      );
      break;
    case ServerResponsesEnum.GENERIC_ERROR:
      // The SDK's remembered login is of no use any more, and only in its way.
      await KRIDClient.logout().then(retry, setError);
      break;
    default:
      setError();
  }
}

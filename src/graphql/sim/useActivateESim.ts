import { now } from '@/core/language/clock';
import { putMockedSimCard } from '@/core/store/slices/tariffPurchase';
import { dispatch } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { SimCardStatus } from '../model/simCard/simCardStatus';
import type { SimCard } from '../model/simCard/simCards';
import { activateESim } from './activateESim';

/** For how long the app waits for the network to see an eSIM. */
export const ESIM_ACTIVATION_POLLING_DURATION = 300_000;

/** The ways that lead to the installation of an eSIM. */
export enum UserJournies {
  SIM_TO_ESIM_SWAP_WIZARD = 'simToESimSwapWizard',
  MY_SIM_SCREEN = 'mySimScreen',
}

/** The list shows the eSIM as being activated until the network says so itself. */
const awaitActivation = (iccid?: string) =>
  dispatch(
    putMockedSimCard({
      networkProfile: { iccid },
      status: SimCardStatus.ESIM_ACTIVATION_PROCESSING,
      customFields: { pollingTerminationDate: now().valueOf() + ESIM_ACTIVATION_POLLING_DURATION },
    }),
  );

export const useActivateESim = (journey: UserJournies) => ({
  async activateESim({ networkProfile }: Pick<SimCard, 'networkProfile'>) {
    const isInstalled = await activateESim(networkProfile);
    if (isInstalled) awaitActivation(networkProfile?.iccid ?? undefined);
    LoggerManager.log(
      isInstalled ? 'eSIM_Activation_Success:' : 'eSIM_Activation_Error:',
      `user-journey: ${journey}`,
    );
    return isInstalled;
  },
});

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { setAtOperator } from '@/graphql/client/setAtOperator';

/** Whether the identity service has the login by finger or face on; fails while nobody can say. */
export const biometricsQuery = {
  queryKey: ['biometrics'],
  async queryFn() {
    const status = await KRIDClient.biometricStatus();
    if (status === undefined) throw new Error('The identity service does not say.');
    return Boolean(status);
  },
};

async function switchOff() {
  await KRIDClient.disableBiometrics();
  navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
  loginHolder.lapse();
  dispatch(setBiometricsModalHidden(false));
}

/** Rejects unless the identity service then has the login by finger or face so. Off ends the login, too. */
export const setBiometrics = (isOn: boolean) =>
  setAtOperator({
    ...biometricsQuery,
    isSet: (status) => status === isOn,
    async send() {
      await (isOn ? KRIDClient.enableBiometrics() : switchOff());
      dispatch(setBiometricsEnabled(isOn));
    },
  });

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { setAtOperator } from '@/graphql/client/setAtOperator';

export const readBiometrics = () => KRIDClient.biometricStatus().then(Boolean, () => false);

async function switchOff() {
  await KRIDClient.disableBiometrics();
  navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
  loginHolder.lapse();
  dispatch(setBiometricsModalHidden(false));
}

/** Rejects unless the identity service then has the login by finger or face so. Off ends the login, too. */
export const setBiometrics = (isOn: boolean) =>
  setAtOperator({
    queryKey: ['biometrics'],
    queryFn: readBiometrics,
    isSet: (status) => status === isOn,
    async send() {
      await (isOn ? KRIDClient.enableBiometrics() : switchOff());
      dispatch(setBiometricsEnabled(isOn));
    },
  });

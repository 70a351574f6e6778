import { KRIDClient } from '@/api/identity/kridClient';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { setAtOperator } from '@/graphql/client/setAtOperator';

export const readBiometrics = () => KRIDClient.biometricStatus().then(Boolean, () => false);

/** Rejects unless the identity service then has the login by finger or face so. Off ends the login, too. */
export const setBiometrics = (isOn: boolean) =>
  setAtOperator({
    queryKey: ['biometrics'],
    queryFn: readBiometrics,
    isSet: (status) => status === isOn,
    async send() {
      await (isOn ? KRIDClient.enableBiometrics() : KRIDClient.disableBiometrics());
      dispatch(setBiometricsEnabled(isOn));
    },
  });

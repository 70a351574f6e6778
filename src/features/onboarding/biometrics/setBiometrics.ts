import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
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

/** Rejects unless the identity service then has the login by finger or face so. Off ends the login, too. */
export async function setBiometrics(isOn: boolean) {
  await setAtOperator({
    ...biometricsQuery,
    isSet: (status) => status === isOn,
    send: () => (isOn ? KRIDClient.enableBiometrics() : KRIDClient.disableBiometrics()),
  });
  queryClient.setQueryData(biometricsQuery.queryKey, isOn);
  dispatch(setBiometricsEnabled(isOn));
  if (isOn) return;
  navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
  loginHolder.lapse();
  dispatch(setBiometricsModalHidden(false));
}

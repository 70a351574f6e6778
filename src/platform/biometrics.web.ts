import type { BiometricSensor } from './biometrics';

export type { BiometricSensor } from './biometrics';

/** A browser tells whether the device can verify its user, but not by what. */
export async function getBiometricSensor(): Promise<BiometricSensor | undefined> {
  try {
    const canVerify = await PublicKeyCredential.isUserVerifyingPlatformAuthenticatorAvailable();
    return canVerify ? 'Biometrics' : undefined;
  } catch {
    return undefined;
  }
}

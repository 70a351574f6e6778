import { Platform } from 'react-native';

export type BiometricSensor = 'Touch ID' | 'Face ID' | 'Biometrics';

/** Nothing where the device has no sensor, or none that knows a finger or a face. */
export async function getBiometricSensor(): Promise<BiometricSensor | undefined> {
  try {
    const sensors = await import('expo-local-authentication');
    if (!(await sensors.hasHardwareAsync()) || !(await sensors.isEnrolledAsync())) return undefined;
    if (Platform.OS !== 'ios') return 'Biometrics';
    const kinds = await sensors.supportedAuthenticationTypesAsync();
    return kinds.includes(sensors.AuthenticationType.FACIAL_RECOGNITION) ? 'Face ID' : 'Touch ID';
  } catch {
    return undefined;
  }
}

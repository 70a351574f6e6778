import * as Device from 'expo-device';
import { BackHandler } from 'react-native';

/** Whether the phone is rooted or jailbroken; a check that fails says nothing against the phone. */
export const isDeviceCompromised = () => Device.isRootedExperimentalAsync().catch(() => false);

/** Ends the process. Only Android lets an app leave by itself; elsewhere an unhandled error does. */
export function exitApp(): never {
  BackHandler.exitApp();
  throw new Error('The app does not run on a device without its protections.');
}

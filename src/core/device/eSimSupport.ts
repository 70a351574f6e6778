import { Platform } from 'react-native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { setIseSIMSupported } from '@/core/store/slices/tariffPurchase';
import { dispatch } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { simManager } from '@/platform/simManager';

const ANDROID_13_API_LEVEL = 33;

/** Whether the phone can take an eSIM. Android up to version 12 gives no reliable answer. */
export async function isEsimEligiable() {
  if (Platform.OS === 'android' && Platform.Version < ANDROID_13_API_LEVEL) return false;
  try {
    return await simManager.isEsimSupported();
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Error getting esim availability', error);
    return false;
  }
}

/** Remembers whether the phone can take an eSIM, for the purchases that offer one. */
export async function eSimSupport() {
  dispatch(setIseSIMSupported(await isEsimEligiable()));
}

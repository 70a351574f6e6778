/*
 * Hands a complete eSIM profile to the native SIM manager and logs the outcome. An incomplete
 * profile or a failed setup gives false, so callers need no catch.
 */
import { Platform } from 'react-native';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { simManager } from '@/platform/simManager';
import type { SimResource } from '../model/simCard/simResource';

type Profile = Pick<
  NonNullable<SimResource['networkProfile']>,
  'activationCode' | 'iccid' | 'matchingId' | 'smdpfqdn'
>;

/** Puts an eSIM on this phone; tells whether it is there. */
export async function activateESim(profile?: Profile | null) {
  const { matchingId, iccid, smdpfqdn, activationCode } = profile ?? {};
  // An empty text counts as missing, and the activation code is required on iOS too, although only
  // Android is sent it.
  if (!matchingId || !iccid || !smdpfqdn || !activationCode) return false;
  try {
    const isInstalled = await simManager.setupEsim({
      address: smdpfqdn,
      matchingId,
      iccid,
      ...(Platform.OS === 'android' && { confirmationCode: activationCode }),
    });
    LoggerManager.log('eSIM_Response', String(isInstalled));
    return isInstalled;
  } catch (error) {
    LoggerManager.log('eSIM_Error', error);
    return false;
  }
}

import { purgeStoredState } from 'redux-persist';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { primaryRecord, repayRecord, userCredentialsRecord } from './records';

/** Raise this when stored slices no longer fit; the next start then drops what it finds. */
const REDUCER_VERSION = '1.0';
const VERSION_KEY = 'reducerVersion';

async function readVersion() {
  try {
    return await keyValueStorage.getItem(VERSION_KEY);
  } catch (error) {
    LoggerManager.warn(
      ErrorTypesEnum.APP_ERROR,
      'getting reducer version from async storage',
      error,
    );
    return null;
  }
}

/** Settles which version of the stored records this build may read. */
export async function updateReducers() {
  const storedVersion = await readVersion();
  if (storedVersion === REDUCER_VERSION) {
    return;
  }
  if (storedVersion) {
    await Promise.all([primaryRecord, userCredentialsRecord, repayRecord].map(purgeStoredState));
    LoggerManager.info(
      'Purging store because reducer versions are different. Localversion',
      storedVersion,
      'Reducer version:',
      REDUCER_VERSION,
    );
  }
  await keyValueStorage.setItem(VERSION_KEY, REDUCER_VERSION);
}

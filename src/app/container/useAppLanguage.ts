/*
 * Brings the message catalogue and the language header of the gateway in line with the language in
 * the store. The single effect runs at mount and again whenever that language changes, and it also
 * has the roaming country looked up each time.
 */
import { useEffect } from 'react';

import { setLanguageHeader } from '@/api/gateway/credentials';
import { changeLanguage } from '@/core/language/changeLanguage';
import { getEnumLocale, isLanguageEnumValue } from '@/core/language/languageEnum';
import { getPreferredLanguage } from '@/core/language/preferredLanguage';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectStoredLanguage } from '@/core/store/selectors/appLanguage';
import { storeLanguage } from '@/core/store/slices/appLanguage';
import { config } from '@/packages/foundation/network/httpClient';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getRoamingCountryAction } from './getRoamingCountryAction';

const KIT_TIMEOUT = 1000;

/** Keeps texts, dates and calls to the gateway in the language that was chosen, at first the device's. */
export function useAppLanguage() {
  const dispatch = useAppDispatch();
  const storedLanguage = useAppSelector(selectStoredLanguage);

  useEffect(() => {
    config({ baseUrl: '', timeout: KIT_TIMEOUT, headers: {} });
    LoggerManager.log('storedLanguage', storedLanguage);

    if (isLanguageEnumValue(storedLanguage)) {
      // The header is set again once the change has ended, failed or not, so that it follows the
      // language then in force.
      changeLanguage(storedLanguage)
        .catch((error: unknown) =>
          LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'changing the language', error),
        )
        .finally(() => setLanguageHeader(getEnumLocale()));
    } else {
      // The start has loaded its texts already.
      const preferred = getPreferredLanguage();
      // Storing it changes storedLanguage, so the effect runs again and takes the branch above.
      // Without a preferred language nothing is stored and the loaded texts stay.
      if (preferred) dispatch(storeLanguage(preferred));
    }
    // Does not wait for the change above, so that calls made in the meantime have a header too.
    setLanguageHeader(getEnumLocale());
    void dispatch(getRoamingCountryAction());
  }, [dispatch, storedLanguage]);
}

import { useEffect } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { selectUserInfoData } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPrivacyProfilesForPA } from '@/graphql/accounts/privacyProfiles';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { pushContact } from '@/platform/pushContact';

/** The characteristic of a privacy profile that holds a person's name at the push service. */
const PUSH_CONTACT = '51';

async function identify(userHash: unknown) {
  if (typeof userHash === 'string') await pushContact.identify(userHash);
  else LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Invalid userHash type.');
  LoggerManager.debug('Airship user identifier: ', userHash);
}

/** Lets the push service know whose device this is. */
export function useAirshipObserver() {
  const personId = useAppSelector(selectUserInfoData)?.sub;
  const { data: profiles } = useGetPrivacyProfilesForPA(personId);
  const contact = profiles?.[0]?.partyPrivacyProfileCharacteristic?.find(
    ({ name }) => name === PUSH_CONTACT,
  );

  useEffect(() => {
    if (!contact) return;
    identify(contact.value).catch((error: unknown) =>
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Error identifying airship user.', error),
    );
  }, [contact]);
}

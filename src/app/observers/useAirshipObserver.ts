/*
 * Finds the characteristic '51' in the logged-in person's privacy profile and identifies the
 * device at the push service with its value. An update runs when that entry changes and when the
 * app becomes active, and it waits for any outstanding farewell first. A failure is only logged,
 * leaving the entry unmarked so that a later update tries it again.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { watchLogin } from '@/core/session/loginEnd';
import { selectUserInfoData } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPrivacyProfilesForPA } from '@/graphql/accounts/privacyProfiles';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { pushContact, pushFarewell } from '@/platform/pushContact';

/** The characteristic of a privacy profile that holds a person's name at the push service. */
const PUSH_CONTACT = '51';

/**
 * A value of the wrong type is logged but not thrown, so the caller marks the entry as known and
 * does not warn about it again each time the app becomes active.
 */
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

  const known = useRef<typeof contact>(undefined);
  async function update() {
    // Taken before the first wait, so that goesOn can tell afterwards whether the same login still
    // lasts.
    const goesOn = watchLogin();
    try {
      // If the farewell cannot be delivered this throws, and the next person is not identified on
      // top of the last one.
      await pushFarewell.whenTold();
      if (!contact || contact === known.current || !goesOn()) return;
      await identify(contact.value);
      // Set only after success, since an entry marked earlier would be skipped by the retry.
      known.current = contact;
    } catch (error) {
      LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Error identifying airship user.', error);
    }
  }

  // Lets the effect depend on the contact alone and still call the update of the latest render.
  const start = useEffectEvent(update);
  useEffect(() => void start(), [contact]);
  // For when the service could not be reached.
  useAppActive(() => void update());
}

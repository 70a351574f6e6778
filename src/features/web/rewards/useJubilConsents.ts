/*
 * Compares the consents held by a service with the two the programme needs, and sends them on
 * request. The state of the read comes from usePrivacyConsents and that of the change is kept
 * here; both are merged into one busy and one failed flag.
 */
import { useState } from 'react';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { EntityTypes } from '@/core/session/userModel';
import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { usePrivacyConsents } from '@/graphql/privacy/usePrivacyConsents';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const neededConsents = [
  PrivacyConsents.SubKRCommercialCommunication,
  PrivacyConsents.SubKR3rdPartyCommunication,
] as const;

/** Which consents a service lacks for the loyalty programme, and the means to give them. */
export function useJubilConsents(serviceNumber: string) {
  const { held, isDataLoading, refetch, giveConsents } = usePrivacyConsents({
    id: serviceNumber,
    entityType: EntityTypes.PRODUCT,
  });
  // Undefined means that no change is under way and the last one, if any, did not fail.
  const [change, setChange] = useState<'sending' | 'failed'>();
  const oneAtATime = useOneAtATime();

  const give = () =>
    oneAtATime(async () => {
      setChange('sending');
      try {
        // Sends both consents, even if the service lacks only one.
        await giveConsents(neededConsents);
        setChange(undefined);
      } catch (error) {
        LoggerManager.warn(ErrorTypesEnum.API_ERROR, 'marketing consents', error);
        setChange('failed');
      }
    });

  // Without a number there is nothing to read, so that case is no failure. While a read is running
  // this is true as well, so callers must look at isBusy first.
  const isUnread = Boolean(serviceNumber) && !held;
  return {
    missing: neededConsents.filter((name) => held?.[name] !== true),
    isBusy: isDataLoading || change === 'sending',
    hasFailed: isUnread || change === 'failed',
    give: () => void give(),
    // Repeats the step that failed: the read if no consents are held, otherwise the change.
    retry: () => void (isUnread ? refetch() : give()),
  };
}

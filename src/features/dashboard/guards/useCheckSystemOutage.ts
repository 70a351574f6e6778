/*
 * Copies the reported outages into the store and opens the outage screen when the store then says
 * that the outage is full. The two effects are linked only through the store: the first writes,
 * the selector derives, the second navigates.
 */
import { useEffect } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectISFullOutage } from '@/core/store/selectors/systemOutage';
import { setSystemOutage } from '@/core/store/slices/systemOutage';
import { useServiceProblems } from '@/graphql/outages/serviceProblems';

/** Remembers the outages in progress, and announces one that leaves nothing to do in the app. */
export function useCheckSystemOutage() {
  const dispatch = useAppDispatch();
  const outages = useServiceProblems().data?.outages;
  const isFullOutage = useAppSelector(selectISFullOutage);
  const isAnnounced = useFeatureFlag(UnleashFF.BPU_1199_SYSTEM_OUTAGE_ALLOWED);

  useEffect(() => {
    // Without an answer the stored outages stay; an empty list does get through and replaces them.
    if (outages) dispatch(setSystemOutage(outages));
  }, [dispatch, outages]);

  useEffect(() => {
    // Runs only when one of the two values changes, so a lasting outage does not navigate again on
    // each new answer.
    if (isFullOutage && isAnnounced) navigationAdapter.navigate('OutageScreen');
  }, [isFullOutage, isAnnounced]);
}

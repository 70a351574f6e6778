/*
 * Keeps one crash-report id in the store and hands it to the crash reporter. While the store has
 * no id, the effect creates a random one and only dispatches it; the selector then yields the new
 * value, the effect runs again, and that second run passes the id on.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCrashlyticsId } from '@/core/store/selectors/privacyManagement';
import { setCrashlyticsId } from '@/core/store/slices/privacyManagement';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { setCrashUserId } from '@/platform/crashReporting';
import { randomUuid } from '@/platform/randomUuid';

/** Gives this installation the id by which support finds its crash reports. */
export function useSetCrashlyticsId() {
  const dispatch = useAppDispatch();
  const id = useAppSelector(selectCrashlyticsId);

  useEffect(() => {
    if (id) {
      void setCrashUserId(id);
      return;
    }
    const created = randomUuid();
    LoggerManager.debug('%H Crashlytics user ID', created);
    dispatch(setCrashlyticsId(created));
  }, [dispatch, id]);
}

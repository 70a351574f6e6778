/*
 * Clears stored credentials that have reached the age limit and ends a pending MFA step with them.
 */
import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserCredentials } from '@/core/store/selectors/userCredentials';
import { setMFAinProgress } from '@/core/store/slices/onboarding';
import { clearStorage } from '@/core/store/slices/userCredentials';

const DAY = 24 * 60 * 60 * 1000;

/** Forgets a stored e-mail address and password once they are a day old. */
export function useCheckUserCredentials() {
  const { creationDate } = useAppSelector(selectUserCredentials);
  const dispatch = useAppDispatch();

  useEffect(() => {
    // The absolute value also drops credentials dated a day or more ahead. The check runs on mount
    // and when the date changes, not on a timer.
    if (creationDate === undefined || Math.abs(Date.now() - creationDate) < DAY) return;
    dispatch(clearStorage());
    dispatch(setMFAinProgress(false));
  }, [creationDate, dispatch]);
}

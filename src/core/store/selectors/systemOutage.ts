/*
 * Finds the first outage of each impact and derives the flags and the end time from it. The end of
 * a full outage goes before that of a read-only one, and an empty or missing end passes the
 * question on.
 */
import { OUTAGE_TYPE } from '../slices/systemOutage';
import type { RootState } from '../store';

export const systemOutagesSelector = ({ systemOutage }: RootState) => systemOutage.outages;

/**
 * Later outages of the same impact are ignored, even if only they carry an end time.
 */
const selectFirstOfImpact = (type: OUTAGE_TYPE) => (state: RootState) =>
  systemOutagesSelector(state).find(({ impact }) => impact === type);

export const selectFullSystemOutage = selectFirstOfImpact(OUTAGE_TYPE.FULL_OUTAGE);
export const selectReadOnlySystemOutage = selectFirstOfImpact(OUTAGE_TYPE.READ_ONLY);

export const selectISFullOutage = (state: RootState) => Boolean(selectFullSystemOutage(state));
export const selectISReadOnlyOutage = (state: RootState) =>
  Boolean(selectReadOnlySystemOutage(state));

/** As the backend sent it; the empty text while no end is known. */
export const selectOutageEndTime = (state: RootState) =>
  selectFullSystemOutage(state)?.validFor?.endDateTime ||
  selectReadOnlySystemOutage(state)?.validFor?.endDateTime ||
  '';

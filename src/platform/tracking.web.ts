import type { TrackingStatus } from './tracking';

export type { TrackingStatus } from './tracking';

/** A browser has no tracking question of its own, so the app asks about cookies instead. */
export const getTrackingStatus = async (): Promise<TrackingStatus> => 'unavailable';

export const requestTrackingPermission = getTrackingStatus;

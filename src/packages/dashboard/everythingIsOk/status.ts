import { Platform } from 'react-native';

import { Types } from '@/packages/foundation/themes';

/** The height of the closed banner. */
export const MIN_HEADER_SIZE = 110;

/** The highest wins: while any check runs, the whole is in progress. */
export const Status = Object.freeze({ FINE: 0, ISSUE: 1, IN_PROGRESS: 2 });

/** The ordinary look, and the white one for the ground of an alert. */
export type EIOType = typeof Types.PRIMARY | typeof Types.SECONDARY;

/** One check. Its texts are catalogue keys. */
export interface EIOSubItem {
  title: string;
  status?: number;
  description?: string;
  actionTitle?: string;
  /** Handed back when the fix button is pressed. */
  actionClass?: string;
}

/** One area under check. */
export interface EIOItem {
  /** A key of the host's pictures. */
  icon?: string;
  title: string;
  status?: number;
  subItems?: EIOSubItem[];
}

export const EIOkeys = Object.freeze({
  everything_is_ok_greeting_text: 'everything_is_ok_greeting_text',
  everything_is_ok_text: 'everything_is_ok_text',
  everything_is_ok_error_text: 'everything_is_ok_error_text',
  everything_is_ok_in_progress_text: 'everything_is_ok_in_progress_text',
});

export const EIODetailsKeys = Object.freeze({
  everything_is_ok_details_screen_success_text: 'everything_is_ok_details_screen_success_text',
  everything_is_ok_details_screen_error_text: 'everything_is_ok_details_screen_error_text',
  everything_is_ok_details_screen_in_progress_text:
    'everything_is_ok_details_screen_in_progress_text',
});

export const DIRECTIONS = Object.freeze({ up: 'UP', down: 'DOWN', left: 'LEFT', right: 'RIGHT' });

/** The highest status of an item and its checks; it is active when any of them has an issue. */
export function getItemStatus({ status, subItems = [] }: EIOItem) {
  const below = subItems.map((subItem) => subItem.status ?? Status.FINE);
  return {
    status: status === undefined ? undefined : Math.max(status, ...below),
    isActive: [status, ...below].includes(Status.ISSUE),
  };
}

export const getStatus = (items: EIOItem[] = []) =>
  Math.max(Status.FINE, ...items.map((item) => getItemStatus(item).status ?? Status.FINE));

export const getType = (status: number): EIOType =>
  status === Status.FINE ? Types.PRIMARY : Types.SECONDARY;

export const getHeaderxStatusText = (status: number) =>
  [
    EIOkeys.everything_is_ok_text,
    EIOkeys.everything_is_ok_error_text,
    EIOkeys.everything_is_ok_in_progress_text,
  ][status] ?? '';

export const getDetailsStatusText = (status: number) =>
  [
    EIODetailsKeys.everything_is_ok_details_screen_success_text,
    EIODetailsKeys.everything_is_ok_details_screen_error_text,
    EIODetailsKeys.everything_is_ok_details_screen_in_progress_text,
  ][status] ?? '';

/** Which way a drag has gone, once it is long enough to tell. A browser counts as iOS does. */
export function getDirection({ dy }: { dy: number }) {
  const [up, down] = Platform.OS === 'android' ? [-20, 0] : [-40, 40];
  if (dy >= down) return DIRECTIONS.down;
  return dy < up ? DIRECTIONS.up : undefined;
}

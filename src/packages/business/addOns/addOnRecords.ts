import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import type { ADDONS_MY_PROFILE_DISPLAY_TYPES, ValueOf } from '../constants';
import type { ADD_ON_DETAILS_MODES, ADD_ON_DETAILS_QUICK_ACTION_MENU_MODES } from '../quickActions';
import type { Category } from '../shared/categoryFilter';

export type AddOnsDisplayType = ValueOf<typeof ADDONS_MY_PROFILE_DISPLAY_TYPES>;
export type AddOnMode = ValueOf<typeof ADD_ON_DETAILS_MODES>;
export type AddOnAction = ValueOf<typeof ADD_ON_DETAILS_QUICK_ACTION_MENU_MODES>;

export interface AddOnDuration {
  amount?: string | number;
  /** Of an add-on on offer; a purchase counts with it, so there it is "day", "month" and the like. */
  unit?: string;
  /** Of an add-on that has been requested. */
  units?: string;
}

export interface AddOn {
  id?: string;
  name?: string;
  title?: string;
  description?: string;
  icon?: PictureOrKey;
  category?: Category[];
  users?: readonly unknown[];
  validFor?: { startDate?: string; endDate?: string };
  /** For a month. */
  price?: { value?: string | number; currency?: string; unitOfMeasure?: string };
}

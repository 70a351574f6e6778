import type { AddOnAction, AddOnMode } from './addOnRecords';

type Titles = Partial<Record<AddOnMode, string>>;

const primaryTitles: Titles = {
  REMOVE: 'soho_addons_remove_addon_button_apply_changes_label',
  BUY: 'soho_addons_buy_addon_button_buy_this_addon_label',
};
const secondaryTitles: Titles = {
  REMOVE: 'soho_addons_remove_addon_secondary_button_remove_this_addon_label',
};

export const getPrimaryButtonTitle = (mode: AddOnMode) => primaryTitles[mode];
export const getSecondaryButtonTitle = (mode: AddOnMode) => secondaryTitles[mode];

/** Of an add-on that the customer has, the first button applies the changes and the second removes it. */
export const getQAModeOnPrimaryButtonPress = (mode: AddOnMode): AddOnAction =>
  mode === 'REMOVE' ? 'EDIT' : mode;

export const getQAModeOnSecondaryButtonPress = (mode: AddOnMode): AddOnAction | undefined =>
  mode === 'REMOVE' || mode === 'CANCEL_REQUEST' ? mode : undefined;

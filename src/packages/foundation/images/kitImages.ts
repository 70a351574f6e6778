/*
 * Holds the pictures common to both of the kit's theme sets, which spread this one first and put
 * their own over it. Where a black icon is registered here, such as `ic_close`, the light set
 * keeps it and the dark set swaps it for a white one.
 */
import { bitmaps } from './bitmaps';
import { iconSources } from './iconSources';

/**
 * Metro resolves `require` at build time, so each path has to stay a literal string.
 */
const pictures = bitmaps({
  ic_arrow_left: require('@/packages/foundation/assets/Icons/ic_arrow_left.png'),
  ic_chevron_right_red: require('@/packages/foundation/assets/Icons/chevron-right-red.png'),
  ic_chevron_right_primary7: require('@/packages/foundation/assets/Icons/chevron-right-primary7.png'),
  ic_exclamation: require('@/packages/foundation/assets/Icons/ic_exclamation.png'),
  ic_RefreshRed: require('@/packages/foundation/assets/Icons/ic_refresh_red.png'),
  ic_rewards: require('@/packages/foundation/assets/Icons/icAllRewards.png'),
  ic_warning_mid: require('@/packages/foundation/assets/Icons/ic_warning_mid.png'),
  ic_warning_mid_active: require('@/packages/foundation/assets/Icons/ic_warning_mid_active.png'),
  ic_WarningNotification_White: require('@/packages/foundation/assets/Icons/ic_warning_notification_white.png'),
  toolTipIndicator: require('@/packages/foundation/assets/ToolTips/toolTipIndicator.png'),
  logo_kr_white: require('@/packages/foundation/assets/Logo/white.png'),
  background_grey_bg_video: require('@/packages/foundation/assets/Background/greyBgVideo.png'),
});

/**
 * Several keys share one icon: `warning`, `ic_warning_new`, `ic_warning_red` and
 * `ic_WarningHiLight_Theme` all give `ic_warning_hi`, so a new drawing under that name changes all
 * four.
 */
const icons = iconSources({
  ic_chevron_down_red: 'ic_chevron_down_red',
  ic_chevron_up_red: 'ic_chevron_up_red',
  ic_close: 'ic_close_black',
  ic_close_white: 'ic_close_white',
  ic_small_close_white: 'ic_close_white',
  ic_overlay_close: 'ic_close_black',
  ic_refresh: 'ic_refresh_black',
  ic_warning_new: 'ic_warning_hi',
  ic_warning_red: 'ic_warning_hi',
  ic_WarningHiLight_Theme: 'ic_warning_hi',
  warning: 'ic_warning_hi',
});

/** Pictures for white ground and those that suit any. */
export const Images = { ...pictures, ...icons };

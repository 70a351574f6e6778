/*
 * Lays white variants over the kit's common pictures. Spread order matters, since keys such as
 * `ic_close` and `ic_refresh` hold black icons in the common set and have to be overwritten here;
 * keys not repeated, such as `ic_warning_red`, pass through unchanged.
 */
import { bitmaps } from './bitmaps';
import { iconSources } from './iconSources';
import { Images } from './kitImages';
import { darkTImages } from './typeImages';

const pictures = bitmaps({
  ic_chevron_up_white: require('@/packages/foundation/assets/Icons/icChevronUp.png'),
  ic_indicators_admin: require('@/packages/foundation/assets/Icons/ic_indicators_admin_white.png'),
  ic_Notification: require('@/packages/foundation/assets/Icons/ic_notification_white.png'),
  ic_rewards: require('@/packages/foundation/assets/Icons/icAllRewardsWhite.png'),
  ic_share: require('@/packages/foundation/assets/Icons/ic_share_white.png'),
  icHalfHashedCircle: require('@/assets/images/Settings/icHalfHashedCircleWhite.png'),
  icInfoCircle: require('@/packages/foundation/assets/Icons/ic_info_circle_white.png'),
  headerOverlay: require('@/packages/foundation/assets/HeaderOverlays/darkOverlay.png'),
});

/**
 * `ic_arrow_left` is a PNG in the common set and becomes an SVG source here, so its type differs
 * between the themes.
 */
const icons = iconSources({
  ic_arrow_left: 'ic_arrow_left_white',
  ic_chevron_right: 'ic_chevron_right_white',
  ic_close: 'ic_close_white',
  ic_overlay_close: 'ic_close_white',
  ic_refresh: 'ic_refresh_white',
  ic_tick_solved: 'ic_tick_solved_white',
});

export const DarkImages = { ...Images, ...pictures, ...icons, TImages: darkTImages };

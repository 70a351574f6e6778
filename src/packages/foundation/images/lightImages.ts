/*
 * Completes the kit's common pictures with those that differ by theme, in the variant for light
 * ground.
 */
import { bitmaps } from './bitmaps';
import { iconSources } from './iconSources';
import { Images } from './kitImages';
import { TImages } from './typeImages';

/**
 * `ic_rewards` isn't listed because the common set already holds the light variant.
 * `ic_chevron_up` has no dark twin, so `PictureSet` types it as optional.
 */
const pictures = bitmaps({
  ic_chevron_up: require('@/packages/foundation/assets/Icons/ic_chevron_up.png'),
  ic_indicators_admin: require('@/packages/foundation/assets/Icons/ic_indicators_admin.png'),
  ic_Notification: require('@/packages/foundation/assets/Icons/ic_notification.png'),
  ic_share: require('@/packages/foundation/assets/Icons/ic_share.png'),
  icHalfHashedCircle: require('@/assets/images/Settings/icHalfHashedCircle.png'),
  icInfoCircle: require('@/packages/foundation/assets/Icons/icInfoCircle.png'),
  headerOverlay: require('@/packages/foundation/assets/HeaderOverlays/lightOverlay.png'),
});

const icons = iconSources({
  ic_chevron_right: 'ic_chevron_right',
  ic_tick_solved: 'ic_tick_solved',
});

export const LightImages = { ...Images, ...pictures, ...icons, TImages };

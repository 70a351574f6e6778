/*
 * Gives the light counterpart of the dark set, with the same keys of its own over the kit's light
 * pictures and the shared ones. `PictureSet` makes a key optional when one theme lacks it, so a
 * picture added here needs a dark twin to stay required.
 */
import { LightImages as kitImages } from '@/packages/foundation/images';
import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';
import { Images } from './packImages';

const pictures = bitmaps({
  bank_account: require('@/packages/foundation/assets/Icons/bank_account.png'),
  icNetwork: require('@/packages/foundation/assets/Illustrations/network.png'),
  icPadlockClose: require('@/packages/foundation/assets/Icons/ic_padlock_close.png'),
  icTutorial: require('@/packages/foundation/assets/Illustrations/tutorial.png'),
  ic_bulb: require('@/packages/foundation/assets/Icons/ic_bulb.png'),
  ic_chevron_left_black_white: require('@/packages/foundation/assets/Icons/ic_chevron_left.png'),
});

const icons = iconSources({
  edit_pen_two: 'ic_edit',
  icAccelerationMid: 'ic_acceleration_mid',
  icCvv: 'ic_payment_cvv_black',
  ic_chevron_right_black_white: 'ic_chevron_right',
});

const ticks = bitmaps({
  primary: require('@/packages/foundation/assets/Icons/ic_tick_solved.png'),
  secondary: require('@/packages/foundation/assets/Icons/ic_tick_solved_white.png'),
});

/**
 * `TImages` replaces the kit's whole object of that name, so of the kit's entries just
 * `background` carries over.
 */
export const LightImages = {
  ...kitImages,
  ...Images,
  ...pictures,
  ...icons,
  TImages: { background: kitImages.TImages.background, ic_tick_solved: ticks },
};

/*
 * Assembles the dark set in layers: the kit's dark pictures first, then those shared by both
 * themes, then the dark variants declared here. A key repeated in a later layer replaces the
 * earlier one, so the spread order decides which picture shows.
 */
import { DarkImages as kitImages } from '@/packages/foundation/images';
import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';
import { Images } from './packImages';

const pictures = bitmaps({
  bank_account: require('@/packages/foundation/assets/Icons/bank_account_white.png'),
  icNetwork: require('@/packages/foundation/assets/Illustrations/networkDark.png'),
  icPadlockClose: require('@/packages/foundation/assets/Icons/ic_padlock_close_white.png'),
  icTutorial: require('@/packages/foundation/assets/Illustrations/tutorialDark.png'),
  ic_bulb: require('@/packages/foundation/assets/Icons/ic_bulb_white.png'),
  ic_chevron_left_black_white: require('@/packages/foundation/assets/Icons/ic_chevron_left_white.png'),
});

const icons = iconSources({
  edit_pen_two: 'ic_edit_white',
  icAccelerationMid: 'ic_acceleration_mid_white',
  icCvv: 'ic_payment_cvv',
  ic_chevron_right_black_white: 'ic_chevron_right_white',
});

/**
 * Both types get the white tick here, whereas in the light set only the secondary one does.
 */
const ticks = bitmaps({
  primary: require('@/packages/foundation/assets/Icons/ic_tick_solved_white.png'),
  secondary: require('@/packages/foundation/assets/Icons/ic_tick_solved_white.png'),
});

export const DarkImages = {
  ...kitImages,
  ...Images,
  ...pictures,
  ...icons,
  TImages: { background: kitImages.TImages.background, ic_tick_solved: ticks },
};

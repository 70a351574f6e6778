import { DarkImages as kitImages } from '@/packages/foundation/images';
import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';
import { LightImages } from './lightImages';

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

const { ic_tick_solved } = LightImages.TImages;

export const DarkImages = {
  ...LightImages,
  ...kitImages,
  ...pictures,
  ...icons,
  TImages: {
    ...LightImages.TImages,
    ic_tick_solved: { ...ic_tick_solved, primary: ic_tick_solved.secondary },
  },
};

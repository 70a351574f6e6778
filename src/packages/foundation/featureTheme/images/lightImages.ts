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
  ic_payment_red: require('@/packages/foundation/assets/Icons/ic_payment_red.png'),
  ic_sync_white: require('@/packages/foundation/assets/Icons/ic_sync_white.png'),
  ic_voucher_camera_button: require('@/packages/foundation/assets/Icons/ic_voucher_camera_button.png'),
  payment_card_chip: require('@/packages/foundation/assets/PaymentCard/chip.png'),
  payment_method_card: require('@/packages/foundation/assets/PaymentCard/card.png'),
  payment_visa: require('@/packages/foundation/assets/PaymentCard/visa.png'),
  payment_visa_pay: require('@/packages/foundation/assets/PaymentCard/visaPay.png'),
});

const icons = iconSources({
  edit_pen_two: 'ic_edit',
  icAccelerationMid: 'ic_acceleration_mid',
  icChevronUpRed: 'ic_chevron_up_red',
  icCvv: 'ic_payment_cvv_black',
  ic_chevron_right_black_white: 'ic_chevron_right',
  warning_red_white: 'ic_warning_hi',
});

const ticks = bitmaps({
  primary: require('@/packages/foundation/assets/Icons/ic_tick_solved.png'),
  secondary: require('@/packages/foundation/assets/Icons/ic_tick_solved_white.png'),
});

export const LightImages = {
  ...kitImages,
  ...Images,
  ...pictures,
  ...icons,
  input_warning: kitImages.ic_warning_mid_active,
  krLogo: kitImages.logo_kr_white,
  TImages: { background: kitImages.TImages.background, ic_tick_solved: ticks },
};

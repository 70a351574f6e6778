/*
 * Supplies the feature packages' theme-independent pictures, PNG files and SVG icons in one
 * object. Both theme sets spread it between the kit's pictures and their own, so a key added here
 * hides a kit key of the same name and is hidden in turn by a theme's own.
 */
import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';

const pictures = bitmaps({
  icAddPlus: require('@/packages/foundation/assets/Icons/ic_add_plus.png'),
  icSecurityRed: require('@/packages/foundation/assets/Icons/ic_security_red.png'),
  ic_payment_red: require('@/packages/foundation/assets/Icons/ic_payment_red.png'),
  ic_red_triangle: require('@/packages/foundation/assets/Icons/ic_red_triangle.png'),
  ic_sync_white: require('@/packages/foundation/assets/Icons/ic_sync_white.png'),
  ic_voucher_camera_button: require('@/packages/foundation/assets/Icons/ic_voucher_camera_button.png'),
  input_warning: require('@/packages/foundation/assets/Icons/ic_warning_mid_active.png'),
  krLogo: require('@/packages/foundation/assets/Logo/white.png'),
  payment_card_chip: require('@/packages/foundation/assets/PaymentCard/chip.png'),
  payment_method_card: require('@/packages/foundation/assets/PaymentCard/card.png'),
  payment_visa: require('@/packages/foundation/assets/PaymentCard/visa.png'),
  payment_visa_pay: require('@/packages/foundation/assets/PaymentCard/visaPay.png'),
});

/**
 * `edit_pen` gives `ic_edit_red` in both themes, whereas `edit_pen_two` follows the theme and so
 * belongs to the light and dark sets.
 */
const icons = iconSources({
  edit_pen: 'ic_edit_red',
  icCallsContactsWhite: 'ic_calls_contacts_white',
  icChevronUpRed: 'ic_chevron_up_red',
  ic_tick_solution: 'ic_red_tick',
  piMo: 'ic_pimo',
  warning_red_white: 'ic_warning_hi',
});

/** The pictures that the feature packages show in either theme. */
export const Images = { ...pictures, ...icons };

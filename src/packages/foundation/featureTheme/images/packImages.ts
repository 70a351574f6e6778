import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';

const pictures = bitmaps({
  icAddPlus: require('@/packages/foundation/assets/Icons/ic_add_plus.png'),
  icSecurityRed: require('@/packages/foundation/assets/Icons/ic_security_red.png'),
  ic_red_triangle: require('@/packages/foundation/assets/Icons/ic_red_triangle.png'),
});

const icons = iconSources({
  edit_pen: 'ic_edit_red',
  icCallsContactsWhite: 'ic_calls_contacts_white',
  ic_tick_solution: 'ic_red_tick',
  piMo: 'ic_pimo',
});

/** The pictures that the feature packages show in either theme. */
export const Images = { ...pictures, ...icons };

import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';

/** The kit's artwork by name; a product names its icon by one of these keys. */
export const HomepageAssets = {
  ...bitmaps({
    headerBackground: require('@/assets/images/QMA12/headerShape.png'),
    headerBackgroundLoading: require('@/assets/images/QMA12/headerShapeLoading.png'),
  }),
  ...iconSources({
    chevronRight: 'ic_chevron_right_white',
    chevronRight_primary1: 'ic_chevron_right_red',
    connected: 'ic_connected',
    edit: 'ic_edit_red',
    unlocked: 'ic_padlock_open_white',
    countdown: 'ic_clock_white',
  }),
};

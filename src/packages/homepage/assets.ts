/*
 * Gathers the homepage's pictures in one object, from bitmaps, named icon sources and line
 * drawings built here from path data. They are merged by spreading, so a key that occurs twice
 * keeps the later picture.
 */
import { box, circle, line, svg } from '@/icons/line/svg';
import { bitmaps } from '@/packages/foundation/images/bitmaps';
import { iconSources } from '@/packages/foundation/images/iconSources';
import { Colors } from '@/packages/foundation/themes';
import { chevrons } from './chevrons';

const badge = (path: string) => ({ svg: svg(24, line(Colors.krRed, path, 1.75)) });
/**
 * Both padlocks share this body and differ in the shackle added after it. The closed one comes
 * back down by 3.5 from 7 to the body's top at 10.5, while the open one ends in the air.
 */
const padlock = `${box(5, 10.5, 14, 10.5)}M12 14.5V17`;

/** The kit's artwork by name; a product names its icon by one of these keys. */
export const HomepageAssets = {
  ...bitmaps({
    headerBackground: require('@/assets/images/QMA12/headerShape.png'),
    headerBackgroundLoading: require('@/assets/images/QMA12/headerShapeLoading.png'),
    phone: require('@/assets/images/Tray/ic_tray_phone.png'),
    modem: require('@/assets/images/Tray/ic_tray_modem.png'),
  }),
  ...chevrons,
  ...iconSources({ connected: 'ic_connected', edit: 'ic_edit_red' }),
  data: badge('M8 20V4M4 8l4-4 4 4M16 4v16M12 16l4 4 4-4'),
  // The types of stories, for white ground.
  locked: badge(`${padlock}M8 10.5V7a4 4 0 0 1 8 0v3.5`),
  unlocked: badge(`${padlock}M8 10.5V7a4 4 0 0 1 7.7-1.5`),
  featured: badge('M12 3l2.8 5.8 6.2.9-4.5 4.4 1.1 6.3-5.6-3-5.6 3 1.1-6.3L3 9.7l6.2-.9z'),
  pinned: badge('M8 3h8M9.5 3v6.5L6 15h12l-3.5-5.5V3M12 15v6.5'),
  countdown: badge(`${circle(12, 12, 9)}M12 7v5l3.5 2`),
};

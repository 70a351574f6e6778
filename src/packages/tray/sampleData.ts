/*
 * Builds a small set of data in the form TrayHoc takes. The helpers fill in cards and buttons with
 * defaults, whose picture names `card` and `tab` are looked up in the images of sampleTray.
 */
import { iconSources } from '@/packages/foundation/images/iconSources';
import { Images } from '@/packages/foundation/images';
import type { TrayHocProps } from './host/TrayHoc';
import type { SubTray, TrayButton, TrayCard } from './types';

const card = (itemTitle: string, more?: Partial<TrayCard>): TrayCard => ({
  itemTitle,
  itemSubTitle: 'sub_tray_select_one',
  itemImage: 'card',
  ...more,
});

/**
 * Overrides replace whole fields of the sub-tray: passing subTrayItems drops all three default
 * cards.
 */
export const button = (title: string, subTray?: Partial<SubTray>): TrayButton => ({
  title,
  subTrayID: title,
  icon: 'tab',
  subTray: {
    subTrayTitle: title,
    subTrayDesc: 'sub_tray_select_one',
    subTrayItems: [
      card('tray_messages_section_title', { itemSubtitleWithBadge: 'tray_messages_new_unread' }),
      card('sub_tray_payment_title', {
        isLockable: true,
        lockedItemSubTitle: 'sub_tray_access_secure_content_subtitle',
      }),
      card('sub_tray_my_orders_title'),
    ],
    ...subTray,
  },
});

/** A tray of two buttons, each of which opens its sub-tray. */
export const sampleTray = {
  data: {
    products: button('tray_my_products_section_title'),
    account: button('tray_accounts_section_title'),
  },
  images: { ...Images, tab: Images.ic_RefreshRed, ...iconSources({ card: 'ic_pimo' }) },
  subTrayImageProps: { size: 64, style: { marginTop: -32 } },
  trayPlaceHolders: { tray_messages_new_unread: [12] },
  // Opens on every press without a condition; TrayHoc leaves that call to its host.
  onPressTrayItem: (_button, open) => open(),
} satisfies TrayHocProps;

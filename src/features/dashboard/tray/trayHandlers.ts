/*
 * Decides what a press in the tray does. The first handler serves the buttons: products lead
 * straight to a screen, while the account button opens its sub-tray. The second serves the cards
 * inside a sub-tray and navigates by product id or by the card's title.
 */
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { getProductIdFromTrayItem } from '@/graphql/model/relatedParties';
import type { TrayButton, TrayCard } from '@/packages/tray/types';
import { TrayButtonId, type TrayProduct } from './getTrayData';

/** The height of the tray while a sub-tray is open. */
export const TRAY_MODAL_HEIGH = 550;

/**
 * The titles double as identifiers: getPressSubTrayItemsHandler switches on them, so a title
 * changed here must be changed there too.
 */
export const trayAccountsItems: TrayCard[] = [
  {
    itemTitle: 'subtray_change_password_title',
    itemSubTitle: 'change_password_subtitle',
    itemImage: 'icChangePasswordHi',
  },
  {
    itemTitle: 'subtray_card_title',
    itemSubTitle: 'subtray_card_subtitle',
    itemImage: 'icPaymentHi',
  },
  { itemTitle: 'subtray_SIM_title', itemSubTitle: 'subtray_sim_subtitle', itemImage: 'icSimHi' },
  {
    itemTitle: 'subtray_app_settings_title',
    itemSubTitle: 'subtray_app_settings_sub_title',
    itemImage: 'icSettingsHi',
  },
];

interface ButtonSurroundings {
  isExpandedTrayEnabled: boolean;
  isSubTrayOpen: boolean;
  areAccountItemsLoaded: boolean;
  loadAccountItems: () => void;
  setTrayHeight?: (height: number) => void;
}

/**
 * Takes the tray's state first and returns the handler the tray calls. The state is a snapshot, so
 * a new handler is needed after each change.
 */
export const createPressTrayItemHandler =
  (tray: ButtonSurroundings) =>
  ({ subTrayID }: TrayButton, open: () => void, close: () => void) => {
    const isProducts = subTrayID === TrayButtonId.MyService;
    const isAccount = subTrayID === TrayButtonId.Account;
    // With the expanded tray enabled, the account button leaves the height alone here, though
    // loadAccountItems may still set it.
    if (isProducts || !tray.isExpandedTrayEnabled) tray.setTrayHeight?.(TRAY_MODAL_HEIGH);
    if (isProducts) {
      close();
      navigationAdapter.navigate('Subscription');
      return;
    }
    if (isAccount && !tray.areAccountItemsLoaded) tray.loadAccountItems();
    open();
    // The snapshot dates from before open, so a press that opens the sub-tray is tracked and one
    // made while it is open is not.
    if (isAccount && !tray.isSubTrayOpen) TealiumHelper.trackView('My account tray');
  };

/** Where each card leads. The tray closes its sub-tray itself. */
export const getPressSubTrayItemsHandler = (showCardDetails: () => void) => (card: TrayCard) => {
  // The account cards carry no extra data and so go on to the switch. A product card without an id
  // does too, and matches no case there.
  const product = card.itemExtraData as TrayProduct | undefined;
  if (product?.id) {
    const id = getProductIdFromTrayItem({ itemExtraData: product });
    return navigationAdapter.navigate('Subscription', { id });
  }
  switch (card.itemTitle) {
    case 'subtray_change_password_title':
      return navigationAdapter.navigate('WebViewScreen', {
        route: KRIDWebviewRoutes.CHANGE_PASSWORD,
        consumer: ShareCodeConsumer.KRID_SELFCARE,
      });
    case 'subtray_card_title':
      return showCardDetails();
    case 'subtray_SIM_title':
      return navigationAdapter.navigate('MySIMScreen', {});
    case 'subtray_app_settings_title':
      return navigationAdapter.navigate('SettingsScreen');
  }
};

/*
 * Gives each row of the account page what happens on a tap: a screen, a web page, a modal or a
 * notice. RowsCard calls the hook once and picks the action by the id of the row.
 */
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { AccountItems, type RowId } from './accountRows';

/**
 * The texts are translated at the tap, so they follow the language of that moment.
 */
const showUnavailablePopup = () =>
  showAlert(
    Translator.translate('not_available_popup_title'),
    Translator.translate('not_available_popup_description'),
    [{ text: Translator.translate('not_available_popup_button') }],
  );

/**
 * Returns a handler and does not navigate yet. Screens that are given parameters, such as
 * WebViewScreen, are called directly below.
 */
const goTo = (name: PlainRouteName) => () => navigationAdapter.navigate(name);

export function useRowActions(): Record<RowId, () => void> {
  const { openModal } = useModalOpener();
  return {
    // Route and consumer go together: a page of the website with WSC here, one of
    // KRIDWebviewRoutes with KRID_SELFCARE for the login settings.
    [AccountItems.PERSONAL_INFO]: () =>
      navigationAdapter.navigate('WebViewScreen', {
        route: KRWebRoutes.PERSONAL_INFO,
        consumer: ShareCodeConsumer.WSC,
      }),
    [AccountItems.USER_SERVICES]: goTo('UsersAndGroupsScreen'),
    [AccountItems.CONTRACTS]: showUnavailablePopup,
    [AccountItems.LINKED_ACCOUNTS]: () => openModal(ModalEnum.ACCOUNT_SWITCHER),
    [AccountItems.PAYMENT_METHOD]: () => openModal(ModalEnum.CARD_DETAILS),
    [AccountItems.SIM_ESIM_SETTINGS]: goTo('MySIMScreen'),
    [AccountItems.END_CONTRACT]: goTo('QMA12EndContract'),
    myAccountAppSettings: goTo('SettingsScreen'),
    myAccountPrivacySettings: goTo('QMA12PrivacySettings'),
    myAccountLoginSettings: () =>
      navigationAdapter.navigate('WebViewScreen', {
        route: KRIDWebviewRoutes.HOMEPAGE,
        consumer: ShareCodeConsumer.KRID_SELFCARE,
      }),
  };
}

/*
 * Lists the accounts that the user can choose, with buttons to two web pages and a logout below
 * them. The current account is read from the store, and a press on a row writes the new one there,
 * which moves the tick on the next render. Choosing an account keeps the switcher in view, while
 * the other buttons close every modal.
 */
import { StyleSheet, View } from 'react-native';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, type ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setPickedItem } from '@/core/store/slices/currentAccount';
import { Metrics, useThemeImages } from '@/core/theme';
import { ModalSecondaryButton } from '@/core/ui/Buttons/Buttons';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRWebRoutes, type WebRoute } from '@/core/website/webRoutes';
import { getOnLogout } from '@/features/login';
import { EntityTypeMap } from '../entityTypes';
import { useSwitchingAccounts, type SwitchingAccount } from '../useSwitchingAccounts';
import { getShownName } from '../getShownName';
import { SwitchAccountItem } from './SwitchAccountItem';
import { TextButtonWithIcon } from './TextButtonWithIcon';

/** Gives the press handler of an account's row, which makes it the one that all screens are about. */
function useOnItemPress(currentId?: string) {
  const dispatch = useAppDispatch();
  const { closeAllModals, openModal } = useModal(ModalEnum.ACCOUNT_SWITCHER);
  // The outer call binds the account while the list renders; the inner function runs on the press.
  return (account: SwitchingAccount) => () => {
    // Comes before the comparison, so a press on the account that is current already is stored as
    // a pick too.
    dispatch(setPickedItem(account));
    // currentId is the value of the render in which the row was made, so the dispatch above has
    // not changed it. It still tells which account the open dialogs belong to.
    if (account.id === currentId) return;
    // A dialog beneath this one was opened for the account before.
    closeAllModals();
    // The switcher was closed along with the others, so it is opened again and the user sees the
    // new choice ticked.
    openModal();
  };
}

/** Lets a user who has several accounts choose the one that the app is about. */
export default function SwitchAccountModal({ closeAllModals }: ModalBodyProps) {
  const dispatch = useAppDispatch();
  const { setTrayVisable } = useScreenProps();
  const { icAddFriendSystem, icSettingsRed } = useThemeImages();
  // When this is on, both buttons that lead to web pages are left out; the list and the logout
  // stay.
  const hasOnlyTarvo = useFeatureFlag(UnleashFF.ZEPT_2121_QMA12_TARVO_PRODUCTS_ONLY);
  const currentId = useAppSelector(selectCurrentAccountId);
  // isLoading goes on to getShownName. A nameless account gives an empty name while it is true,
  // which the row draws as a shimmer, and the anonymous name afterwards. A product shows its
  // number either way.
  const { accounts, isLoading } = useSwitchingAccounts();
  const onItemPress = useOnItemPress(currentId);

  // Binds the route during the render and gives the press handler. The modals are closed as well,
  // so that none stays over the page.
  const openPage = (route: WebRoute) => () => {
    navigationAdapter.navigate('WebViewScreen', { route, consumer: ShareCodeConsumer.WSC });
    closeAllModals();
  };

  // getOnLogout gives a function that is called at once. Its result is not awaited, so the modals
  // close without waiting for the logout to end.
  const logOut = () => {
    void getOnLogout(setTrayVisable, dispatch)();
    closeAllModals();
  };

  // Rows are keyed by the account's id, so ids must be unique in the list. A name that arrives
  // later then updates its row instead of replacing it.
  return (
    <View>
      <KRGText qmaModalHeader i18nKey="ca_switch_modal_header" style={styles.header} />
      <View role="radiogroup">
        {accounts.map((account) => (
          <SwitchAccountItem
            key={account.id}
            name={getShownName(account, isLoading)}
            level={EntityTypeMap[account.entityType]}
            isSelected={account.id === currentId}
            onPress={onItemPress(account)}
          />
        ))}
      </View>
      {!hasOnlyTarvo && (
        <>
          <TextButtonWithIcon
            title="ca_switch_modal_add_another"
            testKey="ca-switch-modal-add-button"
            leftIcon={icAddFriendSystem}
            onPress={openPage(KRWebRoutes.ADD_ACCOUNT)}
          />
          <TextButtonWithIcon
            title="ca_switch_modal_settings"
            testKey="ca-switch-modal-settings-button"
            leftIcon={icSettingsRed}
            onPress={openPage(KRWebRoutes.MY_PROFILE)}
          />
        </>
      )}
      <ModalSecondaryButton
        title="ca_switch_modal_logout"
        testKey="CAOverviewLogoutButton"
        onPress={logOut}
      />
    </View>
  );
}

const styles = StyleSheet.create({ header: { marginBottom: Metrics.baseMargin } });

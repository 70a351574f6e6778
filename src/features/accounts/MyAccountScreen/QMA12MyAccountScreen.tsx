/*
 * Draws the account page: a card of rows that depend on the current account, a card of fixed
 * settings, the logout button and a link to the terms. useAccountRows decides on the rows and
 * reports failed queries, for which MissingRows is put under the first card with a way to retry.
 * Logging out changes the page itself, as the bottom bar goes and the button is disabled.
 */
import { useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Colors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { getOnLogout } from '@/features/login';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { QMA12ScreenUI } from '../QMA12ScreenUI';
import { OTHER_SETTINGS_DATA } from './accountRows';
import { MissingRows } from './MissingRows';
import { RowsCard } from './RowsCard';
import { useAccountRows } from './useAccountRows';

/** Never gets lower than it has been, so that nothing below it moves up. */
function Place({ children }: PropsWithChildren) {
  // If the card was 400 high and loses a row of 70, the place stays at 400. Once the largest
  // height is reached the same number is set again, which causes no further layout.
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setMinHeight(Math.max(minHeight, layout.height))}
      style={{ minHeight }}
    >
      {children}
    </View>
  );
}

export default function QMA12MyAccountScreen() {
  const dispatch = useAppDispatch();
  const { setTrayVisable } = useScreenProps();
  const { rows, hasFailed, retry } = useAccountRows();
  // Is not set back here, so a second tap cannot start another logout.
  const [isLeaving, setIsLeaving] = useState(false);

  function logOut() {
    setIsLeaving(true);
    // getOnLogout only builds the handler; the second pair of brackets runs it. Its result is not
    // awaited.
    void getOnLogout(setTrayVisable, dispatch)();
  }

  // The key gives each account a Place of its own: after a switch the height starts from 0 again,
  // and a shorter list is not left with the gap of a longer one.
  return (
    <QMA12ScreenUI
      screenID="myAccountScreen"
      subHeaderTitle="my_account_title"
      withBottomBar={!isLeaving}
    >
      <Place key={useAppSelector(selectCurrentAccountId)}>
        <RowsCard
          title="my_account_account_settings_title"
          rows={rows}
          footer={hasFailed && <MissingRows retry={retry} />}
          testKey="myAccountAccountSettingsTitle"
        />
      </Place>
      <RowsCard
        title="my_account_other_settings_title"
        rows={OTHER_SETTINGS_DATA}
        testKey="myAccountOtherSettingsTitle"
      />
      <KRButton
        type="secondary"
        title="my_account_logout"
        onPress={logOut}
        disabled={isLeaving}
        style={styles.logout}
        testKey="myAccountLogoutButton"
      />
      <Touchable
        role="link"
        onPress={() => navigationAdapter.navigate('QMA12TermsConditions')}
        style={styles.terms}
        testID="myAccountTermsButton"
      >
        <KRGText i18nKey="my_account_terms_button" QMA12SmallTextLink textAlign="center" />
      </Touchable>
    </QMA12ScreenUI>
  );
}

/**
 * The link is tall enough to tap even though its text is small.
 */
const styles = StyleSheet.create({
  logout: { backgroundColor: Colors.transparent },
  terms: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginVertical: 12 },
});

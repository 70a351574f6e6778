import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { useSettled } from '@/core/hooks/useSettled';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppDispatch } from '@/core/store/hooks';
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

export default function QMA12MyAccountScreen() {
  const dispatch = useAppDispatch();
  const { setTrayVisable } = useScreenProps();
  const { rows, isComplete, isLoading, retry } = useAccountRows();
  const isSettled = useSettled(!isLoading);
  const [isLeaving, setIsLeaving] = useState(false);

  function logOut() {
    setIsLeaving(true);
    void getOnLogout(setTrayVisable, dispatch)();
  }

  return (
    <QMA12ScreenUI
      screenID="myAccountScreen"
      subHeaderTitle="my_account_title"
      withBottomBar={!isLeaving}
    >
      <RowsCard
        title="my_account_account_settings_title"
        rows={isSettled ? rows : []}
        footer={
          !isComplete && (
            <MissingRows isLoading={isLoading} count={isSettled ? 1 : 4} retry={retry} />
          )
        }
        testKey="myAccountAccountSettingsTitle"
      />
      {isSettled && (
        <>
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
        </>
      )}
    </QMA12ScreenUI>
  );
}

const styles = StyleSheet.create({
  logout: { backgroundColor: Colors.transparent },
  terms: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, marginVertical: 12 },
});

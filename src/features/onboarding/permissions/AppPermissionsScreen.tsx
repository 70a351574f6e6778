/*
 * Lists the device permissions with a switch for each, and lets the user change them. The hook
 * supplies what is granted and a way to ask; a press on a row goes through change, which asks for
 * the permission or opens the app settings. Until the first check has answered, a spinner stands
 * in place of the rows.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Metrics } from '@/core/theme';
import { BasicCard } from '@/core/ui/CardSections/BasicCard';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { openAppSettings } from '@/platform/permissions';
import type { PermissionEntry } from './permissionList';
import { PermissionRows } from './PermissionRows';
import { useDevicePermissions } from './useDevicePermissions';

export default function AppPermissionsScreen() {
  // An undefined list means that nothing is known yet, while an empty one means that nothing is
  // granted. An empty array is truthy, so it draws the rows with their switches off.
  const { granted, request } = useDevicePermissions();
  const { setTrayVisable } = useScreenProps();

  // Only the system takes a permission back, or gives one that it may no longer ask for.
  async function change(entry: PermissionEntry, isGranted: boolean) {
    // The flag is the state before the press. True skips the request altogether; false asks first,
    // and the settings open only when request resolves to false.
    if (isGranted || !(await request(entry))) await openAppSettings();
  }

  function close() {
    // A link opens this screen without the settings beneath it.
    const beneath = navigationAdapter.navigator?.getRootState()?.routes.at(-2);
    // With SettingsScreen at index -2 both screens are popped. With a single route, at(-2) is
    // undefined and one is popped.
    navigationAdapter.pop(beneath?.name === 'SettingsScreen' ? 2 : 1);
    setTrayVisable?.(true);
  }

  return (
    <AppScreenContainer
      title="settings_app_permissions_title"
      showBack
      onBack={() => navigationAdapter.goBack()}
      onClose={close}
      testID="AppPermissionsScreen"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <KRGText i18nKey="settings_app_permissions_title" QMA12H3 role="heading" />
        <KRGText i18nKey="settings_app_permissions_description" medium style={styles.description} />
        <BasicCard style={styles.card} containerStyle={styles.rows}>
          {granted ? (
            <PermissionRows granted={granted} onPress={(...press) => void change(...press)} />
          ) : (
            <LoadingSpinner lottieViewStyle={styles.spinner} />
          )}
        </BasicCard>
      </ScrollView>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingVertical: Metrics.mediumMargin,
  },
  description: { marginTop: Metrics.baseMargin, maxWidth: 300 },
  card: { marginTop: Metrics.section },
  rows: { paddingVertical: 0, paddingHorizontal: Metrics.QMA12.horizontalPadding },
  spinner: { marginVertical: 50 },
});

/*
 * Puts two underlined links in the top left corner of a screen: one navigates to the developer
 * settings, the other opens the modal for choosing an environment. The component does not look at
 * the kind of build itself; ImageWithOverlapBoxScreenView passes it through `envDevContent` for
 * that.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Colors, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';

/** Lets developers into their settings before anybody can log in. */
export function DeveloperLinks() {
  const { openModal } = useModalOpener();
  // An absolute position takes no notice of the safe area, so the inset is added by hand: with an
  // inset of 47 the links start 47 plus the base margin from the top.
  const top = useSafeAreaInsets().top + Metrics.baseMargin;
  return (
    <View style={[styles.corner, { top }]}>
      <KRGText
        underline
        color={Colors.white}
        role="button"
        i18nKey="dev_settings"
        onPress={() => navigationAdapter.navigate('DeveloperSettingsScreen')}
        testKey="intro_screen_devSettingsButton"
      />
      <KRGText
        underline
        color={Colors.white}
        role="button"
        i18nKey="select_bgw_env"
        onPress={() => openModal(ModalEnum.ENV_SELECT)}
        testKey="intro_screen_selectEnvButton"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Clear of the picture in the middle of the banner. */
  corner: {
    position: 'absolute',
    left: 12,
    alignItems: 'flex-start',
    gap: 7,
  },
});

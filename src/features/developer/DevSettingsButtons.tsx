/*
 * Draws a QuickLinks block with four entries that share one icon of the current theme. Three of
 * them navigate to a screen through navigationAdapter, and the choice of environment opens a modal
 * instead.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages } from '@/core/theme';
import { QuickLinks } from '@/packages/homepage/QuickLinks/QuickLinks';

/** Shortcuts for developers and testers, which need no login. */
export function DevSettingsButtons() {
  const { icAppsSystem: icon } = useThemeImages();
  const { openModal } = useModalOpener();
  return (
    <QuickLinks
      title="dev_settings_section_header"
      links={[
        {
          icon,
          title: 'dev_settings_section_dev_settings',
          onPress: () => navigationAdapter.navigate('DeveloperSettingsScreen'),
        },
        {
          icon,
          title: 'dev_settings_section_env_select',
          // A modal lies over the current screen, so this link alone goes through openModal.
          onPress: () => openModal(ModalEnum.ENV_SELECT),
        },
        {
          icon,
          title: 'Purchase 2.0',
          // The titles of this link and the next are written out as plain text, unlike the keys of
          // the two above.
          onPress: () => navigationAdapter.navigate('TariffPurchaseForMigration2Screen'),
        },
        {
          icon,
          title: 'KRTV Purchase 3.0',
          onPress: () => navigationAdapter.navigate('KRTVPurchase3Screen'),
        },
      ]}
    />
  );
}

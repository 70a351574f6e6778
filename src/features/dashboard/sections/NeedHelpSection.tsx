/*
 * Shows a group of three help links: one opens a modal, the other two open web pages. Icons from
 * `useThemeImages` follow the theme, while the one from `Images` is fixed.
 */
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { Images, useThemeImages } from '@/core/theme';
import { QuickLinks } from '@/packages/homepage/QuickLinks/QuickLinks';
import { openWebPage } from './openWebPage';

export function NeedHelpSection() {
  const { icSystemStore, icHelp } = useThemeImages();
  const { openModal } = useModalOpener();
  return (
    <QuickLinks
      title="need_help_section_header"
      links={[
        {
          icon: Images.ic_pimo,
          title: 'need_help_section_pimo',
          // Wrapped so that the modal opens on press. `openWebPage` is instead called while
          // rendering, and its result is the handler.
          onPress: () => openModal(ModalEnum.PIMO),
        },
        {
          icon: icSystemStore,
          title: 'need_help_section_stores_map',
          onPress: openWebPage('STORE'),
        },
        {
          icon: icHelp,
          title: 'need_help_section_care_center',
          onPress: openWebPage('CARE_CENTER'),
        },
      ]}
    />
  );
}

/*
 * Shows two links to other apps, each with its own useOpenAppLink that picks between the app and
 * its store page on press.
 */
import { Images } from '@/core/theme';
import { QuickLinks } from '@/packages/homepage/QuickLinks/QuickLinks';
import { EMERGENCY_APP_LINKS, KRTV_APP_LINKS, useOpenAppLink } from './useOpenAppLink';

const GET = { text: 'korimo_apps_section_get', type: 'primary' } as const;
const OPEN = { text: 'korimo_apps_section_open', type: 'secondary' } as const;

export function AppsSection() {
  // These links have no deepLink, so isAppInstalled stays false and the press leads to the store;
  // that is why the button below is fixed to GET.
  const television = useOpenAppLink(KRTV_APP_LINKS);
  const emergency = useOpenAppLink(EMERGENCY_APP_LINKS);
  return (
    <QuickLinks
      title="korimo_apps_section_header"
      links={[
        {
          icon: Images.ic_krtv,
          title: 'korimo_apps_section_korimo_tv',
          buttonProps: GET,
          onPress: television.handleOpenAppLink,
        },
        {
          icon: Images.icEmergencyApp,
          title: 'korimo_apps_section_emergency_app',
          buttonProps: emergency.isAppInstalled ? OPEN : GET,
          onPress: emergency.handleOpenAppLink,
        },
      ]}
    />
  );
}

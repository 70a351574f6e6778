/*
 * Stands in front of the app with the reasons for an update and a button that opens the store. On
 * mounting it asks for no tray, abandons a login that is under way and closes the open modals, so
 * that nothing covers the notice. A route parameter decides whether a second button leads on to
 * the intro.
 */
import { useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useShowTray } from '@/core/navigation/useShowTray';
import { appStoreDAVivad, googlePlayDAVivad } from '@/core/website/storeLinks';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { NoticeFrame } from './NoticeFrame';

const header = {
  blackHeader1: 'app_forced_upgrade_title_1',
  redHeader: 'app_forced_upgrade_title_2',
  blackHeader2: 'app_forced_upgrade_title_3',
};

const reasons = [
  {
    icon: 'icAccelerationSystem',
    title: 'app_forced_upgrade_first_item_title',
    description: 'app_forced_upgrade_first_item_description',
  },
  {
    icon: 'icSmiley',
    title: 'app_forced_upgrade_second_item_title',
    description: 'app_forced_upgrade_second_item_description',
  },
];

const later = { normalText: 'app_forced_upgrade_secondary_button' };

/**
 * Chosen once, when the module loads. Whatever is not iOS, the web included, gets the Google Play
 * link.
 */
const storeLink = Platform.OS === 'ios' ? appStoreDAVivad : googlePlayDAVivad;

/** Asks for an update of the app, and lets the user put it off while that is allowed. */
export default function ForcedUpgradeScreen() {
  useShowTray(false);
  // Without the parameter the update cannot be put off, because the second button is drawn only
  // when canSkip is true.
  const { canSkip = false } = useRouteParams('ForcedUpgradeScreen');
  const { closeAllModals } = useModal('');

  // This screen comes whenever the configuration does, and these two lie above all screens.
  const uncover = useEffectEvent(() => {
    KRIDClient.abandonLogin();
    closeAllModals();
  });
  // The empty list makes this run once for each mounting. The effect event still sees the current
  // closeAllModals, though that is not listed here.
  useEffect(() => uncover(), []);

  return (
    <NoticeFrame
      testID="forcedUpgradeContainer"
      name="ForcedUpgradeScreen"
      iconName="icDeviceDiagnosticWhite"
      header={header}
      items={reasons}
      primaryButtonTitle="app_forced_upgrade_primary_button"
      onButtonPress={() => void openLinkingURL(storeLink)}
      withSecondaryButton={canSkip}
      secondaryButtonTitle={later}
      onSecondaryButtonPress={() => navigationAdapter.navigate('IntroScreen')}
    />
  );
}

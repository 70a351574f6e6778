import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import {
  appStoreEmergencyLink,
  appStoreKRTVLink,
  googlePlayEmergencyLink,
  googlePlayKRTVLink,
  inAppStore,
  inGooglePlay,
} from '@/core/website/storeLinks';
import { getBuildValue } from '@/platform/buildConfiguration';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { canOpenApp } from '@/platform/otherApps';

interface AppLinks {
  appStoreLink: string;
  playStoreLink: string;
  /** Opens the app where it is installed. */
  deepLink?: string;
}

export const KRTV_APP_LINKS: AppLinks = {
  appStoreLink: inAppStore(appStoreKRTVLink),
  playStoreLink: inGooglePlay(googlePlayKRTVLink, Platform.OS),
};

/** A phone answers only about the schemes that the app's configuration lists. */
export const EMERGENCY_APP_LINKS: AppLinks = {
  appStoreLink: inAppStore(appStoreEmergencyLink),
  playStoreLink: inGooglePlay(googlePlayEmergencyLink, Platform.OS),
  deepLink: `${getBuildValue('emergencyAppScheme')}://`,
};

/** Leads to another app, or to its page in the store. */
export function useOpenAppLink({ appStoreLink, playStoreLink, deepLink }: AppLinks) {
  const [isAppInstalled, setIsAppInstalled] = useState(false);

  useEffect(() => {
    if (deepLink) void canOpenApp(deepLink).then(setIsAppInstalled);
  }, [deepLink]);

  const storeLink = Platform.OS === 'ios' ? appStoreLink : playStoreLink;
  const handleOpenAppLink = () => void openLinkingURL((isAppInstalled && deepLink) || storeLink);
  return { isAppInstalled, handleOpenAppLink };
}

import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { openLinkingURL } from '@/platform/openLinkingURL';
import { canOpenApp } from '@/platform/otherApps';

interface AppLinks {
  appStoreLink: string;
  playStoreLink: string;
  /** Opens the app where it is installed. */
  deepLink?: string;
}

const PLAY_STORE =
  Platform.OS === 'web' ? 'https://play.google.com/store/apps/details' : 'market://details';

export const KRTV_APP_LINKS: AppLinks = {
  appStoreLink: 'itms-apps://apps.apple.com/cz/app/id1000000003',
  playStoreLink: `${PLAY_STORE}?id=cz.korimo.tv&hl=cs`,
};

/** A phone answers only about the schemes that the app's configuration lists. */
export const EMERGENCY_APP_LINKS: AppLinks = {
  appStoreLink: 'itms-apps://apps.apple.com/cz/app/id1000000004',
  playStoreLink: `${PLAY_STORE}?id=example.emergencycalls&hl=cs`,
  deepLink: 'emergencycalls://',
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

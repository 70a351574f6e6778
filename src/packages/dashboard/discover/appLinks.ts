import { Platform } from 'react-native';

import { openLinkingURL } from '@/platform/openLinkingURL';
import { canOpenApp } from '@/platform/otherApps';

export const getAppStoreRegion = () => 'cz';

/** Opens the link if the phone has an app for it. */
export const canOpenUrl = (url: string) =>
  void canOpenApp(url).then((canOpen) => canOpen && openLinkingURL(url));

export const openApp = (appSchema: string) => void openLinkingURL(appSchema);

/** Opens an app's page in the phone's store; a browser gets its page on the web. */
export function openInStore(_appSchema: string, appId = '', packageInfo = '') {
  const store = Platform.OS === 'android' ? 'market://' : 'https://play.google.com/store/apps/';
  void openLinkingURL(
    Platform.OS === 'ios'
      ? `itms-apps://apps.apple.com/${getAppStoreRegion()}/app/id${encodeURIComponent(appId)}?mt=8`
      : `${store}details?id=${encodeURIComponent(packageInfo)}`,
  );
}

const appLinks = { canOpenUrl, openApp, openInStore };

export default appLinks;

import { openLinkingURL } from '@/platform/openLinkingURL';
import { getStoreLink } from '@/platform/storeLink';
import { appGalleryKRTVLink, appStoreKRTVLink, googlePlayKRTVLink } from './storeLinks';

/** Shows the television app in the store of this phone, and in a browser at Google Play. */
export function openTvAppPage() {
  const link = getStoreLink({
    appStoreLink: appStoreKRTVLink,
    googlePlayLink: googlePlayKRTVLink,
    appGalleryLink: appGalleryKRTVLink,
  });
  void openLinkingURL(link || googlePlayKRTVLink);
}

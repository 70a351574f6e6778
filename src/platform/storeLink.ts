import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const isHuaweiDevice = () => Device.brand?.toLowerCase() === 'huawei';

interface StoreLinks {
  appStoreLink: string;
  googlePlayLink: string;
  appGalleryLink: string;
}

/** The page of an app in the store of this phone; a browser has none. */
export function getStoreLink({ appStoreLink, googlePlayLink, appGalleryLink }: StoreLinks) {
  switch (Platform.OS) {
    case 'ios':
      return appStoreLink;
    case 'android':
      return isHuaweiDevice() ? appGalleryLink : googlePlayLink;
    default:
      return '';
  }
}

import { getBuildValue } from '@/platform/buildConfiguration';

const appStore = (id = '') => `https://apps.apple.com/cz/app/id${id}`;
const googlePlay = (id = '') => `https://play.google.com/store/apps/details?id=${id}`;
const appGallery = (id = '') => `https://appgallery.huawei.com/app/${id}`;

/** The operator's other self-care app. */
export const appStoreLink = appStore(getBuildValue('selfCareAppStoreId'));
export const googlePlayLink = 'https://play.google.com/store/search?q=muj%20korimo&c=apps';
export const appGalleryLink = appGallery(getBuildValue('selfCareAppGalleryId'));

/** This app. */
export const appStoreDAVivad = appStore(getBuildValue('appStoreId'));
export const googlePlayDAVivad = googlePlay(getBuildValue('applicationId'));

/** The operator's television app. */
export const appStoreKRTVLink = appStore(getBuildValue('tvAppStoreId'));
export const googlePlayKRTVLink = googlePlay(getBuildValue('tvGooglePlayId'));
export const appGalleryKRTVLink = appGallery(getBuildValue('tvAppGalleryId'));

/** The app for emergency calls. */
export const appStoreEmergencyLink = appStore(getBuildValue('emergencyAppStoreId'));
export const googlePlayEmergencyLink = googlePlay(getBuildValue('emergencyGooglePlayId'));

/** The page of the App Store in that store's own link scheme. */
export const inAppStore = (link: string) => link.replace('https:', 'itms-apps:');

/** Android opens the Czech page of Google Play by the store's own scheme, a browser on the web. */
export const inGooglePlay = (link: string, platform: string) =>
  `${platform === 'android' ? `market://details?${link.split('?')[1]}` : link}&hl=cs`;

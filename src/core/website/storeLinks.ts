const appStore = (app: string) => `https://apps.apple.com/cz/app/${app}`;
const googlePlay = (id: string) => `https://play.google.com/store/apps/details?id=${id}`;
const appGallery = (id: string) => `https://appgallery.huawei.com/app/${id}`;

/** The operator's other self-care app. */
export const appStoreLink = appStore('muj-korimo/id1000000001');
export const googlePlayLink = 'https://play.google.com/store/search?q=muj%20korimo&c=apps';
export const appGalleryLink = appGallery('C100000001');

/** This app. */
export const appStoreDAVivad = appStore('korimo-tarvo/id1000000002');
export const googlePlayDAVivad = googlePlay('cz.korimo.app');

/** The operator's television app. */
export const appStoreKRTVLink = appStore('korimo-tv/id1000000003');
export const googlePlayKRTVLink = googlePlay('cz.korimo.tv');
export const appGalleryKRTVLink = appGallery('C100000003');

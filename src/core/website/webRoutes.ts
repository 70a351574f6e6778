/*
 * Holds the paths of the website's pages and tells which of them are reached through the login. A
 * page has either one path for both languages or one for each, and the page names are taken from
 * the keys of that table, as a type and as an object, so a new entry extends both. Hosts are left
 * out here: getWebUrl takes the path for the current language, puts the server in front of it, and
 * asks routeNeedsAuthorization whether to go there directly.
 */
import { LanguageEnum } from '@/core/language/languageEnum';

/** The path of each page, in both languages where they differ. */
const paths = {
  BLANK: '/blank',
  DOWNLOAD_PRIVACY_PROTECTION: {
    cs: '/o-korimo/ke-stazeni/ochrana-soukromi/',
    en: '/en/about-korimo/privacy-protection/',
  },
  COOKIES_CONSENT: {
    cs: '/o-korimo/ke-stazeni/ochrana-soukromi/cookies/?myKorimo=AppConsents',
    en: '/en/about-korimo/privacy-protection/cookies/?myKorimo=AppConsents',
  },
  COOKIES_INFO: {
    cs: '/o-korimo/ke-stazeni/ochrana-soukromi/cookies',
    en: '/en/about-korimo/privacy-protection/cookies/',
  },
  CARE_CENTER: { cs: '/pece/', en: '/pece/en/' },
  CARE_BILLING: {
    cs: '/pece/vyuctovani-platby-kredit/',
    en: '/pece/en/payments-and-credit/billing-and-payments/',
  },
  CARE_PASSWORD: {
    cs: '/pece/osobni-a-firemni/otazky/o-vasem-zakaznickem-uctu/hesla-ve-korimo/?page=0',
    en: '/pece/en/my-number/password/password-communication-korimo/',
  },
  CARE_INTERNET: {
    cs: '/pece/osobni-a-firemni/otazky/internet-data/',
    en: '/pece/en/internet-data/data-tariffs/',
  },
  CARE_PACKAGES: {
    cs: '/pece/osobni-a-firemni/otazky/nabidka-tarifu-karet/balicky-ke-karte/?page=0',
    en: '/pece/en/internet-data/data-tariffs/prepaid-bundles/',
  },
  CARE_CARD30: {
    cs: '/pece/osobni-a-firemni/otazky/nabidka-tarifu-karet/predplacena-karta-30/?page=0',
    en: '/pece/en/tariffs-and-additional-services/offering-tariffs-and-korimo-cards/prepaid-card-30/',
  },
  COVERAGE_MAP: { cs: '/mapa-pokryti/', en: '/en/coverage-map/' },
  RIRAREDA_LOGIN: { cs: '/prihlaseni-rirareda/', en: '/en/rirareda-login/' },
  PRIVACY_POLICY: {
    cs: '/o-korimo/ke-stazeni/ochrana-soukromi/prohlaseni-o-ochrane-osobnich-udaju1/',
    en: '/en/about-korimo/privacy-protection/personal-data-protection-declaration/',
  },
  DISCOVERY_INTERNET: '/internet/',
  DISCOVERY_INTERNET_AND_TV: '/nabidky/internet-a-tv-vyhodne/',
  STORE: '/prodejny/seznam-prodejen/',
  STORES: '/prodejny/',
  ESHOP: '/telefony/',
  INSURANCE: '/pojisteni-telefonu/',
  MOBILE_PLANS: '/podnikatele/volani/tarify/',
  BROADBAND_PLANS: '/podnikatele/internet/',
  KORIMO_PLANS: '/televize/',
  FIXED_PLANS: '/podnikatele/volani/pevna-linka/',
  FMS_PLANS: '/podnikatele/internet/pripojeni-bez-kabelu/',
  DASHBOARD: { cs: '/muj', en: '/muj/en' },
  ORDER_STATUS: '/eshop/stav-objednavky/',
  OUTAGES: '/vypadky/',
  ESHOP_BUSINESS: '/podnikatele/telefony/',
  PERSONAL_INFO: { cs: '/muj/ucet/zakladni-informace/', en: '/muj/en/account/information/' },
  LOGIN_MIGRATION: '/muj/prihlaseni/heslo',
  ADD_ACCOUNT: { cs: '/muj/profil/pripojeni-uctu', en: '/muj/en/profile/add-account' },
  MY_PROFILE: { cs: '/muj/profil', en: '/muj/en/profile' },
  ROAMING_COUNTRY_INFO: '/roaming',
} satisfies Record<string, string | Record<LanguageEnum, string>>;

/** A page of the operator's website. */
export type WebRoute = keyof typeof paths;

/** The pages by name. */
export const KRWebRoutes = Object.fromEntries(
  Object.keys(paths).map((route) => [route, route]),
) as { [Route in WebRoute]: Route };

/**
 * COVERAGE_MAP gives "/en/coverage-map/" in English and "/mapa-pokryti/" in Czech, while OUTAGES
 * gives "/vypadky/" in both. The result may already carry a query, as that of COOKIES_CONSENT
 * does, so further parameters have to be added with appendUrlParams, which then joins them with
 * "&" and not with a second "?".
 */
export function getWebPath(route: WebRoute, language: LanguageEnum) {
  const path = paths[route];
  return typeof path === 'string' ? path : path[language];
}

/**
 * For these pages getWebUrl puts the path into the parameter "next" of the share code login. What
 * counts is this list and not the beginning of the path: LOGIN_MIGRATION also lies under "/muj"
 * and is opened directly. The type makes a misspelt name fail to compile, and lets includes accept
 * every route.
 */
const ROUTES_REQUIRING_AUTH: WebRoute[] = [
  'DASHBOARD',
  'PERSONAL_INFO',
  'ADD_ACCOUNT',
  'MY_PROFILE',
];

/** Whether the website shows the page only to a user who is signed in there. */
export const routeNeedsAuthorization = (route: WebRoute) => ROUTES_REQUIRING_AUTH.includes(route);

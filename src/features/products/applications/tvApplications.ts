/*
 * Decides which partners a TV plan includes and where the buttons of the application cards lead.
 * The checks work on the tariff and the add-ons alone, while partner addresses and activation
 * codes come from the build configuration.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  appStoreKRTVLink,
  googlePlayKRTVLink,
  inAppStore,
  inGooglePlay,
} from '@/core/website/storeLinks';
import { getBuildUrl, getBuildValue } from '@/platform/buildConfiguration';

export enum Tariffs {
  Lirova = 'Lirova',
  Tovena = 'Tovena',
}

export enum AddOns {
  HPO = 'HPO',
  Quenzo = 'Quenzo',
}

export enum Service {
  HBO = 'HBO',
  Voyo = 'Voyo',
}

/** The operator's services don't tell which partners a TV includes: this stands for every TV. */
export const KRTVSubscriptionMockDataPayload = {
  name: Tariffs.Tovena,
  addOns: [{ value: AddOns.Quenzo }],
};

/**
 * Either the tariff or a single add-on is enough: Tovena with HPO passes, Tovena with an empty
 * list doesn't.
 */
export const enableHBOCard = (tariffName?: string, addOns: { value: string }[] = []) =>
  tariffName === Tariffs.Lirova ||
  addOns.some(({ value }) => value === AddOns.HPO || value === AddOns.Quenzo);

export const enableVoyoCard = (tariffName?: string) => tariffName === Tariffs.Tovena;

/**
 * For HBO every language other than en, null and undefined included, gets the cs path. Voyo's link
 * ignores the language.
 */
export const getServiceLink = (language: string | null | undefined, service: Service) =>
  service === Service.HBO
    ? `${getBuildUrl('hboUrl') ?? ''}/cz/${language === 'en' ? 'en' : 'cs'}`
    : `${getBuildUrl('voyoUrl') ?? ''}/aktivace-kuponu`;

export const handleOpenWebView = (language: string | null | undefined, service: Service) =>
  navigationAdapter.navigate('WebViewScreen', {
    url: getServiceLink(language, service),
    showTrayOnClose: true,
  });

/**
 * Anything other than HBO is treated as Voyo, here and in getServiceLink, so a third service would
 * need a branch in both.
 */
export const getActivationCode = (service: Service) =>
  getBuildValue(service === Service.HBO ? 'hboActivationCode' : 'voyoActivationCode');

export const getKRTVStoreLink = (platform: string) =>
  platform === 'ios' ? inAppStore(appStoreKRTVLink) : inGooglePlay(googlePlayKRTVLink, platform);

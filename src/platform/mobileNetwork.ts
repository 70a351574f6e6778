import { requireOptionalNativeModule } from 'expo';

interface MobileNetworkModule {
  /** Of the network that the device is registered in, which abroad is not that of its SIM card. */
  getNetworkCountry(): Promise<string | null>;
}

const mobileNetwork = requireOptionalNativeModule<MobileNetworkModule>('MobileNetwork');

/** The ISO code of the country whose network the device uses; nothing where it cannot tell. */
export const getCurrentRoamingCountry = async () =>
  (await mobileNetwork?.getNetworkCountry().catch(() => null)) || undefined;

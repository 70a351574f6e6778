import { requireOptionalNativeModule } from 'expo';

import { nativePart } from './nativePart';

interface MobileNetworkModule {
  /** Of the network that the device is registered in, which abroad is not that of its SIM card. */
  getNetworkCountry(): Promise<string | null>;
}

const mobileNetwork = nativePart<MobileNetworkModule>(
  'MobileNetwork',
  requireOptionalNativeModule<MobileNetworkModule>('MobileNetwork'),
  { getNetworkCountry: async () => null },
);

/** The ISO code of the country whose network the device uses; nothing where it cannot tell. */
export const getCurrentRoamingCountry = async () =>
  (await mobileNetwork.getNetworkCountry().catch(() => null)) || undefined;

import { requireOptionalNativeModule } from 'expo';

import { getBuildValue } from './buildConfiguration';
import { hostUrl } from './hostUrl';
import { lackOf, nativePart } from './nativePart';

/** What a phone needs to fetch an eSIM from the server that keeps it ready. */
interface ESimRequest {
  address: string;
  matchingId: string;
  iccid: string;
  confirmationCode?: string;
}

interface SimManagerModule {
  isEsimSupported(): Promise<boolean>;
  /** Whether the eSIM is on the phone in the end. */
  setupEsim(request: ESimRequest): Promise<boolean>;
}

const INSTALLATION_TIME = 2000;

/**
 * Does as any phone of today would, so that an eSIM can be ordered. It holds no real one: it fetches
 * only what is kept ready on the host that serves the app.
 */
const standIn: SimManagerModule = {
  isEsimSupported: async () => true,
  async setupEsim({ address, ...codes }) {
    if (!address.startsWith('/')) return false;
    await new Promise((resolve) => setTimeout(resolve, INSTALLATION_TIME));
    const { ok } = await fetch(hostUrl(getBuildValue('localHostUrl')) + address, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(codes),
    });
    return ok;
  },
};

export const simManager = nativePart(
  'SimManager',
  requireOptionalNativeModule<SimManagerModule>('SimManager'),
  standIn,
  {
    isEsimSupported: async () => false,
    setupEsim: () => Promise.reject(new Error(lackOf('SimManager'))),
  },
);

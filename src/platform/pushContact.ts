import { requireOptionalNativeModule } from 'expo';

import { createFarewell } from './farewell';
import { nativePart } from './nativePart';

interface PushContactModule {
  identify(userId: string): Promise<void>;
  reset(): Promise<void>;
  getUserId(): Promise<string | null>;
}

function createStandIn(): PushContactModule {
  let current: string | null = null;
  return {
    identify: async (userId) => void (current = userId),
    reset: async () => void (current = null),
    getUserId: async () => current,
  };
}

/** Whom the push service takes the owner of this device for. */
export const pushContact = nativePart(
  'PushContact',
  requireOptionalNativeModule<PushContactModule>('PushContact'),
  createStandIn(),
  { getUserId: async () => null },
);

/** Until the push service has heard this, it sends the last customer's messages to this device. */
export const pushFarewell = createFarewell('push', () => pushContact.reset());

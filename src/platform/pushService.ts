import { requireOptionalNativeModule } from 'expo';

import { lackOf, nativePart } from './nativePart';
import { randomUuid } from './randomUuid';

interface PushConfiguration {
  default: { appKey?: string; appSecret?: string };
  site: string;
  urlAllowList: string[];
  android: { notificationConfig: { icon: string; accentColor: string } };
}

/** What the push service tells the app, and what comes with it. */
interface PushEvents {
  pushTokenReceived: { pushToken: string };
  channelCreated: { channelId: string };
  deepLinkReceived: { deepLink: string };
}

interface PushServiceModule {
  takeOff(configuration: PushConfiguration): Promise<void>;
  setUserNotificationsEnabled(isEnabled: boolean): Promise<void>;
  /** All features, or none. */
  setEnabledFeatures(features: 'all' | 'none'): Promise<void>;
  getChannelId(): Promise<string | null>;
  /**
   * The name decides the type of the event: a listener for "channelCreated" gets a channelId and
   * no pushToken.
   */
  addListener<Name extends keyof PushEvents>(
    name: Name,
    listener: (event: PushEvents[Name]) => void,
  ): unknown;
}

/**
 * Holds at most one listener for each event.
 */
type Listeners = { [Name in keyof PushEvents]?: (event: PushEvents[Name]) => void };

/** What the stand-in has been told. It never sends a notification. */
export const pushRecord = {
  configuration: undefined as PushConfiguration | undefined,
  areNotificationsEnabled: undefined as boolean | undefined,
  features: undefined as 'all' | 'none' | undefined,
  listeners: {} as Listeners,
};

function createStandIn(): PushServiceModule {
  const channelId = randomUuid();
  return {
    async takeOff(configuration) {
      pushRecord.configuration = configuration;
    },
    async setUserNotificationsEnabled(isEnabled) {
      pushRecord.areNotificationsEnabled = isEnabled;
    },
    async setEnabledFeatures(features) {
      pushRecord.features = features;
    },
    getChannelId: async () => channelId,
    // A second listener for the same name replaces the first. Object.assign returns the whole
    // record, which callers cannot use because the interface declares the result as unknown.
    addListener: (name, listener) => Object.assign(pushRecord.listeners, { [name]: listener }),
  };
}

/** The service that sends the operator's notifications to this device. */
export const pushService = nativePart(
  'PushService',
  requireOptionalNativeModule<PushServiceModule>('PushService'),
  createStandIn(),
  {
    // Starting the service fails with the name of the lacking part, whereas asking for the channel
    // just finds none.
    takeOff: () => Promise.reject(new Error(lackOf('PushService'))),
    getChannelId: async () => null,
  },
);

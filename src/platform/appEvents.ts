import { requireOptionalNativeModule } from 'expo';

import { nativePart } from './nativePart';

interface AppEventsModule {
  logEvent(name: string): void;
}

const MAX_ENTRIES = 200;

/** What the stand-in has been told, oldest first. It sends nothing anywhere. */
const loggedAppEvents: string[] = [];

const standIn: AppEventsModule = {
  logEvent(name) {
    loggedAppEvents.push(name);
    loggedAppEvents.splice(0, loggedAppEvents.length - MAX_ENTRIES);
  },
};

const appEvents = nativePart(
  'AppEvents',
  requireOptionalNativeModule<AppEventsModule>('AppEvents'),
  standIn,
);

/** Tells the advertising service of a step in a purchase. */
export const logAppEvent = (name: string) => appEvents.logEvent(name);

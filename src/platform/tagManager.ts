import { requireOptionalNativeModule } from 'expo';

import { nativePart } from './nativePart';
import { randomUuid } from './randomUuid';

export type TagData = Record<string, unknown>;
export type RemoteCommandHandler = (payload: TagData) => void;

interface TagManagerModule {
  initialize(configuration: TagManagerConfiguration): void;
  track(kind: 'view' | 'event', name: string, data: TagData): void;
  addRemoteCommand(id: string, handler: RemoteCommandHandler): void;
  /** Adds to what the tag manager itself sends along with everything. */
  addData(data: TagData, expiry: 'forever' | 'session'): void;
  getVisitorId(callback: (visitorId: string) => void): void;
}

interface TagManagerConfiguration {
  account: string;
  profile: string;
  environment: string;
  dispatchers: string[];
  collectors: string[];
}

const MAX_ENTRIES = 200;

/** What the stand-in has been told, oldest first. */
export const trackedTags: { kind: 'view' | 'event'; name: string; data: TagData }[] = [];

function createStandIn(): TagManagerModule {
  const visitorId = randomUuid();
  // Replaced and never changed in place, and merged into each entry at the time of tracking: data
  // added later does not alter older entries.
  let ownData: TagData = {};
  return {
    initialize: () => undefined,
    track(kind, name, data) {
      // The data of the call comes last and wins over added data of the same name.
      trackedTags.push({ kind, name, data: { ...ownData, ...data } });
      // Drops the oldest entries beyond the limit: with 201 entries it removes one. Below the
      // limit the count is negative, which splice takes as zero.
      trackedTags.splice(0, trackedTags.length - MAX_ENTRIES);
    },
    addRemoteCommand: () => undefined,
    addData(data) {
      ownData = { ...ownData, ...data };
    },
    // Calls back at once, before getVisitorId returns.
    getVisitorId: (callback) => callback(visitorId),
  };
}

export const tagManager = nativePart(
  'TagManager',
  requireOptionalNativeModule<TagManagerModule>('TagManager'),
  createStandIn(),
  { getVisitorId: () => undefined },
);

/** The parts of the tag manager that this app switches on. */
export const tagManagerConfiguration = (
  account: string,
  profile: string,
  environment: string,
): TagManagerConfiguration => ({
  account,
  profile,
  environment,
  dispatchers: ['Collect', 'RemoteCommands', 'TagManagement'],
  collectors: ['AppData', 'DeviceData', 'Lifecycle', 'Connectivity'],
});

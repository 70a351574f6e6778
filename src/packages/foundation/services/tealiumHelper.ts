/*
 * Connects the app's analytics to the tag manager. `configure` starts the tag manager and then
 * registers this object with `AnalyticsManager`; the tracking methods pass name and data on,
 * marked as a view or an event.
 */
import {
  tagManager,
  tagManagerConfiguration,
  type RemoteCommandHandler,
  type TagData,
} from '@/platform/tagManager';
import { AnalyticsManager } from './analyticsManager';

export enum EnvironmentEnum {
  DEVELOP = 'dev',
  TEST = 'qa',
  PRODUCTION = 'prod',
}

/** Hands views and events to the tag manager as they are. */
export const TealiumHelper = {
  configure(account: string, profile: string, environment: EnvironmentEnum) {
    // Comes before the registration, so that `AnalyticsManager` does not get hold of this object
    // until the tag manager has been told to start.
    tagManager.initialize(tagManagerConfiguration(account, profile, environment));
    AnalyticsManager.addAnalyticsInstance(TealiumHelper);
  },
  trackEvent: (name: string, data: TagData = {}) => tagManager.track('event', name, data),
  trackView: (name: string, data: TagData = {}) => tagManager.track('view', name, data),
  addRemoteCommand: (id: string, handler: RemoteCommandHandler) =>
    tagManager.addRemoteCommand(id, handler),
};

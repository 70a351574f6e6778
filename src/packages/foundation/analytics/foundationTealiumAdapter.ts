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
export const FoundationTealiumAdapter = {
  /** For an app without a helper of its own: the packages then report to the tag manager. */
  configure(account: string, profile: string, environment: EnvironmentEnum) {
    tagManager.initialize(tagManagerConfiguration(account, profile, environment));
    AnalyticsManager.addAnalyticsInstance(FoundationTealiumAdapter);
  },
  trackEvent: (name: string, data: TagData = {}) => tagManager.track('event', name, data),
  trackView: (name: string, data: TagData = {}) => tagManager.track('view', name, data),
  addRemoteCommand: (id: string, handler: RemoteCommandHandler) =>
    tagManager.addRemoteCommand(id, handler),
};

/*
 * Registers analytics with the telemetry core and gathers what the app uses of it in one object.
 * The registration runs on import, and `getInstance` reads from the same map that is handed over
 * there.
 */
import { attachPackage } from '../core/attachPackage';
import { usePageTracker, withPageTracker } from '../navigation/pageTracker';
import { useTracker, withTracker } from '../navigation/componentTracker';
import { createAnalyticsInstance } from './analyticsInstance';
import { analyticsAttachments } from './attachments';
import { ANALYTICS_KEY, createConfigObject } from './configuration';
import { createRemoteCommand } from './remoteCommand';

// The key must be the one under which `createAnalyticsInstance` looks for its options.
attachPackage({
  key: ANALYTICS_KEY,
  attachments: analyticsAttachments,
  createConfigObject,
  createInstance: createAnalyticsInstance,
});

/** Events, timers, page views and requests, reported to the operator's telemetry. */
export const QuilixAnalytics = {
  // Gives `undefined` until an instance of that name is attached, so callers have to check.
  getInstance: (instanceName = 'default') => analyticsAttachments.get(instanceName)?.instance,
  createConfigObject,
  getRemoteCommand: createRemoteCommand,
  usePageTracker,
  withPageTracker,
  useTracker,
  withTracker,
};

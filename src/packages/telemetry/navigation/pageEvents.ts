import { telemetryAnalytics } from '@/platform/telemetryCore';
import { analyticsAttachments } from '../analytics/attachments';
import { logForegroundEvent } from '../analytics/foregroundEvent';
import { EventTypes } from '../core/constants';
import { quietly } from '../core/quietly';

const getAnalytics = (instanceName: string) => analyticsAttachments.get(instanceName)?.instance;

export function logLoadTime(page: string, seconds: number, instanceName = 'default'): void {
  getAnalytics(instanceName)?.logEvent(EventTypes.page, 'Load Time', `${seconds} sec`, page);
}

export function logLoaded(page: string, extra: unknown = 'NA', instanceName = 'default'): void {
  getAnalytics(instanceName)?.logEvent(EventTypes.page, 'NA', 'Loaded', page, extra);
}

export function logUnloaded(page: string, instanceName = 'default'): void {
  getAnalytics(instanceName)?.logEvent(EventTypes.page, 'NA', 'UnLoaded', page);
}

/** Reports how long the user stayed on a page that was entered at a time in milliseconds. */
export function logStayTime(page: string, startTime: number, instanceName = 'default'): void {
  const core = analyticsAttachments.get(instanceName)?.core;
  if (!core) return;
  const seconds = Math.round((Date.now() - startTime) / 1000);
  quietly(() => telemetryAnalytics.logStayTime(page, seconds, core.getNativeInstanceName()));
}

/** Reports the components that have been waiting for a page, each once. */
export function logSubComponents(instanceName = 'default'): void {
  const components = analyticsAttachments.get(instanceName)?.state.subComponents.splice(0) ?? [];
  components.forEach((component) => logLoaded(component.id, component, instanceName));
}

export function resetUIHangMonitor(instanceName = 'default'): void {
  const core = analyticsAttachments.get(instanceName)?.core;
  if (core) quietly(() => telemetryAnalytics.resetUIHangMonitor(core.getNativeInstanceName()));
}

/** Reports the return to the foreground with this page, if it was left to the next page. */
export function checkForeground(page: string, instanceName = 'default'): void {
  const attachment = analyticsAttachments.get(instanceName);
  if (!attachment?.state.logForegroundEventFromWTP) return;
  attachment.core.setPageName(page);
  logForegroundEvent(instanceName);
}

/** Leaves the return to the foreground to the next page, when a page goes while the app is away. */
export function checkBackground(instanceName = 'default'): void {
  const state = analyticsAttachments.get(instanceName)?.state;
  if (state?.isInBG) state.logForegroundEventFromWTP = true;
}

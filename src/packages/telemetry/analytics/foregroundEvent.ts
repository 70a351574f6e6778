/*
 * Reports a return to the app for an instance found by name at the time of the call; a name
 * without an attachment reports nothing.
 */
import { telemetryAnalytics } from '@/platform/telemetryCore';
import { quietly } from '../core/quietly';
import { analyticsAttachments } from './attachments';

/** Reports that the user came back to the app. */
export function logForegroundEvent(instanceName: string): void {
  const attachment = analyticsAttachments.get(instanceName);
  if (!attachment) return;
  const { state, core } = attachment;
  const page = state.navState.currentRouteName;
  quietly(() => telemetryAnalytics.logForegroundEvent(page, core.getNativeInstanceName()));
  state.isInBG = false;
  // While this is set, the app state handler skips its own report; clearing it lets the next
  // return be reported there.
  state.logForegroundEventFromWTP = false;
}

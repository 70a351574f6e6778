import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { whenIdle } from '@/platform/idle';
import type { TagData } from '@/platform/tagManager';

/** The telemetry is loaded after the first screen, which does not need it. */
async function withTelemetry(act: (telemetry: typeof import('./operatorTelemetry')) => unknown) {
  try {
    await whenIdle();
    await act(await import('./operatorTelemetry'));
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Telemetry error', error);
  }
}

/** Sets up the operator's telemetry, with analytics and crash reporting. */
export const startTelemetry = () => void withTelemetry(({ setUp }) => setUp());

/** Lets the telemetry follow the user from screen to screen. */
export const tellTelemetryOfNavigator = (navigator: NavigationContainerRef<ParamListBase> | null) =>
  void withTelemetry(({ reportPage }) => reportPage(navigator));

/** What the tag manager's remote command "quilix" does. */
export const telemetryRemoteCommand = (payload: TagData) =>
  void withTelemetry(({ runRemoteCommand }) => runRemoteCommand(payload));

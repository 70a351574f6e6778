import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { telemetryRecord } from '@/platform/telemetryStandIn';
import { startTelemetry, telemetryRemoteCommand, tellTelemetryOfNavigator } from './telemetry';

/**
 * The smallest navigator that will do: the page name is read from its current route.
 */
const at = (name: string) =>
  ({ getCurrentRoute: () => ({ name }) }) as NavigationContainerRef<ParamListBase>;

it('records the start, the screens and the timers of the tag manager', async () => {
  startTelemetry();
  tellTelemetryOfNavigator(at('AppInitializerScreen'));
  // There may be no navigator yet. This call must neither fail nor leave a record between the two
  // pages.
  tellTelemetryOfNavigator(null);
  tellTelemetryOfNavigator(at('Dashboard'));
  telemetryRemoteCommand({ command: 'start', timer_name: 'login' });
  telemetryRemoteCommand({ command: 'stop', timer_name: 'login' });
  // The functions above return before their work is done, since they wait for an idle moment and
  // for the import. A turn of the timers lets them finish.
  await new Promise((resolve) => setTimeout(resolve));

  // Puts the name of each call in front of its values, so that one comparison covers both.
  const calls = telemetryRecord.map(({ call, values }) => [call, ...values]);
  expect(calls).toEqual([
    ['setup', expect.objectContaining({ trace_source: '', production_environment: true })],
    ['configureNetworkMonitoring', true, null],
    ['setTraceIdKey', expect.stringMatching(/^js:[\w.-]+$/), null],
    ['setPageName', 'AppInitializerScreen', null],
    ['logEvent', 'Page', 'NA', 'Loaded', 'AppInitializerScreen', 'NA', {}, null],
    ['setPageName', 'Dashboard', null],
    ['logEvent', 'Page', 'NA', 'Loaded', 'Dashboard', 'NA', {}, null],
    ['startTimer', 'login', 1001, expect.any(Number), null],
    ['stopTimer', 1001, expect.any(Number), null],
  ]);
});

/*
 * Configures the Quilix packages and passes page changes and remote commands on to them. Loading
 * the module has an effect of its own, as it fetches the remote command at once, whereas setUp
 * runs only when it is called. A page that is reported while there is no analytics instance is
 * dropped without an error.
 */
import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

import { isProdBuild } from '@/core/config/buildType';
import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { QuilixAnalytics, QuilixCore, QuilixCrashReporting } from '@/packages/telemetry';

const { GCP_PRE, GCP_PROD } = QuilixCore.EnvironmentTypes;

export const setUp = () =>
  QuilixCore.init({
    environment: isProdBuild() ? GCP_PROD : GCP_PRE,
    isVerbose: true,
    packages: {
      analytics: QuilixAnalytics.createConfigObject({
        enabled: true,
        isNetworkTrackingOn: true,
        traceIdKey: `js:${new URL(KR_WEB_PRODUCTION_URL).hostname}`,
      }),
      crash_reporting: QuilixCrashReporting.createConfigObject({ enabled: true }),
    },
    packageName: '',
  });

/** Ready or changed, the navigator is asked for its page, and the same page is reported once. */
export const reportPage = (navigator: NavigationContainerRef<ParamListBase> | null) =>
  QuilixAnalytics.getInstance()?.handleNavigationStateChange(navigator);

/**
 * Fetched while the module loads, and so before setUp has run.
 */
export const runRemoteCommand = QuilixAnalytics.getRemoteCommand('default');

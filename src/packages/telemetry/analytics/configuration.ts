/**
 * Describes the analytics options and splits them: the native side gets only `enabled`, the app
 * side a copy of them all.
 */
export interface AnalyticsOptions {
  enabled?: boolean;
  isNetworkTrackingOn?: boolean;
  traceIdKey?: string;
  trackUIHangs?: boolean;
}

export const ANALYTICS_KEY = 'analytics';

export const createConfigObject = (options: AnalyticsOptions) => ({
  nativeConfig: { enabled: options.enabled },
  appConfig: { ...options },
});

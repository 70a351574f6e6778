import { EnvironmentTypes } from './constants';

/** What a package's `createConfigObject` makes of the options that the app gives. */
export interface PackageConfiguration {
  /** For the native library. */
  nativeConfig?: unknown;
  /** For the package's own code. */
  appConfig?: unknown;
}

export interface InitOptions {
  instanceName?: string;
  /** The name under which the library traces this app. */
  packageName?: string;
  environment?: keyof typeof EnvironmentTypes;
  isVerbose?: boolean;
  packages?: Record<string, PackageConfiguration>;
}

/** Any record with an id; it is reported as it is. */
export interface ComponentDescriptor {
  id: string;
}

/** What a core instance and the packages attached to it know together. */
export interface TelemetryState {
  launchTimeCalculated: boolean;
  currentAppState: 'foreground' | 'background';
  /** The app went to the background since the last foreground event. */
  isInBG: boolean;
  /** The next tracked page reports the return to the foreground. */
  logForegroundEventFromWTP: boolean;
  /** Components that are reported with the next page. */
  subComponents: ComponentDescriptor[];
  navState: {
    /** The page last named to the library. */
    currentRouteName: string | null;
    /** The route last seen by the navigation tracking. */
    prevNavRefRouteName: string | null;
  };
  currentConfig: {
    isQuilixOn: boolean;
    environment: string;
    isVerbose: boolean;
    packageName: string;
    instanceName: string;
    userId?: string;
    sessionId?: string;
    packages: Record<string, unknown>;
  };
}

export const createTelemetryState = (
  instanceName: string,
  packageName: string,
  { environment = EnvironmentTypes.GCP_TEST, isVerbose = false, packages = {} }: InitOptions,
): TelemetryState => ({
  launchTimeCalculated: false,
  currentAppState: 'foreground',
  isInBG: false,
  logForegroundEventFromWTP: false,
  subComponents: [],
  navState: { currentRouteName: null, prevNavRefRouteName: null },
  currentConfig: {
    isQuilixOn: true,
    environment,
    isVerbose,
    packageName,
    instanceName,
    packages: Object.fromEntries(
      Object.entries(packages).map(([key, { appConfig }]) => [key, appConfig]),
    ),
  },
});

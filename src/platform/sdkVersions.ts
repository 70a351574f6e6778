import Constants from 'expo-constants';

/** The versions of the vendors' SDKs that this build links, by the name of the SDK. */
export const sdkVersions: Record<string, string | undefined> =
  Constants.expoConfig?.extra?.sdkVersions ?? {};

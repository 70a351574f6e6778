/*
 * Reads the app's version and identifiers from the Expo config once, when the module loads, and
 * builds the header values from them.
 */
import Constants from 'expo-constants';
import { Platform } from 'react-native';

export const appVersion = Constants.expoConfig?.version ?? '0.0.0';

export const appId =
  Platform.OS === 'ios'
    ? Constants.expoConfig?.ios?.bundleIdentifier
    : Constants.expoConfig?.android?.package;

/**
 * The "||" also catches an empty text: a missing versionCode becomes '' and then "0".
 */
export const buildNumber =
  (Platform.OS === 'ios'
    ? Constants.expoConfig?.ios?.buildNumber
    : String(Constants.expoConfig?.android?.versionCode ?? '')) || '0';

/** The name under which the operator's services know this app. */
export const channel = 'my-korimo';
export const channelVersionHeader = appVersion;
export const userAgentHeader = `MyKorimo/${appVersion} (${Platform.OS})`;

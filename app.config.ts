// Lets this file import the TypeScript file below.
import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';

import { buildConfiguration, isProductionType } from './buildConfiguration';
import {
  androidPermissions,
  blockedAndroidPermissions,
  iosPermissions,
  permissionTexts,
} from './phonePermissions';
import { KorimoWebsiteActions } from './src/core/links/websiteLinks';

function readSettings() {
  try {
    return buildConfiguration(process.env);
  } catch (error) {
    // Thrown on, the sentence would be lost among the stack frames of the build tool.
    console.error((error as Error).message);
    process.exit(1);
  }
}

const build = readSettings();

const websiteHosts = build.websiteHosts.split(' ').filter(Boolean);
const websiteLinks = websiteHosts.flatMap((host) =>
  Object.values(KorimoWebsiteActions).map((word) => ({
    scheme: 'https',
    host,
    pathPattern: `.*${word}.*`,
  })),
);

const light = { path: './src/assets/fonts/KorimoLt.ttf', weight: 400 };
const regular = { path: './src/assets/fonts/KorimoRg.ttf', weight: 400 };
const bold = { path: './src/assets/fonts/Korimo Rg Bold.ttf', weight: 700 };

const config: ExpoConfig = {
  name: 'Můj Korimo',
  slug: 'my-korimo',
  scheme: 'tarvo',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/app/icon.png',
  locales: { cs: { ios: permissionTexts.cs }, en: { ios: permissionTexts.en } },
  ios: {
    bundleIdentifier: build.applicationId,
    buildNumber: '1',
    associatedDomains: websiteHosts.length
      ? websiteHosts.map((host) => `applinks:${host}`)
      : undefined,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      CFBundleAllowMixedLocalizations: true,
      ...permissionTexts.en,
    },
  },
  android: {
    package: build.applicationId,
    versionCode: 1,
    // What the app keeps is a customer's, and must not come back on another phone.
    allowBackup: false,
    permissions: androidPermissions,
    blockedPermissions: blockedAndroidPermissions,
    intentFilters: websiteLinks.length
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: websiteLinks,
          },
        ]
      : [],
    adaptiveIcon: {
      foregroundImage: './src/assets/app/icon-foreground.png',
      backgroundColor: '#E60000',
    },
  },
  web: {
    bundler: 'metro',
    output: 'single',
    favicon: './src/assets/app/favicon.png',
    // Of the page itself, until the app speaks: see `showLanguage`.
    lang: 'cs',
  },
  plugins: [
    // iOS 27 stops an app at launch that has no scene manifest.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './plugins/withRootComponentName',
    // A web page opens a telephone or e-mail link only if it may ask whether an app takes it.
    ['./plugins/withKnownApps', { schemes: [build.emergencyAppScheme, 'tel', 'mailto'] }],
    [
      'expo-font',
      {
        ios: { fonts: [light.path, regular.path, bold.path] },
        // Android knows a family only from here, and sets a weight that it lacks in the system's font.
        android: {
          fonts: [
            { fontFamily: 'KorimoLt', fontDefinitions: [light] },
            { fontFamily: 'KorimoRg', fontDefinitions: [regular, bold] },
            { fontFamily: 'Korimo Rg Bold', fontDefinitions: [{ ...bold, weight: 400 }] },
          ],
        },
      },
    ],
    [
      'expo-splash-screen',
      {
        backgroundColor: '#E60000',
        image: './src/assets/app/icon-foreground.png',
        imageWidth: 200,
      },
    ],
    'expo-secure-store',
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false }],
    ['react-native-permissions', { iosPermissions }],
  ],
  extra: { build, isProduction: isProductionType(build.buildType) },
};

export default config;

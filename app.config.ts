// Lets this file import the TypeScript file below.
import 'tsx/cjs';

import type { ExpoConfig } from 'expo/config';

import { buildConfiguration } from './buildConfiguration';
import { KorimoWebsiteActions } from './src/core/links/websiteLinks';

const build = buildConfiguration(process.env);

const websiteHosts = build.websiteHosts.split(' ').filter(Boolean);
const websiteLinks = websiteHosts.flatMap((host) =>
  Object.values(KorimoWebsiteActions).map((word) => ({
    scheme: 'https',
    host,
    pathPattern: `.*${word}.*`,
  })),
);

const config: ExpoConfig = {
  name: 'Můj Korimo',
  slug: 'my-korimo',
  version: '12.0.0',
  scheme: 'tarvo',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './src/assets/app/icon.png',
  ios: {
    bundleIdentifier: 'cz.korimo.app',
    buildNumber: '1',
    associatedDomains: websiteHosts.length
      ? websiteHosts.map((host) => `applinks:${host}`)
      : undefined,
    infoPlist: { ITSAppUsesNonExemptEncryption: false },
  },
  android: {
    package: 'cz.korimo.app',
    versionCode: 1,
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
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/app/favicon.png' },
  plugins: [
    './plugins/withRootComponentName',
    [
      'expo-font',
      {
        fonts: [
          './src/assets/fonts/KorimoLt.ttf',
          './src/assets/fonts/KorimoRg.ttf',
          './src/assets/fonts/Korimo Rg Bold.ttf',
        ],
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
    'expo-tracking-transparency',
    'expo-camera',
    'expo-contacts',
    'expo-location',
    'expo-local-authentication',
  ],
  extra: { build },
};

export default config;

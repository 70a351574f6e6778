import 'expo';

import { createElement, lazy, Suspense } from 'react';
import { AppRegistry } from 'react-native';

import { setupI18n } from '@/core/language/setupI18n';
import { exitApp, isDeviceCompromised } from '@/platform/deviceIntegrity';
import { keepOpeningPicture } from '@/platform/openingPicture';
import { ROOT_COMPONENT_NAME } from './rootComponentName';

// The platform asks for the root component at once, so the check stands between its name and its
// code: on a compromised device nothing of the app is ever loaded.
keepOpeningPicture();

const CheckedRoot = lazy(async () => {
  if (await isDeviceCompromised()) exitApp();
  void setupI18n();
  return import('./root/Root');
});

const App = () => createElement(Suspense, null, createElement(CheckedRoot));

AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => App);

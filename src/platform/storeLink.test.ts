/*
 * Checks the choice of the store by platform and brand, both replaced for each row.
 */
import * as Device from 'expo-device';
import { Platform } from 'react-native';

import { getStoreLink } from './storeLink';

jest.mock('expo-device', () => ({ brand: null }));

// The brand is written in capitals in the Huawei row because the comparison must ignore case; the
// browser row has no brand at all.
test.each([
  ['ios', 'Apple', 'app store'],
  ['android', 'HUAWEI', 'app gallery'],
  ['android', 'Pixel', 'google play'],
  ['web', null, ''],
] as const)('on %s by %s apps come from %j', (system, brand, link) => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.replaceProperty(Device as { brand: string | null }, 'brand', brand);
  const links = {
    appStoreLink: 'app store',
    googlePlayLink: 'google play',
    appGalleryLink: 'app gallery',
  };
  expect(getStoreLink(links)).toBe(link);
});

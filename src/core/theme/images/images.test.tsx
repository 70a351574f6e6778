/*
 * Checks the picture registries of the app, the kit and the shared pack. One helper turns a
 * picture back into a readable name, so that a table can state which artwork a key gives in the
 * common, light and dark sets; another flattens nested groups to prove that no key is empty. The
 * remaining cases cover the fallback to the light theme and the hook that follows the theme
 * provider.
 */
import { renderHook } from '@testing-library/react-native';

import * as icons from '@/icons';
import { getThemeImages as getPackImages } from '@/packages/foundation/featureTheme/images';
import { getThemeImages as getKitImages } from '@/packages/foundation/images';
import { createProviders } from '@/testing/render';
import { findPicture, getThemeImages, Images, useThemeImages } from '.';

/** The name of the icon or the path of the bitmap behind a key. */
const artwork = (pictures: object, key: string) => {
  const picture = findPicture(pictures, key) as { svg?: string; testUri?: string } | undefined;
  // Bitmaps carry a `testUri` under Jest. The pattern cuts everything up to `src/` and an
  // `assets/` after it, so `/app/src/assets/images/TopUp/mastercardLight.png` becomes
  // `images/TopUp/mastercardLight.png`. A key without a picture yields undefined.
  if (!picture?.svg) return picture?.testUri?.replace(/^.*?src\/(assets\/)?/, '');
  // An SVG picture holds only its document, so the name is found by searching the icon exports for
  // the same value.
  return Object.entries(icons).find(([, document]) => document === picture.svg)?.[0];
};

/**
 * Tests for the presence of a key, not its value: a picture whose `svg` is undefined is still
 * reported, and then fails the match below, while an object with neither key is treated as a group
 * and searched in turn.
 */
const sources = (pictures: object): unknown[] =>
  Object.values(pictures).flatMap((picture: { svg?: string; testUri?: string }) =>
    'svg' in picture || 'testUri' in picture ? [picture.svg ?? picture.testUri] : sources(picture),
  );

it.each([
  ['app', getThemeImages],
  ['kit', getKitImages],
  ['shared pack', getPackImages],
])('has a picture behind every key of the %s in both themes', (_, getImages) => {
  for (const theme of ['light', 'dark']) {
    // An SVG source must contain its opening tag and a bitmap path must end in `.png`; undefined
    // fails too.
    for (const source of sources(getImages(theme))) expect(source).toMatch(/<svg|\.png$/);
  }
});

// Undefined in a column means that the set lacks the key. Keys are case-sensitive, so
// `icMastercard` and `icMasterCard` are separate pictures. Suffixes in icon names don't follow the
// theme: `icTopUpSystem` draws the `_dark` icon in the light theme.
it.each<[key: string, common?: string, light?: string, dark?: string]>([
  ['icTrash', 'ic_trash', 'ic_trash', 'ic_trash'],
  ['bgConfetti', undefined, 'bg_confetti', undefined],
  ['icInfoCircleRed', undefined, 'ic_info_circle_red', 'ic_info_circle_red'],
  [
    'icParentalControlProductSelectorWhite',
    undefined,
    undefined,
    'ic_parental_control_product_selector_white',
  ],
  ['icRoaming', 'ic_roaming', 'images/Addons/icRoaming.png', 'images/Dark/Addons/icRoaming.png'],
  ['icInfoCircleSvg', 'ic_info_white', 'ic_info_red', 'ic_info_white'],
  ['icClappingHi', 'ic_clappingHI_light', 'ic_clappingHI_light', 'ic_clapping_dark'],
  ['icTopUpSystem', undefined, 'ic_top_up_system_dark', 'ic_top_up_system_light'],
  [
    'icMastercard',
    'images/TopUp/mastercardLight.png',
    'images/TopUp/mastercardLight.png',
    'images/TopUp/mastercardLight.png',
  ],
  ['icMasterCard', 'ic_mastercard', 'ic_mastercard', 'ic_mastercard'],
  ['ic_close', 'ic_close_black', 'ic_close_black', 'ic_close_white'],
])('draws %s as common %s, light %s and dark %s', (key, common, light, dark) => {
  expect(artwork(Images, key)).toBe(common);
  expect(artwork(getThemeImages('light'), key)).toBe(light);
  expect(artwork(getThemeImages('dark'), key)).toBe(dark);
});

// Compares by identity, since both registries must share the same picture object; the kit uses a
// different key for its dark variant.
it('takes the upward chevron from the kit', () => {
  expect(getThemeImages('light').icChevronUp).toBe(getKitImages('light').ic_chevron_up);
  expect(getThemeImages('dark').icChevronUp).toBe(getKitImages('dark').ic_chevron_up_white);
});

// `toBe` also pins that repeated calls return the same registry object instead of a fresh copy.
it.each(['', 'auto', undefined, null])('serves the light theme for the name %p', (name) => {
  expect(getThemeImages(name)).toBe(getThemeImages('light'));
});

it('gives a component the pictures of the theme around it', () => {
  const wrapper = createProviders({ theme: 'dark' });
  expect(renderHook(useThemeImages, { wrapper }).result.current).toBe(getThemeImages('dark'));
});

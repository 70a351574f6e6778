/*
 * Assembles the dark palette in layers: the kit's dark colours, then the shared ones, then the
 * overrides listed here, with later entries winning. The annotation ties it to the light palette,
 * so a key that the light one requires and this one lacks fails to compile. Spreading is shallow:
 * a nested group written here replaces the earlier group entirely. Only `picker` spreads the kit's
 * group again, keeping its other entries while changing two.
 */
import { DarkThemeColors } from '@/packages/foundation/themes';

import { Colors } from './colors';
import type { lightColors } from './lightColors';
import { sharedColors } from './sharedColors';

/**
 * One colour behind cards, tint, borders, dividers and the inactive tray items, so changing it
 * shifts them together. The screen background uses a different constant, which is what lets cards
 * stand out from it.
 */
const surface = Colors.monochrome2Inverse;

/** The kit's dark map with the app's own colours over it. */
export const darkColors: typeof lightColors = {
  ...DarkThemeColors.colors,
  ...sharedColors,
  textColorTwo: Colors.white,
  textColorThree: Colors.white,
  textColorLight: Colors.whiteSmoke,
  cardBackgroundColor: surface,
  screenBackgroundColor: Colors.monochrome1Inverse,
  backgroundColorSeven: Colors.monochrome1Inverse,
  inputIconColor: Colors.white,
  tintColor: surface,
  borderColor: surface,
  borderColorFour: surface,
  borderColorSeven: surface,
  borderColorNine: surface,
  dividerTwo: surface,
  dividerThree: surface,
  inactiveTrayItemColor: surface,
  inActiveColorTwo: surface,
  quickActionBackground: surface,
  headerTitleColor: Colors.monochrome1,
  activeTabColorTwo: Colors.krRed,
  quickActionGradientColors: {
    primary: [Colors.krRed, Colors.krRed, Colors.activeRed],
    secondary: [surface, surface],
  },
  picker: { ...DarkThemeColors.colors.picker, bottom: surface, itemColor: Colors.whiteSmoke },
  trayModalItemBackground: Colors.grey3,
  trayText: Colors.greyAF,
  customText: {
    gray: Colors.grey6Neg,
    activeGreen: Colors.activeGreen,
    turquoise: Colors.turquoise,
  },
  calendar: Colors.krGrey,
  QMA12: {
    dashboardMainBackground: Colors.monochrome1Inverse,
    productSelectorBackground: Colors.darkGrey,
    backgroundColor: Colors.black,
    backgroundColor2: Colors.QMA12.bgPrimaryDark,
    headerBackgroundColor: Colors.dark_grey,
    filterBarItemSelectedBg: Colors.turquoise,
    filterBarItemSelectedBorder: Colors.turquoise,
    filterBarItemSelectedText: Colors.black,
    filterBarItemDefaultBg: Colors.black,
    filterBarItemDefaultText: Colors.white,
    filterBarItemDefaultBorder: Colors.white,
    divider: Colors.light_grey,
    customText: Colors.whiteSmoke,
  },
  dashboardQMA12SectionTitle: Colors.white,
  BusinessOverviewCardIcon: Colors.grey6,
};

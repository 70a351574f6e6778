import { LightThemeColors } from '@/packages/foundation/themes';

import { Colors } from './colors';
import { sharedColors } from './sharedColors';

/** The kit's light map with the app's own colours over it. */
export const lightColors = {
  ...LightThemeColors.colors,
  ...sharedColors,
  inputIconColor: Colors.krRed,
  textColorThree: Colors.krGrey,
  textColorLight: Colors.grey6,
  cardBackgroundColor: Colors.monochrome1,
  screenBackgroundColor: Colors.monochrome2,
  trayModalItemBackground: Colors.white,
  trayText: Colors.darkGrey,
  customText: {
    gray: Colors.grey6,
    activeGreen: Colors.activeGreen,
    turquoise: Colors.turquoise,
  },
  calendar: Colors.white,
  QMA12: {
    dashboardMainBackground: Colors.monochrome2,
    productSelectorBackground: Colors.white,
    backgroundColor: Colors.monochrome1,
    backgroundColor2: Colors.monochrome2,
    headerBackgroundColor: Colors.white,
    filterBarItemSelectedBg: Colors.turquoise,
    filterBarItemSelectedBorder: Colors.turquoise,
    filterBarItemSelectedText: Colors.white,
    filterBarItemDefaultBg: Colors.white,
    filterBarItemDefaultText: Colors.QMA12.grey1,
    filterBarItemDefaultBorder: Colors.white,
    divider: Colors.QMA12.monochrome3,
    customText: Colors.darkGrey,
  },
  dashboardQMA12SectionTitle: Colors.monochrome1Inverse,
  BusinessOverviewCardIcon: Colors.greyEB,
};

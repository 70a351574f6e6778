/*
 * Holds the app's layout numbers in one plain object that is filled once, when the module loads.
 * The platform choices, the kit's sizes and the window width are all read at that moment, so a
 * later rotation or resize leaves them as they were. The expanded tray card, for example, gets
 * half the window less 16: a window 390 wide gives 179.
 */
import { Dimensions, Platform } from 'react-native';

import { Metrics as KitMetrics } from '@/packages/foundation/themes/metrics';

/**
 * Any platform other than iOS takes the second value of the choices below, for example 54 for
 * navBarHeight and 0 for statusBarHeight.
 */
const isIOS = Platform.OS === 'ios';

/** Distances and sizes of the app, in points. */
export const Metrics = {
  mainContentPadding: 15,
  marginHorizontal: 10,
  marginVertical: 10,
  mediumMargin: 40,
  section: 25,
  doubleSection: 50,
  baseMargin: 10,
  doubleBaseMargin: 18,
  smallMargin: 5,
  textSpace: 2,
  horizontalLineHeight: 1,
  galleryCardWidth: 142,
  galleryCardMargin: 10,
  paymentCardHeight: 220,
  screenWidth: KitMetrics.screenWidth,
  screenHeight: KitMetrics.screenHeight,
  navBarHeight: isIOS ? 64 : 54,
  statusBarHeight: isIOS ? 44 : 0,
  buttonRadius: 4,
  cardRadius: 8,
  modalRadius: 15,
  modalDefaultHeight: 540,
  modalDefaultHeightAndroid: 690,
  /** Share of the window that a full-screen loading animation takes. */
  lottieLoaderPercentage: 0.4,
  icons: {
    tiny: 15,
    small: 20,
    semiSmall: 25,
    medium: 34,
    large: 45,
    xl: 50,
    xxl: 70,
    xxxl: 96,
    doubleLarge: 100,
    tripleLarge: 120,
  },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
  lineHeight: { h4: 31, description: 22, regular: 18 },
  onboarding: { stepRightPadding: 80 },
  spacing: { medium: 8 },
  trayCard: {
    expandedTray: { width: Dimensions.get('window').width / 2 - 16 },
    notExpandedTray: { width: KitMetrics.galleryCardWidth },
  },
  extraKeyboardHeight: isIOS ? 300 : 150,
  QMA12: {
    horizontalMargin: 16,
    verticalMargin: 16,
    separator: 8,
    section: 90,
    sectionSeparator: 32,
    horizontalPadding: 16,
    verticalPadding: 8,
    bodyTextSize: 16,
    bottomBarHeight: isIOS ? 75 : 66,
    bottomBarPadding: 140,
  },
};

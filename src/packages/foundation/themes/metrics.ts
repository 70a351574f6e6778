/*
 * Holds the kit's fixed measures together with the screen's size, which is read once when the
 * module loads.
 */
import { Dimensions, Platform } from 'react-native';

/**
 * A later rotation or resize does not update these. Taking the smaller side as the width makes the
 * start orientation irrelevant: 844 × 390 gives width 390 and height 844.
 */
const { width, height } = Dimensions.get('window');

/** Distances and sizes of the kit, in points. */
export const Metrics = {
  mainContentPadding: 15,
  marginHorizontal: 10,
  marginVertical: 10,
  section: 25,
  doubleSection: 50,
  baseMargin: 10,
  doubleBaseMargin: 18,
  smallMargin: 5,
  horizontalLineHeight: 1,
  galleryCardWidth: 142,
  galleryCardMargin: 10,
  screenWidth: Math.min(width, height),
  screenHeight: Math.max(width, height),
  navBarHeight: Platform.OS === 'ios' ? 64 : 54,
  buttonRadius: 4,
  icons: { tiny: 15, small: 20, medium: 30, large: 45, xl: 50, xxl: 70 },
  images: { small: 20, medium: 40, large: 60, logo: 200 },
  backgroundGradientOrientation: { start: { x: 1, y: 0 }, end: { x: 0, y: 1 } },
};

import { Dimensions, Platform, useWindowDimensions } from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';

const windowHeight = Dimensions.get('window').height;

/** How high an open tray is unless its host says otherwise. */
export const defaultNormalTrayHeight =
  Platform.OS === 'ios' ? windowHeight * (windowHeight <= 677 ? 0.69 : 0.593) : 470;

/** How high the tray is with a grid in it. */
export const EXPANDED_TRAY_HEIGHT = 0.85 * Dimensions.get('screen').height;

export const MAX_PRODUCTS_IN_VERTICAL_VIEW_FOR_BUSINESS_USER = 5;

/** The height of the background's shape, and how much of it is clear above the tray's edge. */
export const SHAPE_HEIGHT = 75;
export const SHAPE_CLEARANCE = 19;

export const TAB_ROW_HEIGHT = 68;

/** How much of the window the closed tray takes on this phone, without its bubble. */
export const useTrayBarHeight = () => TAB_ROW_HEIGHT + useInsets().bottom;

const WIDEST_PHONE = 480;

/** The bubble grows with the window, as far as phones go. */
export function useBubbleSizes() {
  const { width } = useWindowDimensions();
  const phone = Math.min(width, WIDEST_PHONE);
  return {
    windowWidth: width,
    height: phone / 5.4,
    radius: phone / 11,
    collapsed: phone / 5.294,
    expanded: 0.9 * width,
    aside: width / 3,
    asideOffset: width - width / 1.8,
  };
}

/*
 * Builds the layout and text styles shared between screens from the theme's metrics, fonts and
 * colours. Text entries spread a ready font style first and then override parts of it, so order
 * matters: `titleText` takes the `h2` face and line height but the medium size, 14 instead of 32.
 */
import { Dimensions, StyleSheet } from 'react-native';

import { Colors } from './colors';
import { Fonts } from './fonts';
import { Metrics } from './metrics';

/**
 * Measured once, when the module loads; the Lottie dimensions derived from it don't follow a later
 * rotation or resize.
 */
const window = Dimensions.get('window');
/**
 * Shared by `mainContainer` and `container`, so a change here alters both.
 */
const fill = { flex: 1, backgroundColor: Colors.transparent };

/** Styles that several screens share. */
export const ApplicationStyles = {
  dynamicComponents: { width: '100%', height: '100%' } as const,
  ...StyleSheet.create({
    mainContainer: fill,
    container: fill,
    backgroundImage: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0 },
    section: { margin: Metrics.section, padding: Metrics.baseMargin },
    sectionText: {
      ...Fonts.style.normal,
      paddingVertical: Metrics.doubleBaseMargin,
      marginVertical: Metrics.smallMargin,
      textAlign: 'center',
    },
    subtitle: {
      padding: Metrics.smallMargin,
      marginBottom: Metrics.smallMargin,
      marginHorizontal: Metrics.smallMargin,
    },
    titleText: { ...Fonts.style.h2, fontSize: Fonts.size.medium },
    sectionTitle: {
      ...Fonts.style.h4,
      backgroundColor: Colors.ricePaper,
      padding: Metrics.smallMargin,
      marginTop: Metrics.baseMargin,
      marginHorizontal: Metrics.baseMargin,
      borderWidth: 1,
      alignItems: 'center',
      textAlign: 'center',
    },
    lottieViewStyle: {
      width: Metrics.lottieLoaderPercentage * window.width,
      height: Metrics.lottieLoaderPercentage * window.height,
    },
    containerStyle: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  }),
};

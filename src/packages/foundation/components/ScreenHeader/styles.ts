/*
 * Holds the measurements of the header and builds its styles from the colours of a theme. The
 * header, the sub-header, the description and the error line all draw from this one set, and
 * several margins here cancel each other, so a change to one usually needs a change to its
 * partner.
 */
import { Platform, type TextStyle, type ViewStyle } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * Also the width of the slots at both ends of the main row. They are there even without a button,
 * which keeps the title centred.
 */
export const iconSize = 25.2;
/**
 * Height of the title box, so it sets the height of the main row only when there is a title.
 */
export const mainRowHeight = 57;

const spread: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
};

/**
 * Shared by the parts of the error line so that they move up together; errorLineAlone takes its
 * margin from here and follows a change.
 */
const raised = { marginTop: -10, marginBottom: 15 };

export const headerStyles = themedStyles(({ colors }: Theme) => {
  // Also the base of both error texts, so they match the texts beside the subtitle in size and
  // colour.
  const sideText: TextStyle = {
    fontSize: 18,
    lineHeight: Platform.OS === 'ios' ? 22 : 28,
    color: colors.headerColor,
  };
  // The share button spans 60 to 85.2 from the right edge. The title box ends at 16 + 25.2 = 41.2,
  // and the side padding of 52 beside a share button stops the text at 93.2, clear of it. The same
  // padding on the left keeps the title centred. The hidden overflow of subHeader is what clips
  // the content as the height shrinks.
  return {
    header: {
      zIndex: 11,
      backgroundColor: colors.tintColor,
      borderBottomWidth: 1.1,
      borderColor: colors.borderColorThree,
    },
    // The list under it scrolls on beneath the sub-header as that collapses.
    headerWithTabs: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      borderBottomWidth: 0.3,
    } as ViewStyle,
    mainRow: { ...spread, paddingHorizontal: 16 },
    slot: { width: iconSize },
    share: { position: 'absolute', right: 60 } as ViewStyle,
    titleBox: {
      flex: 1,
      height: mainRowHeight,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 10,
    } as ViewStyle,
    titleBesideShare: { paddingHorizontal: 52 },
    title: {
      color: colors.headerColor,
      fontSize: 16,
      lineHeight: 20,
      letterSpacing: 0,
      marginBottom: 2,
      textAlign: 'center',
    } as TextStyle,

    subHeader: { paddingHorizontal: 16.4, overflow: 'hidden' } as ViewStyle,
    subHeaderAlone: { paddingBottom: 17 },
    subHeaderRow: { flexDirection: 'row', justifyContent: 'space-between' } as ViewStyle,
    subHeaderTexts: { flexShrink: 1 },
    subHeaderRight: { justifyContent: 'center' } as ViewStyle,
    largeTitleBox: { marginBottom: 10 },
    largeTitle: {
      fontFamily: Fonts.type.KorimoLt,
      fontSize: 24,
      lineHeight: 32,
      color: colors.headerColor,
    },
    subtitleRow: { flexDirection: 'row', alignItems: 'flex-end', marginTop: -10 } as ViewStyle,
    // With no title above them there is nothing to move up to.
    subtitleRowAlone: { marginTop: 0 },
    errorLineAlone: { marginTop: -raised.marginTop },
    sideText,
    subtitle: { ...Fonts.type.bold, fontSize: 24, lineHeight: 32, color: colors.headerColor },
    descriptionRow: { ...spread, marginTop: 14 },
    descriptionButton: { flex: 1, marginRight: '5%' } as ViewStyle,
    description: { fontSize: 16, lineHeight: 20, color: colors.subtitle },

    errorLine: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      marginTop: -5,
      marginBottom: 5,
    } as ViewStyle,
    errorTitleRow: {
      ...raised,
      flexDirection: 'row',
      alignItems: 'center',
      flexShrink: 1,
    } as ViewStyle,
    errorTitle: { ...sideText, flexShrink: 1, margin: 5, marginBottom: 0 },
    // On one line with the title before it, where there is room.
    errorTryAgain: { ...sideText, ...raised, paddingTop: 5 },
    errorIcon: { ...raised, marginLeft: 5 },
  };
});

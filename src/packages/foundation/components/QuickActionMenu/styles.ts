/*
 * Holds the styles that the sheet and its header share, built from the theme. The stage pushes the
 * sheet to the bottom, and the views inside shrink with it, so that its content scrolls once it
 * reaches the maximum height.
 */
import { Platform, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * A React Native view does not shrink by default. Ground, container and scroll area each need
 * this: if one of them kept its full height, long content would run out of the sheet instead of
 * scrolling.
 */
const shrinking: ViewStyle = { flexShrink: 1 };

/**
 * Some numbers belong together: `facingCross` matches the cross's size of 24 in `SheetHeader`, and
 * the padding of 4 in `content` makes up for the margin of -4 in `scroll`.
 */
export const sheetStyles = themedStyles(({ colors }: Theme) => ({
  stage: { flex: 1, justifyContent: 'flex-end' } as ViewStyle,
  backdrop: { position: 'absolute', inset: 0, backgroundColor: colors.overlayColor } as ViewStyle,
  sheet: {
    // On a wide window the sheet keeps the measure of a large phone.
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    boxShadow: `0 -2px 8px ${Colors.linegrey}`,
  } as ViewStyle,
  ground: { ...shrinking, borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  container: { ...shrinking, paddingHorizontal: 16, paddingTop: 20 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  } as ViewStyle,
  headerStart: { ...shrinking, flexDirection: 'row' } as ViewStyle,
  centredStart: { flexGrow: 1, justifyContent: 'center' } as ViewStyle,
  facingCross: { paddingLeft: 24 },
  centredTitle: { textAlign: 'center' } as TextStyle,
  headerCenter: { flex: 1 },
  back: { marginRight: 16 },
  title: {
    ...shrinking,
    fontFamily: Fonts.type.bold.fontFamily,
    fontWeight: Platform.OS === 'android' ? undefined : 'bold',
    fontSize: 16.6,
    lineHeight: 24,
    letterSpacing: -0.27,
    textAlignVertical: 'center',
    marginBottom: 12,
  } as TextStyle,
  titleLoader: { width: 107 },
  // A little wider than what it holds: it cuts off shadows and the ring of keyboard focus.
  scroll: { ...shrinking, marginHorizontal: -4 },
  content: { paddingHorizontal: 4, paddingBottom: 60 },
}));

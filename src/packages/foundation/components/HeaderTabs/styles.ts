/*
 * Styles the bar of tabs with the colours of the theme. Both lines sit on the bottom edge: one
 * point across the whole bar, and three points for the active tab.
 */
import { Platform, type ViewStyle } from 'react-native';

import type { Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

const atBottom = { position: 'absolute', bottom: 0 } as const;

/**
 * Shared by the bar and the labels that split its width, so that such a label fills the bar and
 * centres its title in it.
 */
const height = 48;

export const stripStyles = themedStyles(({ colors }: Theme) => ({
  headerContainer: { height },
  mainView: { flexDirection: 'row' } as ViewStyle,
  tab: { flex: 1 },
  // A long title takes two lines.
  label: { height, justifyContent: 'center', paddingHorizontal: 2 } as ViewStyle,
  scrollingLabel: { paddingVertical: 14, paddingHorizontal: Platform.OS === 'android' ? 20 : 18 },
  inactiveLabel: { color: colors.inActiveColorThree },
  bottomLine: {
    ...atBottom,
    left: 0,
    right: 0,
    borderTopWidth: 1,
    borderTopColor: colors.horizontalLineColor,
  } as ViewStyle,
  activeTabLine: {
    ...atBottom,
    height: 3,
    borderTopLeftRadius: 1,
    borderTopRightRadius: 1,
    backgroundColor: colors.activeTabColorTwo,
  } as ViewStyle,
}));

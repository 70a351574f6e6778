import { Colors, Types, type Theme } from '@/packages/foundation/themes';
import type { EIOType } from '../everythingIsOk/status';

export const STATUSBAR_THEME = Object.freeze({ LIGHT: 'light-content', DARK: 'dark-content' });

interface Scene {
  type?: EIOType;
  isOnTop: boolean;
  isModalVisible: boolean;
}

/** The status bar is clear over the banner and under a modal, and filled over scrolled cards. */
export function getStatusBar({ type, isOnTop, isModalVisible }: Scene, { isDark, colors }: Theme) {
  const isLight = isModalVisible || (isDark && (!isOnTop || type === Types.PRIMARY));
  return {
    barStyle: isLight ? STATUSBAR_THEME.LIGHT : STATUSBAR_THEME.DARK,
    backgroundColor: isOnTop || isModalVisible ? Colors.transparent : colors.statusBarColor,
  };
}

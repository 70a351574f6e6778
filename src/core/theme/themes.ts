import { useTheme as useKitTheme, type Theme } from '@/packages/foundation/themes';

import { darkColors } from './darkColors';
import { lightColors } from './lightColors';

export type AppThemeColors = typeof lightColors;
export type AppTheme = Theme<AppThemeColors>;

const lightTheme: AppTheme = { name: 'light', isDark: false, colors: lightColors };
const darkTheme: AppTheme = { name: 'dark', isDark: true, colors: darkColors };

/** The whole theme of that name; any other name than "dark" gives the light one. */
export const getThemeColors = (name?: string | null): AppTheme =>
  name === 'dark' ? darkTheme : lightTheme;

/** The current theme. The root always provides one of the app's two. */
export const useTheme = () => useKitTheme() as AppTheme;

export const useThemeColors = () => getThemeColors(useKitTheme().name).colors;

import { darkColors } from './darkColors';
import { lightColors } from './lightColors';
import type { Theme, ThemeColors } from './types';

export const createTheme = <Colors extends Partial<ThemeColors>>(
  name: string,
  isDark = false,
  colors = {} as Colors,
) => ({ name, isDark, colors });

export const lightTheme: Theme = createTheme('light', false, lightColors);
export const darkTheme: Theme = createTheme('dark', true, darkColors);

/** The whole theme of that name; any other name than "dark" gives the light one. */
export const getThemeColors = (name?: string | null): Theme =>
  name === 'dark' ? darkTheme : lightTheme;

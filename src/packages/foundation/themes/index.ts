export { AllowFontScalingContext } from './AllowFontScalingContext';
export { Colors } from './colors';
export { Fonts } from './fonts';
export { Metrics } from './metrics';
export { ThemeContext, ThemeProvider, useTheme, withTheme } from './ThemeContext';
export {
  createTheme,
  darkTheme as DarkThemeColors,
  getThemeColors,
  lightTheme as LightThemeColors,
} from './themes';
export type { Theme, ThemeColors } from './types';
export { Types, TypesList, type Variant } from './variants';

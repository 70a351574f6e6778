export { ApplicationStyles } from './applicationStyles';
export { Colors } from './colors';
export { Fonts } from './fonts';
export { Metrics } from './metrics';
export {
  findPicture,
  getThemeImages,
  Images,
  useThemeImages,
  type PictureName,
  type ThemeImages,
} from './images';
export { getThemeColors, useTheme, useThemeColors, type AppTheme } from './themes';

import { Platform } from 'react-native';

const ANDROID_15_API_LEVEL = 35;

/** From Android 15 on, the app is drawn beneath the system's navigation bar. */
export const isAndroidV15AndUp = () =>
  Platform.OS === 'android' && Platform.Version >= ANDROID_15_API_LEVEL;

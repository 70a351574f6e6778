import { Platform, type TextStyle } from 'react-native';

// iOS and browsers pick a face by family and weight, Android by the name of the font's file.
const isAndroid = Platform.OS === 'android';

export const regularFace = isAndroid ? 'KorimoRg' : 'Korimo Rg';
export const lightFace = isAndroid ? 'KorimoLt' : 'Korimo Lt';
export const boldFace: Pick<TextStyle, 'fontFamily' | 'fontWeight'> = isAndroid
  ? { fontFamily: 'Korimo Rg Bold', fontWeight: 'normal' }
  : { fontFamily: 'Korimo Rg', fontWeight: 'bold' };

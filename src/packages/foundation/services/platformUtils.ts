import { Dimensions, Platform } from 'react-native';

function hasNotch() {
  if (Platform.OS !== 'ios' || Platform.isPad) {
    return false;
  }
  const { width, height } = Dimensions.get('window');
  // Every iPhone with a notch is more than twice as tall as wide, every one without is less.
  return Math.max(width, height) / Math.min(width, height) > 2;
}

const isNotched = hasNotch();

export const PlatformUtils = {
  isIPhoneDeviceWithNotch: () => isNotched,
};

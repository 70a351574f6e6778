import { Platform } from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { PlatformUtils } from '@/packages/foundation/services/platformUtils';

/** Room above the main row of the header, as far as the kind of phone tells it. */
export function getTop() {
  if (Platform.OS !== 'ios') return 3.5;
  return PlatformUtils.isIPhoneDeviceWithNotch() ? 33.5 : 19.5;
}

/** The row is higher than its icons: on an iPhone it may begin this far above the safe area. */
const overlap = 13.5;

/** Room above the main row on this very phone, whose status bar may be higher than others'. */
export function useHeaderTop() {
  const { top } = useInsets();
  return Platform.OS === 'ios' ? Math.max(getTop(), top - overlap) : getTop() + top;
}

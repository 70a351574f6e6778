import { NativeModules } from 'react-native';

interface DataUsageAccessModule {
  openDataUsageAccess(callback: (isGranted: boolean) => void): void;
}

/**
 * Opens Android's screen for access to usage data and tells whether it was granted there. Without
 * the operator's native part nothing opens and nothing is granted.
 */
export function openDataUsageAccess(callback: (isGranted: boolean) => void) {
  const linked: DataUsageAccessModule | undefined = NativeModules.OpenDataUsageAccess;
  if (linked) linked.openDataUsageAccess(callback);
  else callback(false);
}

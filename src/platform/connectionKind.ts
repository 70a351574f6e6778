import { useNetInfo } from '@react-native-community/netinfo';

export type ConnectionKind = 'wifi' | 'ethernet' | 'cellular' | 'other' | 'none' | 'unknown';

const named: string[] = ['wifi', 'ethernet', 'cellular', 'none', 'unknown'];

/** Follows every change. It is "unknown" until the device has answered. */
export function useConnectionKind() {
  const { type } = useNetInfo();
  return (named.includes(type) ? type : 'other') as ConnectionKind;
}

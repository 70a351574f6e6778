import { View } from 'react-native';

/** An empty box that keeps things apart. */
export const Spacer = ({ width = 1, height = 1 }: { width?: number; height?: number }) => (
  <View style={{ width, height }} />
);

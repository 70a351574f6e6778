import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';
import { loadLater } from '@/packages/foundation/services/loadLater';

// The flags of the whole world come with the first one that is shown. Without them the place stays empty.
const FlagPicture = loadLater(() => import('./FlagPicture'));

interface NationFlagProps {
  /** ISO 3166-1 alpha-2; a code without a flag shows a globe. */
  code?: string;
  size: number;
  /** A circle keeps some room around it inside `size`. */
  type?: 'circle' | 'flat';
  style?: StyleProp<ViewStyle>;
}

export function NationFlag({ code, size, type = 'flat', style }: NationFlagProps) {
  const isCircle = type === 'circle';
  const side = isCircle ? Math.round(size / 1.4) : size;
  const shape = { width: side, height: side, borderRadius: isCircle ? side / 2 : 0 };
  return (
    <View style={[styles.frame, shape, style]} aria-hidden>
      <FlagPicture code={code} size={side} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The hairline keeps a white flag apart from a white card.
  frame: { overflow: 'hidden', boxShadow: `0 0 0 1px ${Colors.lineGrey}` },
});

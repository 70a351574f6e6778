import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import { Card } from '@/packages/foundation/components/Card/Card';

interface SelectableCardProps {
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A card that can be one of several to choose from; the chosen one has a frame. */
export function SelectableCard({ selected = false, style, testID, children }: SelectableCardProps) {
  const { activeColorThree, cardBackgroundColor } = useTheme().colors;
  const borderColor = selected ? activeColorThree : cardBackgroundColor;
  return (
    <Card type="main" style={[styles.card, { borderColor }, style]} testID={testID}>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({ card: { height: 'auto', borderWidth: 2 } });

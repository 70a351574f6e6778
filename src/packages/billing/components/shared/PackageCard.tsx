/*
 * Wraps Card with the package's corners, padding, shadow and theme background; the caller's style
 * comes last and wins.
 */
import type { ViewStyle } from 'react-native';

import { Card, type CardProps } from '@/packages/foundation/components/Card/Card';
import { Colors, useTheme } from '@/packages/foundation/themes';

interface PackageCardProps extends Pick<CardProps, 'children' | 'style' | 'testID'> {
  onPress?: () => void;
}

/** The panel that every card of the package stands on. */
export function PackageCard({ style, onPress, ...rest }: PackageCardProps) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  // Without a handler onPressCard stays undefined instead of becoming an empty function. With one,
  // the press event is held back.
  return (
    <Card
      {...rest}
      onPressCard={onPress && (() => onPress())}
      style={[card, { backgroundColor }, style]}
    />
  );
}

const card: ViewStyle = {
  borderRadius: 6,
  paddingVertical: 15,
  boxShadow: `0 3px 8px ${Colors.linegrey}`,
};

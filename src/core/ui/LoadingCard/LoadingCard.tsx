import type { StyleProp, ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';
import { Card } from '@/packages/foundation/components/Card/Card';
import { loadingCards, LoadingCardType } from './loadingCardTypes';

interface LoadingCardProps {
  type?: LoadingCardType;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a card whose content is still loading. */
export function LoadingCard({ type = LoadingCardType.Main, style }: LoadingCardProps) {
  // Some kinds of cards are white until their content covers them.
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <Card
      {...loadingCards[type]}
      isLoading
      style={[{ backgroundColor }, style]}
      testID="loading_card"
    />
  );
}

import type { StyleProp, ViewStyle } from 'react-native';

import { Card } from '@/packages/foundation/components/Card/Card';
import { loadingCards, LoadingCardType } from './loadingCardTypes';

interface LoadingCardProps {
  type?: LoadingCardType;
  style?: StyleProp<ViewStyle>;
}

/** Stands for a card whose content is still loading. */
export const LoadingCard = ({ type = LoadingCardType.Main, style }: LoadingCardProps) => (
  <Card {...loadingCards[type]} isLoading style={style} testID="loading_card" />
);

/*
 * Wraps a main card in the usual outer margins and lets its size follow the space and content.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { Card, type CardProps } from '@/packages/foundation/components/Card/Card';

interface BillingPanelProps extends Pick<CardProps, 'children' | 'style' | 'testID'> {
  onPress?: () => void;
}

/** A card from margin to margin, as high as its content. */
export const BillingPanel = ({ onPress, style, ...card }: BillingPanelProps) => (
  <View style={styles.place}>
    <Card {...card} type="main" onPressCard={onPress} style={[styles.card, style]} />
  </View>
);

/**
 * The caller's style is applied after the card style here, so it can replace the automatic width
 * and height.
 */
const styles = StyleSheet.create({
  place: {
    marginTop: Metrics.QMA12.verticalMargin,
    marginHorizontal: Metrics.QMA12.horizontalMargin,
  },
  card: { width: 'auto', height: 'auto' },
});

import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Metrics } from '@/core/theme';
import { snapsTo } from '@/packages/foundation/services/snapping';

const { horizontalMargin: SIDE, separator: GAP } = Metrics.QMA12;

interface CardRowProps {
  cardWidth: number;
  testID: string;
  children: ReactNode;
}

/** A few cards that scroll sideways and come to rest at the start of one. */
export function CardRow({ cardWidth, testID, children }: CardRowProps) {
  const { props, listStyle, itemStyle } = snapsTo(cardWidth + GAP, 'x', SIDE);
  return (
    <ScrollView
      {...props}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={listStyle}
      contentContainerStyle={styles.row}
      testID={testID}
    >
      {Children.map(children, (card) => (
        <View style={[itemStyle, { width: cardWidth }]}>{card}</View>
      ))}
    </ScrollView>
  );
}

// The room above and below is for the cards' shadows.
const styles = StyleSheet.create({
  row: { paddingHorizontal: SIDE, paddingVertical: 4, gap: GAP },
});

/*
 * Shows one choice of a radio group as a card that shares the row equally with its neighbours. It
 * keeps no state: the parent says whether it is selected and gets the id back on a press.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { SelectableCard } from '@/core/ui/SelectableCard/SelectableCard';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';

interface PickDataCardProps {
  id: string;
  title: string;
  selected: boolean;
  onPress: (id: string) => void;
}

/**
 * The radio role and its checked state sit on the inner touchable, which fills the card, so the
 * element that is pressed is also the one announced. The unselected style comes last in the list
 * and so overrides the margin of 3 with 4; with its border of 1 that makes 5 on each side.
 */
export function PickDataCard({ id, title, selected, onPress }: PickDataCardProps) {
  // Used only while the card is unselected; a selected one keeps the border that SelectableCard
  // gives it.
  const borderColor = useThemeColors().fillColor;
  return (
    <View style={styles.share}>
      <SelectableCard
        selected={selected}
        style={[styles.card, !selected && [styles.unselected, { borderColor }]]}
        testID={id}
      >
        <Touchable
          role="radio"
          aria-checked={selected}
          onPress={() => onPress(id)}
          style={styles.area}
          testID={`onPressPickDataCardArea-${id}`}
        >
          <KRGText regular bold={selected} textAlign="center">
            {title}
          </KRGText>
        </Touchable>
      </SelectableCard>
    </View>
  );
}

// Border and margin add up to the same room, so that choosing moves nothing.
const styles = StyleSheet.create({
  share: { flex: 1 },
  card: { flexGrow: 1, width: 'auto', margin: 3, padding: 0 },
  unselected: { borderWidth: 1, margin: 4 },
  area: { flexGrow: 1, minHeight: 72, justifyContent: 'center', padding: Metrics.textSpace },
});

import { StyleSheet } from 'react-native';

import { SelectableCard } from '@/core/ui/SelectableCard/SelectableCard';
import {
  Touchable,
  type TouchableProps,
} from '@/packages/foundation/components/Touchable/Touchable';

interface ChoiceCardProps extends Pick<TouchableProps, 'onPress' | 'children' | 'testID'> {
  selected: boolean;
  /** It shows what was chosen earlier, and a press leads back to the choice. */
  confirmed?: boolean;
}

/** One of several cards, of which one is chosen. */
export const ChoiceCard = ({ selected, confirmed, ...rest }: ChoiceCardProps) => (
  <SelectableCard selected={selected} style={styles.card}>
    <Touchable
      {...(confirmed ? { role: 'button' } : { role: 'radio', 'aria-checked': selected })}
      style={styles.area}
      {...rest}
    />
  </SelectableCard>
);

const styles = StyleSheet.create({
  card: { flexGrow: 1, width: 'auto', minHeight: 0, margin: 0, padding: 0 },
  area: { flexGrow: 1, padding: 14, gap: 4 },
});

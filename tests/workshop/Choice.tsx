import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';

interface ChoiceProps {
  label: string;
  onPress: () => void;
  isChosen?: boolean;
  testID?: string;
}

/** The workshop's own button; it is plain so that it is never taken for a part of a sample. */
export function Choice({ label, onPress, isChosen, testID }: ChoiceProps) {
  const { colors } = useTheme();
  const backgroundColor = isChosen ? Colors.krRed : colors.cardBackgroundColor;
  const color = isChosen ? Colors.white : colors.headerColor;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      testID={testID}
      style={[styles.choice, { backgroundColor }]}
    >
      <Text style={[Fonts.type.normal, { color }]}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  choice: { justifyContent: 'center', minHeight: 28, paddingHorizontal: 10, borderRadius: 14 },
});

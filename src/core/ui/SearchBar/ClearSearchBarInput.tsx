import { Platform, StyleSheet } from 'react-native';

import { useThemeImages } from '@/core/theme/images';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

interface ClearSearchBarInputProps {
  isTextFieldActive: boolean;
  onChangeText: (text: string) => void;
}

/** A press must leave the focus in the field: the button goes with it. */
const keepsFocus = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
};

/** The button that empties a search field while that is in use. */
export function ClearSearchBarInput({ isTextFieldActive, onChangeText }: ClearSearchBarInputProps) {
  const { icClose } = useThemeImages();
  if (!isTextFieldActive) return null;
  return (
    <Touchable
      {...keepsFocus}
      slop={11.5}
      onPress={() => onChangeText('')}
      accessibilityRole="button"
      accessibilityLabel={Translator.translate('spoken_clear')}
      testID="search_bar_clear_icon"
      style={styles.button}
    >
      <Icon name={icClose} size={21} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: 8, marginRight: -7 },
});

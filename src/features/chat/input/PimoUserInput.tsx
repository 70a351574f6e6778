/*
 * Lays out a text field of fixed height with a titled send button beside it. Text, sending and the
 * button's disabled state come from `useUserInput`; just the looks are set here.
 */
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { Colors, Fonts, useTheme } from '@/core/theme';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { useUserInput, type UserInputProps } from './useUserInput';

/** The input bar of the tray layout. */
export function PimoUserInput(props: UserInputProps) {
  const { backgroundColor, textColor, disabledButton } = useTheme().colors;
  const { field, button } = useUserInput(props);
  return (
    <View style={[styles.bar, { backgroundColor }]}>
      <TextInput {...field} style={[styles.field, { color: textColor }]} />
      <KRButton
        {...button}
        title="pimo_modal_send_button"
        slop={5}
        style={styles.send}
        textStyle={styles.sendTitle}
        disabledStyle={{ backgroundColor: disabledButton }}
      />
    </View>
  );
}

/**
 * Off iOS the field fits one line: 20 for the text plus twice 10 of padding make 40. On iOS, 70
 * leaves 50 for text. As the height is fixed, longer text scrolls inside.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  field: {
    ...Fonts.style.normal,
    flex: 1,
    height: Platform.OS === 'ios' ? 70 : 40,
    paddingHorizontal: 6,
    paddingVertical: 10,
    lineHeight: 20,
  },
  send: {
    width: 70,
    height: 35,
    paddingHorizontal: 0,
    borderRadius: 5,
    backgroundColor: Colors.krRed,
  },
  sendTitle: { fontSize: Fonts.size.regular },
});

/*
 * Lays out a rounded text field with the send button placed over its lower right corner. What is
 * typed and sent is handled by `useUserInput`; the component itself keeps the measured height of
 * the content, which sets the field's height on the web. An empty field falls back to
 * `MIN_HEIGHT`, whatever was measured last.
 */
import { useState } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import { Colors, Fonts, Images, useTheme } from '@/core/theme';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Translator } from '@/packages/foundation/services/translator';
import { useUserInput, type UserInputProps } from './useUserInput';

const MIN_HEIGHT = 48;
const MAX_HEIGHT = 128;
const LINE_HEIGHT = Platform.OS === 'android' ? 28 : 24;
const BORDER = 1;

/** The input bar of the QMA12 layout: it grows with its text, and then scrolls. */
export function PimoUserInputQMA12(props: UserInputProps) {
  const { backgroundColor, textColor } = useTheme().colors;
  const { field, button } = useUserInput(props);
  const [contentHeight, setContentHeight] = useState(0);
  // A phone's field follows its text by itself.
  const height = field.value ? contentHeight + 2 * BORDER : MIN_HEIGHT;

  return (
    <View style={styles.bar}>
      <TextInput
        {...field}
        onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
        style={[
          styles.field,
          { backgroundColor, color: textColor },
          Platform.OS === 'web' && { height },
        ]}
      />
      <KRButton
        {...button}
        accessibilityLabel={Translator.translate('pimo_modal_send_button')}
        leftIcon={{ name: Images.icArrowUpWhite, size: 20 }}
        slop={6}
        style={styles.send}
        disabledStyle={styles.disabled}
      />
    </View>
  );
}

/**
 * One line fills `MIN_HEIGHT` exactly: 24 of text, twice 11 of padding and twice 1 of border make
 * 48, and on Android 28, 9 and 1 do. The button lies 8 inside the field's edges, so it is centred
 * on one line and stays at the bottom as the field grows. Its 32 plus 8 on either side are the 48
 * of `paddingRight`, which keep text from running under it.
 */
const styles = StyleSheet.create({
  bar: { padding: 16, paddingTop: 8 },
  field: {
    minHeight: MIN_HEIGHT,
    maxHeight: MAX_HEIGHT,
    paddingLeft: 16,
    paddingRight: 48,
    paddingVertical: (MIN_HEIGHT - LINE_HEIGHT) / 2 - BORDER,
    borderWidth: BORDER,
    borderColor: Colors.QMA12.monochrome3,
    borderRadius: MIN_HEIGHT / 2,
    fontFamily: Fonts.type.KRFont,
    fontSize: Fonts.size.input,
    lineHeight: LINE_HEIGHT,
  },
  send: {
    position: 'absolute',
    right: 24,
    bottom: 24,
    width: 32,
    height: 32,
    paddingHorizontal: 0,
    borderRadius: 16,
    backgroundColor: Colors.QMA12.red2,
  },
  disabled: { backgroundColor: Colors.krRedRGBA(0.38), opacity: 1 },
});

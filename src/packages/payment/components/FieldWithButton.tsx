/*
 * Lays out a text field with a square picture button to its right. The field's own properties pass
 * straight through to KRInput, after the defaults for font size and autocompletion, so a caller
 * can override those. The caller's containerStyle is merged after the row's own style instead of
 * replacing it, which keeps the field stretching.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRInput, type KRInputProps } from '@/packages/foundation/components/KRInput/KRInput';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { isSvgSource, type PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { Colors } from '@/packages/foundation/themes';

interface FieldWithButtonProps extends KRInputProps {
  button: {
    /**
     * An SVG is left untinted; any other picture is tinted white.
     */
    icon: PictureSource;
    /**
     * A translation key. Its text becomes the accessible name, since the button shows only a
     * picture.
     */
    label: string;
    /**
     * Called without the press event; when it is left out, a press does nothing.
     */
    onPress?: () => void;
    testID: string;
    iconTestID?: string;
  };
}

/** A field beside the button that fills it in another way. */
export const FieldWithButton = ({ button, containerStyle, ...field }: FieldWithButtonProps) => (
  <View style={styles.row}>
    <KRInput
      fontSize={18}
      autoComplete="off"
      autoCorrect={false}
      {...field}
      containerStyle={[styles.field, containerStyle]}
    />
    <Touchable
      role="button"
      aria-label={Translator.translate(button.label)}
      onPress={() => button.onPress?.()}
      style={styles.button}
      testID={button.testID}
    >
      <Icon
        name={button.icon}
        size={30}
        testID={button.iconTestID}
        tintColor={isSvgSource(button.icon) ? undefined : Colors.white}
      />
    </Touchable>
  </View>
);

/**
 * The zero minWidth lets the field shrink beside the button, whose width is fixed.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, minHeight: 90 },
  field: { flex: 1, minWidth: 0, marginTop: 8 },
  button: {
    width: 46,
    height: 46,
    marginTop: 16,
    borderRadius: 6.2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.smoothGrey,
  },
});

/*
 * Draws a pressable icon, with an optional text before it, in the picture that suits the theme. A
 * press calls the handler without the press event, and does nothing when there is no handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../../theme';

interface InfoButtonProps {
  onPress?: () => void;
  size: number;
  /** A text before the icon, which then names the button. */
  children?: ReactNode;
  testIDs: [button: string, row: string, icon: string];
}

/** The small "i" that opens an explanation. */
export function InfoButton({
  onPress,
  size,
  children,
  testIDs: [button, row, icon],
}: InfoButtonProps) {
  const { icInfoRed } = getThemeImages(useTheme().name);
  // The slop widens the touch area to 44 points: a size of 16 gets 14 on each side, and 16 + 28 =
  // 44. Sizes should stay at or below 44, or the slop turns negative.
  return (
    <Touchable
      onPress={() => onPress?.()}
      dims={false}
      slop={(44 - size) / 2}
      accessibilityRole="button"
      accessibilityLabel={children ? undefined : Translator.translate('spoken_details')}
      style={styles.button}
      testID={button}
    >
      <View style={styles.row} testID={row}>
        {children}
        <Icon name={icInfoRed} size={size} testID={icon} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { marginLeft: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});

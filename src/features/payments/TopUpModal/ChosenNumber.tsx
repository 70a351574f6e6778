/*
 * Draws a centred, pressable line with the formatted phone number and a chevron. It keeps no
 * state: the press is handed to the caller, which decides what going back means.
 */
import { StyleSheet } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { Images, Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';

/** The number in the header of the amount step, which leads back to choosing it. */
export function ChosenNumber({ number, onPress }: { number: string; onPress: () => void }) {
  const { colors, isDark } = useTheme();
  // Formatted once for both the visible text and the spoken label, so a screen reader names the
  // same number that is on screen.
  const shown = krPhoneNumberFormatter(number);
  return (
    <Touchable
      role="button"
      aria-label={Translator.translate('topup_change_number', [], { number: shown })}
      slop={10}
      onPress={onPress}
      style={styles.row}
    >
      <KRGText regular color={isDark ? colors.textColor : colors.primaryColor} numberOfLines={1}>
        {shown}
      </KRGText>
      <Icon name={Images.icChevronRightRed} size={Metrics.icons.small} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', minHeight: 24 },
});

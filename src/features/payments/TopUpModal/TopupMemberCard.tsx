/*
 * Draws a square, pressable card with a name, a number and a large phone picture, coloured from
 * the theme. The caller formats the number and handles the press.
 */
import { StyleSheet } from 'react-native';

import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';

interface TopupMemberCardProps {
  /**
   * Passed on as a translation key; the number picker gives either a product's name or the key of
   * a general title.
   */
  name: string;
  number: string;
  onPress: () => void;
  testID: string;
}

export function TopupMemberCard({ name, number, onPress, testID }: TopupMemberCardProps) {
  const { backgroundColorTwo: backgroundColor, accentColor } = useTheme().colors;
  const { icTrayPhone } = useThemeImages();
  return (
    <Touchable
      role="button"
      onPress={onPress}
      style={[styles.card, { backgroundColor }]}
      testID={testID}
    >
      <KRGText i18nKey={name} regular bold color={accentColor} numberOfLines={1} />
      <KRGText regular color={accentColor}>
        {number}
      </KRGText>
      <Icon name={icTrayPhone} size={110} style={styles.picture} />
    </Touchable>
  );
}

/**
 * The picture starts at 54 and is 110 high, so it would end at 164 in a card of 140; overflow
 * 'hidden' cuts off the lowest 24.
 */
const styles = StyleSheet.create({
  card: {
    width: 140,
    height: 140,
    alignItems: 'center',
    padding: Metrics.baseMargin,
    borderRadius: Metrics.cardRadius,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 54 },
});

/*
 * Draws a centred card with an error icon, a message and a retry button. The theme picks both the
 * icon set and the colours, and the caller's styles come last, so a host can fit the card into its
 * own frame, as HighlightFrame does. Retrying is left to `onPress`; the card keeps no state.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useTheme } from '@/packages/foundation/themes';
import { darkHomepageIcons, HomepageIcons } from '../icons';
import { CARD_RADIUS, cardShadow, SIDE } from '../layout';

export interface ErrorCardProps {
  /** Catalogue keys. */
  message?: string;
  buttonText?: string;
  /**
   * Called without the press event; when it is left out, a press does nothing.
   */
  onPress?: () => void;
  /**
   * HighlightFrame leaves this off and puts the shadow on its own card.
   */
  withCardShadow?: boolean;
  /**
   * HighlightFrame sets flex 1 and no side margin here, as its own width already allows for the
   * sides.
   */
  errorCardContainerStyle?: StyleProp<ViewStyle>;
  errorMessageTextStyle?: StyleProp<TextStyle>;
  testID?: string;
}

/** Stands where a card could not be loaded, and offers to try again. */
export function ErrorCard({
  message,
  buttonText = 'error_card_try_again_button_text',
  onPress,
  withCardShadow,
  errorCardContainerStyle,
  errorMessageTextStyle,
  testID = 'errorCardContainer',
}: ErrorCardProps) {
  const { isDark, colors } = useTheme();
  const icons = isDark ? darkHomepageIcons : HomepageIcons;
  return (
    <View
      testID={testID}
      style={[
        styles.card,
        { backgroundColor: colors.cardBackgroundColor },
        withCardShadow && cardShadow,
        errorCardContainerStyle,
      ]}
    >
      <Icon name={icons.ErrorIcon} size={36} />
      <KRText
        i18nKey={message}
        testID="errorCardMessage"
        style={[styles.message, errorMessageTextStyle]}
      />
      <Touchable role="button" slop={12} onPress={() => onPress?.()} style={styles.retry}>
        <KRText i18nKey={buttonText} style={[styles.retryText, { color: colors.tryAgainColor }]} />
        <Icon name={icons.ReloadIcon} size={20} />
      </Touchable>
    </View>
  );
}

/**
 * The least height of 120 stays within the 122 of a highlight card, which clips what reaches
 * beyond it.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 120,
    marginHorizontal: SIDE,
    padding: 8,
    gap: 4,
    borderRadius: CARD_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  message: { fontSize: 14, lineHeight: 18, textAlign: 'center' },
  retry: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  retryText: { fontSize: 14, lineHeight: 20 },
});

/*
 * Draws a warning icon, a message and, unless turned off, a retry button on a Card. The Card gets
 * no type, so it adds no size, radius or shadow of its own, and those come from the styles here.
 * It gets no press handler either; the retry button is the one part that has one.
 */
import { Platform, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { Card } from '../Card/Card';
import { Icon } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

interface ErrorCardProps {
  /** Catalogue keys. */
  text?: string;
  /**
   * Has no default, so give it wherever the retry button is shown.
   */
  textButton?: string;
  onPress?: () => void;
  showTryButton?: boolean;
  /**
   * Replaces the theme's warning picture. It is the picture itself, not a name to look up as in
   * ErrorScreen.
   */
  iconName?: PictureSource;
  iconSize?: number;
  iconButtonName?: PictureSource;
  /**
   * Comes last, so it can override the width, margins, shadow and themed background.
   */
  cardStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the colour, so a colour given here replaces the orange of dark themes and the red
   * of the others.
   */
  txtButtonStyle?: StyleProp<TextStyle>;
  /**
   * Merged over a left margin of 10, which is the gap between the retry text and its icon.
   */
  iconButtonStyle?: StyleProp<ViewStyle>;
  cardAccessible?: boolean;
  /**
   * Becomes both the label and the test id of the card's outer view, so changing it also changes
   * what tests have to look for.
   */
  cardAccessibilityLabel?: string;
  /** Test ids of the parts; the icons are also spoken by theirs. */
  iconAccessibilityLabel?: string;
  textAccessibilityLabel?: string;
  tryTextAccessibilityLabel?: string;
  tryIconAccessibilityLabel?: string;
  /**
   * Applies to both the message and the retry text.
   */
  allowFontScaling?: boolean;
}

/** Tells on a card that something failed, and offers to try again. */
export function ErrorCard({
  text,
  textButton,
  onPress,
  showTryButton = true,
  iconName,
  iconSize = 84,
  iconButtonName,
  cardStyle,
  iconStyle,
  textStyle,
  txtButtonStyle,
  iconButtonStyle,
  cardAccessible,
  cardAccessibilityLabel = testIds.errorCard,
  iconAccessibilityLabel,
  textAccessibilityLabel = testIds.errorCardTitle,
  tryTextAccessibilityLabel = testIds.tryButtonText,
  tryIconAccessibilityLabel,
  allowFontScaling,
}: ErrorCardProps) {
  const { name, isDark, colors } = useTheme();
  const images = getThemeImages(name);
  return (
    <Card
      cardAccessible={cardAccessible}
      accessibilityLabel={cardAccessibilityLabel}
      style={[styles.card, { backgroundColor: colors.cardBackgroundColor }, cardStyle]}
    >
      <Icon
        name={iconName ?? images.warning}
        size={iconSize}
        accessibilityLabel={iconAccessibilityLabel}
        testID={iconAccessibilityLabel ?? testIds.errorCardMainIcon}
        style={iconStyle}
      />
      <KRText
        i18nKey={text}
        allowFontScaling={allowFontScaling}
        testID={textAccessibilityLabel}
        style={[styles.text, { color: colors.headerColor }, textStyle]}
      />
      {showTryButton && (
        <Touchable
          onPress={onPress}
          accessibilityRole="button"
          slop={12}
          testID={testIds.tryButtonContainer}
          style={[styles.retry]}
        >
          <KRText
            i18nKey={textButton}
            allowFontScaling={allowFontScaling}
            testID={tryTextAccessibilityLabel}
            style={[
              styles.retryText,
              { color: isDark ? Colors.fresh_orange : Colors.krRed },
              txtButtonStyle,
            ]}
          />
          <Icon
            name={iconButtonName ?? images.ic_RefreshRed}
            size={20}
            accessibilityLabel={tryIconAccessibilityLabel}
            testID={tryIconAccessibilityLabel ?? testIds.tryButtonIcon}
            style={[styles.retryIcon, iconButtonStyle]}
          />
        </Touchable>
      )}
    </Card>
  );
}

/**
 * Has to stand above `styles`, which spreads it while the module loads.
 */
const shadow = Platform.select<ViewStyle>({
  android: { elevation: 11 },
  default: { boxShadow: `0 2px 8px ${Colors.linegrey}` },
});

/**
 * The card's width is a share of its parent: in one 400 wide it takes 360 and is centred.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    alignSelf: 'center',
    alignItems: 'center',
    marginTop: 15,
    marginHorizontal: 16,
    paddingVertical: 26,
    borderRadius: 6,
    ...shadow,
  },
  text: { fontSize: 16, textAlign: 'center', marginTop: 16 },
  retry: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  retryText: { fontSize: 16 },
  retryIcon: { marginLeft: 10 },
});

/*
 * Draws the content of a banner card: texts at the top, with an optional icon above them, and a
 * "show more" line at the bottom. The whole card is one button, so that line has no press handler
 * of its own.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors, Fonts, Images, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

export interface BannerCardContentProps {
  /** Catalogue keys. */
  header: string;
  /**
   * Without it the header may run over three lines instead of one. An empty string counts as none.
   */
  body?: string;
  icon?: PictureSource;
  onPress: () => void;
  /**
   * A prefix for the ids of the parts: 'first_banner' gives 'first_banner-title' and
   * 'first_banner-link'.
   */
  testID?: string;
}

/** In a narrower window the large letters leave one word to a line. */
const ROOMY = 360;

export function BannerCardContent({
  header,
  body,
  icon,
  onPress,
  testID = '',
}: BannerCardContentProps) {
  // The hook renders the card again when the window changes size. A width of 359 gets the smaller
  // body text, while 360 does not; the header keeps its size in both.
  const isNarrow = useWindowDimensions().width < ROOMY;
  return (
    <Touchable
      role="button"
      onPress={onPress}
      style={styles.card}
      testID={`${testID}-card-container`}
    >
      <View style={styles.texts}>
        {!!icon && (
          <View style={styles.circle}>
            <Icon name={icon} size={22} />
          </View>
        )}
        <FittedText
          numberOfLines={body ? 1 : 3}
          i18nKey={header}
          style={styles.header}
          testID={`${testID}-title`}
        />
        {!!body && (
          <FittedText
            numberOfLines={3}
            i18nKey={body}
            style={[styles.body, isNarrow && styles.small]}
            testID={`${testID}-body`}
          />
        )}
      </View>
      <View style={styles.link} testID={`${testID}-link`}>
        <KRGText i18nKey="show_more_button" style={styles.linkText} />
        <Icon name={Images.icChevronRightWhite} size={12} />
      </View>
    </Touchable>
  );
}

/**
 * The radius is half of this, 18, which makes the square round. The icon of 22 leaves 7 free on
 * each side.
 */
const CIRCLE = 36;

/**
 * The card fills the height it is given, and `space-between` keeps the link at the bottom however
 * short the texts are.
 */
const styles = StyleSheet.create({
  card: { flex: 1, padding: Metrics.QMA12.horizontalPadding, justifyContent: 'space-between' },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    marginBottom: Metrics.QMA12.separator,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  // The rest of the width is the picture's.
  texts: { width: '56%', maxWidth: 200 },
  header: { ...Fonts.type.bold, fontSize: Fonts.size.h4, lineHeight: 26, color: Colors.white },
  body: { maxWidth: 150, fontSize: Fonts.size.h4, lineHeight: 24, color: Colors.white },
  small: { fontSize: Fonts.size.regular, lineHeight: 20 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: { fontSize: Fonts.size.smallerText, lineHeight: 18, color: Colors.white },
});

/*
 * Draws an offer as a touchable card with a picture behind its texts. The messages take the left
 * half, headed by a logo or a primary message, and the link text with its arrow follows below. The
 * card's least height comes from the window's width, so it keeps its proportions across screens.
 */
import {
  Image,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, Fonts } from '@/packages/foundation/themes';
import { HomepageAssets } from '../assets';
import { CARD_RADIUS, SIDE } from '../layout';

interface Message {
  /** A catalogue key. */
  text: string;
  /**
   * Applied after the card's own text style, so it wins where both set the same property.
   */
  style?: StyleProp<TextStyle>;
}

interface SeasonalOffersCardProps {
  onPress: () => void;
  backgroundImage: ImageSourcePropType;
  /** Takes the place of the primary message. */
  logo?: ImageSourcePropType;
  /**
   * Even when a logo is drawn in its place, its presence still sets the smaller gap and keeps the
   * secondary message from turning bold.
   */
  primaryMessage?: Message;
  secondaryMessage: Message;
  /** A catalogue key. */
  linkText: string;
}

/**
 * Width divided by height, about 2.28: a card 410 wide is at least 180 high.
 */
const SHAPE = 41 / 18;

/** One offer on its picture; the whole card leads to it. */
export function SeasonalOffersCard({
  onPress,
  backgroundImage,
  logo,
  primaryMessage,
  secondaryMessage,
  linkText,
}: SeasonalOffersCardProps) {
  // The side margins are taken off first, as the card does not span the window. The hook renders
  // again when the window changes, for instance on rotation. Being a minimum, the height still
  // gives way to longer or enlarged text.
  const minHeight = (useWindowDimensions().width - 2 * SIDE) / SHAPE;
  // The picture comes first so that the texts are drawn over it. If there is no primary message,
  // the secondary one becomes the bold text and the gap grows from 8 to 16.
  return (
    <Touchable
      role="button"
      onPress={() => onPress()}
      style={[styles.card, { minHeight }]}
      testID="SeasonalOffersCard"
    >
      <Image source={backgroundImage} style={styles.picture} />
      <View style={[styles.messages, { gap: primaryMessage ? 8 : 16 }]}>
        {logo ? (
          <Image source={logo} resizeMode="contain" style={styles.logo} testID="logo" />
        ) : (
          <KRText
            i18nKey={primaryMessage?.text}
            numberOfLines={2}
            style={[styles.text, Fonts.type.bold, primaryMessage?.style]}
            testID="primaryMessage"
          />
        )}
        <KRText
          i18nKey={secondaryMessage.text}
          numberOfLines={2}
          style={[styles.text, !primaryMessage && Fonts.type.bold, secondaryMessage.style]}
        />
      </View>
      <View style={styles.link}>
        <KRText i18nKey={linkText} numberOfLines={2} style={styles.text} />
        <Icon name={HomepageAssets.chevronRight} size={18} />
      </View>
    </Touchable>
  );
}

/**
 * The hidden overflow cuts the picture to the rounded corners. Its width and height are 'auto' so
 * that the inset of 0 stretches it over the card, in place of the source's own size.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: SIDE,
    padding: 16,
    gap: 8,
    justifyContent: 'space-between',
    borderRadius: CARD_RADIUS,
    overflow: 'hidden',
    backgroundColor: Colors.darkRed,
  },
  picture: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  messages: { width: '50%' },
  logo: { width: 72, height: 32 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 18, color: Colors.white },
  link: { flexDirection: 'row', alignItems: 'center', gap: 13 },
});

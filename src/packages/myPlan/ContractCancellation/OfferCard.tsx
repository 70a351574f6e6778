/*
 * Draws an offer as a card: a coloured band with an optional picture, tag and icon, then a header,
 * a text and two buttons. It keeps no state, and each button calls its own action from the offer
 * without passing on the press event. What happens to the offer or to the page around it is
 * therefore up to whoever supplies the actions.
 */
import { ImageBackground, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';

export interface OfferCardData {
  /**
   * Shown as it stands, unlike the header and the content, which are looked up by key. Undefined
   * and '' both leave out the whole tag; the `!!` matters for '', which would otherwise land as
   * bare text inside a view, and React Native does not allow that.
   */
  offerCardTagText?: string;
  /**
   * Without a picture the band keeps its height and shows its background colour.
   */
  offerCardImage?: ImageSourcePropType;
  offerCardIcon?: PictureSource;
  /** Catalogue keys. */
  offerCardHeader?: string;
  offerCardContent?: string;
  offerCardPrimaryButtonText?: string;
  offerCardSecondaryButtonText?: string;
  /**
   * Both actions are required because both buttons are drawn for every offer, whatever their
   * titles.
   */
  offerCardPrimaryAction: () => void;
  offerCardSecondaryAction: () => void;
}

/** What the customer is offered for staying. */
export function OfferCard({ offerCardData: offer }: { offerCardData: OfferCardData }) {
  const common = useCommonStyles();
  const { colors } = useTheme();
  return (
    <View style={[common.framed, { backgroundColor: colors.backgroundColor }]}>
      <ImageBackground
        source={offer.offerCardImage}
        imageStyle={styles.picture}
        style={[common.row, styles.band, { backgroundColor: colors.cardBackgroundColorTwo }]}
        testID={FrameworkTestKeys.OfferCardImageBackground}
      >
        {!!offer.offerCardTagText && (
          <View style={[styles.tag, { backgroundColor: colors.cardBackgroundColor }]}>
            <KRText style={styles.tagText} testID={FrameworkTestKeys.OfferCardTagText}>
              {offer.offerCardTagText}
            </KRText>
          </View>
        )}
        <Icon
          name={offer.offerCardIcon}
          style={styles.icon}
          testID={FrameworkTestKeys.OfferCardIcon}
        />
      </ImageBackground>
      <View style={styles.body}>
        <KRText
          i18nKey={offer.offerCardHeader}
          style={[common.text, common.bold]}
          testID={FrameworkTestKeys.OfferCardHeader}
        />
        <KRText
          i18nKey={offer.offerCardContent}
          style={common.text}
          testID={FrameworkTestKeys.OfferCardContent}
        />
        <KRButton
          title={offer.offerCardPrimaryButtonText}
          onPress={() => offer.offerCardPrimaryAction()}
          style={styles.button}
          testID={FrameworkTestKeys.OfferCardPrimaryButton}
        />
        <KRButton
          type="secondary"
          title={offer.offerCardSecondaryButtonText}
          onPress={() => offer.offerCardSecondaryAction()}
          style={styles.button}
          testID={FrameworkTestKeys.OfferCardSecondaryButton}
        />
      </View>
    </View>
  );
}

/**
 * The band is 120 high with a padding of 16, which leaves 120 - 2 * 16 = 88 for the tag and the
 * icon. The icon's automatic left margin takes the free width, so it stays at the far end with or
 * without a tag. The tag keeps to the height of its text, and gives way in width when that text is
 * long.
 */
const styles = StyleSheet.create({
  band: { height: 120, padding: 16, gap: 16 },
  // A browser would otherwise draw a bundled picture at its own size.
  picture: { width: '100%', height: '100%' },
  tag: {
    alignSelf: 'flex-start',
    flexShrink: 1,
    borderRadius: 50,
    paddingHorizontal: 12,
    paddingVertical: 3,
  },
  tagText: { fontSize: 14.6, lineHeight: 20 },
  icon: { marginLeft: 'auto' },
  body: { padding: 16 },
  button: { marginTop: 16 },
});

/*
 * Draws an application as a picture area over its texts, with an optional favourite toggle. The
 * height of the picture area is worked out once and used twice, for the area itself and for the
 * position of the toggle, so the two stay aligned. Pressing the card reports its id, while the
 * toggle works on the state that the favourite hook returns.
 */
import {
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Badge, type BadgeType } from '@/packages/foundation/components/Badge/Badge';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { getThemeImages } from '../images';
import { sharedStyles } from '../styles';
import { SohoTestKeys } from '../testKeys';
import { useFavoriteIcon } from './useFavoriteIcon';

/** The texts are catalogue keys or ready texts. */
interface MarketplaceApplicationCardProps {
  /**
   * Handed back by onCardPress; a card without an id reports an empty string.
   */
  id?: string;
  title?: string;
  /**
   * Without it, or when it is empty, no badge is drawn and the status and placeholders have no
   * effect.
   */
  badgeTitle?: string;
  badgeTitlePlaceHolders?: KRTextProps['placeHolders'];
  badgeStatus?: BadgeType;
  headerText?: string;
  footerText?: string;
  /** The application's logo. */
  icon?: PictureSource;
  /** The ground of the upper part. */
  image?: ImageSourcePropType;
  /**
   * Comes after the fixed width of 250, so a width of "100%" given here makes the card fill its
   * parent.
   */
  containerStyle?: StyleProp<ViewStyle>;
  onCardPress?: (id: string) => void;
  withFavIcon?: boolean;
}

/** One application of the marketplace. */
export function MarketplaceApplicationCard({
  id = '',
  icon,
  image,
  withFavIcon = true,
  ...props
}: MarketplaceApplicationCardProps) {
  const theme = useTheme();
  const shared = sharedStyles(theme);
  const images = getThemeImages(theme.name);
  // Called even when the heart is hidden, because hooks have to run in the same order on every
  // render.
  const { isCardFav, setIsCardFav, favoriteIcon } = useFavoriteIcon(images);
  // Room for the logo needs the taller area. The heart's top is this height plus 3: 161 with a
  // logo, 94.7 without.
  const height = icon ? 158 : 91.7;

  // The heart is a sibling of the card's touchable, not a child, so pressing it does not also
  // press the card. It is drawn after the card's content and therefore lies on top of it.
  return (
    <View style={[shared.card, styles.card, props.containerStyle]}>
      <Touchable
        role="button"
        onPress={() => props.onCardPress?.(id)}
        style={styles.grow}
        testID={SohoTestKeys.MarketplaceApplicationCard}
      >
        <View style={[styles.picture, { height, backgroundColor: theme.colors.fillColor }]}>
          {image && <Image source={image} resizeMode="cover" aria-hidden style={styles.ground} />}
          {!!props.badgeTitle && (
            <Badge
              type={props.badgeStatus}
              text={props.badgeTitle}
              placeHolders={props.badgeTitlePlaceHolders}
              textStyle={Fonts.type.bold}
            />
          )}
          {icon && <Icon name={icon} size={33} aria-hidden style={styles.logo} />}
        </View>
        <View style={styles.texts}>
          <KRText
            i18nKey={props.headerText}
            numberOfLines={1}
            style={[shared.note, styles.header]}
          />
          <KRText i18nKey={props.title} numberOfLines={2} style={[shared.boldText, styles.grow]} />
          <View style={shared.row}>
            <KRText
              i18nKey={props.footerText}
              style={[shared.text, { color: theme.colors.usageSubTitle }]}
            />
            <Icon name={images.ic_chevron_link} size={19} />
          </View>
        </View>
      </Touchable>
      {withFavIcon && (
        <Touchable
          role="checkbox"
          aria-checked={isCardFav}
          aria-label={Translator.translate('soho_marketplace_licence_details_favourite')}
          onPress={() => setIsCardFav(!isCardFav)}
          style={[styles.heart, { top: height + 3 }]}
          testID={SohoTestKeys.MarketplaceFavBtn}
        >
          <Icon name={favoriteIcon} size={20} testID={SohoTestKeys.MarketplaceFavBtnIcon} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The header's right margin keeps its line clear of the heart. From the right edge the heart takes
 * 4 + 12 + 20 + 12 = 48, and the header stops at 16 of padding plus 32 of margin, also 48. Change
 * these together. The header's minimum height holds its line open when there is no text, and the
 * picture's hidden overflow cuts the ground image to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { width: 250, padding: 0 },
  grow: { flexGrow: 1 },
  picture: {
    alignItems: 'flex-start',
    padding: 16,
    borderTopLeftRadius: 6.2,
    borderTopRightRadius: 6.2,
    overflow: 'hidden',
  },
  ground: { position: 'absolute', inset: 0, width: 'auto', height: 'auto' },
  logo: { position: 'absolute', left: 16, bottom: 16, borderRadius: 6 },
  texts: { flexGrow: 1, gap: 8, padding: 16 },
  header: { minHeight: 18, marginRight: 32 },
  heart: { position: 'absolute', right: 4, padding: 12 },
});

/*
 * Draws the card of one application: picture, category, name, price and a button to buy or request
 * it. ProductDetailsCard holds no state and leaves a slot beside the category; LicenceDetailsCard
 * fills that slot with a heart and passes everything else through. The price goes through
 * formatOfferingPrice, so a card and a screen header word a missing price alike.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { useFavoriteIcon } from '@/packages/business/shared/useFavoriteIcon';
import { getThemeImages } from '@/packages/business/images';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { useCardStyles } from '../../shared/cardStyles';
import { formatOfferingPrice, type MarketplaceLicenceDetails } from '../offerings';

/**
 * Takes the fields of the mapped details, so a mapping result can be spread into the card. The id
 * is left out because nothing in the card is looked up by it.
 */
interface DetailsCardProps extends Omit<MarketplaceLicenceDetails, 'id'> {
  /**
   * Left out, the amount comes first: "12.00CZK" and not "CZK12.00".
   */
  isCurrencyFirst?: boolean;
  /**
   * Shown unless it is explicitly false, as the default is true.
   */
  withPurchaseButton?: boolean;
  /** One who may not buy asks for the licence instead. */
  isUser?: boolean;
  /**
   * The same handler serves both wordings of the button, so the caller has to know whether a press
   * means buying or requesting.
   */
  onPrimaryButtonPress?: () => void;
}

/**
 * Only the first category is shown, and an empty list leaves that text without content. Without an
 * image no picture is drawn and the texts move to the top of the card. A missing price still gives
 * a line of text, only without a unit of measure. besideCategory is added to the type here alone,
 * so users of LicenceDetailsCard cannot pass one.
 */
export function ProductDetailsCard({
  name,
  category,
  image,
  price,
  isCurrencyFirst,
  withPurchaseButton = true,
  isUser,
  onPrimaryButtonPress,
  besideCategory,
}: DetailsCardProps & { besideCategory?: ReactNode }) {
  const { card, spread } = useCardStyles();
  return (
    <View style={card}>
      {image && <Image source={image} resizeMode="cover" style={styles.picture} />}
      <View style={styles.texts}>
        <View style={spread}>
          <KRGText QMA12IconButton>{category[0]?.name}</KRGText>
          {besideCategory}
        </View>
        <KRGText QMA12H3Bold>{name}</KRGText>
        <View style={styles.price}>
          <KRGText QMA12OrderedListTitle>{formatOfferingPrice(price, isCurrencyFirst)}</KRGText>
          <KRGText QMA12CardSectionTitle>{price?.unitOfMeasure}</KRGText>
        </View>
        {withPurchaseButton && (
          <KRButton
            type="primary"
            title={
              isUser
                ? 'soho_marketplace_licence_details_licence_card_request'
                : 'soho_marketplace_licence_details_licence_card_purchase'
            }
            onPress={onPrimaryButtonPress}
            style={styles.button}
            testKey="product_details_card_purchase_button"
          />
        )}
      </View>
    </View>
  );
}

/** The same card with a heart, which it keeps to itself. */
export function LicenceDetailsCard(props: DetailsCardProps) {
  // The hook gives the flag, its setter and the icon that goes with it; the images come from the
  // current theme's name.
  const { isCardFav, setIsCardFav, favoriteIcon } = useFavoriteIcon(
    getThemeImages(useTheme().name),
  );
  // The icon measures 22, a small target for a finger, so slop widens the area that reacts by 11.
  // The checkbox role with its label and checked state tells a screen reader what the icon alone
  // would not.
  const heart = (
    <Touchable
      role="checkbox"
      aria-checked={isCardFav}
      aria-label={Translator.translate('soho_marketplace_licence_details_favourite')}
      slop={11}
      onPress={() => setIsCardFav(!isCardFav)}
    >
      <Icon name={favoriteIcon} size={22} />
    </Touchable>
  );
  // The heart comes after the spread, so it prevails over anything of that name in the props.
  return <ProductDetailsCard {...props} besideCategory={heart} />;
}

/**
 * The picture rounds only its top corners, because the texts follow directly below it.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 296, borderTopLeftRadius: 6.2, borderTopRightRadius: 6.2 },
  texts: { gap: 4, padding: 16 },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  button: { marginTop: 12, marginBottom: 0 },
});

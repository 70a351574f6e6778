/*
 * Draws one card of the shop row, either a device that opens its web page on press or a loading
 * shape when no item is given. The frame with its background, shadow and minimum height is the
 * same in both cases, so the row hardly changes when the devices arrive. The card's width is
 * exported and not set here, because CardRow applies it and also needs it for snapping.
 */
import { Image, StyleSheet, View } from 'react-native';

import { amountFormatter } from '@/core/format/money';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { setLoadingConfigObject as shape } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { CARD_RADIUS, cardShadow } from '@/packages/homepage/layout';
import type { EshopItem } from './eshopCards';

export const ESHOP_CARD_WIDTH = 152;
const PICTURE_HEIGHT = 128;

/**
 * The first block is 128 + 16 = 144 high, the room that the mark of 16 and the picture of 128 take
 * in a loaded card.
 */
const loadingRows = [
  { main: shape('line', 1, '100%', { height: PICTURE_HEIGHT + 16, borderRadius: 4 }) },
  { main: shape('line', 2, '80%', { height: 16, marginTop: 16, borderRadius: 4 }) },
];

function EshopCardContent({ name, image, url, discountedPrice, price, unit, viewer }: EshopItem) {
  const { icVector } = useThemeImages();
  const borderColor = useTheme().colors.borderColorFour;
  // The amount is already formatted text, so localize is off to keep it from being looked up as a
  // catalogue key.
  const money = (amount: number) => ({
    i18nKey: amountFormatter({ amount, units: unit }),
    localize: false,
    regular: true,
  });
  // Prices are compared with undefined because 0 is a valid price and must show. The viewer text
  // is turned into a boolean first, since an empty string would otherwise land directly in the
  // View, where React Native does not accept text.
  return (
    <Touchable
      role="link"
      onPress={() => navigationAdapter.navigate('WebViewScreen', { url, showTrayOnClose: false })}
      style={styles.content}
      testID="E_shop_Card-link"
    >
      <Icon name={icVector} size={16} style={styles.mark} testID="E_shop_card_favorite_icon" />
      <Image
        source={{ uri: image }}
        resizeMode="contain"
        style={styles.picture}
        testID="E_shop_card_image"
      />
      {!!viewer && (
        <View style={[styles.pill, { borderColor }]} testID="E_shop_card_Viewers">
          <KRGText i18nKey={viewer} localize={false} medium />
        </View>
      )}
      <KRGText
        i18nKey={name}
        localize={false}
        regular
        style={styles.name}
        testKey="E_shop_card_name"
      />
      <View style={styles.prices}>
        {discountedPrice !== undefined && (
          <KRGText {...money(discountedPrice)} bold testID="E_shop_discountedPrice" />
        )}
        {price !== undefined && (
          <KRGText {...money(price)} style={styles.crossedOut} testID="E_shop_recurringPrice" />
        )}
      </View>
    </Touchable>
  );
}

/** A device of the shop; without one, the shape of it. */
export function EshopCard({ item }: { item?: EshopItem }) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <View style={[styles.card, { backgroundColor }]} testID="Eshop_Card">
      {item ? (
        <EshopCardContent {...item} />
      ) : (
        <View style={styles.content}>
          <Shimmer config={loadingRows} />
        </View>
      )}
    </View>
  );
}

/**
 * The name grows to fill spare height, which pushes the prices to the bottom of a card that is
 * taller than its content.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 248, borderRadius: CARD_RADIUS, ...cardShadow },
  content: { flexGrow: 1, padding: 12 },
  mark: { alignSelf: 'flex-end' },
  picture: { height: PICTURE_HEIGHT, marginBottom: Metrics.baseMargin },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    marginBottom: Metrics.smallMargin,
    borderWidth: 1,
    borderRadius: 12,
  },
  prices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  crossedOut: { textDecorationLine: 'line-through' },
  name: { flexGrow: 1, lineHeight: 22, marginBottom: Metrics.smallMargin },
});

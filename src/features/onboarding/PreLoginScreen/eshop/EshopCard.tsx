import { Image, StyleSheet, View } from 'react-native';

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

const loadingRows = [
  { main: shape('line', 1, '100%', { height: PICTURE_HEIGHT + 16, borderRadius: 4 }) },
  { main: shape('line', 2, '80%', { height: 16, marginTop: 16, borderRadius: 4 }) },
];

/** A device of the shop; without one, the shape of it. */
export function EshopCard({ item }: { item?: EshopItem }) {
  const { icVector } = useThemeImages();
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <View style={[styles.card, { backgroundColor }]} testID="Eshop_Card">
      {item ? (
        <Touchable
          role="link"
          onPress={() =>
            navigationAdapter.navigate('WebViewScreen', { url: item.url, showTrayOnClose: false })
          }
          style={styles.content}
          testID="E_shop_Card-link"
        >
          <Icon name={icVector} size={16} style={styles.mark} testID="E_shop_card_favorite_icon" />
          <Image
            source={{ uri: item.image }}
            resizeMode="contain"
            style={styles.picture}
            testID="E_shop_card_image"
          />
          <KRGText
            i18nKey={item.name}
            localize={false}
            regular
            style={styles.name}
            testKey="E_shop_card_name"
          />
          {!!item.price && (
            <KRGText
              i18nKey={item.price}
              localize={false}
              regular
              bold
              testID="E_shop_discountedPrice"
            />
          )}
        </Touchable>
      ) : (
        <View style={styles.content}>
          <Shimmer config={loadingRows} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, minHeight: 248, borderRadius: CARD_RADIUS, ...cardShadow },
  content: { flexGrow: 1, padding: 12 },
  mark: { alignSelf: 'flex-end' },
  picture: { height: PICTURE_HEIGHT, marginBottom: Metrics.baseMargin },
  name: { flexGrow: 1, lineHeight: 22, marginBottom: Metrics.smallMargin },
});

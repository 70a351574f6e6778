/*
 * Draws a product card: a header with a rename button, a row of details, an optional reset message
 * and up to two action buttons. While loading, a placeholder card takes the place of all of it.
 * The card's data comes from props; the one piece of state is whether the rename dialog is open,
 * and it lives in the header.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { findPicture } from '@/packages/foundation/images/pictureSet';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { isAction, type Action } from '../action';
import { HomepageAssets } from '../assets';
import { CARD_RADIUS, cardShadow } from '../layout';
import { ProductDetail, type ProductDetailProps } from '../ProductDetail/ProductDetail';
import { ProductSelectorShimmer } from './ProductSelectorShimmer';
import { RenameProductDialog } from './RenameProductDialog';

export interface ProductCardData {
  header: {
    /** Catalogue keys. */
    title: string;
    /**
     * When missing or empty, the whole connection line is left out.
     */
    connectedVia?: string;
    /** Shown as it stands. */
    name: string;
    /** A key of `HomepageAssets`. */
    image?: string;
  };
  products: ProductDetailProps[];
  /** Shown as it stands. */
  resetMessage?: string;
  action1?: Action;
  action2?: Action;
}

/**
 * A minimum, not a fixed height: longer content makes the card grow.
 */
export const CARD_HEIGHT = 250;

function Header({ title, name, image, connectedVia }: ProductCardData['header']) {
  // The dialog receives the setter, so it can close itself. This state is lost when the card goes
  // back to loading, because the header is then unmounted.
  const [isRenaming, setRenaming] = useState(false);
  return (
    <View style={styles.header}>
      <Icon name={findPicture(HomepageAssets, image)} size={60} resizeMode="contain" />
      <View style={styles.share}>
        <KRText i18nKey={title} numberOfLines={1} style={styles.title} />
        <KRText numberOfLines={1} style={styles.name}>
          {name}
        </KRText>
        {!!connectedVia && (
          <KRText numberOfLines={1} style={styles.small}>
            <KRText i18nKey="product_selector_product_card_title" />{' '}
            <KRText i18nKey={connectedVia} style={Fonts.type.bold} />
          </KRText>
        )}
      </View>
      <Touchable
        role="button"
        aria-label={Translator.translate('rename_product_model_quick_action_menu_title')}
        slop={12}
        onPress={() => setRenaming(true)}
        style={styles.edit}
      >
        <Icon name={HomepageAssets.edit} size={20} />
      </Touchable>
      <RenameProductDialog
        productName={Translator.translate(title)}
        isVisible={isRenaming}
        setIsVisible={setRenaming}
      />
    </View>
  );
}

export function ProductCard({
  isLoading,
  header,
  products,
  resetMessage,
  action1,
  action2,
}: ProductCardData & { isLoading?: boolean }) {
  const { cardBackgroundColor, textColorNine } = useTheme().colors;
  // Read before the loading branch returns, since hooks must run in the same order on each render.
  const { width } = useWindowDimensions();
  const card = [styles.card, { backgroundColor: cardBackgroundColor }];

  if (isLoading) {
    // Three quarters of the window replaces the fixed width of 280: a window 400 wide gives a
    // placeholder of 300.
    return (
      <View style={[card, { width: 0.75 * width }]} testID="productSelectorShimmerContainer">
        <ProductSelectorShimmer />
      </View>
    );
  }
  // Drops missing actions first and then those with an empty title, so positions count only the
  // buttons that are shown. A lone `action2` therefore lands at position 0 and looks secondary;
  // next to `action1` it is primary.
  const actions = [action1, action2].filter(isAction).filter(({ title }) => title);
  // Details are keyed by position, so a new product in the same place reuses the mounted bar. A
  // bar that has already run then jumps to its new value instead of growing again.
  return (
    <View style={card} testID="productCard">
      <Header {...header} />
      <View style={styles.details}>
        {products.map((product, position) => (
          <ProductDetail key={position} {...product} />
        ))}
      </View>
      {!!resetMessage && (
        <KRText style={[styles.small, { color: textColorNine }]}>{resetMessage}</KRText>
      )}
      <View style={styles.actions}>
        {actions.map(({ title, onPress }, position) => (
          <KRButton
            key={position}
            type={position === 0 ? 'secondary' : 'primary'}
            title={title}
            onPress={() => onPress()}
            slop={5}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * The padding leaves 280 - 2 × 12 = 256 for content. Two buttons with the gap of 25 are 115.5 wide
 * each, while a single one fills the row. `space-between` spreads the sections when they are
 * shorter than the minimum height.
 */
const styles = StyleSheet.create({
  card: {
    width: 280,
    minHeight: CARD_HEIGHT,
    padding: 12,
    gap: 4,
    justifyContent: 'space-between',
    borderRadius: CARD_RADIUS,
    ...cardShadow,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  share: { flex: 1 },
  title: { fontSize: 16, lineHeight: 20 },
  name: { fontSize: 22, lineHeight: 28 },
  small: { fontSize: 12, lineHeight: 16 },
  edit: { alignSelf: 'flex-start' },
  details: { flexDirection: 'row' },
  actions: { flexDirection: 'row', gap: 25 },
  button: { flex: 1, height: 35, paddingHorizontal: 4 },
  buttonText: { fontSize: 15 },
});

/*
 * Draws a section title and, beneath it, either an error card or a horizontal list of product
 * cards. Loading outranks an error, so a retry that sets isLoading swaps the error card for the
 * list even if hasError is still true. While loading, the list stands still and passes isLoading
 * to its cards.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { ErrorCard } from '../ErrorCard/ErrorCard';
import { SIDE } from '../layout';
import { SectionTitle } from '../SectionTitle/SectionTitle';
import { CARD_HEIGHT, ProductCard, type ProductCardData } from './ProductCard';

interface ProductSelectorProps {
  /** While loading, each entry is drawn as a placeholder. */
  data: ProductCardData[];
  /**
   * Placeholders come from the entries of data, so an empty array shows none.
   */
  isLoading?: boolean;
  hasError?: boolean;
  onTryAgain?: () => void;
}

/** The user's products as a titled row of cards. */
export const ProductSelector = ({
  data,
  isLoading,
  hasError,
  onTryAgain,
}: ProductSelectorProps) => (
  <View>
    <SectionTitle
      i18nKey="product_selector_section_title"
      style={styles.title}
      testID="productSelectorSectionTitle"
    />
    {hasError && !isLoading ? (
      <ErrorCard
        message="dashboard_product_selector_error_message"
        onPress={onTryAgain}
        withCardShadow
        errorCardContainerStyle={styles.error}
        testID="productSelectorErrorCard"
      />
    ) : (
      <FlatList
        horizontal
        data={data}
        renderItem={({ item }) => <ProductCard {...item} isLoading={isLoading} />}
        scrollEnabled={!isLoading}
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      />
    )}
  </View>
);

/**
 * Space kept inside the list so that its edge does not cut the cards' shadows. The title gives up
 * the same amount: 16 - 6 = 10 of margin plus 6 of padding still make 16.
 */
const SHADOW = 6;

const styles = StyleSheet.create({
  title: { marginBottom: 16 - SHADOW },
  error: { height: CARD_HEIGHT, marginVertical: SHADOW },
  row: { gap: 10, paddingHorizontal: SIDE, paddingVertical: SHADOW },
});

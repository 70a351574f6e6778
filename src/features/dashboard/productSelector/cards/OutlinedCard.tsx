/*
 * Makes the cards of products that are known only in outline. The builder puts name, number and
 * image on the card at once and gives it a `renderCard`; the component behind that loads the
 * product and shows the full card in place of the outline.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';

import { ProductCard } from '@/kestrel/libs/homepage/productSelector/ProductCard';
import {
  ProductDetailType,
  type CardPlace,
  type ProductSelectorItem,
} from '@/kestrel/libs/homepage/productSelector/productSelectorItem';
import type { ProductOutline } from '../../primaryTiles/sources/productOutline';
import { useProductInView } from '../../primaryTiles/sources/useProductInView';
import { numberCard, toTileConfig } from './cardPieces';
import { getProductCard } from './getProductCard';
import { getHeaderImage } from './getProductSelectorConfig';

/** What a card says in place of what could not be loaded. */
export const failure = (message: string, retry: () => void) => ({
  products: [{ type: ProductDetailType.MESSAGE, detail: message }],
  action1: { title: 'error_card_try_again_button_text', onPress: retry },
});

interface OutlinedCardProps extends CardPlace {
  entry: ProductSelectorItem;
  product: ProductOutline['product'];
}

function OutlinedCard({ entry, product, index, ...place }: OutlinedCardProps) {
  const { productExtended, isLoading, isError, retry } = useProductInView(product, index);
  // Undefined until the product is there, and also for a product without a card; the outline is
  // shown in both cases.
  const whole = productExtended && getProductCard(productExtended);
  // The order of the spreads counts: a failure replaces the rows and the button, but the header of
  // the card stays.
  return (
    <ProductCard
      {...(whole?.item ?? entry)}
      {...(isError && failure('error_message_short', retry))}
      {...place}
      isLoading={isLoading}
    />
  );
}

/** Has name and number at once, and asks for the rest when it comes into view. */
const getOutlineCard = (outline: ProductOutline) =>
  toTileConfig(outline, {
    ...numberCard(outline.serviceNumber, outline.productName, getHeaderImage(outline.status)),
    products: [],
    renderCard: (entry, place) => (
      <OutlinedCard entry={entry} product={outline.product} {...place} />
    ),
  });

/**
 * Cached by the identity of the list, so cards and their `renderCard` functions stay the same
 * while the same array comes in.
 */
export const getOutlineCards = weakMapMemoize((outlines: ProductOutline[]) =>
  outlines.map(getOutlineCard),
);

/*
 * Makes the tiles of products in two ways: a product with a known status goes through the input
 * config to the tile for that status, while one known only in outline gets a plain tile with its
 * name and number. The hook puts the first kind before the second and leaves the sorting to its
 * caller.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';

import { useTheme, type AppTheme } from '@/core/theme';
import type { SubscriberProduct } from '@/graphql/model/productStatus/extendedProduct';
import { CardTypeConfig } from './business/cardTypeConfig';
import { getPrimaryTileConfig } from './getPrimaryTileConfig';
import { productTile } from './items/productTile';
import { createPrimaryTileInputConfig } from './model/tileInput';
import type { ProductOutline } from './sources/productOutline';
import { useProductsExtended, type ProductWithStatus } from './sources/useProductsExtended';
import { getTileSubject, type TileConfig } from './tileConfig';

export const getProductTile = (product: ProductWithStatus, theme: AppTheme) =>
  getPrimaryTileConfig(
    createPrimaryTileInputConfig(product),
    theme,
    product.usages?.roamingCountryCode,
  );

/**
 * An outline without a group, or with one that `CardTypeConfig` lacks, still gets its tile, only
 * without icon and title.
 */
function getOutlineTile(outline: ProductOutline): TileConfig {
  const type = outline.productGroup && CardTypeConfig[outline.productGroup];
  return {
    ...getTileSubject(outline),
    outlinedProduct: outline.product,
    item: productTile(outline.serviceNumber, {
      icon: type?.icon,
      titleText: type?.subscriptionTypeText,
      bodyItems: [{ i18nKey: outline.productName }],
    }),
  };
}

/**
 * Cached by the identity of the list, so the tiles stay the same objects while the same array
 * comes in.
 */
const getOutlineTiles = weakMapMemoize((outlines: ProductOutline[]) =>
  outlines.map(getOutlineTile),
);

/** The tiles of the given products, or of all prepaid and postpaid ones. */
export function useProductsExtendedConfig(products?: readonly SubscriberProduct[]) {
  const theme = useTheme();
  const { productsExtended, outlines, ...state } = useProductsExtended(products);
  return {
    ...state,
    productsExtendedConfig: [
      ...productsExtended.flatMap((product) => getProductTile(product, theme) ?? []),
      ...getOutlineTiles(outlines),
    ],
  };
}

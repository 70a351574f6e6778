/*
 * Reads product details out of the store, where each answer lies in a box under its own key. The
 * shelf selectors are bound to the details slice and passed on under names of their own; on top of
 * them, a memoized selector turns all boxes into one index by subscriber number.
 */
import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '@/core/store/store';
import { getSubscriberNumber, type WithRelatedParties } from './relatedParties';
import { createShelfSelectors } from './shelfSelectors';

export const selectProductsAndServicesState = ({ productsAndServices }: RootState) =>
  productsAndServices;

const details = createShelfSelectors((state) => selectProductsAndServicesState(state).details);

export const allProductsDetailsLoadedSelector = details.allBoxesLoaded;
export const getProductsDetailsDataSelector = details.getBoxData;
export const isProductsDetailsLoadingSelector = details.isBoxLoading;
export const isProductsDetailsLoadedSelector = details.isBoxLoaded;
export const getProductsDetailsErrorSelector = details.getBoxError;
export const getAllProductsDetailsSelector = details.getAllBoxData;

export interface NamedProduct extends WithRelatedParties {
  name?: string | null;
}

/**
 * A box holds either one product or a list with possible gaps.
 */
type BoxContent = NamedProduct | (NamedProduct | null)[] | null | undefined;

/** The product of each number. */
export const getProductsBySubscriberSelector = createSelector(
  [getAllProductsDetailsSelector],
  (boxes) => {
    const products: Partial<Record<string, NamedProduct>> = {};
    // `flatMap` spreads lists and keeps single products as they are, so both go through the same
    // loop.
    for (const product of Object.values(boxes).flatMap(({ data }) => data as BoxContent)) {
      const number = getSubscriberNumber(product?.relatedParty);
      // A later box overwrites an earlier one with the same number.
      if (product && number) products[number] = product;
    }
    return products;
  },
);

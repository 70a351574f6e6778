/*
 * Runs the product detail selectors against a real store with the details reducer. Actions fill
 * boxes under keys, and the selectors then read the state afresh through `read`. One test covers
 * the index of products by number, the other the flags of a box as it goes from untouched to
 * loading to failed.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';

import { detailsReducer, detailsSliceAction } from '@/core/store/slices/productDetails';
import type { RootState } from '@/core/store/store';
import {
  allProductsDetailsLoadedSelector,
  getProductsBySubscriberSelector,
  getProductsDetailsDataSelector,
} from './productDetails';
import { createShelfSelectors } from './shelfSelectors';

/**
 * The reducer must sit under `productsAndServices.details`, where the selectors look. The rest of
 * the state is absent, so the cast to `RootState` holds for these selectors alone.
 */
const createStore = () =>
  configureStore({
    reducer: { productsAndServices: combineReducers({ details: detailsReducer }) },
  });

const product = (name: string, number?: string) => ({
  name,
  relatedParty: [{ role: 'subscriber', id: number }],
});

it('finds products by their numbers, whether they came alone or in a list', () => {
  const store = createStore();
  const read = () => store.getState() as RootState;
  expect(getProductsBySubscriberSelector(read())).toEqual({});

  // Neither the null nor the product without a number may get into the index.
  const list = [product('Start', '601'), null, product('Plus', '602'), product('nobody')];
  store.dispatch(detailsSliceAction.fetchDataSuccess({ key: 'a', data: list }));
  // Box `b` is filled after `a` and has the same number, so `New` replaces `Start`.
  store.dispatch(detailsSliceAction.fetchDataSuccess({ key: 'b', data: product('New', '601') }));
  // A box that is still waiting for its answer must not disturb the index.
  store.dispatch(detailsSliceAction.fetchDataStart({ key: 'c' }));

  const found = getProductsBySubscriberSelector(read());
  expect(found).toEqual({ 601: product('New', '601'), 602: product('Plus', '602') });
  // The same object comes back while the state is unchanged, so components that compare by
  // reference don't render again.
  expect(getProductsBySubscriberSelector(read())).toBe(found);
  expect(getProductsDetailsDataSelector('a')(read())).toBe(list);
});

it('tells what is loading, loaded or still to load', () => {
  const store = createStore();
  const read = () => store.getState() as RootState;
  const { getBoxState } = createShelfSelectors((state) => state.productsAndServices.details);
  const state = (key: string) => getBoxState(key)(read());

  // A key that was never requested reads as a box still to load.
  expect(state('a')).toMatchObject({ loading: false, loaded: false, shouldBeLoaded: true });
  store.dispatch(detailsSliceAction.fetchDataStart({ key: 'a' }));
  expect(state('a')).toMatchObject({ loading: true, shouldBeLoaded: false });
  expect(allProductsDetailsLoadedSelector(read())).toBe(false);
  store.dispatch(detailsSliceAction.fetchDataFailed({ key: 'a', error: 'offline' }));
  expect(state('a')).toEqual({
    loading: false,
    loaded: false,
    error: 'offline',
    shouldBeLoaded: true,
  });
  // A failure counts as finished for the whole shelf, though the box itself is not loaded and
  // should be fetched again.
  expect(allProductsDetailsLoadedSelector(read())).toBe(true);
});

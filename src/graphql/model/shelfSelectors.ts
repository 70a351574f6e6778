/*
 * Answers questions about the loading and content of boxes kept in a shelf of the store. The plain
 * functions take the shelf itself; createShelfSelectors wraps them so that they take the whole
 * state, with pickShelf finding the shelf in it.
 */
import type { RootState } from '@/core/store/store';

export type ShelfState = RootState['productsAndServices']['details'];

/**
 * Judged by the queue alone, so an empty queue counts as loaded whatever the boxes say.
 */
export const allBoxesLoaded = ({ fetchingQueue }: ShelfState) => fetchingQueue.length === 0;
export const getIsLoading = (shelf: ShelfState) => !allBoxesLoaded(shelf);
export const getAllBoxData = ({ boxes }: ShelfState) => boxes;
export const getBoxData = ({ boxes }: ShelfState, key: string) => boxes[key]?.data;
/**
 * A key without a box reads as not loading, so callers need not check that it exists.
 */
export const isBoxLoading = ({ boxes }: ShelfState, key: string) => boxes[key]?.isLoading ?? false;
export const isBoxLoaded = ({ boxes }: ShelfState, key: string) => boxes[key]?.isLoaded ?? false;
export const getBoxError = ({ boxes }: ShelfState, key: string) => boxes[key]?.error;

/** The same questions, asked of the whole state. */
export function createShelfSelectors(pickShelf: (state: RootState) => ShelfState) {
  // Takes the key first and the state later, so that getBoxData(key) is itself a selector.
  const ofBox =
    <Answer>(select: (shelf: ShelfState, key: string) => Answer) =>
    (key: string) =>
    (state: RootState) =>
      select(pickShelf(state), key);

  return {
    allBoxesLoaded: (state: RootState) => allBoxesLoaded(pickShelf(state)),
    getAllBoxData: (state: RootState) => getAllBoxData(pickShelf(state)),
    getBoxData: ofBox(getBoxData),
    isBoxLoading: ofBox(isBoxLoading),
    isBoxLoaded: ofBox(isBoxLoaded),
    getBoxError: ofBox(getBoxError),
    getBoxState: ofBox((shelf, key) => {
      const loading = isBoxLoading(shelf, key);
      const loaded = isBoxLoaded(shelf, key);
      const error = getBoxError(shelf, key);
      // An error does not matter here: a box that failed and is neither loading nor loaded should
      // be loaded, as should one that does not exist yet.
      return { loading, loaded, error, shouldBeLoaded: !loading && !loaded };
    }),
  };
}

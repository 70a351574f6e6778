import { useKept } from './useKept';

const hasSameItems = <Item>(a: readonly Item[], b: readonly Item[]) =>
  a.length === b.length && a.every((item, index) => item === b[index]);

/** The same list for as long as its elements are the same, so that effects may depend on it. */
export const useArrayMemo = <Item>(list: Item[]) => useKept(list, hasSameItems);

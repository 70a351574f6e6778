import { useMemo, useState } from 'react';

import { PRODUCT_STATUS } from '../constants';

export interface Category {
  id: string;
  /** Catalogue key or text. */
  name: string;
}

interface FilterableProduct {
  id?: string | number | null;
  category?: readonly Category[] | null;
  licences?: readonly { status?: string }[] | null;
}

interface Search<Product> {
  searchWord: string;
  searchedData: readonly Product[];
}

type UnusedCheck<Product> = (products: readonly Product[]) => boolean;

const other = {
  id: 'core_soho_addon_categories_other_id',
  name: 'soho_addons_shop_addons_other_filter',
};
const unused = {
  id: 'core_soho_unused_categories_id',
  name: 'soho_licences_filter_unused_licences',
};

const hasNoCategory = ({ category }: FilterableProduct) => !category?.length;

export const checkUnusedLicences = (products: readonly FilterableProduct[] = []) =>
  products.some(({ licences }) =>
    licences?.some(({ status }) => status?.toLowerCase() !== PRODUCT_STATUS.ACTIVE),
  );

/** The chips for a list: each category once, between those for unused licences and for the rest. */
export function getCategories<Product extends FilterableProduct>(
  products: readonly Product[],
  withoutCategory: number,
  includeUnused: boolean,
  checkUnused: UnusedCheck<Product> = checkUnusedLicences,
): Category[] {
  const chips = new Map<string, Category>();
  const add = (chip: Category) => chips.has(chip.id) || chips.set(chip.id, chip);
  if (includeUnused && checkUnused(products)) add(unused);
  products.forEach(({ category }) => category?.forEach(add));
  if (withoutCategory > 0) add(other);
  return [...chips.values()];
}

/** The products that belong to any of the selected categories; all of them without a selection. */
export function filterProducts<Product extends FilterableProduct>(
  selection: readonly string[] | undefined,
  products: Product[],
  checkUnused: UnusedCheck<Product> = checkUnusedLicences,
) {
  if (!selection?.length) return products;
  return products.filter(
    (product) =>
      product.category?.some(({ id }) => selection.includes(id)) ||
      (selection.includes(other.id) && hasNoCategory(product)) ||
      (selection.includes(unused.id) && checkUnused([product])),
  );
}

/** Toggles a chip; the see-all chip, which has no id, empties the selection. */
export function handelSetSelectedCategories(
  id: string | undefined,
  selection: readonly string[],
  setSelection: (selection: string[]) => void,
) {
  if (id === undefined) setSelection([]);
  else if (selection.includes(id)) setSelection(selection.filter((each) => each !== id));
  else setSelection([...selection, id]);
}

const none: never[] = [];

/** The chips of a list, the selection among them, and the products that it leaves. */
export function useProductsCategoriesFilter<Product extends FilterableProduct>(
  all: Product[] = none,
  checkUnused?: UnusedCheck<Product>,
  includeUnused = false,
) {
  const [chosen, setSelectedCategories] = useState<string[]>([]);
  const shown = useMemo(() => {
    const categories = getCategories(
      all,
      all.filter(hasNoCategory).length,
      includeUnused,
      checkUnused,
    );
    // A chip that new data took away could not be switched off any more.
    const selectedCategories = chosen.filter((id) => categories.some((chip) => chip.id === id));
    return {
      categories,
      selectedCategories,
      products: filterProducts(selectedCategories, all, checkUnused),
    };
  }, [all, chosen, includeUnused, checkUnused]);

  return {
    ...shown,
    setSelectedCategories,
    onSelectedCategoriesChange: (id?: string) =>
      handelSetSelectedCategories(id, shown.selectedCategories, setSelectedCategories),
  };
}

/** The products that the search bar found too, in their own order. */
export function useMatchedFilterSearchedProducts<Product extends FilterableProduct>(
  products: Product[],
  { searchWord, searchedData }: Search<FilterableProduct>,
) {
  const matchedProducts = useMemo(() => {
    if (!searchWord) return products;
    const found = new Set(searchedData.map(({ id }) => id));
    return products.filter(({ id }) => found.has(id));
  }, [products, searchWord, searchedData]);
  return { matchedProducts };
}

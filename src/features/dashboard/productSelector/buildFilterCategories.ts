import {
  DefaultFilterCategoryConfig,
  isInCategory,
} from '@/kestrel/libs/homepage/productSelector/filters';

interface Counted {
  productGroup?: string;
  productType?: string;
}

/** All categories, each with the number of these products that it takes. */
export const buildFilterCategories = (products: readonly Counted[]) =>
  DefaultFilterCategoryConfig.map((category) => ({
    ...category,
    count: products.filter(({ productGroup, productType }) =>
      isInCategory(category, productGroup, productType),
    ).length,
  }));

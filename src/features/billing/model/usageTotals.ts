import type { TMF635Usage } from '@/graphql/generated/schema';
import { getProductPrice, getProductRefByID } from '@/graphql/model/product';
import type { Product } from '@/graphql/products/products';
import { sum } from './records';

export const getRatedAmounts = ({ ratedProductUsage }: TMF635Usage) =>
  (ratedProductUsage ?? []).map(
    ({ taxIncludedRatingAmount }) => taxIncludedRatingAmount?.value ?? 0,
  );

/** What the running period has cost so far. */
export const getTotalAmount = (usages?: readonly TMF635Usage[] | null) =>
  sum((usages ?? []).flatMap(getRatedAmounts));

/** The tariff of each product with its monthly price. */
export const getItems = (products?: readonly Product[] | null) =>
  (products ?? []).map((product) => {
    const tariff = getProductRefByID(product);
    return { name: tariff?.productOffering?.name, price: getProductPrice(tariff) };
  });

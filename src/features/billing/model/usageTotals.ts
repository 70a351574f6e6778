import { sumMoney } from '@/core/format/crowns';
import { getProductPrice, getProductRefByID } from '@/graphql/model/product';
import type { Product } from '@/graphql/products/products';
import type { Usage } from './records';

export const getRatedAmounts = ({ ratedProductUsage }: Usage) =>
  (ratedProductUsage ?? []).map(
    ({ taxIncludedRatingAmount }) => taxIncludedRatingAmount?.value ?? 0,
  );

/** What the running period has cost so far. */
export const getTotalAmount = (usages?: readonly Usage[] | null) =>
  sumMoney((usages ?? []).flatMap(getRatedAmounts));

/** The tariff of each product with its monthly price. */
export const getItems = (products?: readonly Product[] | null) =>
  (products ?? []).map((product) => {
    const tariff = getProductRefByID(product);
    return { name: tariff?.productOffering?.name, price: getProductPrice(tariff) };
  });

type Item = ReturnType<typeof getItems>[number];

const MOST_ROWS = 10;

/** A company's lines would push the bills far down the screen, so those with one tariff share a row. */
export function condenseItems(items: Item[]): Item[] {
  if (items.length <= MOST_ROWS) return items;
  const names = new Set(items.flatMap(({ name }) => name ?? []));
  return [...names].map((name) => {
    const prices = items.filter((item) => item.name === name).map(({ price = 0 }) => price);
    return { name: `${prices.length}× ${name}`, price: sumMoney(prices) };
  });
}

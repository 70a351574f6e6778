/*
 * Reads tariff facts from the characteristics of products and merges products of the same tariff
 * into groups. Each group has the product that opened it as its main one, and later products that
 * may share a card become its siblings.
 */
import {
  CharacteristicsNames,
  readCharacteristic,
  type WithCharacteristics,
} from './characteristics';
import { getSubscriptionName } from './product';
import { SubscriptionType } from './productTypes';

export const getTmf637ProductNameFromCharacteristic = (product?: WithCharacteristics | null) =>
  readCharacteristic(product, CharacteristicsNames.TariffProductOfferingName) ?? '';

export const getTmf637ProductSubscriptionTypeFromCharacteristic = getSubscriptionName;

/**
 * Given a string, `replace` removes the first occurrence only, and only together with the space
 * after it.
 */
export const removeKorimoFromText = (text: string) => text.replace('Korimo ', '');

export const hasGsmServices = (products: readonly WithCharacteristics[]) =>
  products.some((product) => getSubscriptionName(product) === SubscriptionType.GsmSubscription);

export const hasContractBasedService = (products: readonly WithCharacteristics[]) =>
  products.some(
    (product) => readCharacteristic(product, 'billingProfilePaymentType') !== 'Prepaid',
  );

/** Products that share a card, because they are the same tariff for several users. */
export interface MergedProducts<Product> {
  /** The offering of the tariff. */
  key?: string;
  mainProduct: Product;
  siblings: Product[];
}

/**
 * Lines without an offering id all come under the key undefined, so without this check unrelated
 * ones would land on one card.
 */
function canShareCard(product: WithCharacteristics, tariffId?: string) {
  switch (getSubscriptionName(product)) {
    case SubscriptionType.GsmSubscription:
      return Boolean(tariffId);
    case SubscriptionType.SecSubscription:
      return Boolean(getTmf637ProductNameFromCharacteristic(product));
    default:
      return false;
  }
}

export function mergeTmf637Products<Product extends WithCharacteristics>(
  products: readonly Product[],
) {
  const merged: MergedProducts<Product>[] = [];
  const firstOfTariff = new Map<string | undefined, MergedProducts<Product>>();
  for (const product of products) {
    const key = readCharacteristic(product, CharacteristicsNames.TariffProductOfferingId);
    const first = firstOfTariff.get(key);
    if (first && canShareCard(product, key)) {
      first.siblings.push(product);
    } else {
      const group = { key, mainProduct: product, siblings: [] };
      merged.push(group);
      // The first group of a tariff stays the one that collects siblings. Under one key, a mobile
      // line, a television and another line give the line with one sibling and the television
      // alone.
      if (!first) firstOfTariff.set(key, group);
    }
  }
  return merged;
}

/*
 * Turns the products of a business into sections of plan cards for an overview. Products are
 * narrowed to one billing account if wanted, merged into groups that share a card, sorted into
 * sections by the group of their main product, and mapped to cards. The cards keep the product
 * objects themselves, which is what later lets a product be traced back to its card.
 */
import type { Maybe } from '../generated/schema';
import {
  getTmf637ProductNameFromCharacteristic,
  mergeTmf637Products,
  type MergedProducts,
} from './businessProducts';
import type { WithCharacteristics } from './characteristics';
import type { TypedPrice } from './offeringPrices';
import { getCurrentTariffPrice, getProductGroup, type PricedProduct } from './product';
import { SubscriptionType } from './productTypes';
import {
  getBillingAccountIdFromTmf637RelatedParties,
  getSubscriberNumber,
  type WithRelatedParties,
} from './relatedParties';

/** The offering by which a business has the marketplace; it is no service of its own. */
export const MARKETPLACE_PRODUCT_ID = 'PRMP';

export enum PlanSectionKey {
  MOBILE = 'mobile',
  BROADBAND = 'broadband',
  KORIMO = 'korimo',
  FIXED = 'fixed',
  BASTIONIX = 'bastionix',
  OTHER = 'other',
}

export interface PlanProduct extends WithCharacteristics, WithRelatedParties, PricedProduct {
  name: Maybe<string>;
  status: Maybe<string>;
  /** Only an employee's own line comes with its parts. */
  product?: readonly ({ name: Maybe<string> } & PricedProduct<TypedPrice>)[] | null;
}

/** One tariff of a business with all who use it. */
export interface PlanCardData<Product extends PlanProduct = PlanProduct> {
  name: string;
  status: string;
  subscriptionCount: number;
  serviceId: string;
  tmf637Products: Product[];
}

export interface PlanSectionData<Product extends PlanProduct = PlanProduct> {
  sectionKey: PlanSectionKey;
  subscriptionTypes: readonly SubscriptionType[];
  plans: PlanCardData<Product>[];
}

/**
 * The order here is the order of the sections in the result. A type that is missing here shows up
 * in no section, and one listed twice would show its plans twice.
 */
const sections: [PlanSectionKey, SubscriptionType[]][] = [
  [PlanSectionKey.MOBILE, [SubscriptionType.GsmSubscription]],
  [PlanSectionKey.BROADBAND, [SubscriptionType.FbbSubscription]],
  [PlanSectionKey.KORIMO, [SubscriptionType.KrtvSubscription]],
  [PlanSectionKey.FIXED, [SubscriptionType.FixSubscription]],
  [PlanSectionKey.BASTIONIX, [SubscriptionType.SecSubscription]],
  [
    PlanSectionKey.OTHER,
    [
      SubscriptionType.FmsSubscription,
      SubscriptionType.CashRegisterSubscription,
      SubscriptionType.SasSubscription,
      SubscriptionType.FemtoSubscription,
      SubscriptionType.MosSubscription,
      SubscriptionType.SohoSubscription,
    ],
  ],
];

/**
 * The default covers undefined but not null; without products the sum is 0.
 */
export const aggregateProductPrices = (products: readonly PlanProduct[] = []) =>
  products.reduce((sum, product) => sum + getCurrentTariffPrice(product), 0);

/** The price of the tariff alone, without what else the product consists of. */
export function getTmf637ProductPrice(product: PlanProduct) {
  // The name comes from the characteristics of the whole product and must equal the name of one of
  // its parts exactly. If no part matches, `getCurrentTariffPrice` is called with undefined.
  const tariffName = getTmf637ProductNameFromCharacteristic(product);
  return getCurrentTariffPrice(product.product?.find(({ name }) => name === tariffName));
}

/**
 * Name, status and number are those of the main product, which also leads the list. It is not
 * among its siblings, hence the one added to the count: two siblings make 3 subscriptions.
 */
export const mapTmf637ProductToPlan = <Product extends PlanProduct>({
  mainProduct,
  siblings,
}: MergedProducts<Product>): PlanCardData<Product> => ({
  name: getTmf637ProductNameFromCharacteristic(mainProduct),
  status: mainProduct.status ?? '',
  subscriptionCount: siblings.length + 1,
  serviceId: getSubscriberNumber(mainProduct.relatedParty),
  tmf637Products: [mainProduct, ...siblings],
});

export const filterTmf637ProductsByBillingAccountId = <Product extends PlanProduct>(
  products: readonly Product[],
  billingAccountId: string,
) =>
  products.filter(
    ({ relatedParty }) =>
      getBillingAccountIdFromTmf637RelatedParties(relatedParty) === billingAccountId,
  );

/** All six sections, the empty ones too. */
export function prepareDataForPlansSections<Product extends PlanProduct>(
  products: readonly Product[] = [],
  billingAccountId?: string,
): PlanSectionData<Product>[] {
  // The filter has to run before the merge. Otherwise a card could be led by a product of another
  // account, and its count would include that account's users. Without an id the products of all
  // accounts are merged together.
  const merged = mergeTmf637Products(
    billingAccountId
      ? filterTmf637ProductsByBillingAccountId(products, billingAccountId)
      : products,
  );
  return sections.map(([sectionKey, subscriptionTypes]) => ({
    sectionKey,
    subscriptionTypes,
    plans: merged
      .filter(({ mainProduct }) => {
        // The main product alone decides the section, and its siblings go with it. A group whose
        // main product has no type is left out of every section.
        const type = getProductGroup(mainProduct);
        return type && subscriptionTypes.includes(type);
      })
      .map(mapTmf637ProductToPlan),
  }));
}

/** The plan that holds the product itself: one number may have several products, each in a plan of its own. */
export function findPlanCardDataFor3rdLevelBusinessOverview<Product extends PlanProduct>(
  product: Product,
  planSections: readonly PlanSectionData<Product>[],
): { planCardData?: PlanCardData<Product>; sectionKey?: PlanSectionKey } {
  // `includes` compares objects by identity, so the product must be the very object from which the
  // sections were prepared. An equal copy is not found and gives an empty object, with neither
  // card nor section.
  return (
    planSections
      .flatMap(({ plans, sectionKey }) =>
        plans.map((planCardData) => ({ planCardData, sectionKey })),
      )
      .find(({ planCardData }) => planCardData.tmf637Products.includes(product)) ?? {}
  );
}

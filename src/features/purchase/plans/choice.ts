/*
 * Turns a picked plan, or a cart that was changed elsewhere, into store actions for a tariff or a
 * TV purchase. `tariffChoice` and `tvChoice` only build the actions and leave dispatching to their
 * caller, while `followCart` dispatches through the store itself and so needs no hook. Picking a
 * plan sets the id, the card and the alteration together, so that nothing of an earlier pick
 * remains beside the new one.
 */
import {
  setPickedKRTV,
  setPickedKRTVCardPriceAlteration,
  setSelectedKRTVCard,
} from '@/core/store/slices/krtvPurchase';
import {
  setPickedTariff,
  setPickedTariffPriceAlteration,
  setSelectedTariffCard,
  type PriceAlteration,
} from '@/core/store/slices/tariffPurchase';
import { dispatch } from '@/core/store/store';
import type { Cart } from '@/graphql/cart/cart';
import { selectCartRecap, type CartRecap } from '@/graphql/cart/cartRecap';
import {
  getPriceValueFromTypeWithTax,
  getTariffPriceWithAlternation,
} from '@/graphql/model/offeringPrices';
import { selectProductOfferingItem } from '@/graphql/model/offerings';
import { PriceType } from '@/graphql/model/productTypes';
import { mapProductPurchaseListPrice } from '@/graphql/model/purchaseList';
import { invalidateCatalogue } from '@/graphql/offers/productOfferingQualification';
import type { PurchaseKind } from '../shell/usePurchaseCart';
import type { PlanSection } from './PlanAccordionItem';

export type Plan = Pick<PlanSection, 'id' | 'name' | 'price'> & { icon?: string };

const cardOf = ({ name = '', price }: Plan) => ({
  name,
  price: getTariffPriceWithAlternation(price),
});

/**
 * Only the first alteration of the recurring price counts. Nulls become undefined to fit the
 * store's type: a percentage of 20 without a duration gives 20 and a duration whose two fields are
 * undefined.
 */
function alterationOf({ price }: Pick<Plan, 'price'>): PriceAlteration | undefined {
  const alteration = getPriceValueFromTypeWithTax(price, PriceType.RECURRING)?.priceAlteration?.[0];
  if (!alteration) return undefined;
  const { amount, units } = alteration.applicationDuration ?? {};
  return {
    percentage: alteration.percentage ?? undefined,
    applicationDuration: { amount: amount ?? undefined, units: units ?? undefined },
  };
}

/** For how long the lower price in a cart holds. Only the catalogue tells. */
export function findAlteration(
  offers: Parameters<typeof selectProductOfferingItem>[0],
  { offeringId = '', chosenProductPrice, chosenProductOriginalPrice }: CartRecap,
) {
  // Equal prices mean there is no discount to explain, so 500 and 500 end here, while 400 and 500
  // lead to a search of the offers.
  if (chosenProductPrice === chosenProductOriginalPrice) return undefined;
  const offering = selectProductOfferingItem(offers, offeringId);
  return alterationOf({ price: mapProductPurchaseListPrice(offering) });
}

/** What the store is told when a tariff is picked. */
export const tariffChoice = (plan: Plan) => [
  setPickedTariff({ tariffId: plan.id ?? '' }),
  setSelectedTariffCard({ ...cardOf(plan), id: plan.id ?? '', icon: plan.icon }),
  setPickedTariffPriceAlteration(alterationOf(plan)),
];

/**
 * Builds the same three steps for TV; its card takes only the name and price, so the id is held by
 * the first action alone.
 */
export const tvChoice = (plan: Plan) => [
  setPickedKRTV({ KRTVId: plan.id ?? '' }),
  setSelectedKRTVCard(cardOf(plan)),
  setPickedKRTVCardPriceAlteration({ KRTVCardPriceAlteration: alterationOf(plan) }),
];

/** The purchase goes on with the cart as it has been read, which was changed elsewhere. */
export function followCart(kind: PurchaseKind, cart: Cart) {
  const {
    offeringId: id = '',
    chosenProductName: name,
    chosenProductPrice: price,
  } = selectCartRecap(cart);
  // Not awaited, so the store follows the cart at once and does not wait for the catalogue.
  void invalidateCatalogue();
  if (kind === 'tv') {
    dispatch(setPickedKRTV({ KRTVId: id }));
    dispatch(setSelectedKRTVCard({ name, price }));
  } else {
    dispatch(setPickedTariff({ tariffId: id }));
    dispatch(setSelectedTariffCard({ id, name, price }));
  }
}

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
import {
  getPriceValueFromTypeWithTax,
  getTariffPriceWithAlternation,
} from '@/graphql/model/offeringPrices';
import { PriceType } from '@/graphql/model/productTypes';
import type { PlanSection } from './PlanAccordionItem';

export type Plan = Pick<PlanSection, 'id' | 'name' | 'price'> & { icon?: string };

const cardOf = ({ name = '', price }: Plan) => ({
  name,
  price: getTariffPriceWithAlternation(price),
});

function alterationOf({ price }: Plan): PriceAlteration | undefined {
  const alteration = getPriceValueFromTypeWithTax(price, PriceType.RECURRING)?.priceAlteration?.[0];
  if (!alteration) return undefined;
  const { amount, units } = alteration.applicationDuration ?? {};
  return {
    percentage: alteration.percentage ?? undefined,
    applicationDuration: { amount: amount ?? undefined, units: units ?? undefined },
  };
}

/** What the store is told when a tariff is picked. */
export const tariffChoice = (plan: Plan) => [
  setPickedTariff({ tariffId: plan.id ?? '' }),
  setSelectedTariffCard({ ...cardOf(plan), id: plan.id ?? '', icon: plan.icon }),
  setPickedTariffPriceAlteration(alterationOf(plan)),
];

export const tvChoice = (plan: Plan) => [
  setPickedKRTV({ KRTVId: plan.id ?? '' }),
  setSelectedKRTVCard(cardOf(plan)),
  setPickedKRTVCardPriceAlteration({ KRTVCardPriceAlteration: alterationOf(plan) }),
];

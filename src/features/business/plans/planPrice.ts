import {
  aggregateProductPrices,
  type PlanCardData,
  type PlanProduct,
} from '@/graphql/model/businessPlans';
import { getCurrentTariffPrice, getProductPrice } from '@/graphql/model/product';

/** The price of the sub-product with that name, its recurring one where it has several. */
export function getPriceFromSecondLevelProductBasedOnProductName(
  name: string,
  product?: PlanProduct,
) {
  const part = product?.product?.find((one) => one.name?.toUpperCase() === name.toUpperCase());
  return getProductPrice(part) ?? getCurrentTariffPrice(part);
}

/** An administrator sees what the plan costs for all its users, an employee what their own does. */
export const getPlanPrice = ({ name, tmf637Products }: PlanCardData, isAdmin: boolean) =>
  isAdmin
    ? aggregateProductPrices(tmf637Products)
    : getPriceFromSecondLevelProductBasedOnProductName(name, tmf637Products[0]);

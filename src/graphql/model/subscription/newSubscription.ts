import { TMF639SIMType } from '../../schema/enumerations';
import { getProductCategory, type AccountOrder } from '../subscriberOrders';
import { Category } from './category';

type Order = Pick<AccountOrder, 'category'>;

/** The order of a new mobile subscription; that of a new TV subscription is left out. */
export const getRootNewOrderForDAVivadTariff = <Found extends Order>(
  orders?: readonly Found[] | null,
) =>
  orders?.find(
    (order) =>
      getProductCategory(Category.ROOT_NEW, order) && !getProductCategory(Category.TV, order),
  );

export function getRootNewOrderType(order?: Order) {
  if (!order) return undefined;
  return getProductCategory(Category.ESIM_INSIDE, order) ? TMF639SIMType.eSIM : TMF639SIMType.SIM;
}

import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { selectSIMProductId } from '../orders/productTree';

/** A new card takes the place of a part that only a running line of the digital subscription has. */
export function useCanOrderSim(serviceNumber?: string) {
  const { product } = useDAVivadTariffIds(serviceNumber);
  return Boolean(product && selectSIMProductId({ products: [product] }));
}

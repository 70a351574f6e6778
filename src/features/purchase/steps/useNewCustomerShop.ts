/*
 * Provides the offers, the account and the cart creation for a new line. The cart is made from the
 * tariff in the store, so one has to be picked before createCart is called; useDeliveryStep holds
 * the call back until that tariff is found among the offers.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { tariffPurchaseSelector } from '@/core/store/selectors/tariffPurchase';
import { useCreateCart } from '@/graphql/cart/createCart';
import { useProductOfferingQualificationForOldPurchaseQuery } from '@/graphql/offers/productOfferingQualification';
import { useSalesAgent } from '../salesAgent/useSalesAgent';
import { useBuyer } from '../shell/useBuyer';
import type { TariffShop } from './useTariffCart';

/** The offers and the cart of somebody who buys a new line. */
export function useNewCustomerShop(): TariffShop {
  const { baNumber, serviceNumber } = useBuyer();
  const { tariffId, tariffCard } = useAppSelector(tariffPurchaseSelector);
  const { serviceNumberMock } = useAppSelector(selectDeveloperSettingsState);
  const { salesAgent } = useSalesAgent();
  const { mutateAsync } = useCreateCart();
  return {
    offers: useProductOfferingQualificationForOldPurchaseQuery(),
    baNumber,
    // The values are those of the render that made this function. A number from the developer
    // settings replaces the buyer's unless it is null or undefined.
    createCart: () =>
      mutateAsync({
        baNumber,
        salesAgent,
        productID: tariffId,
        productName: tariffCard.name,
        productPrice: tariffCard.price,
        serviceNumber: serviceNumberMock ?? serviceNumber,
      }),
  };
}

/*
 * Finds the line that is to migrate and gathers what its steps need. The subscription is read
 * first; the ids taken from it feed both the qualification, which yields the offers, and the
 * creation of the cart.
 */
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { getMigratedLine, getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { useCreateMigrationCart } from '@/graphql/cart/createCart';
import { useProductOfferingQualificationForPurchaseForMigration } from '@/graphql/offers/productOfferingQualification';
import {
  getExistingProductData,
  getProductsIdsFromDigitalSubscription,
  useDigitalSubscriptionQuery,
} from '@/graphql/products/digitalSubscription';
import { useSalesAgent } from '../../salesAgent/useSalesAgent';

/** The line that moves to the digital subscription: that of the chosen account, until one is begun. */
export const useMigratedLine = () =>
  useAppSelector((state) => getMigratedLine(state) ?? selectLine(state));

/** That line, what it may move to, and the cart for that. */
export function useGetProductOfferingForMigration() {
  const { serviceNumber, baNumber } = useMigratedLine();
  const productOfferingId = useAppSelector(getSelectedTariffId);
  const { salesAgent } = useSalesAgent();
  const { mutateAsync } = useCreateMigrationCart();

  const subscription = useDigitalSubscriptionQuery(baNumber, serviceNumber);
  // Just the first subscription counts; with an empty answer this is undefined, and the two
  // mappers receive that.
  const current = subscription.data?.query?.[0];
  const ids = getProductsIdsFromDigitalSubscription(current);
  const qualification = useProductOfferingQualificationForPurchaseForMigration({
    tariffId: ids.oldSelectedTariffId,
    billingAccountId: baNumber,
    serviceNumber,
    rootProductId: ids.rootId,
    tariffProductId: ids.productMigrationId,
  });
  // A retry repeats only what failed: if the subscription was read but the qualification was not,
  // the qualification alone is fetched again.
  const failed = [subscription, qualification].filter(({ isError }) => isError);

  // The offers stay undefined until the subscription has been read, because the ids they are asked
  // for with come from it.
  return {
    ...getExistingProductData(current),
    serviceNumber,
    baNumber,
    offers: {
      productOfferingList: subscription.isSuccess ? qualification.productOfferingList : undefined,
      isLoading: subscription.isLoading || qualification.isLoading,
      isError: failed.length > 0,
      refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
    },
    // Uses the tariff selected at the time of rendering, so a caller needs the function from a
    // render after the choice.
    createCart: () =>
      mutateAsync({ ...ids, baNumber, salesAgent, serviceNumber, productOfferingId }),
  };
}

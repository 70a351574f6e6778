import { mergeSources } from '@/graphql/client/mergeSources';
import { useProductOfferingQualificationForRoaming } from '@/graphql/offers/productOfferingQualification';
import {
  getProductsIdsFromDigitalSubscription,
  useDigitalSubscriptionQuery,
} from '@/graphql/products/digitalSubscription';
import { useGetCountryRegions } from '@/graphql/roaming/countryRegions';
import { useRoamingAddons } from '../addons/useRoamingAddons';
import { useRoamingLine } from '../RoamingLine';
import { mapPickedCountryRoamingData, type RoamingOffer } from './roamingOffers';

/** What the digital subscription can buy for a country; nothing for a customer without one. */
export function useGetPickedCountryRoamingData(countryCode: string) {
  const ids = useRoamingLine();
  const subscription = useDigitalSubscriptionQuery(ids.baNumber, ids.serviceNumber);
  const { rootId } = getProductsIdsFromDigitalSubscription(subscription.data?.query?.[0]);
  const qualification = useProductOfferingQualificationForRoaming(
    ids.serviceNumber,
    rootId,
    countryCode,
  );
  const { isLoading, isFetching, isError, refetch } = mergeSources([
    ids,
    subscription,
    qualification,
  ]);
  const [root] =
    qualification.data?.productOfferingQualificationItems?.productOfferingQualificationItem ?? [];
  return {
    data: mapPickedCountryRoamingData(root),
    rootId,
    isLoading: isLoading || qualification.isFetching || (isError && isFetching),
    isError,
    tryAgain: refetch,
    hasPrice: qualification.hasPrice,
  };
}

/** An offer with the price that it has by now; `hasPrice` makes sure of it. Nothing if it is sold no more. */
export function useCurrentOffer(opened: RoamingOffer, countryCode: string) {
  const { data, isLoading, isError, hasPrice } = useGetPickedCountryRoamingData(countryCode);
  const current = data.addons.find(({ id }) => id === opened.id);
  return { offer: current ?? (isLoading || isError ? opened : undefined), hasPrice };
}

/** The add-ons of the customer that hold in a country. */
export function useActiveAddonsInRegion(countryCode: string) {
  const { data } = useGetCountryRegions(countryCode);
  const areas = [...(data?.countryRegions ?? []), ...(data?.countryZones ?? [])];
  return useRoamingAddons(useRoamingLine().serviceNumber).roamingAddons.filter(
    ({ roamingZone }) => roamingZone && areas.some(({ code }) => code === roamingZone),
  );
}

import type { LineIds } from '@/core/session/line';
import { mergeSources } from '@/graphql/client/mergeSources';
import { useProductOfferingQualificationForRoaming } from '@/graphql/offers/productOfferingQualification';
import {
  getProductsIdsFromDigitalSubscription,
  useDigitalSubscriptionQuery,
} from '@/graphql/products/digitalSubscription';
import { useGetCountryRegions } from '@/graphql/roaming/countryRegions';
import { useRoamingAddons } from '../addons/useRoamingAddons';
import { mapPickedCountryRoamingData, type RoamingOffer } from './roamingOffers';

type Payer = Pick<LineIds, 'baNumber' | 'serviceNumber'>;

/** What a line can buy for a country; nothing for a customer without a digital subscription. */
export function useGetPickedCountryRoamingData(countryCode: string, line?: Payer) {
  const { baNumber = '', serviceNumber = '' } = line ?? {};
  const subscription = useDigitalSubscriptionQuery(baNumber, serviceNumber);
  const { rootId } = getProductsIdsFromDigitalSubscription(subscription.data?.query?.[0]);
  const qualification = useProductOfferingQualificationForRoaming(
    serviceNumber,
    rootId,
    countryCode,
  );
  const { isLoading, isFetching, isError, refetch } = mergeSources([subscription, qualification]);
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
export function useCurrentOffer(opened: RoamingOffer, countryCode: string, line: Payer) {
  const { data, isLoading, isError, hasPrice } = useGetPickedCountryRoamingData(countryCode, line);
  const current = data.addons.find(({ id }) => id === opened.id);
  return { offer: current ?? (isLoading || isError ? opened : undefined), hasPrice };
}

/** The add-ons of a line that hold in a country. */
export function useActiveAddonsInRegion(countryCode: string, line?: LineIds) {
  const { data } = useGetCountryRegions(countryCode);
  const areas = [...(data?.countryRegions ?? []), ...(data?.countryZones ?? [])];
  return useRoamingAddons(line?.serviceNumber).roamingAddons.filter(
    ({ roamingZone }) => roamingZone && areas.some(({ code }) => code === roamingZone),
  );
}

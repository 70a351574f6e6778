/*
 * Picks one offering out of the marketplace's whole list and renders it once the list has come.
 * The result of `useOffering` is meant to be spread into `OfferingView`, whose children get the
 * offering and the full list.
 */
import type { ReactNode } from 'react';

import { EmptyView, QueryView } from '@/core/ui/QueryView';
import type { Offering } from './offerings';
import { useOfferings } from './useOfferings';

/**
 * `offering` is undefined while loading and after a failure as well as for an unknown id, so only
 * together with `query` does it tell that an application is missing.
 */
export function useOffering(wanted?: string) {
  const query = useOfferings();
  const offerings = query.data?.getMarketplaceProductOfferings ?? [];
  return { query, offerings, offering: offerings.find(({ id }) => id === wanted) };
}

interface OfferingViewProps extends ReturnType<typeof useOffering> {
  loading?: ReactNode;
  children: (offering: Offering, all: readonly Offering[]) => ReactNode;
}

/** Shows one offering, or says that the marketplace has not answered or does not have it. */
export function OfferingView({ query, offering, offerings, loading, children }: OfferingViewProps) {
  return (
    <QueryView query={query} loading={loading}>
      {() =>
        offering ? (
          children(offering, offerings)
        ) : (
          <EmptyView title="marketplace_offering_not_found" />
        )
      }
    </QueryView>
  );
}

import type { ReactNode } from 'react';

import { EmptyView, QueryView } from '@/core/ui/QueryView';
import { useMarketplaceProductOfferings } from '@/graphql/marketplace/productOfferings';
import type { Offering } from './offerings';

export function useOffering(wanted?: string) {
  const query = useMarketplaceProductOfferings();
  const offerings = query.data?.getMarketplaceProductOfferings ?? [];
  return { query, offerings, offering: offerings.find(({ id }) => id === wanted) };
}

interface OfferingViewProps {
  id?: string;
  loading?: ReactNode;
  children: (offering: Offering, all: readonly Offering[]) => ReactNode;
}

/** Shows one offering, or says that the marketplace has not answered or does not have it. */
export function OfferingView({ id, loading, children }: OfferingViewProps) {
  const { query, offering, offerings } = useOffering(id);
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

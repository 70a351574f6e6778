import { useMemo } from 'react';

import { useBankCardQuery } from '@/graphql/payments/bankCard';
import { normalizeBankCardData } from './bankCard';

/** The query of a billing account's cards, with the saved `card` if there is a usable one. */
export function useSavedCard(...request: Parameters<typeof useBankCardQuery>) {
  const query = useBankCardQuery(...request);
  const card = useMemo(() => normalizeBankCardData(query.data?.bankCard?.[0]), [query.data]);
  return { ...query, card };
}

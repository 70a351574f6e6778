/*
 * Turns the fetched enumeration into a sorted worldwide list and its EU part, along with the state
 * of the query.
 */
import { useMemo } from 'react';

import { useLocale } from '@/core/language/useLocale';
import { useGetEnumeration } from '@/graphql/roaming/countries';
import { mapCountries } from './countries';

export function useGetCountries() {
  const { data, isError, isFetching, refetch } = useGetEnumeration();
  const language = useLocale();
  const lists = useMemo(() => {
    const worldWideCountries = mapCountries(data, language);
    return { worldWideCountries, euCountries: worldWideCountries.filter(({ isEU }) => isEU) };
  }, [data, language]);
  // A retry after a failure counts as loading again while there is no data.
  const hasFailed = isError && !isFetching;
  return { ...lists, isLoading: !data && !hasFailed, isError: hasFailed, tryAgain: refetch };
}

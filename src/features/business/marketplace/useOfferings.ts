/*
 * Loads the offerings once there is an access token, and obtains one by anonymous login when there
 * is none. A refused login is reported as an error of the same query, so a caller handles both
 * kinds of failure alike.
 */
import { useEffect, useState } from 'react';

import { selectLoginData } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { anonymousLogin } from '@/features/login';
import {
  invalidateGetMarketplaceProductOfferings,
  useMarketplaceProductOfferings,
} from '@/graphql/marketplace/productOfferings';

/** The marketplace is public but the gateway is not, so a visitor is logged in anonymously first. */
export function useOfferings() {
  const hasToken = useAppSelector((state) => Boolean(selectLoginData(state)?.access_token));
  const [isRefused, setRefused] = useState(false);
  const { data, isError, isFetching } = useMarketplaceProductOfferings(hasToken);

  // isRefused keeps a failed login from being repeated at once. Clearing it, as refetch does, runs
  // the effect again.
  useEffect(() => {
    if (!hasToken && !isRefused) void anonymousLogin().then((isIn) => setRefused(!isIn));
  }, [hasToken, isRefused]);

  return {
    data,
    isFetching,
    isError: hasToken ? isError : isRefused,
    // What failed decides what is repeated: the query with a token, the login without one.
    refetch: () => (hasToken ? invalidateGetMarketplaceProductOfferings() : setRefused(false)),
  };
}

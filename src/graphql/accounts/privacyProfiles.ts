/*
 * Reads a person's privacy profiles through a query that stays disabled until there is both an id
 * and a login.
 */
import { getPrivacyProfilesForPA } from '@/api/privacyManagement/privacyProfiles';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';

/** The privacy profile of a person, whatever accounts and services they have. */
export function useGetPrivacyProfilesForPA(personId = '') {
  // Read through the selector hook, so a login during the life of the component enables the query.
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return useServerQuery({
    queryKey: ['privacyProfiles', personId],
    // Unwraps the answer, so callers get its data without the envelope around it.
    queryFn: async () => (await getPrivacyProfilesForPA(personId)).data,
    enabled: Boolean(personId) && isLoggedIn,
    ...staleQueryParams,
  });
}

import { getPrivacyManagementProfile } from '@/api/privacyManagement/privacyProfiles';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { staleQueryParams } from '../client/queryClient';
import { useServerQuery } from '../client/useServerQuery';

/** The privacy profile of a subscription with the names that other services know it by. */
export function useGetPrivacyManagementProfile(serviceNumber = '') {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  return useServerQuery({
    // One letter more than in the key of a person's profile, whose id may be the same.
    queryKey: ['privacyProfiless', serviceNumber],
    queryFn: async () => (await getPrivacyManagementProfile(serviceNumber)).data,
    enabled: Boolean(serviceNumber) && isLoggedIn,
    ...staleQueryParams,
  });
}

import { roleAndServiceSelector } from '@/core/session/roleAndServiceSelector';
import { useAppSelector } from '@/core/store/hooks';

/** The id under which the details of the user's products are kept, and the user's role. */
export function useDetailParams() {
  const { serviceId, userRole } = useAppSelector(roleAndServiceSelector);
  return [serviceId, userRole] as const;
}

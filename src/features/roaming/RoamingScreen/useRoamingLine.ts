import { useRouteParams } from '@/core/navigation/routeParams';
import { useKeptParams } from '@/core/navigation/useKeptParams';
import { isWholeLine, type LineIds } from '@/core/session/line';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';

/**
 * The line that packs are for, from here to their payment: the one that was asked for, or else the
 * first of the digital subscription, since only that has packs.
 */
export function useRoamingLine() {
  const given = useRouteParams('RoamingScreen');
  const asked = useDAVivadTariffIds(given.serviceNumber);
  const first = useDAVivadTariffIds();
  const { serviceNumber, baNumber, caNumber, ...query } =
    asked.isSuccess && !asked.product ? first : asked;
  const found = serviceNumber ? { serviceNumber, baNumber, caNumber } : undefined;
  const line: LineIds | undefined = isWholeLine(given) ? given : found;
  useKeptParams(line);
  return {
    ...query,
    line,
    isLoading: !line && query.isLoading,
    isError: !line && query.isError,
  };
}

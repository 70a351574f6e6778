import { selectShownNumber } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { LineLabel } from '@/core/ui/LineLabel/LineLabel';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';

/** Packs are for the line whose card the home shows, or else for the first of the subscription. */
export function useRoamingLine() {
  const shown = useDAVivadTariffIds(useAppSelector(selectShownNumber));
  const first = useDAVivadTariffIds();
  return shown.isSuccess && !shown.product ? first : shown;
}

export const RoamingLine = () => <LineLabel serviceNumber={useRoamingLine().serviceNumber} />;

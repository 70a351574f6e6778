import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';

/** The accounts in whose name a purchase is made; empty for somebody who has none. */
export function useBuyer() {
  const baNumber = useAppSelector(selectKRIDUserBillingAccount) ?? '';
  const { caNumber, serviceNumber } = useAppSelector((state) => selectLine(state, baNumber));
  return { baNumber, owningAccountId: baNumber && caNumber, serviceNumber };
}

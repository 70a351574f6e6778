import { selectOwningAccounts } from '@/core/session/assetSelectors';
import {
  selectKRIDOwningAccounts,
  selectKRIDUserBillingAccount,
} from '@/core/session/identityAssetSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** The accounts in whose name a purchase is made; empty for somebody who has none. */
export function useBuyer() {
  const owned = useAppSelector(selectKRIDOwningAccounts);
  const related = useAppSelector(selectOwningAccounts);
  return {
    baNumber: useAppSelector(selectKRIDUserBillingAccount) ?? '',
    owningAccountId: owned[0] ?? related[0] ?? '',
  };
}

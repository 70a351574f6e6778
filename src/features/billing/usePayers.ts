import { selectUserBillingAccountIdDigi } from '@/core/session/assetSelectors';
import { Roles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccounts, useBillingAccountsIds } from '@/graphql/billing/billingAccounts';

/** The user's first billing account, unless that belongs to another account than the current one. */
export function useUsualPayerId() {
  const first = useAppSelector(selectUserBillingAccountIdDigi) ?? '';
  const ids = useBillingAccountsIds(false);
  const [firstActive] = useBillingAccountsIds();
  return ids.includes(first) ? first : (firstActive ?? ids[0] ?? first);
}

/** The query of the current account's billing accounts, with one of them picked out. */
export function usePayer(id: string) {
  const query = useBillingAccounts();
  return { ...query, payer: query.data?.billingAccounts?.find((account) => account.id === id) };
}

export const usageOf = (id: string) => ({ relatedParty: [{ id, role: Roles.BILLING_ACCOUNT }] });

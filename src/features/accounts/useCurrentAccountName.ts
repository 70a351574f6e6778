import { selectCurrentAccount } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Translator } from '@/packages/foundation/services/translator';
import { getShownName } from './getShownName';
import { useSwitchingAccounts } from './useSwitchingAccounts';

/** The current account as the account switcher calls it; empty while its name may still come. */
export function useCurrentAccountName() {
  const current = useAppSelector(selectCurrentAccount);
  const { accounts, isLoading } = useSwitchingAccounts();
  const account = accounts.find(({ id }) => id === current?.id);
  if (!account) return current?.name ?? '';
  const name = account.name || current?.name || '';
  const shown = getShownName({ ...account, name }, isLoading);
  return name || !shown ? shown : Translator.translate(shown);
}

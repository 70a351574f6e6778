import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { EntityTypes } from '@/core/session/userModel';
import type { SwitchingAccount } from './useSwitchingAccounts';

/** Nothing while the name may still come. A product has none: people know it by its number. */
export function getShownName({ id, name, entityType }: SwitchingAccount, isLoading: boolean) {
  if (entityType === EntityTypes.PRODUCT) return krPhoneNumberFormatter(id);
  return name || (isLoading ? '' : 'QMA12_dashboard_DAVivad_anonymous_account_name');
}

import type { ManipulateType } from 'dayjs';

import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { totalText } from '../shared/price';
import type { AddOn, AddOnDuration, AddOnMode } from './addOnRecords';

/** What so many users pay together. The price counts as far as it reads as a number. */
export const getTotalCost = (count: number, price: AddOn['price'], isCurrencyFirst?: boolean) =>
  totalText(parseFloat(String(price?.value)), count, {
    currency: price?.currency,
    isCurrencyFirst,
  });

export function getDateLabel(mode: AddOnMode, isRenewed: boolean) {
  if (mode === 'REQUEST' || mode === 'CANCEL_REQUEST')
    return 'soho_addons_request_addon_duration_label';
  return isRenewed
    ? 'soho_addons_remove_addon_renewal_date_label'
    : 'soho_addons_buy_addons_expiration_date_label';
}

/** When the add-on ends or, of a request, how long it lasts; nothing where the host doesn't say. */
export function getDate(
  mode: AddOnMode,
  validFor: AddOn['validFor'],
  { amount, unit, units }: AddOnDuration = {},
) {
  if (mode === 'REMOVE') return validFor?.endDate;
  const name = mode === 'CANCEL_REQUEST' ? units : unit;
  if (!amount || !name) return undefined;
  if (mode !== 'BUY') return `${amount} ${name}`;
  const end = dayjs().add(Number(amount), name as ManipulateType);
  return end.isValid() ? end.format('DD/MM/YYYY') : undefined;
}

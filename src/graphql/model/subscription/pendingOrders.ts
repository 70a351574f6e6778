import { Roles } from '@/core/session/userModel';
import type { TMF622ProductOrderStateType } from '../../schema/enumerations';
import type { AccountOrder } from '../subscriberOrders';

type OrderState = TMF622ProductOrderStateType;

/** `pending`: taken, and not carried out yet. `untaken`: turned down, or waiting for a payment. */
const meanings: Record<OrderState, 'pending' | 'taken' | 'untaken'> = {
  acknowledged: 'pending',
  assessingCancellation: 'taken',
  cancelled: 'untaken',
  completed: 'taken',
  failed: 'untaken',
  held: 'taken',
  inProgress: 'pending',
  new: 'taken',
  partial: 'taken',
  paying: 'untaken',
  pending: 'taken',
  pendingCancellation: 'taken',
  rejected: 'untaken',
};

interface WithState {
  state?: string | null;
}

const meaningOf = (order?: WithState | null) => meanings[order?.state as OrderState];

export const pendingOrderStates: string[] = Object.keys(meanings).filter(
  (state) => meaningOf({ state }) === 'pending',
);

export const isPendingOrder = (order?: WithState | null) => meaningOf(order) === 'pending';

/** The operator carries it out, or has. */
export const isTakenOrder = (order?: WithState | null) =>
  Boolean(order?.state) && meaningOf(order) !== 'untaken';

/** Of the orders of a billing account, all but those that are about another number. */
export const selectOrdersOfLine = <Order extends Pick<AccountOrder, 'productOrderItem'>>(
  orders: readonly Order[] | null | undefined,
  serviceNumber: string,
) =>
  orders?.filter(({ productOrderItem }) => {
    const parties = productOrderItem?.[0]?.product?.relatedParty;
    const owner = parties?.find((party) => 'role' in party && party.role === Roles.SUBSCRIBER);
    const id = owner && 'id' in owner && owner.id;
    return !id || !serviceNumber || id === serviceNumber;
  });

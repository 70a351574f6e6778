import { Roles } from '@/core/session/userModel';
import { TMF622ProductOrderStateType } from '../../schema/enumerations';
import type { AccountOrder } from '../subscriberOrders';

/** The states of an order that has been taken and not carried out yet. */
export const pendingOrderStates: string[] = [
  TMF622ProductOrderStateType.acknowledged,
  TMF622ProductOrderStateType.inProgress,
];

export const isPendingOrder = (order?: { state?: string | null } | null) =>
  pendingOrderStates.includes(order?.state ?? '');

const { cancelled, failed, paying, rejected } = TMF622ProductOrderStateType;
const untakenStates: string[] = [cancelled, failed, paying, rejected];

/** The operator carries it out, or has: it was not turned down and waits for no payment. */
export const isTakenOrder = (order?: { state?: string | null } | null) =>
  Boolean(order?.state) && !untakenStates.includes(order?.state ?? '');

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

import { TMF622ProductOrderStateType } from '../../schema/enumerations';

/** The states of an order that has been taken and not carried out yet. */
export const pendingOrderStates: string[] = [
  TMF622ProductOrderStateType.acknowledged,
  TMF622ProductOrderStateType.inProgress,
];

export const isPendingOrder = (order?: { state?: string | null } | null) =>
  pendingOrderStates.includes(order?.state ?? '');

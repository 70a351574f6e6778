import { isTakenOrder } from '@/graphql/model/subscription/pendingOrders';
import type { Intent } from './intent';
import type { PaymentPageRef } from './journal';

/** What the operator has said: it is done, it is turned down, or it has to be paid on a page. */
export type Reply<Answer = unknown> =
  | { stage: 'done'; answer?: Answer }
  | { stage: 'failed' }
  | { stage: 'page'; page: PaymentPageRef };

/** An intent with the call that carries it out. Only the gate makes that call. */
export interface Request<Answer = unknown> {
  intent: Intent;
  send: () => Promise<Reply<Answer>>;
  /** The call only makes a payment page ready, so nothing has happened if its answer is lost. */
  isHarmless?: boolean;
  /**
   * Reads anew what is about to be sent: false if the customer has been shown something else.
   * `always` is for what has no price, or the one that the customer names.
   *
   * @param isInDoubt an earlier one of these may have gone through, and be what has changed it
   */
  isAsShown: 'always' | ((isInDoubt: boolean) => Promise<boolean>);
  /** Has what it changes read anew. After a success that its view does not see, everything is. */
  refresh?: () => unknown;
}

/** Refused at the door for its login; with errors, services behind it may have acted already. */
export function wasTurnedDown(error: unknown) {
  const { response } = (error ?? {}) as { response?: { status?: number; errors?: unknown } };
  return response?.status === 401 && !response.errors;
}

export interface OrderAnswer {
  createProductOrder?: {
    state?: string | null;
    payment?: readonly { id?: string | null; href?: string | null }[] | null;
  } | null;
}

export function readOrderReply<Answer extends OrderAnswer>(answer: Answer): Reply<Answer> {
  const order = answer.createProductOrder;
  if (!order?.state) throw new Error('The answer does not say what became of the order.');
  if (!isTakenOrder(order) && order.state !== 'paying') return { stage: 'failed' };
  const { id, href } = order.payment?.find((payment) => payment.href) ?? {};
  if (id && href) return { stage: 'page', page: { id, url: href } };
  return href || order.state === 'paying' ? { stage: 'failed' } : { stage: 'done', answer };
}

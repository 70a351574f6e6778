import { SimCardStatus } from '../simCard/simCardStatus';
import type { SimCard } from '../simCard/simCards';
import { Status } from './status';

const awaited = [
  SimCardStatus.SIM_ON_THE_WAY,
  SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_ACTIVATION_PROCESSING,
];

/**
 * How a line stands: while it waits for its first card, by that card, and then by its subscription.
 * A card that is to replace another keeps no line waiting.
 */
export const getLineStatus = (cards: readonly Pick<SimCard, 'status'>[], subscription?: Status) =>
  cards.every(({ status }) => awaited.includes(status))
    ? (cards[0]?.status ?? subscription)
    : (subscription ?? cards[0]?.status);

/**
 * The status that tells of a line's next payment. The first one comes with the activation, and not on
 * the day that the operator plans; what has failed or is to stop says more than an awaited card.
 */
export function getPaymentStatus(
  cards: Parameters<typeof getLineStatus>[0],
  subscription?: Status,
) {
  switch (subscription) {
    case Status.PAYMENT_FAILED:
    case Status.FIRST_PAYMENT_FAILED:
    case Status.PAYMENT_IN_PROGRESS:
    case Status.SUSPENDED:
    case Status.SUSPEND_ORDERED:
    case Status.CANCEL_RAISED:
    case Status.RENEW_PROCESSING:
      return subscription;
    case Status.ACTIVE:
    case Status.TIER_DOWN:
    case Status.TIER_UP_QUEUED:
    case Status.TIER_UP_PROCESSING:
    case Status.OTHER:
    case undefined:
      return getLineStatus(cards, subscription);
  }
}

import { SimCardStatus } from '../simCard/simCardStatus';
import type { SimCard } from '../simCard/simCards';
import type { Status } from './status';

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

import {
  getNewESimCardFromSimToESimSwapOperation,
  type SimCard,
} from '@/graphql/model/simCard/simCards';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';

const settledOnTheSimScreen: (SimCardStatus | undefined)[] = [
  SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_ACTIVATION_PROCESSING,
  SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION,
  SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION,
  SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION,
  SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING,
  SimCardStatus.SIM_BLOCKED,
  SimCardStatus.ESIM_BLOCKED,
];

export const mainCardRoute = (sim?: SimCardStatus) =>
  settledOnTheSimScreen.includes(sim) ? ('MySIMScreen' as const) : ('Subscription' as const);

/** There are no payments before the first SIM card has come. */
export const secondaryCardRoute = (sim?: SimCardStatus) =>
  sim === SimCardStatus.SIM_ON_THE_WAY ? undefined : ('SubscriptionHistory' as const);

/** The cards read the first SIM card: the other one, while an eSIM that replaces it is not ready. */
export function sortSimCards<Card extends Pick<SimCard, 'status' | 'type'>>(cards: Card[]) {
  const eSim = getNewESimCardFromSimToESimSwapOperation(cards);
  const isNotReady = eSim?.status === SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION;
  return isNotReady ? [...cards].reverse() : cards;
}

import { TMF639SIMType } from '../../schema/enumerations';
import { defaultStatusPriorities, SimCardStatus, type StatusPriorities } from './simCardStatus';
import type { getSimDetails, SimResource } from './simResource';

/** A SIM card or eSIM of a customer, known by the ICCID of its network profile. */
export interface SimCard {
  type?: TMF639SIMType;
  status: SimCardStatus;
  SIMDetails: ReturnType<typeof getSimDetails>;
  simPhoneNumber: string;
  networkProfile: SimResource['networkProfile'] | undefined;
  baNumber: string;
  serviceNumber: string;
  /** Only of an eSIM that this phone has just installed. */
  customFields?: { pollingTerminationDate?: number | string };
}

export const sortSimCardsByPriority = <Card extends Pick<SimCard, 'status'>>(
  cards: readonly Card[] = [],
  priorities: StatusPriorities = defaultStatusPriorities,
) => {
  const placeOf = ({ status }: Card) => priorities.get(status) || priorities.size;
  return [...cards].sort((a, b) => placeOf(a) - placeOf(b));
};

const eSimSwaps = [
  SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION,
  SimCardStatus.ESIM_ACTIVATION_PROCESSING,
];

const swaps = [
  SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION,
  SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION,
  SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING,
  ...eSimSwaps,
];

type Cards<Card> = readonly Card[] | undefined;

/** The card that is to replace another; while there is one, no second can be ordered. */
export const isSimOrESimSwapOpened = <Card extends Pick<SimCard, 'status'>>(cards: Cards<Card>) =>
  cards?.find(({ status }) => swaps.includes(status));

/** The eSIM that is to replace a physical card. */
export const getNewESimCardFromSimToESimSwapOperation = <
  Card extends Pick<SimCard, 'status' | 'type'>,
>(
  cards: Cards<Card>,
) =>
  cards?.some(({ type }) => type === TMF639SIMType.SIM)
    ? cards.find(({ status }) => eSimSwaps.includes(status))
    : undefined;

/*
 * Names the states that a card can be in and derives two things from them: whether the card is
 * physical or an eSIM, and how early it stands in a list. Status is the one key for both lookups,
 * so a new member needs a look at the type map and at the priorities.
 */
import { TMF639SIMType } from '../../schema/enumerations';

export enum SimCardStatus {
  /** The first card of a new subscription is being delivered. */
  SIM_ON_THE_WAY = 'simOnTheWay',
  SIM_ACTIVE = 'simActive',
  /** Active on a phone that could take an eSIM in place of the card. */
  SIM_ACTIVE_ESIM_ELIGIBLE = 'simActiveEsimEligible',
  /** Lost or stolen. */
  SIM_BLOCKED = 'simBlocked',
  /**
   * The three SIM_SWAP members describe the new card of a swap, not the one in use.
   */
  SIM_SWAP_NOT_READY_FOR_ACTIVATION = 'simSwapNotReadyForActivation',
  SIM_SWAP_READY_FOR_ACTIVATION = 'simSwapReadyForActivation',
  SIM_SWAP_ACTIVATION_PROCESSING = 'simSwapActivationProcessing',
  ESIM_ACTIVE = 'eSimActive',
  /** On the phone already, while the network still has to let it in. */
  ESIM_ACTIVATION_PROCESSING = 'eSimActivationInProcessing',
  ESIM_SWAP_NOT_READY_FOR_ACTIVATION = 'eSimSwapNotReadyForActivation',
  ESIM_SWAP_READY_FOR_ACTIVATION = 'eSimSwapReadyForActivation',
  /**
   * The PROFILE pair belongs to the first eSIM of a line, and getLineStatus counts it as awaited;
   * the ESIM_SWAP pair belongs to a replacement and keeps no line waiting.
   */
  ESIM_PROFILE_NOT_READY_FOR_ACTIVATION = 'eSimProfileNotReadyForActivation',
  ESIM_PROFILE_READY_FOR_ACTIVATION = 'eSimProfileReadyForActivation',
  ESIM_BLOCKED = 'eSimBlocked',
}

/**
 * Only the SIM list is read by getSimTypeByStatus.
 */
export const SimCardTypesMap = new Map<TMF639SIMType, readonly SimCardStatus[]>([
  [
    TMF639SIMType.SIM,
    [
      SimCardStatus.SIM_ON_THE_WAY,
      SimCardStatus.SIM_ACTIVE,
      SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE,
      SimCardStatus.SIM_BLOCKED,
      SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION,
      SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION,
      SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING,
    ],
  ],
  [
    TMF639SIMType.eSIM,
    [
      SimCardStatus.ESIM_ACTIVE,
      SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION,
      SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION,
      SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION,
      SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION,
      SimCardStatus.ESIM_BLOCKED,
    ],
  ],
]);

/**
 * Each status outside the SIM list counts as an eSIM, including ESIM_ACTIVATION_PROCESSING, which
 * the map has under neither type. A new status for physical cards must therefore be added to the
 * SIM list, or it is taken for an eSIM.
 */
export function getSimTypeByStatus(status?: SimCardStatus) {
  if (!status) return undefined;
  return SimCardTypesMap.get(TMF639SIMType.SIM)?.includes(status)
    ? TMF639SIMType.SIM
    : TMF639SIMType.eSIM;
}

/**
 * Lower numbers come first and must start at 1: sortSimCardsByPriority reads them with ||, so a 0
 * would count as unlisted and be replaced by the size of the map.
 */
export type StatusPriorities = ReadonlyMap<SimCardStatus, number>;

/** What asks for the customer's attention comes first. */
export const defaultStatusPriorities: StatusPriorities = new Map([
  [SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION, 1],
  [SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION, 1],
  [SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING, 1],
  [SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION, 1],
  [SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION, 1],
  [SimCardStatus.SIM_BLOCKED, 2],
  [SimCardStatus.ESIM_BLOCKED, 2],
  [SimCardStatus.SIM_ON_THE_WAY, 3],
  [SimCardStatus.ESIM_ACTIVATION_PROCESSING, 3],
  [SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION, 3],
  [SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION, 3],
  [SimCardStatus.SIM_ACTIVE, 4],
  [SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE, 4],
  [SimCardStatus.ESIM_ACTIVE, 4],
]);

import {
  CharacteristicNames,
  selectCharacteristicFromSubscriberOrderByName,
} from '../subscriberOrders';
import { mapSimCardStatus, type SimCardSources } from './mapSimCardStatus';
import {
  mapSimCardStatusForSimSwap,
  selectSimSwapCompleteSubscriberOrderByIccid,
  type SwapOrder,
} from './mapSimSwapStatus';
import { getSimTypeByStatus, type SimCardStatus } from './simCardStatus';
import type { SimCard } from './simCards';
import { getSimDetails, selectSimPhoneNumber, type SimResource } from './simResource';

type Numbers = Pick<SimCard, 'baNumber' | 'serviceNumber'>;

interface SimCardsSources extends Omit<SimCardSources, 'simCardResource' | 'simType'> {
  /** The card that has the number. */
  presentSim?: SimResource;
  /** The card that is to have it next. */
  nextSim?: SimResource;
  lastSwapOrder?: SwapOrder;
  subscriberOrders?: readonly SwapOrder[] | null;
}

/** Which card an order of a new one has brought; empty until there is one. */
export const selectNewIccid = (order?: SwapOrder) =>
  selectCharacteristicFromSubscriberOrderByName(CharacteristicNames.simSwapSerialNumber, order);

const createSimCard = (
  status: SimCardStatus,
  resource: SimResource | undefined,
  numbers: Numbers,
): SimCard => ({
  type: resource?.technology ?? getSimTypeByStatus(status),
  status,
  SIMDetails: getSimDetails(resource),
  simPhoneNumber: selectSimPhoneNumber(resource),
  networkProfile: resource?.networkProfile,
  ...numbers,
});

/** The cards of a number: the present one, and one that is to take its place. */
export function createSimCards(sources: SimCardsSources, numbers: Numbers): SimCard[] {
  const { presentSim, nextSim, lastSwapOrder, subscriberOrders } = sources;
  const newIccid = selectNewIccid(lastSwapOrder);
  const presentStatus = mapSimCardStatus({
    ...sources,
    simCardResource: presentSim,
    simType: presentSim?.technology,
  });
  const nextStatus = mapSimCardStatusForSimSwap({
    simCardResource: nextSim,
    lastSimSwapOrder: lastSwapOrder,
    newIccidForSimSwap: newIccid,
    simSwapCompleteSubscriberOrder: selectSimSwapCompleteSubscriberOrderByIccid(
      newIccid,
      subscriberOrders ?? [],
    ),
  });
  return [
    ...(presentStatus ? [createSimCard(presentStatus, presentSim, numbers)] : []),
    ...(nextStatus ? [createSimCard(nextStatus, nextSim, numbers)] : []),
  ];
}

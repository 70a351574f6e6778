/*
 * Works out how far the replacement of a SIM card has come, from the swap order, the ICCID of the
 * new card, that card's resource and the order that completes a physical swap. The exported mapper
 * settles the states that both kinds of card share, then hands the same sources to one helper for
 * eSIMs and another for physical cards. Undefined means that no replacement is under way to be
 * shown.
 */
import { TMF622ProductOrderStateType } from '../../schema/enumerations';
import {
  CharacteristicNames,
  getProductCategory,
  selectCharacteristicFromSubscriberOrderByName,
  SimSwapOrderType,
  type SubscriberOrder,
} from '../subscriberOrders';
import { isPendingOrder } from '../subscription/pendingOrders';
import { SimCardStatus } from './simCardStatus';
import { NetworkOperationalState, SmdpAdministrativeStatus, type SimResource } from './simResource';

/**
 * Keeps orderDate, though nothing here reads it, because the lookups from subscriberOrders require
 * it in their order type.
 */
export type SwapOrder = Pick<
  SubscriberOrder,
  'category' | 'orderDate' | 'productOrderItem' | 'state'
>;

/** The order that puts a new physical card into service. */
export const selectSimSwapCompleteSubscriberOrderByIccid = <Found extends SwapOrder>(
  iccid: string,
  orders: readonly Found[] = [],
) =>
  orders.find(
    (order) =>
      getProductCategory('simswap-complete', order) &&
      selectCharacteristicFromSubscriberOrderByName(CharacteristicNames.serialNumber, order) ===
        iccid,
  );

interface SimSwapSources {
  /** The new card. */
  simCardResource?: SimResource | null;
  lastSimSwapOrder?: SwapOrder;
  /** Empty until the order names a card. */
  newIccidForSimSwap?: string;
  simSwapCompleteSubscriberOrder?: SwapOrder;
}

/**
 * Allocated, Error and a missing resource or profile all end in the default branch and give no
 * status.
 */
function getESimSwapStatus({ simCardResource }: SimSwapSources) {
  const { smdpAdministrativeStatus, networkOperationalState } =
    simCardResource?.networkProfile ?? {};
  switch (smdpAdministrativeStatus) {
    case SmdpAdministrativeStatus.Available:
      return SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION;
    case SmdpAdministrativeStatus.Released:
      return SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION;
    case SmdpAdministrativeStatus.Installed:
      // A missing operational state counts like Active here: only an explicit Inactive means that
      // the eSIM is still being activated.
      return networkOperationalState === NetworkOperationalState.Inactive
        ? SimCardStatus.ESIM_ACTIVATION_PROCESSING
        : undefined;
    default:
      return undefined;
  }
}

function getPhysicalSwapStatus({ simSwapCompleteSubscriberOrder: completion }: SimSwapSources) {
  // The absence of a completion order is itself the signal that the card still waits to be
  // activated.
  if (!completion) return SimCardStatus.SIM_SWAP_READY_FOR_ACTIVATION;
  return isPendingOrder(completion) ? SimCardStatus.SIM_SWAP_ACTIVATION_PROCESSING : undefined;
}

/** The status of the card that is to replace the present one; none once it has done so. */
export function mapSimCardStatusForSimSwap(sources: SimSwapSources) {
  const { lastSimSwapOrder: order, newIccidForSimSwap } = sources;
  // An order without the characteristic reads as an empty string, so it is treated as a physical
  // card.
  const isESim =
    selectCharacteristicFromSubscriberOrderByName(CharacteristicNames.simSwapType, order) ===
    SimSwapOrderType.eSim;
  const isCompleted = order?.state === TMF622ProductOrderStateType.completed;

  // Has to come before the helpers: a completed physical order without an ICCID would otherwise be
  // reported as ready for activation.
  if (isPendingOrder(order) || (isCompleted && !newIccidForSimSwap)) {
    return isESim
      ? SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION
      : SimCardStatus.SIM_SWAP_NOT_READY_FOR_ACTIVATION;
  }
  // An order that is neither pending nor completed, such as a failed one, gives no status even
  // when an ICCID is known.
  if (!isCompleted) return undefined;
  return isESim ? getESimSwapStatus(sources) : getPhysicalSwapStatus(sources);
}

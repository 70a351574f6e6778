/*
 * Works out the status of the SIM card that has a number. An order still under way is considered
 * first, then an eSIM profile waiting to be activated, and last whether the card in service is
 * blocked. The result may be undefined, and createSimCards then leaves the card out.
 */
import {
  TMF637ProductStatusType,
  TMF639SIMType,
  TMF645ServiceStateType,
} from '../../schema/enumerations';
import type { AccountOrder } from '../subscriberOrders';
import {
  getRootNewOrderForDAVivadTariff,
  getRootNewOrderType,
} from '../subscription/newSubscription';
import { SimCardStatus } from './simCardStatus';
import { SmdpAdministrativeStatus, type SimResource } from './simResource';

type Order = Pick<AccountOrder, 'category' | 'substate'>;

export interface SimCardSources {
  simCardResource?: SimResource | null;
  baOrders?: { productOrder?: readonly Order[] | null } | null;
  product?: { status: string | null } | null;
  serviceQualificationStolenLost?: { service: { state: string | null } | null } | null;
  simType?: TMF639SIMType | null;
  isESimSupported?: boolean;
}

/** A card of which it is not known yet whether it is blocked has no status. */
function getStatusInService({
  simType,
  serviceQualificationStolenLost,
  isESimSupported,
}: SimCardSources) {
  const isESim = simType === TMF639SIMType.eSIM;
  // Without a simType the switch gets no state and falls to the default.
  switch (simType && serviceQualificationStolenLost?.service?.state) {
    // The state belongs to the stolen-or-lost service, not to the card: active there means that
    // the card is blocked.
    case TMF645ServiceStateType.active:
      return isESim ? SimCardStatus.ESIM_BLOCKED : SimCardStatus.SIM_BLOCKED;
    case TMF645ServiceStateType.inactive:
      if (isESim) return SimCardStatus.ESIM_ACTIVE;
      return isESimSupported ? SimCardStatus.SIM_ACTIVE_ESIM_ELIGIBLE : SimCardStatus.SIM_ACTIVE;
    default:
      return undefined;
  }
}

/** The status of the card that has the customer's number. */
export function mapSimCardStatus(sources: SimCardSources) {
  const { simCardResource, baOrders, product } = sources;
  const order = getRootNewOrderForDAVivadTariff(baOrders?.productOrder);
  const orderedType = getRootNewOrderType(order);
  const isPreactivated = order?.substate === 'preactivated';
  const isPending = product?.status === TMF637ProductStatusType.pendingActive;

  // An ordered eSIM stays not ready until its order is preactivated and the product is no longer
  // pending. An order that is preactivated with a pending product therefore still stops here.
  if (orderedType === TMF639SIMType.eSIM && (!isPreactivated || isPending)) {
    return SimCardStatus.ESIM_PROFILE_NOT_READY_FOR_ACTIVATION;
  }
  // Holds without any order too; just an order for a physical SIM rules it out, even if the
  // profile is released.
  if (
    orderedType !== TMF639SIMType.SIM &&
    product?.status === TMF637ProductStatusType.active &&
    simCardResource?.networkProfile?.smdpAdministrativeStatus === SmdpAdministrativeStatus.Released
  ) {
    return SimCardStatus.ESIM_PROFILE_READY_FOR_ACTIVATION;
  }
  // Once the product is active, a physical SIM is no longer on the way and is judged by its
  // service state below.
  if (orderedType === TMF639SIMType.SIM && (!product || isPending)) {
    return SimCardStatus.SIM_ON_THE_WAY;
  }
  return getStatusInService(sources);
}

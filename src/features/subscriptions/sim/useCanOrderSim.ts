import { findSimPart } from '@/graphql/model/simCard/simPart';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';

/** Whether a line has what the order of a new card or eSIM is about. */
export const useCanOrderSim = (serviceNumber?: string) =>
  Boolean(findSimPart(useDAVivadTariffIds(serviceNumber).product));

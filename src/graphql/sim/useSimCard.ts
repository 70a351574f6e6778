import { useMemo } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { geteSIMSupported, getMockedSimCards } from '@/core/store/selectors/tariffPurchase';
import { mergeSources } from '../client/mergeSources';
import type { QueryChanges } from '../client/useServerQuery';
import type { GetSimResourceQuery, GetSubscriberOrdersQuery } from '../generated/operations';
import { createSimCards, selectNewIccid } from '../model/simCard/createSimCards';
import { type SimCard, sortSimCardsByPriority } from '../model/simCard/simCards';
import { findSimPart } from '../model/simCard/simPart';
import { selectIccidNumber } from '../model/simCard/simResource';
import { pendingOrderStates, selectOrdersOfLine } from '../model/subscription/pendingOrders';
import { useBillingAccountOrders } from '../orders/billingAccountOrders';
import {
  TMF645ServiceQualificationCategory,
  useServiceQualification,
} from '../orders/serviceQualification';
import { useSubscriberOrders } from '../orders/subscriberOrders';
import { useDAVivadTariffIds } from '../products/digitalSubscriptionIds';
import { useGetResource } from '../resources/simResource';
import { TMF622ProductOrderStateType, TMF645ServiceStateType } from '../schema/enumerations';
import { replaceSimCardsWithMocks } from './eSimPlaceholders';
import { useEndOfESimActivation, usePollingOnESimActivation } from './eSimPolling';

interface SimCardOptions {
  customServiceNumber?: string;
  customBaNumber?: string;
  customQueryParams?: {
    simResourceCustomParams?: QueryChanges<GetSimResourceQuery>;
    subscriberOrdersCustomParams?: QueryChanges<GetSubscriberOrdersQuery>;
  };
  enabled?: boolean;
  /** Without them a blocked card counts as one that works, and nobody waits to hear of it. */
  withBlocks?: boolean;
  /** Has the last word on the order of the cards. */
  sortSimCards?: (cards: SimCard[]) => SimCard[];
}

/** Failed orders are left out, so a card whose activation has failed is ready for another. */
export const swapOrderStates = [...pendingOrderStates, TMF622ProductOrderStateType.completed];
const notBlocked = { service: { state: TMF645ServiceStateType.inactive } };
const keepOrder = (cards: SimCard[]) => cards;

/** The SIM cards and eSIMs of the digital subscription, once all that decides their status is known. */
export function useSimCard({
  customServiceNumber,
  customBaNumber,
  customQueryParams: { simResourceCustomParams, subscriberOrdersCustomParams } = {},
  enabled = true,
  withBlocks = true,
  sortSimCards = keepOrder,
}: SimCardOptions = {}) {
  const ids = useDAVivadTariffIds(customServiceNumber);
  const serviceNumber = enabled ? (customServiceNumber ?? ids.serviceNumber) : '';
  const baNumber = enabled ? (customBaNumber ?? ids.baNumber) : '';

  const numberOrders = useSubscriberOrders(
    serviceNumber,
    swapOrderStates,
    subscriberOrdersCustomParams,
  );
  const billingAccountOrders = useBillingAccountOrders(baNumber, pendingOrderStates);
  const qualification = useServiceQualification(withBlocks ? serviceNumber : '', {
    searchCategory: TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND,
  });

  const resourceParams = { ...usePollingOnESimActivation(), ...simResourceCustomParams };
  const present = useGetResource({ msisdn: serviceNumber }, true, resourceParams);
  const presentSim = present.data?.resource?.[0];
  const lastSwapOrder = numberOrders.simSwapSubscriberOrders[0];
  const newIccid = selectNewIccid(lastSwapOrder);
  const isNewCard = present.isSuccess && newIccid !== selectIccidNumber(presentSim);
  const next = useGetResource({ iccId: newIccid }, isNewCard, resourceParams);
  const nextSim = next.data?.resource?.[0];
  useEndOfESimActivation(present);
  useEndOfESimActivation(next);

  const { isSuccess, isError, isLoading, refetch } = mergeSources([
    ids,
    numberOrders,
    billingAccountOrders,
    qualification,
    present,
    next,
  ]);

  const { product } = ids;
  const accountOrders = billingAccountOrders.data?.productOrder;
  const subscriberOrders = numberOrders.data?.subscriberOrders;
  const serviceQualificationStolenLost = withBlocks
    ? qualification.serviceQualificationStolenLost
    : notBlocked;
  const isESimSupported = useAppSelector(geteSIMSupported);

  const cards = useMemo(
    () =>
      isSuccess
        ? createSimCards(
            {
              presentSim,
              nextSim,
              lastSwapOrder,
              subscriberOrders,
              baOrders: { productOrder: selectOrdersOfLine(accountOrders, serviceNumber) },
              product,
              serviceQualificationStolenLost,
              isESimSupported: isESimSupported && Boolean(findSimPart(product)),
            },
            { baNumber, serviceNumber },
          )
        : [],
    [
      isSuccess,
      presentSim,
      nextSim,
      lastSwapOrder,
      subscriberOrders,
      accountOrders,
      product,
      serviceQualificationStolenLost,
      isESimSupported,
      baNumber,
      serviceNumber,
    ],
  );
  const placeholders = useAppSelector(getMockedSimCards);
  const sorted = useMemo(
    () => sortSimCardsByPriority(replaceSimCardsWithMocks(cards, placeholders)),
    [cards, placeholders],
  );

  return { simCardData: sortSimCards(sorted), isLoading, isError, isSuccess, refetch };
}

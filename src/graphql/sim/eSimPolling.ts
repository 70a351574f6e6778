import { useEffect } from 'react';

import { now } from '@/core/language/clock';
import { selectLine } from '@/core/session/line';
import { useAppSelector } from '@/core/store/hooks';
import { getMockedSimCards } from '@/core/store/selectors/tariffPurchase';
import { deleteMockedSimCard, type MockedSimCard } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import type { GetSimResourceQuery } from '../generated/operations';
import { isESimInUse } from '../model/simCard/simResource';
import { invalidateSubscriberOffers } from '../offers/productOfferingQualification';
import { invalidateSimResources } from '../resources/simResource';
import { findPlaceholder } from './eSimPlaceholders';

export const ESIM_ACTIVATION_POLLING_INTERVAL = 15_000;

/** What an answer says of an eSIM that this phone has installed, if it is about one. */
function readActivation(placeholders: readonly MockedSimCard[], answer?: GetSimResourceQuery) {
  const resource = answer?.resource?.[0];
  const placeholder = findPlaceholder(placeholders, resource);
  if (!placeholder) return undefined;
  const end = Number(placeholder.customFields?.pollingTerminationDate ?? 0);
  return { placeholder, isOver: now().valueOf() > end || isESimInUse(resource) };
}

/** Has a SIM card read again and again while the network still has to let it in. */
export function usePollingOnESimActivation() {
  const placeholders = useAppSelector(getMockedSimCards);
  return {
    pollEvery: (answer?: GetSimResourceQuery) => {
      const activation = readActivation(placeholders, answer);
      return activation && !activation.isOver ? ESIM_ACTIVATION_POLLING_INTERVAL : false;
    },
  };
}

interface Answer {
  data?: GetSimResourceQuery;
  dataUpdatedAt: number;
}

/** Goes back to what the network says of an eSIM once it is in use, or has not been for too long. */
export function useEndOfESimActivation({ data, dataUpdatedAt }: Answer) {
  const placeholders = useAppSelector(getMockedSimCards);

  useEffect(() => {
    // Several lists may show the eSIM; the first to notice acts for all.
    const activation = readActivation(getMockedSimCards(store.getState()), data);
    if (!activation?.isOver) return;
    store.dispatch(deleteMockedSimCard(activation.placeholder));
    const state = store.getState();
    const msisdn = data?.resource?.[0]?.msisdn || selectLine(state).serviceNumber;
    const billingAccountId = selectLine(state, msisdn).baNumber;
    void invalidateSimResources({ msisdn });
    void invalidateSubscriberOffers({ serviceNumber: msisdn, billingAccountId });
  }, [data, dataUpdatedAt, placeholders]);
}

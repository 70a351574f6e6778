/*
 * Lists the tariffs and passes a pick on to useTariffStep, which leads to step 2 if the cart
 * already has the chosen delivery and to step 1 if not.
 */
import type { ReactNode } from 'react';

import { TariffListing, type Offers } from '../plans/TariffListing';
import { Step } from '../shell/Step';
import type { Source } from '../shell/useAttempt';
import { useTariffStep } from './useTariffStep';

export type OfferSource = Source & { productOfferingList?: Offers };

export function PickTariff({ offers, children }: { offers: OfferSource; children?: ReactNode }) {
  const { choose, sources } = useTariffStep((isDeliverySet) => (isDeliverySet ? 2 : 1));
  return (
    <Step sources={[offers, ...sources]}>
      {children}
      <TariffListing tariffData={offers.productOfferingList} handleSelectedPlan={choose} />
    </Step>
  );
}

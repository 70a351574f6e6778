/*
 * Checks which routes the two dashboard cards lead to for a given SIM status, and which SIM card
 * is read first during a swap to an eSIM.
 */
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { TMF639SIMType } from '@/graphql/schema/enumerations';
import { mainCardRoute, secondaryCardRoute, sortSimCards } from './cardRules';

it.each([
  [undefined, 'Subscription', 'SubscriptionHistory'],
  [SimCardStatus.ESIM_ACTIVE, 'Subscription', 'SubscriptionHistory'],
  [SimCardStatus.SIM_ON_THE_WAY, 'Subscription', undefined],
  [SimCardStatus.ESIM_BLOCKED, 'MySIMScreen', 'SubscriptionHistory'],
])('with a SIM card that is %s the cards lead to %s and %s', (sim, main, secondary) => {
  expect([mainCardRoute(sim), secondaryCardRoute(sim)]).toEqual([main, secondary]);
});

it.each([
  [SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION, TMF639SIMType.SIM],
  [SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION, TMF639SIMType.eSIM],
])('beside a new eSIM that is %s the cards read the %s', (status, type) => {
  // The new eSIM comes first in the input: while it is not ready the list is reversed to SIM,
  // eSIM; once it is ready the order stays.
  const cards = [
    { type: TMF639SIMType.eSIM, status },
    { type: TMF639SIMType.SIM, status: SimCardStatus.SIM_ACTIVE },
  ];
  expect(sortSimCards(cards)[0]?.type).toBe(type);
});

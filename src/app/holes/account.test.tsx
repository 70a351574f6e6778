/*
 * Looks for faults on the card and message screens, and in what follows the account once somebody
 * is logged in. The scenes go through findFaultsOf by their place, while the last test gives
 * findFaults its own way to draw and to log in. In both, an empty object means that no fault was
 * found.
 */
import {
  amounts,
  draw,
  findFaults,
  findFaultsOf,
  logIn,
  payment,
  type Scene,
} from './testing/trials';

import { HomeHeader } from '@/features/dashboard/QMA12DashboardScreen/HomeHeader';
import { TealiumObserver } from '../observers/TealiumObserver';
import { useAirshipObserver } from '../observers/useAirshipObserver';
import { useCurrentAccountObserver } from '../observers/useCurrentAccountObserver';

const CARDS = 'VerticalProductSelectorScreen';

const scenes: Scene[] = [
  { who: 'magdalena.ticha', place: CARDS, shows: 'Data v roamingu', only: amounts },
  { who: 'karel.sykora', place: CARDS, shows: 'Pevný internet', only: /GetProducts|Problems/ },
  { who: 'jiri.tesar', place: CARDS, shows: 'Korimo TV Plus', only: payment },
  { who: 'petr.dvoracek', place: 'QMA12MessagesScreen', shows: 'Síť 5G' },
];

it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  expect(await findFaultsOf(scene)).toEqual({});
});

/**
 * Hooks run only inside a component, so this one hosts both observers next to the header whose
 * text the test waits for.
 */
function LoggedIn() {
  useCurrentAccountObserver();
  useAirshipObserver();
  return (
    <>
      <TealiumObserver />
      <HomeHeader />
    </>
  );
}

it('takes a login, a customer and a privacy profile whichever field is missing', async () => {
  // The pattern is anchored, so "customer" counts at the start of a name but not further inside
  // it.
  const faults = await findFaults({
    shows: 'Petr Dvořáček',
    only: /^(tokenExchange user_info|customer|partyPrivacyProfile)/,
    show: () => draw(<LoggedIn />),
    renew: () => logIn('petr.dvoracek'),
  });
  expect(faults).toEqual({});
});

/*
 * Looks for faults on the home screen as five different users see it.
 */
import { findFaultsOf, offers, payment, type Scene } from './testing/trials';

const HOME = 'QMA12DashboardScreen';

/**
 * Only the first scene goes without `only`; the others narrow the search, even where the text is
 * the same, as for ondrej.kosina.
 */
const scenes: Scene[] = [
  { who: 'petr.dvoracek', place: HOME, shows: 'Zaplaťte do' },
  { who: 'jana.malinova', place: HOME, shows: '12 Kč', only: /remainingValue|validFor/ },
  { who: 'ondrej.kosina', place: HOME, shows: 'Zaplaťte do', only: payment },
  { who: 'nikola.pokorna', place: HOME, shows: 'Nová rychlost', only: /productOrderItem/ },
  { who: 'filip.novotny', place: HOME, shows: 'Korimo TV Start', only: offers },
];

it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  expect(await findFaultsOf(scene)).toEqual({});
});

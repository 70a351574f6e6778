/*
 * Looks for faults on the product detail and on the screens and modals for SIMs, payments,
 * subscriptions and roaming.
 */
import { amounts, findFaultsOf, offers, payment, type Scene } from './testing/trials';

import { ModalEnum } from '@/core/modals/modalEnum';

/**
 * Without `as const` the place would widen to string and no longer fit Scene. The tab is 0 unless
 * given: detail('420609100101', 1) opens the same product as detail('420609100101'), but on tab 1.
 */
const detail = (serviceNumber: string, activeTab = 0) => ({
  place: 'ProductsAndServicesScreen' as const,
  params: { serviceNumber, activeTab },
});

const scenes: Scene[] = [
  { who: 'petr.dvoracek', ...detail('420609100203'), shows: '5 GB' },
  { who: 'jana.malinova', ...detail('420609100101'), shows: 'Platnost kreditu', only: amounts },
  { who: 'jana.malinova', ...detail('420609100101', 1), shows: 'vás bude stát' },
  { who: 'olga.novackova', ...detail('80100505'), shows: 'Balíček Sport', only: /GetProducts/ },
  { who: 'renata.kubickova', ...detail('420609100308'), shows: 'pozastaveno od' },
  { who: 'nikola.pokorna', ...detail('420609100311'), shows: 'změněno od', only: /Subscriber/ },
  { who: 'jiri.tesar', ...detail('80100412'), shows: 'bude zrušeno', only: payment },
  { who: 'tereza.lipova', ...detail('420609100301', 2), shows: 'Naplánováno', only: /Payment/ },

  { who: 'tereza.lipova', place: 'MySIMScreen', shows: '609 100 301', only: /Resource/ },
  { who: 'tereza.lipova', place: 'PaymentSummaryScreen', shows: 'Datum platby', only: /Payment/ },
  { who: 'tereza.lipova', place: ModalEnum.CHANGE_SUBSCRIPTION, shows: '360 Kč', only: offers },
  { who: 'tereza.lipova', place: ModalEnum.CANCEL_SUBSCRIPTION, shows: 'ke dni', only: payment },
  {
    who: 'tereza.lipova',
    place: 'PickedCountryScreen',
    params: {
      country: { code: 'CH', name: 'Švýcarsko', isEU: false },
      line: { serviceNumber: '420609100301', baNumber: '2000301', caNumber: '1000301' },
    },
    shows: '99 Kč za den',
    only: offers,
  },
];

// The tab is not part of the title, so both detail scenes of jana.malinova run under the same
// name; the expected text tells them apart.
it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  expect(await findFaultsOf(scene)).toEqual({});
});

/*
 * Looks for faults along the tariff and TV purchases, both on their opening view and after the
 * steps listed in `after`. The scenes share one store, which is put back to a known state before
 * each of them.
 */
import { findFaultsOf, offers, type Scene } from './testing/trials';

import { setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { clearStorage } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';

const CONTINUE = 'onboarding_step_button_continue';
/**
 * Case counts: "previewProductOrder" alone does not match, since the pattern wants a capital P.
 */
const cart = /Cart|Preview/;

/**
 * Stands in the store as a draft from the start, so no scene has to list steps for filling in an
 * address.
 */
const residence = {
  givenName: 'Radka',
  familyName: 'Šimková',
  phone: '777 123 456',
  streetName: 'Česká',
  houseNo: '12/3',
  city: 'Brno',
  postcode: '602 00',
};

// The choices of one scene would otherwise still be in the store when the next begins.
beforeEach(() => {
  store.dispatch(clearStorage());
  store.dispatch(setResidenceDraft(residence));
});

const scenes: Scene[] = [
  { who: 'filip.novotny', place: 'TariffPurchaseNewCustomer', shows: 'Tarvo Basic' },

  {
    who: 'karel.sykora',
    place: 'TariffPurchaseNewCustomer',
    after: [
      'selectPlan-Tarvo Super',
      'onPressPickDataCardArea-purchase_type-DONT_HAVE_SIM',
      'deliveryMethod-0',
      CONTINUE,
    ],
    shows: 'Dokončit objednávku',
    only: cart,
  },
  {
    who: 'radka.simkova',
    place: 'TariffPurchaseForMigration2Screen',
    after: ['selectPlan-Tarvo Super', 'deliveryMethod-0'],
    shows: 'Vaše současné číslo',
    only: cart,
    summed: /previewProductOrder\.characteristic/,
  },
  { who: 'jana.malinova', place: 'KRTVPurchase3Screen', shows: 'Korimo TV Plus', only: offers },
  {
    who: 'radka.simkova',
    place: 'KRTVPurchase3Screen',
    after: [
      'selectPlan-Korimo TV Plus',
      'summaryCompleteOrderBtn',
      'KRTVtermsAndCondition',
      CONTINUE,
    ],
    shows: 'Dokončit objednávku',
    only: cart,
  },
];

it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  expect(await findFaultsOf(scene)).toEqual({});
});

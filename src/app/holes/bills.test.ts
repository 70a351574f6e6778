/*
 * Looks for faults on the bill screens, the payment modals and the business overview, with one
 * test for each scene.
 */
import { findFaultsOf, type Scene } from './testing/trials';

import { ModalEnum } from '@/core/modals/modalEnum';

/**
 * The same account goes by `id` for ReceivedPaymentOverview and the Payment modal, but by
 * `billingAccountId` for BillingScreenThird and PROMISE_TO_PAY, where a plain `id` means something
 * else or is not given.
 */
const payer = '2000202';

const scenes: Scene[] = [
  {
    who: 'petr.dvoracek',
    place: 'BillingScreenSecond',
    shows: 'Předchozí vyúčtování',
    summed: /getUsages/,
  },
  {
    who: 'petr.dvoracek',
    place: 'BillingScreenThird',
    params: { id: '770020207', billingAccountId: payer },
    shows: 'Variabilní symbol',
    summed: /getBillSummary/,
  },
  {
    who: 'petr.dvoracek',
    place: 'ReceivedPaymentOverview',
    params: { id: payer },
    shows: 'Kč',
  },
  { who: 'petr.dvoracek', place: ModalEnum.Payment, params: { id: payer }, shows: 'Splatnost' },
  {
    who: 'petr.dvoracek',
    place: ModalEnum.PROMISE_TO_PAY,
    params: { billingAccountId: payer },
    shows: 'Posunout zdarma',
  },
  {
    who: 'pavla.kucerova',
    place: ModalEnum.Billing,
    shows: 'Celkem k zaplacení',
    only: /remainingAmount/,
  },
  {
    who: 'tereza.simkova',
    place: 'BusinessOverview',
    isBusiness: true,
    shows: 'Cena za měsíc',
    summed: /productPrice|productCharacteristic|getCustomerBills/,
  },
];

// Comparing with an empty object makes a failure print the faults themselves.
it.each(scenes)('$place makes sense to $who whichever field is missing', async (scene) => {
  expect(await findFaultsOf(scene)).toEqual({});
});

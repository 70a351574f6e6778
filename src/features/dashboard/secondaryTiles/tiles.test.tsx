/*
 * Checks which tiles are picked for the dashboard and what a tile says for given data. Most cases
 * pass plain facts to a tile maker and let `read` render the result through HighlightsCard and
 * join the visible texts into one string, so a single expectation covers amounts, Czech wording
 * and colour. These cases rely on the language and the day set in `beforeAll`. The speed tile is
 * judged differently, by the modal that a press on it asks for.
 */
import { screen } from '@testing-library/react-native';

import { nowConfig } from '@/core/language/clock';
import { ModalEnum } from '@/core/modals/modalEnum';
import { getThemeImages } from '@/core/theme';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { Status } from '@/graphql/model/subscription/status';
import { KRTVTarvoProductStatus } from '@/graphql/model/tvSubscription/status';
import { answer } from '@/graphql/testing/answer';
import { HighlightsCard } from '@/kestrel/libs/homepage/highlights/HighlightsCard';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { createProviders, renderWithProviders } from '@/testing/render';
import { mapCustomerBillConfig } from './billingTile';
import { mapPayGoCreditTile } from './prepaidTiles';
import { createSpeedTile } from './speedTile';
import { createSubscriptionTile } from './subscriptionTiles';
import type { Tile } from './tileParts';
import { pickTiles } from './useSecondaryListConfig';

const images = getThemeImages('light');

// The expected texts are Czech. The day is held in March 2026 because a tile without a period
// start names the current month, so 'Březen' (March) would otherwise hold only in some months.
beforeAll(() => {
  createProviders({ language: 'cs' });
  nowConfig.mockNow = dayjs('2026-03-10');
});
afterAll(() => delete nowConfig.mockNow);

/** All that a tile says, and whether it is red. */
function read(tile?: Tile) {
  // A maker may give no tile at all. Turning that into a word lets the tables expect it like any
  // other text.
  if (!tile) return 'none';
  renderWithProviders(<HighlightsCard {...tile} />);
  // The pattern needs at least one character, so empty texts drop out, and the rest come in the
  // order in which they are rendered. The colour is not read from the screen: 'red' is added when
  // the tile carries gradient props.
  const texts = screen.getAllByText(/./).map(({ props }) => String(props.children));
  return [...texts, ...(tile.gradientProps ? ['red'] : [])].join(' | ');
}

// The digit is the priority, and the letter only tells equals apart, since parseInt('1a') is 1.
// Three tiles are cut to two: 7 2 8 sorts to 2 7 8 and leaves 2 7. Five are cut to four, and 1a
// stays before 1b because the sort keeps the order of equals.
it.each([
  ['7', '7'],
  ['7 2 8', '2 7'],
  ['2 1a 8 1b 7', '1a 1b 2 7'],
])('of the priorities %s shows %s', (offered, shown) => {
  const tiles = offered.split(' ').map((name) => ({ name, priority: parseInt(name) }));
  expect(pickTiles(tiles).map(({ name }) => name)).toEqual(shown.split(' '));
});

describe('the billing tile', () => {
  // The date doubles as the id, so bills made with the default date share one id. Give bills
  // different dates where the case depends on which is newer.
  const bill = (state: string, value: number, billDate = '2026-03-01', method = 'BANK') => ({
    id: billDate,
    state,
    billDate,
    paymentDueDate: '2026-03-15',
    amountDue: { value, unit: 'CZK' },
    remainingAmount: null,
    billingAccount: null,
    paymentMethod: { id: '1', name: method },
    billingPeriod: { startDateTime: '2026-02-01', endDateTime: '2026-02-28' },
  });
  const unpaid = (amount: string) => `Vyúčtování | ${amount} | Zaplaťte do 15.3.2026 | red`;
  const spent = 'Vyúčtování | 99 Kč | Březen';

  // An open bill wins over the spending, and the newest open one is shown: 200 from March, not 100
  // from February. The SIPO wording appears only if no other bill is open. A bill of 89 is passed
  // over while one of 100 is still asked for, so the older 400 shows in its place.
  it.each([
    ['one unpaid bill', [bill('settled', 500), bill('sent', 1248.5)], unpaid('1\u00a0248.5 Kč')],
    ['the newer of two', [bill('sent', 100, '2026-02-01'), bill('sent', 200)], unpaid('200 Kč')],
    [
      'SIPO',
      [bill('sent', 300, '2026-03-01', 'SIPO'), bill('settled', 400)],
      'Platba přes SIPO | 300 Kč | Splatnost 15.3.2026 | red',
    ],
    [
      'SIPO and another',
      [bill('sent', 300, '2026-03-02', 'SIPO'), bill('sent', 400)],
      unpaid('300 Kč'),
    ],
    ['a bill that is partly paid', [bill('partiallyPaid', 500)], spent],
    ['a bill too small to be paid', [bill('sent', 89)], spent],
    [
      'a small bill and another',
      [bill('sent', 89), bill('sent', 400, '2026-02-01')],
      unpaid('400 Kč'),
    ],
    ['no issued bill', [bill('new', 500)], 'none'],
  ])('%s', (_, bills, said) => {
    // The fraction is cut off, not rounded: 99.9 is expected as 99 Kč.
    const spending = { amount: 99.9, units: 'CZK' };
    expect(read(mapCustomerBillConfig({ bills, spending, isEndUser: false, images })[0])).toBe(
      said,
    );
  });

  // An unpaid bill does not need the spending, so its failure stays hidden. With a settled bill
  // the tile falls back on the spending and has to offer another try.
  it.each([
    ['sent', unpaid('500 Kč')],
    ['settled', expect.stringContaining('Zkusit znovu')],
  ])('with a bill that is %s, and a spending that has failed', (state, said) => {
    const facts = { bills: [bill(state, 500)], isEndUser: false, images, isError: true };
    // The second row expects a matcher object, which `toEqual` applies to the text; `toBe` would
    // compare the two by identity and fail.
    expect(read(mapCustomerBillConfig(facts)[0])).toEqual(said);
  });

  // The clock says March, yet a period that began on 28 February must read 'Únor' (February). No
  // spending is passed, hence 0 Kč.
  it('names the running period by the month in which it began', () => {
    const facts = { bills: [bill('settled', 500)], isEndUser: false, images };
    const [tile] = mapCustomerBillConfig({ ...facts, periodStart: '2026-02-28T00:00:00+01:00' });
    expect(read(tile)).toBe('Vyúčtování | 0 Kč | Únor');
  });

  it('shows an end user, who has no bills, what was spent', () => {
    const [tile] = mapCustomerBillConfig({ bills: [], isEndUser: true, images });
    expect(read(tile)).toBe('Vyúčtování | 0 Kč | Březen');
  });
});

// The price is rounded up here, 599.2 to 600 Kč, unlike the spending and the credit, which lose
// their fraction. An active subscription names the month of its renewal, so 5 April gives 'Duben'.
// The last two statuses must give no tile.
it.each([
  [Status.ACTIVE, 'Předplatné | 600 Kč | Duben'],
  [Status.PAYMENT_FAILED, 'Předplatné | 600 Kč | Zaplaťte do 5.4.2026 | red'],
  [Status.FIRST_PAYMENT_FAILED, 'Předplatné | 600 Kč | Uhraďte první platbu | red'],
  [Status.CANCEL_RAISED, 'Předplatné | 600 Kč | Platba je pozastavená'],
  [SimCardStatus.SIM_ON_THE_WAY, 'Předplatné | 600 Kč | Po aktivaci služby'],
  [SimCardStatus.ESIM_ACTIVATION_PROCESSING, 'Předplatné | 600 Kč | Po aktivaci služby'],
  [KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION, 'Předplatné | Aktivujeme službu'],
  [Status.PAYMENT_IN_PROGRESS, 'none'],
  [Status.OTHER, 'none'],
])('tells of a subscription that is %s', (status, said) => {
  const subscription = { status, nextPaymentPrice: 599.2, renewalDate: '2026-04-05' };
  expect(read(createSubscriptionTile(subscription, { images }))).toBe(said);
});

// 120.9 is cut to 120. The same credit of 30 is called low without extra credit, but with 100
// extra that note gives way to the extra amount.
it.each([
  [120.9, 0, 'Kredit | 120 Kč | Platnost do 1.6.2026'],
  [30, 0, 'Kredit | 30 Kč | Nízký kredit'],
  [30, 100, 'Kredit | 30 Kč | 100 Kč extra kreditu'],
])('tells of a credit of %d with %d extra', (credit, extra, said) => {
  const buckets = [
    {
      usageType: 'money:credit',
      remainingValue: { amount: credit, units: 'CZK' },
      validFor: { endDateTime: '2026-06-01' },
    },
    { usageType: 'money:extraCredit', remainingValue: { amount: extra, units: 'CZK' } },
  ];
  expect(read(mapPayGoCreditTile(answer(buckets), '420601', { images }))).toBe(said);
});

// `lastCall` is undefined if `open` was never called, so an expected undefined means that the
// press offered nothing, whether or not there was a tile or a handler. An active subscription that
// can move neither up nor down is such a case.
it.each([
  [Status.ACTIVE, { tierUp: true, tierDown: true }, ModalEnum.CHANGE_SUBSCRIPTION],
  [Status.ACTIVE, { tierUp: false, tierDown: false }, undefined],
  [Status.SUSPENDED, undefined, ModalEnum.REPAY_SUBSCRIPTION],
  [Status.CANCEL_RAISED, undefined, ModalEnum.CHANGE_SUBSCRIPTION],
])('offers a subscription that is %s and may change %j: %s', (status, eligibility, offer) => {
  const open = jest.fn();
  createSpeedTile(
    { status, tariffChangeEligibility: eligibility, speed: '', tierDownSpeed: '' },
    { images },
    open,
  )?.onPress?.();
  expect(open.mock.lastCall?.[0]).toBe(offer);
});

/*
 * Checks the texts, order and colours that the dashboard derives from the status of a product, for
 * the home tiles and for the product selector cards. The builders are called as plain functions,
 * with no component drawn. One mutable flag, `mockHasSeveral`, answers every feature question, and
 * it is put back to true, along with English as the language, before each test. The last test
 * walks through the states of subscription and SIM in both languages and looks for texts that were
 * left untranslated.
 */
import { dataFormatter } from '@/core/format/dataVolume';
import { quantityFormatter } from '@/core/format/quantity';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { getLineStatus } from '@/graphql/model/subscription/lineStatus';
import { Status } from '@/graphql/model/subscription/status';
import { createProviders } from '@/testing/render';
import { korimoTarvoCardBuilder } from '../productSelector/cards/korimoTarvoCardBuilder';
import { formatTitle, getCardStatusMapped } from './cards/getCardStatusMapped';
import { getSecondaryCardProps } from './cards/getSecondaryCardProps';
import { getLineTile, getPrimaryTileConfig } from './getPrimaryTileConfig';
import type { PrimaryTileInputConfig } from './model/tileInput';
import { sortTileConfigs } from './model/tileOrder';
import { getLimitedDataBody, translate } from './model/tileTexts';
import type { TileStatus } from './tileConfig';

/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the imports and lets its factory
 * refer to outer variables only with that prefix. The arrow function reads the flag on each call,
 * so a test may change it midway.
 */
let mockHasSeveral = true;
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: () => mockHasSeveral }));

beforeEach(() => {
  mockHasSeveral = true;
  createProviders({ language: 'en' });
});

const itemOf = (input: PrimaryTileInputConfig) => getPrimaryTileConfig(input)?.item;
/**
 * Undefined both for a status without a tile and for a tile without body items, so an expected
 * undefined does not tell the two apart.
 */
const bodyOf = (input: PrimaryTileInputConfig) =>
  itemOf(input)
    ?.bodyItems?.map(({ i18nKey }) => translate(i18nKey))
    .join(' ');

test('tiles stand by priority, then by number', () => {
  const tile = (status: TileStatus, serviceNumber: string) => ({ status, serviceNumber, item: {} });
  // Seven entries go in and five come out: the undefined one and the one without an `item` are
  // dropped. Number 1 is the lowest and still comes last, because the status outweighs the number.
  const sorted = sortTileConfigs([
    tile('PAYM_ROAMING', '1'),
    tile('fixedLine', '222'),
    tile('PAYM_LIMITED_DATA', '1000'),
    undefined,
    { status: 'active', serviceNumber: '5' },
    tile('PAYM_LOW_DATA', '601'),
    tile('active', '999'),
  ]);
  expect(sorted.map(({ serviceNumber }) => serviceNumber).join()).toBe('999,601,1000,222,1');
});

// The unit changes at 1000 MB, but a GB counts 1024 MB: 2560 / 1024 = 2.5 and 10 240 / 1024 = 10.
// So 1000 MB, about 0.977 GB, has to read as 1 GB.
test.each([
  [999, '999 MB of 10 GB'],
  [1000, '1 GB of 10 GB'],
  [2560, '2.5 GB of 10 GB'],
])('%d MB read "%s"', (megabytes, text) =>
  expect(getLimitedDataBody(dataFormatter(megabytes), dataFormatter(10_240))).toBe(text),
);

// A total of -1 means unlimited. The channels may arrive as text with a word of another language
// in it: of "85 programů" the number stays and the label follows the current language.
test.each<[PrimaryTileInputConfig, string | undefined]>([
  [{ status: 'PAYM_ACTIVE_SPEED_BOOSTER', totalConsumption: dataFormatter(-1) }, 'Unlimited'],
  [{ status: 'FMS_LIMITED_DATA', totalConsumption: dataFormatter(-1) }, 'Unlimited'],
  [{ status: 'KRTV_TARVO_ACTIVE', channels: '120' }, '120 channels'],
  [{ status: 'KRTV_SUBSCRIPTION', channels: '85 programů' }, '85 channels'],
  [{ status: 'activeFixedInternet', productName: 'Internet 500' }, 'Internet 500'],
  [{ status: 'KRTV_SUBSCRIPTION_OUTAGE' }, undefined],
  [{ status: 'KRTV_TARVO_PAYMENT_IN_PROGRESS' }, undefined],
  [{ status: Status.PAYMENT_IN_PROGRESS }, undefined],
])('the body of %j', (input, body) => expect(bodyOf(input)).toBe(body));

test('the credit names its extra part only where there is one', () => {
  const footer = (extra: number) =>
    itemOf({
      status: 'PAYG_LIMITED_DATA',
      moneyCredit: quantityFormatter({ amount: 100.9 }),
      extraMoneyCredit: quantityFormatter({ amount: extra }),
    })?.footerText;
  // Fractions are cut and not rounded: 100.9 reads as 100. With an extra 20 the sum is 120.9,
  // which reads as 120 and stands before the extra part.
  expect(footer(0)).toBe('Credit 100 CZK');
  expect(footer(20)).toMatch(/120.*20/);
});

test('where one subscription is all there can be, its tile is coloured and has no number', () => {
  const active = { status: Status.ACTIVE, serviceNumber: '420609000001', speed: '50 Mb/s' };
  expect(itemOf(active)).toMatchObject({ subTitle: '609 000 001', footerText: '50 Mb/s' });
  // The flag is read while the tile is built, so the same input now gives a different tile.
  mockHasSeveral = false;
  expect(itemOf(active)).toMatchObject({ status: 'ActiveLight', bgColors: expect.any(Array) });
  expect(itemOf(active)?.subTitle).toBeUndefined();

  // Frozen because the theme is shared: turning the colours round with an in-place `reverse()`
  // would throw here, so the builder has to work on a copy.
  const backgroundGradientColors = Object.freeze(['red', 'maroon']);
  const suspended = getPrimaryTileConfig(
    { status: Status.SUSPENDED },
    { colors: { backgroundGradientColors } },
  );
  expect(suspended?.item.bgColors).toEqual(['maroon', 'red']);
});

test.each(Object.values(SimCardStatus))(
  'a card that is %s takes from the home no tile that its subscription has',
  (card) => {
    // Collects the subscription states that have a tile by themselves but lose it once the state
    // of the SIM is weighed in. Comparing the list with an empty one makes a failure name those
    // states.
    const lost = Object.values(Status).filter(
      (status) =>
        itemOf({ status }) && !getLineTile(getLineStatus([{ status: card }], status), { status }),
    );
    expect(lost).toEqual([]);
  },
);

test.each([
  [Status.PAYMENT_FAILED, /10th$/],
  [Status.FIRST_PAYMENT_FAILED, /23rd$/],
  [SimCardStatus.SIM_ON_THE_WAY, /waiting_activation_footer/],
])('the card of a line that is %s', (status, footer) => {
  // The two dates differ so that the footer shows which one was used. A failed payment ends on the
  // renewal day, the 10th, while a failed first payment ends three days after the suspension, 20 +
  // 3 = 23.
  const dates = { renewalDate: '2030-03-10', suspendedDate: '2030-03-20' };
  const card = korimoTarvoCardBuilder({ status, ...dates });
  expect(card?.item.products[0]?.balance).toMatch(footer);
});

describe('the cards of the tray layout', () => {
  // "Tarvo" moves from the title to the superscript only when "Korimo" is there to carry the
  // title. A name without "Tarvo" gets an empty superscript.
  test.each([
    ['Korimo Tarvo Super', 'Korimo Super', 'tariff_postfix_name'],
    ['Tarvo Super', 'Tarvo Super', 'tariff_postfix_name'],
    ['Korimo Plus', 'Korimo Plus', ''],
  ])('title of %s', (name, title, titleSuperScript) =>
    expect(formatTitle(name)).toEqual({ title, titleSuperScript }),
  );

  test('a blocked SIM goes before a failed payment on the main card only', () => {
    const status = Status.PAYMENT_FAILED;
    const main = (sim: SimCardStatus) => getCardStatusMapped(true, { status }, { status: sim });
    expect(main(SimCardStatus.SIM_BLOCKED).bodyTitle).toBe('dashboard_blocked_sim_body_title');
    expect(main(SimCardStatus.SIM_ACTIVE).bodyTitle).toBe('dashboard_payment_failed_body_title');
    expect(getSecondaryCardProps(status, SimCardStatus.SIM_BLOCKED).footerText).toBe(
      'payment_pay_till',
    );
  });
});

// Many keys are put together from parts, where no search for a missing text would find them.
test.each(['cs', 'en'] as const)(
  'no state of a subscription shows a bare key in %s',
  (language) => {
    createProviders({ language });
    // Builds tiles and cards under both values of the flag, since each value can lead to other
    // texts. Subscription and SIM states are tried one at a time, not in every combination.
    const shown = [true, false].flatMap((hasSeveral) => {
      mockHasSeveral = hasSeveral;
      return [
        ...Object.values(Status).map((status) => ({ status, sim: undefined })),
        ...Object.values(SimCardStatus).map((sim) => ({ status: undefined, sim })),
      ].flatMap(({ status, sim }) => [
        getCardStatusMapped(true, { status }, sim && { status: sim }),
        getSecondaryCardProps(status, sim),
        itemOf({ status: status ?? sim }),
        korimoTarvoCardBuilder({ status: status ?? sim })?.item,
      ]);
    });
    // A key is recognised by three or more lowercase parts joined with underscores:
    // `usage_type_data` matches, `my_service` does not.
    const keys = JSON.stringify(shown).match(/\b[a-z0-9]+(_[a-z0-9]+){2,}\b/g) ?? [];
    // Without this lower bound, a pattern that matched nothing would let the next check pass on an
    // empty list.
    expect(keys.length).toBeGreaterThan(100);
    // A key counts as missing when translating it gives back the key itself.
    expect(keys.filter((key) => translate(key) === key)).toEqual([]);
  },
);

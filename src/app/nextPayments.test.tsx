import {
  answerOf,
  mutate,
  startOperator,
  type RunningOperator,
} from '@/graphql/testing/runningOperator';

import { act, screen, waitFor, within } from '@testing-library/react-native';
import { View } from 'react-native';

import { krPhoneNumberFormatter } from '@/core/format/phoneNumber';
import { today } from '@/core/language/clock';
import { getMonth } from '@/core/language/dates';
import { putMockedSimCard } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import { getThemeImages } from '@/core/theme';
import { useDashboardCarouselConfig } from '@/features/dashboard/primaryTiles/useDashboardCarouselConfig';
import { SecondaryTileList } from '@/features/dashboard/secondaryTiles/SecondaryTileList';
import { createSubscriptionTile } from '@/features/dashboard/secondaryTiles/subscriptionTiles';
import PaymentSummaryScreen from '@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen';
import { SubscriptionHistoryContent } from '@/features/subscriptions';
import { pickNextPaymentProps } from '@/features/subscriptions/history/nextPayment';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import { selectIccidNumber } from '@/graphql/model/simCard/simResource';
import { getPaymentStatus } from '@/graphql/model/subscription/lineStatus';
import { Status } from '@/graphql/model/subscription/status';
import { useSuspendProduct } from '@/graphql/orders/suspendProduct';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { Translator } from '@/packages/foundation/services/translator';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { createProviders, renderWithProviders } from '@/testing/render';

jest.setTimeout(30_000);

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
beforeEach(() => operator.reset());
afterAll(() => operator.stop());

function Tiles({ number }: { number: string }) {
  const { carouselConfig } = useDashboardCarouselConfig();
  const card = carouselConfig.find(({ serviceNumber }) => serviceNumber === number);
  return card && <SecondaryTileList activeConfigItem={card} place={0} onChange={() => {}} />;
}

const Payments = ({ number }: { number: string }) => (
  <>
    <View testID="payments">
      <SubscriptionHistoryContent serviceNumber={number} />
    </View>
    <View testID="summary">
      <PaymentSummaryScreen />
    </View>
  </>
);

const read = (place: string) =>
  within(screen.getByTestId(place))
    .queryAllByText(/./)
    .map(({ props }) => String(props.children).replaceAll('\u00a0', ' '))
    .join(' | ');

function expectPayments(number: string, payments: string, summary: string) {
  const row = `${krPhoneNumberFormatter(number)} | Platba | ${summary}`;
  expect(read('payments')).toContain(payments);
  expect(read('summary').replace(/Platební karta \| [*\d ]+ \| /g, '')).toContain(row);
}

/** The network still has to let in what this phone has installed. */
async function installESim() {
  const { simCardData } = await answerOf(() => useSimCard());
  const customFields = { pollingTerminationDate: Date.now() + 300_000 };
  const networkProfile = { iccid: selectIccidNumber(simCardData[0]) };
  act(() => void store.dispatch(putMockedSimCard({ networkProfile, customFields })));
}

const suspend = (serviceNumber: string) =>
  mutate(useSuspendProduct, {
    serviceNumber,
    baNumber: `20${serviceNumber.slice(-5)}`,
    level1ProductInstanceID: `${serviceNumber}-1`,
    deleteL2ProductId: `${serviceNumber}-2`,
    deleteL2ProductOfferingId: 'TARVO_SUPER',
  });

// The texts of the tables are made before anything is drawn.
createProviders({ language: 'cs' });

const inCzech = (days: number) => today().add(days, 'day').locale('cs');
const planned = inCzech(12);
const due = inCzech(1);
const day = planned.format('D.M.');

const withActivation = [
  '360 Kč | Po aktivaci služby',
  'Po aktivaci služby | 360 Kč',
  '360 Kč | Po aktivaci služby',
] as const;
const unpaid = [
  `360 Kč | Zaplaťte do ${due.format('D.M.YYYY')}`,
  'Nezaplaceno',
  `360 Kč | Datum platby | ${due.format('D. MMMM')} | Zaplatit 360 Kč`,
] as const;
const running = [
  `360 Kč | ${getMonth(planned)}`,
  `Naplánováno na ${day}`,
  `360 Kč | Datum platby | ${planned.format('D. MMMM')} | Naplánováno`,
] as const;
const suspended = [
  '360 Kč | Platba je pozastavená',
  'Platby jsou pozastavené',
  '0 Kč | Platby jsou pozastavené',
] as const;

type Case = [
  state: string,
  customer: string,
  number: string,
  tile: string,
  payments: string,
  summary: string,
  change?: (number: string) => Promise<unknown>,
];

test.each<Case>([
  ['a running line', 'tereza.lipova', '420609100301', ...running],
  ['a card on its way', 'dominik.marek', '420609100307', ...withActivation],
  ['an eSIM to install', 'adela.zemanova', '420609100305', ...withActivation],
  ['an eSIM on the phone', 'adela.zemanova', '420609100305', ...withActivation, installESim],
  ['a failed payment', 'ondrej.kosina', '420609100302', ...unpaid],
  ['a failed payment of a line that ends', 'ondrej.kosina', '420609100302', ...unpaid, suspend],
  [
    'a line that ends',
    'hana.vrbova',
    '420609100401',
    '299 Kč | Platba je pozastavená',
    `Platby budou pozastaveny od ${day}`,
    `0 Kč | Platby budou pozastaveny od ${day}`,
    suspend,
  ],
  ['a suspended line', 'lucie.hruskova', '420609100303', ...suspended],
  [
    'a TV that ends',
    'jiri.tesar',
    '80100412',
    '0 Kč | Platba je pozastavená',
    `Platba bude zrušena ${day}`,
    `0 Kč | Platba bude zrušena ${day}`,
  ],
])(
  'each screen names the same next payment: %s',
  async (...[, name, number, tile, payments, summary, change]) => {
    await operator.logIn(`${name}@example.com`);
    await change?.(number);
    renderWithProviders(
      <>
        <View testID="tiles">
          <Tiles number={number} />
        </View>
        <Payments number={number} />
      </>,
      { language: 'cs' },
    );
    await waitFor(() => {
      expect(read('tiles')).toContain(`Předplatné | ${tile}`);
      expectPayments(number, payments, summary);
    });
  },
);

test.each([
  ['tereza.lipova', '420609100301', running, 'GetServiceQualification'],
  ['tereza.lipova', '420609100301', running, 'GetProductOfferingQualification'],
  ['lucie.hruskova', '420609100303', suspended, 'GetResources'],
])('the payments of %s wait for no service that has no say in them', async (...row) => {
  const [name, number, [, payments, summary], operation] = row;
  await operator.logIn(`${name}@example.com`);
  await operator.addFault({ operation, answer: { delay: 4000 } });
  renderWithProviders(<Payments number={number} />, { language: 'cs' });
  await waitFor(() => expectPayments(number, payments, summary), { timeout: 3000 });
});

test('what is due can be paid though the products cannot be read', async () => {
  await operator.logIn('ondrej.kosina@example.com');
  await operator.addFault({ operation: 'GetProducts', answer: { status: 503 } });
  renderWithProviders(<PaymentSummaryScreen />, { language: 'cs' });
  const button = /Zaplatit\s360/;
  await screen.findByText(button, {}, { timeout: 20_000 });
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
  screen.getByText(button);
});

test('a first payment is never planned for a day, not even while its card is unknown', async () => {
  await operator.logIn('adela.zemanova@example.com');
  await operator.addFault({ operation: 'GetResources', count: 1, answer: { delay: 1500 } });
  renderWithProviders(<Payments number="420609100305" />, { language: 'cs' });
  const seen = new Set<string>();
  await waitFor(() => {
    seen.add(read('summary'));
    expectPayments('420609100305', withActivation[1], withActivation[2]);
  });
  expect([...seen].filter((text) => text.includes('Naplánováno'))).toEqual([]);
});

type Line = Parameters<typeof pickNextPaymentProps>[0];
const notices = [
  'dashboard_secondary_tile_subscription_notice',
  'subscription_payment_card_payments_will_be_renewed',
];

function judgeTile(line: Line) {
  const tile = createSubscriptionTile(line, { images: getThemeImages('light') });
  if (tile?.gradientProps) return 'due';
  if (notices.includes(tile?.footer?.text ?? '')) return 'with the activation';
  return tile?.footer?.text === getMonth(line.renewalDate ?? '') ? 'planned' : 'none';
}

function judgePayments(line: Line) {
  const { amount, date, importance, footer, statusLabel } = pickNextPaymentProps(line) ?? {};
  if (footer?.action === 'openPaymentGateway') return 'due';
  if (notices.some((key) => Translator.translate(key) === statusLabel)) {
    return 'with the activation';
  }
  return importance === ContentImportance.Ok && amount && date ? 'planned' : 'none';
}

test.each(Object.values(SimCardStatus))(
  'the home and the payments of a subscription agree in each of its states with a card that is %s',
  (card) => {
    const judge = (judgement: (line: Line) => string) =>
      Object.values(Status).map((subscription) => {
        const status = getPaymentStatus([{ status: card }], subscription);
        const dates = { renewalDate: '2030-03-10', suspendedDate: '2030-03-10' };
        return `${subscription}: ${judgement({ ...dates, nextPaymentPrice: 360, status })}`;
      });
    expect(judge(judgePayments)).toEqual(judge(judgeTile));
  },
);

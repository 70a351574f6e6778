/*
 * Runs the billing screens against a test operator, from login through the queries to the text on
 * screen. The tests share one operator, started before them and stopped after them. Each test logs
 * a customer in before it renders, and a test of a failure plans the fault before the screen sends
 * its request. Pressing the retry button then shows that the screen recovers.
 */
import { mutate, startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { EntityTypes } from '@/core/session/userModel';
import { useCreateBillingAccount } from '@/graphql/billing/createBillingAccount';
import { BILLING_CARD_WIDTH } from '@/graphql/model/billState/billingCardStyle';
import { sharePdf } from '@/platform/share';
import { renderWithProviders } from '@/testing/render';
import BillingModal from './BillingModal/BillingModal';
import Billing3rdLevel from './DetailScreen/Billing3rdLevel';
import Billing2ndLevel from './OverviewScreen/Billing2ndLevel';
import PdfFileScreen from './PdfFileScreen/PdfFileScreen';

// Reports reduced motion as on, so that components which honour it do not make the tests wait for
// animations.
jest.mock('@/packages/foundation/hooks/useReducedMotion', () => ({ useReducedMotion: () => true }));
// Mocked so that the last test can inspect the call without opening a real share sheet.
jest.mock('@/platform/share');
jest.mock('@/platform/PdfViewer', () => ({ PdfViewer: () => null }));

let operator: RunningOperator;
// Starting the operator may take longer than Jest's usual five seconds, so this hook gets thirty.
beforeAll(async () => {
  operator = await startOperator();
}, 30_000);
afterAll(() => operator.stop());

/**
 * Opens the session on an owning account. A test that needs another entity, or none, calls the
 * operator directly.
 */
const logIn = (name: string, accountId: string) =>
  operator.logIn(`${name}@example.com`, EntityTypes.OWNING_ACCOUNT, accountId);

/**
 * Waits for the button to appear, so it also proves that the failure was shown.
 */
const retry = async () => fireEvent.press(await screen.findByText('Try again'));

/**
 * The language is fixed because the tests look for English text. Without a payer id the screen has
 * to choose the payer itself.
 */
const showOverview = (ba?: string) =>
  renderWithProviders(<Billing2ndLevel />, {
    language: 'en',
    route: { name: 'BillingScreenSecond', params: { ba } },
  });

const showDetail = (params: { id?: string; isCurrentBill?: boolean; billingAccountId?: string }) =>
  renderWithProviders(<Billing3rdLevel />, {
    language: 'en',
    route: { name: 'BillingScreenThird', params },
  });

describe('the overview', () => {
  it('shows a failed usage as a failure beside the bills, and not as nothing spent', async () => {
    await logIn('petr.dvoracek', '1000202');
    await operator.failOnce('getUsages');
    showOverview();
    await screen.findByText('Pay billing');
    await screen.findByTestId('failureView');
    // An amount here would pass the failure off as a real figure, so the header must be missing
    // until the retry succeeds.
    expect(screen.queryByTestId('Current_Bill_Header_Amount_Due')).toBeNull();
    await retry();
    expect(await screen.findByTestId('Current_Bill_Header_Amount_Due')).toHaveTextContent(
      '1 198 CZK',
    );
  });

  it('lists only the products of its own payer', async () => {
    await logIn('pavla.kucerova', '1000601');
    showOverview('20060105');
    // Waiting for an item first gives the two checks below their meaning: before the list has
    // loaded they would pass for nothing.
    await screen.findByTestId('Item-3-Name');
    expect(screen.queryByTestId('Item-4-Name')).toBeNull();
    expect(screen.queryByText('Pay billing')).toBeNull();
  });

  it('begins with a payer of the current account, and tells a failure from having no bill', async () => {
    await logIn('eva.polakova', '1000704');
    showOverview();
    await screen.findByText('Your first bill isn’t ready yet.');

    // The first screen goes away before the fault is planned, so that none of its requests can use
    // the fault up.
    screen.unmount();
    await operator.failOnce('getCustomerBill');
    showOverview('2000701');
    await retry();
    await screen.findByTestId('card_container_1');
  });

  // Each row is a login that has no bills of its own and the sentence that explains why. The title
  // prints only the first two values, the name and the entity.
  it.each([
    [
      'jana.malinova',
      EntityTypes.OWNING_ACCOUNT,
      '1000101',
      'You pay for this service in advance, so it has no bills.',
    ],
    [
      'radek.benda',
      EntityTypes.PRODUCT,
      '420609601005',
      'The bills for this number go to whoever pays for it.',
    ],
  ])('promises no first bill to %s, a %s', async (name, entity, id, text) => {
    await operator.logIn(`${name}@example.com`, entity, id);
    showOverview();
    await screen.findByText(text);
  });

  it('speaks of no service to somebody who has none', async () => {
    await operator.logIn('filip.novotny@example.com');
    await mutate(useCreateBillingAccount, undefined);
    // A second login opens a session that starts after the billing account was created.
    await operator.logIn('filip.novotny@example.com');
    showOverview();
    await screen.findByText('You have no service with us yet, and so no bills.');
  });
});

describe('the detail', () => {
  it('shows the running period of a payer who has never settled a bill', async () => {
    await logIn('eva.polakova', '1000704');
    showDetail({ billingAccountId: '2000704', isCurrentBill: true });
    expect(await screen.findByTestId('billAmount')).toHaveTextContent('349 CZK');
    expect(screen.getByTestId('serviceTotal')).toHaveTextContent('349 CZK');
  });

  it('shows no card of another payer', async () => {
    await logIn('pavla.kucerova', '1000601');
    showDetail({ billingAccountId: '20060105', id: '7706010502' });
    // This lookup fails on more than one match, so it also proves that there is a single card. The
    // rows are counted after the card has been expanded.
    const card = await screen.findByTestId('serviceBillingCard');
    fireEvent.press(within(card).getByRole('button', { name: 'Show more', expanded: false }));
    expect(screen.getAllByTestId('expansionPanelItemView')).toHaveLength(4);
  });

  it('takes an issued bill without its summary for a failure, not for a bill for nothing', async () => {
    await logIn('pavla.kucerova', '1000601');
    const id = '7706010502';
    // The bills and the summary are asked for under one name.
    await operator.addFault({
      operation: 'getCustomerBill',
      count: 2,
      answer: {
        status: 200,
        body: { data: { customerBill: [{ id, state: 'settled' }], getBillSummary: null } },
      },
    });
    showDetail({ billingAccountId: '20060105', id });
    await retry();
    expect(await screen.findByTestId('serviceTotal')).not.toHaveTextContent('0 CZK');
  });

  // A missing id and an unknown one end alike: the reader is led to the list of bills and gets no
  // retry, as asking again would find nothing new.
  it.each([undefined, '7700000000'])('says that there is no bill with the id %s', async (id) => {
    await logIn('petr.dvoracek', '1000202');
    showDetail({ id });
    await screen.findByText('We found no such bill');
    expect(screen.getByRole('button', { name: 'My bills' })).toBeVisible();
    expect(screen.queryByText('Try again')).toBeNull();
  });

  it('says that a bill is being prepared', async () => {
    await logIn('pavla.kucerova', '1000601');
    showDetail({ billingAccountId: '20060104', id: '7706010402' });
    // The page for a bill in preparation has to be there before the missing download button says
    // anything.
    await screen.findByTestId('billPreparing');
    expect(screen.queryByTestId('downloadBillButton')).toBeNull();
  });
});

it('offers to pay the payer in view, and a failed load is not "nothing to pay"', async () => {
  await logIn('pavla.kucerova', '1000601');
  await operator.failOnce('getCustomerBills');
  renderWithProviders(<BillingModal {...({} as ModalBodyProps<ModalEnum.Billing>)} />, {
    language: 'en',
  });
  await screen.findByTestId('failureView');
  expect(screen.queryByText('Nothing yet')).toBeNull();
  await retry();
  // The total covers two payers, 1 744 + 1 760 = 3 504, while the button names only the amount of
  // the payer in view.
  await waitFor(() => expect(screen.getByTestId('totalToPay')).toHaveTextContent('3 504 CZK'));
  expect(screen.getByTestId('payButton')).toHaveTextContent('Pay 1 744 CZK');

  // Takes the distance in cards, so scrollTo(2) moves by two card widths and the gap of 10 after
  // each.
  const scrollTo = (cards: number) =>
    fireEvent.scroll(screen.getByTestId('payers'), {
      nativeEvent: {
        contentOffset: { x: cards * (BILLING_CARD_WIDTH + 10), y: 0 },
        contentSize: { width: 5000, height: 200 },
        layoutMeasurement: { width: 750, height: 200 },
      },
    });
  // The nearest card counts as the one in view: 0.4 still means the first, and 0.6 already the
  // second, which has no pay button. At 2 the third payer's amount appears.
  scrollTo(0.4);
  expect(screen.getByTestId('payButton')).toBeTruthy();
  scrollTo(0.6);
  expect(screen.queryByTestId('payButton')).toBeNull();
  scrollTo(2);
  expect(screen.getByTestId('payButton')).toHaveTextContent('Pay 1 760 CZK');
});

it('shares a document only once it is there', async () => {
  await logIn('petr.dvoracek', '1000202');
  await operator.failOnce('GetPDF');
  const params = { billingAccountId: '2000202', billNo: '770020207' };
  renderWithProviders(<PdfFileScreen />, {
    language: 'en',
    route: { name: 'PdfFileScreen', params },
  });
  await screen.findByTestId('failureView');
  // Nothing may be offered for sharing while the document has failed to load. Once shared, it
  // carries the bill number from the route as its name.
  expect(screen.queryByLabelText('Share')).toBeNull();
  await retry();
  fireEvent.press(await screen.findByLabelText('Share'));
  expect(sharePdf).toHaveBeenCalledWith({
    base64: expect.stringMatching(/^JVBER/),
    name: '770020207',
  });
});

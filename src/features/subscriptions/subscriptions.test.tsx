/*
 * Drives the subscription and SIM screens, modals and eSIM wizard against an operator that runs
 * for the whole file. `show` logs a customer in and renders an element beside `Opener`, which
 * hands the modal opener to the test; from there a press leads to a request, the operator's answer
 * and a new text on screen. Outcomes are read from the Czech texts and from `log`, in which `sent`
 * counts requests. The operator is reset and the log emptied before each test, so a test sets its
 * own faults and prices, and the moment at which it sets them decides which request they hit.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect, type ReactElement } from 'react';
import { Text } from 'react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { today } from '@/core/language/clock';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { Destination } from '@/core/navigation/routeParams';
import { setIseSIMSupported } from '@/core/store/slices/tariffPurchase';
import { store } from '@/core/store/store';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { SuccessModal } from '@/core/ui/BasicModalView/SuccessModal';
import { queryClient } from '@/graphql/client/queryClient';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useConnectionKind } from '@/platform/connectionKind';
import { renderWithProviders } from '@/testing/render';
import CancelSubscriptionModal from './ending/CancelSubscriptionModal';
import SuspendSubscriptionModal from './ending/SuspendSubscriptionModal';
import SubscriptionScreen from './overview/SubscriptionScreen';
import ChangeSubscriptionModal from './plans/ChangeSubscriptionModal';
import RenewPlanModal from './plans/RenewPlanModal';
import RepayKRTVTarvoModal from './repay/RepayKRTVTarvoModal';
import ActivateSimModal from './sim/activation/ActivateSimModal';
import SimServiceOperationsModal from './sim/blocking/SimServiceOperationsModal';
import SimServiceUnblockModal from './sim/blocking/SimServiceUnblockModal';
import ESimSwapWizardScreen from './sim/eSimSwap/ESimSwapWizardScreen';
import MySIMScreen from './sim/MySIMScreen/MySIMScreen';
import ReissueESimModal from './sim/reissue/ReissueESimModal';

// Jest hoists these calls above the imports, so the screens imported higher up already get the
// mocked modules. With this one, whatever is asked about a feature is answered with yes.
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: () => true }));
// A `jest.fn` rather than a plain function, because the eSIM tests switch it to 'cellular' and
// back.
jest.mock('@/platform/connectionKind', () => ({ useConnectionKind: jest.fn(() => 'wifi') }));
jest.mock('@/platform/webView', () => ({}));
// A test logs in, renders and waits for several requests in a row, which can outlast Jest's
// default of five seconds.
jest.setTimeout(30_000);

/**
 * The modals that the rendered app can open. A test that opens another kind has to enter it here
 * first.
 */
const modals = {
  [ModalEnum.CHANGE_SUBSCRIPTION]: { component: ChangeSubscriptionModal },
  [ModalEnum.SUSPEND_SUBSCRIPTION]: { component: SuspendSubscriptionModal },
  [ModalEnum.CANCEL_SUBSCRIPTION]: { component: CancelSubscriptionModal },
  [ModalEnum.RENEW_PLAN]: { component: RenewPlanModal },
  [ModalEnum.REPAY_KRTV_TARVO]: { component: RepayKRTVTarvoModal },
  [ModalEnum.SIM_SERVICE_OPERATIONS]: { component: SimServiceOperationsModal },
  [ModalEnum.SIM_SERVICE_UNBLOCK]: { component: SimServiceUnblockModal },
  [ModalEnum.ACTIVATE_SIM]: { component: ActivateSimModal },
  [ModalEnum.REISSUE_ESIM]: { component: ReissueESimModal },
  [ModalEnum.ERROR_MODAL]: { component: ErrorModal },
  [ModalEnum.SUCCESS_MODAL]: { component: SuccessModal },
};

let operator: RunningOperator;
let opener: ReturnType<typeof useModalOpener>;
/**
 * The listener looks this variable up at each entry, so putting a new array in its place, before a
 * test or in the middle of one, is enough to start counting anew.
 */
let log: string[] = [];

beforeAll(async () => {
  operator = await startOperator();
  // Values become text at the moment of logging, so a later change to an object cannot alter its
  // entry. JSON inside JSON gets its quotes escaped, which the search for SIM codes further down
  // allows for.
  LoggerManager.addListener((_, ...values) => void log.push(JSON.stringify(values)));
});
beforeEach(async () => {
  // The reset comes before the emptying, so that whatever the reset itself logs is dropped too.
  await operator.reset();
  log = [];
});
afterAll(() => operator.stop());

function Opener() {
  const found = useModalOpener();
  // Without a dependency list the effect runs after every render, so `opener` stays the one of the
  // latest render. A hook's result can't be had outside a component, hence this detour.
  useEffect(() => void (opener = found));
  return null;
}

/**
 * Without an element there is just the opener, for tests that go straight to a modal. The login is
 * awaited before rendering, so the first queries already run for that customer.
 */
async function show(name: string, element?: ReactElement, route?: Destination) {
  await operator.logIn(`${name}@example.com`);
  const surroundings = { language: 'cs', modals, route } as const;
  return renderWithProviders(
    <>
      <Opener />
      {element}
    </>,
    surroundings,
  );
}

/**
 * Waits for the text and fails if it never comes. It accepts several matches, as a title and a
 * button may read the same; a plain string has to match the whole text.
 */
const see = (text: string | RegExp) => screen.findAllByText(text);
/**
 * Takes the last match, since a modal's button can bear the same name as the one on the screen
 * that opened it: 'Obnovit předplatné' is pressed first on the screen and then in the modal.
 * `findAllByRole` rejects when it finds nothing, so `at(-1)` has an element here.
 */
const press = async (name: string) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
/**
 * The text may stand anywhere in a request's entry: 'mutation' counts orders of whatever kind, an
 * operation's name counts that operation.
 */
const sent = (text: string) =>
  log.filter((entry) => entry.includes('endpoint request') && entry.includes(text)).length;

/**
 * A probe for a line that no screen shows. It reads 'undefined' after the number until the data is
 * there, so waiting for '420609100321 active' also waits for the loading.
 */
function StatusOf({ number }: { number: string }) {
  const { subscriptionData } = useSubscription({ customServiceNumber: number });
  return <Text>{`${number} ${subscriptionData?.status}`}</Text>;
}

describe('a subscription', () => {
  test('that cannot be read is not called missing', async () => {
    await operator.failOnce('GetPaymentInstruction');
    await show('tereza.lipova', <SubscriptionScreen />);
    await press('Zkusit znovu');
    // Looked for right after the press without waiting, so that the time until the new answer is
    // covered as well.
    expect(screen.queryByText('Nemáte předplatné')).toBeNull();
    await see('Je aktivní');
  });

  test('is suspended once for a double press, after a failed attempt', async () => {
    await show('tereza.lipova', <SubscriptionScreen />);
    // Set before the order is confirmed, so the first attempt fails and the modal offers to order
    // again.
    await operator.failOnce('SuspendProductOrder');
    fireEvent.press(await screen.findByText('Pozastavit předplatné'));
    await see(/přestanou fungovat od \d+\.\d+\.\d{4}/);
    await press('Pozastavit předplatné');
    const again = await screen.findByText('Objednat znovu');
    await waitFor(() => {
      // Both presses go to the same element within one `act`, so the second arrives before a new
      // render could take the button away. `waitFor` repeats the pair until the button is gone.
      act(() => [again, again].forEach((button) => fireEvent.press(button)));
      expect(screen.queryByText('Objednat znovu')).toBeNull();
    });
    await see('Předplatné bude pozastaveno');
    await see('Bude pozastaveno');
    // One mutation for the failed attempt and one for the repeat; a second press that got through
    // would make three.
    expect(sent('mutation')).toBe(2);
  });

  test('is changed on the line that was opened, and on no other', async () => {
    const serviceNumber = '420609100321';
    await show(
      'magdalena.ticha',
      <>
        <StatusOf number="420609100320" />
        <StatusOf number={serviceNumber} />
      </>,
    );
    // The status before the change is awaited first, so that 'tierDown' later proves a change and
    // not an initial state.
    await see('420609100321 active');
    act(() => opener.openModal(ModalEnum.CHANGE_SUBSCRIPTION, { serviceNumber }));
    // The present plan is preselected and can't be confirmed; choosing the other one enables the
    // button.
    expect(await screen.findByRole('radio', { name: '50 Mb/s' })).toBeChecked();
    expect(screen.getByRole('button', { name: 'Potvrdit výběr' })).toBeDisabled();
    fireEvent.press(screen.getByText('10 Mb/s'));
    await press('Potvrdit výběr');
    await see(/Basic bude aktivní od \d/);
    await see('420609100321 tierDown');
    // Checked after the other line has changed. A modal that ignored the number it was given would
    // show up here or one line above.
    await see('420609100320 active');
  });

  test('costs in the change what its owner pays, and otherwise what the catalogue says', async () => {
    // Both catalogue prices differ from the 360 Kč that this customer pays. Seeing 360 for the
    // present plan proves that 499 was not taken from the catalogue, while the other plan shows
    // the catalogue's 199.
    await operator.setPrices({ TARVO_SUPER: 499, TARVO_BASIC: 199 });
    await show('tereza.lipova');
    act(() => opener.openModal(ModalEnum.CHANGE_SUBSCRIPTION));
    await see('360 Kč');
    fireEvent.press(screen.getByText('10 Mb/s'));
    await see('199 Kč');
  });

  // The third column is a text that tells the right subscription from another one of the same
  // customer, before the cancellation proves the number.
  test.each([
    ['hana.vrbova', '80100402', 'Korimo TV aplikace'],
    ['magdalena.ticha', '420609100321', 'Pozastavit předplatné'],
  ])('of %s is shown for the number %s that was asked for', async (name, id, option) => {
    await show(name, <SubscriptionScreen />, { name: 'Subscription', params: { id } });
    await see(option);
    // Emptied here so that the first mutation found below is the cancellation.
    log = [];
    fireEvent.press(screen.getByTestId('subscription_status_box_cancel_footer_link_option'));
    fireEvent.press(await screen.findByTestId('cancel_subscription_modal_cancel_button'));
    // Until the mutation is logged `find` gives undefined, on which `toContain` throws, and
    // `waitFor` tries again.
    await waitFor(() => expect(log.find((entry) => entry.includes('mutation'))).toContain(id));
  });

  // Each row opens a modal without a number for a customer whom it does not suit. The explanation
  // depends on the customer as well as on the modal: cancelling tells one that there is no mobile
  // subscription and asks another which one is meant.
  test.each([
    [ModalEnum.CHANGE_SUBSCRIPTION, 'jana.malinova', 'Nemáte mobilní předplatné'],
    [ModalEnum.SUSPEND_SUBSCRIPTION, 'filip.novotny', 'Nemáte mobilní předplatné'],
    [ModalEnum.CANCEL_SUBSCRIPTION, 'petr.dvoracek', 'Nemáte mobilní předplatné'],
    [ModalEnum.CANCEL_SUBSCRIPTION, 'jiri.tesar', 'Které předplatné chcete zrušit?'],
    [ModalEnum.RENEW_PLAN, 'petr.dvoracek', 'Nemáte mobilní předplatné'],
    [ModalEnum.SIM_SERVICE_OPERATIONS, 'jiri.tesar', 'Není tu žádná SIM karta ke správě'],
    [ModalEnum.SIM_SERVICE_UNBLOCK, 'jiri.tesar', 'Není tu žádná SIM karta ke správě'],
    [ModalEnum.RENEW_PLAN, 'tereza.lipova', 'Předplatné nemusíte obnovovat'],
    [ModalEnum.RENEW_PLAN, 'dominik.marek', 'Předplatné nemusíte obnovovat'],
    [ModalEnum.SUSPEND_SUBSCRIPTION, 'lucie.hruskova', 'Předplatné máte pozastavené'],
    [ModalEnum.CHANGE_SUBSCRIPTION, 'lucie.hruskova', 'Předplatné máte pozastavené'],
  ] as const)('that a link to %s does not fit is no failure for %s', async (modal, name, text) => {
    await show(name);
    act(() => opener.openModal(modal));
    await see(text);
    await press('Rozumím');
    // `toBeNull` would print the element with all of React's tree at each try, which takes seconds.
    await waitFor(() => expect(screen.queryByText(text)).not.toBeOnTheScreen());
  });

  // The row without an id expects the same text as 80100410, while 80100411 of the same customer
  // is still to be paid.
  test.each([
    ['80100410', 'Probíhá aktivace předplatného'],
    [undefined, 'Probíhá aktivace předplatného'],
    ['80100411', 'Zaplatit'],
  ])('of a TV is not called missing: %s', async (id, text) => {
    await show('jiri.tesar', <SubscriptionScreen />, { name: 'Subscription', params: { id } });
    await see(text);
  });

  test('that was never paid ends on the day that the question names', async () => {
    await show('vojtech.sedlak');
    act(() => opener.openModal(ModalEnum.SUSPEND_SUBSCRIPTION));
    const [question] = await see(/přestanou fungovat od/);
    // The day is cut out of the question so that the confirmation can be held against it. If the
    // question names none, 'no day' makes the next comparison fail with a readable message.
    const day = /\d+\.\d+\.\d{4}/.exec(String(question?.props.children))?.[0] ?? 'no day';
    // Tomorrow by the app's own clock, written without leading zeros as in the question.
    expect(day).toBe(today().add(1, 'day').format('D.M.YYYY'));
    await press('Pozastavit předplatné');
    await see('Předplatné bude pozastaveno');
    await see(new RegExp(`přestanou fungovat od ${day}`));
  });

  test('is renewed with the saved card', async () => {
    await show('lucie.hruskova', <SubscriptionScreen />);
    await press('Obnovit předplatné');
    // Waiting for the modal's choice makes sure that the second press of the same name finds the
    // modal's button and not the screen's.
    expect(await screen.findByRole('radio', { name: '50 Mb/s' })).toBeChecked();
    await press('Obnovit předplatné');
    await see(/Korimo Tarvo Super bude během několika minut nastaveno/);
    await see('Bude obnoveno');
  });

  test('is cancelled for a port-out code that reaches no log', async () => {
    await show('tereza.lipova');
    act(() => opener.openModal(ModalEnum.CANCEL_SUBSCRIPTION));
    await press('Zrušit předplatné');
    // The code is the one text of exactly 14 digits; its value is taken from the screen, as the
    // test can't know it beforehand.
    const code = String((await screen.findByText(/^\d{14}$/)).props.children);
    // The field's name has to be in the log. Otherwise the absence of the code would prove
    // nothing, as it would also hold for an empty log.
    expect(log.join()).toContain('portoutCode');
    expect(log.join()).not.toContain(code);
  });

  test('of a TV is cancelled with its last day', async () => {
    await show('hana.vrbova', <StatusOf number="420609100401" />);
    act(() => opener.openModal(ModalEnum.CANCEL_SUBSCRIPTION, { serviceNumber: '80100402' }));
    await see('Automatické platby z vaší karty budou pozastaveny.');
    await press('Zrušit předplatné');
    await see(/Vaše Korimo TV přestane fungovat od \d/);
    // The customer's mobile line has to outlive the cancellation of the TV.
    await see('420609100401 active');
  });

  test('of a TV is repaid with the saved card, and not offered again', async () => {
    const tv = { billingAccountId: '2000410', serviceNumber: '80100411' };
    const { unmount } = await show('jiri.tesar');
    act(() => opener.openModal(ModalEnum.REPAY_KRTV_TARVO, tv));
    fireEvent.press(await screen.findByTestId('Payment_Modal_Cancel_Button'));
    await see(/Předplatné služby Korimo TV .+ máte zaplacené/);
    // The second `show` has no reset in between, so the operator still knows of the payment and
    // `log` goes on. The single mutation at the end therefore covers both openings.
    unmount();

    await show('jiri.tesar');
    act(() => opener.openModal(ModalEnum.REPAY_KRTV_TARVO, tv));
    await see('Úspěšně zaplaceno');
    expect(sent('mutation')).toBe(1);
  });
});

describe('the SIM cards', () => {
  // The states of the cards in the order of the screen: 'My_SIM_Card_simActive' becomes
  // 'simActive'. With no card yet `getAllByTestId` throws, which `waitFor` takes as a reason to
  // try again.
  const shown = () =>
    screen
      .getAllByTestId(/^My_SIM_Card_(sim|eSim)/)
      .map(({ props }) => String(props.testID).replace('My_SIM_Card_', ''));

  // The order within a row counts, as `toEqual` compares arrays by position: the card in use
  // stands before the one that is to replace it.
  test.each([
    ['tereza.lipova', ['simActive']],
    ['dominik.marek', ['simOnTheWay']],
    ['renata.kubickova', ['simBlocked']],
    ['nikola.pokorna', ['simActive', 'simSwapNotReadyForActivation']],
    ['lukas.benes', ['simActive', 'simSwapReadyForActivation']],
    ['veronika.maskova', ['simActive', 'simSwapActivationProcessing']],
    ['vojtech.sedlak', ['eSimActive']],
    ['stepan.urban', ['eSimBlocked']],
    ['matej.jelinek', ['eSimProfileNotReadyForActivation']],
    ['adela.zemanova', ['eSimProfileReadyForActivation']],
    ['patrik.holub', ['simActive', 'eSimSwapNotReadyForActivation']],
    ['barbora.rihova', ['simActive', 'eSimSwapReadyForActivation']],
    ['daniel.vlcek', ['simActive', 'eSimActivationInProcessing']],
  ])('of %s are %j', async (name, statuses) => {
    await show(name, <MySIMScreen />);
    await waitFor(() => expect(shown()).toEqual(statuses));
  });

  test('show their codes on demand, and keep them out of the log and the store', async () => {
    await show('tereza.lipova', <MySIMScreen />);
    await screen.findByText('Podrobnosti');
    // The codes must stay hidden until the details are asked for.
    expect(screen.queryByText('PUK')).toBeNull();
    await press('Podrobnosti');
    const kept = log.join() + JSON.stringify(store.getState());
    for (const code of ['2108', '27300904', '63790465423429']) {
      await see(code);
      // The code is sought as a whole quoted value, since four digits like 2108 could turn up by
      // chance inside a longer number. The backslashes cover text that was serialised more than
      // once, where the closing quote is escaped.
      expect(kept).not.toMatch(new RegExp(`"${code}\\\\*"`));
    }
  });

  test.each([
    ['a subscription', 'magdalena.ticha', '420609100322', 'Zablokovat a objednat novou'],
    ['a prepaid card', 'zdenek.kolar', '420609100112', 'Zablokovat'],
    ['a plan', 'petr.dvoracek', undefined, 'Zablokovat'],
    ['an employee', 'radek.benda', undefined, 'Zablokovat'],
  ])('of %s are blocked and unblocked on that line', async (_, name, number, action) => {
    const params = { serviceNumber: number };
    await show(name, <MySIMScreen />, { name: 'MySIMScreen', params });
    // Waits until the named line is the one shown: 420609100322 appears as '609 100 322'. Rows
    // without a number leave the line to the screen.
    if (number) await see(`609 100 ${number.slice(-3)}`);
    await press(action);
    // A new card is offered beside the blocking just where the button promised one, so the plain
    // 'Zablokovat' expects none.
    expect(screen.queryAllByText('Objednat novou SIM kartu')).toHaveLength(
      action === 'Zablokovat' ? 0 : 1,
    );
    await press('Zablokovat SIM');
    await see('Zablokovaná');
    await press('Zavřít');
    await press('Odblokovat');
    await press('Odblokovat SIM');
    await see('Aktivní');
  });

  test('whose activation has failed are activated again, once for an opening', async () => {
    await show('radek.simek', <MySIMScreen />);
    await press('Aktivovat');
    await see('Teď vložte SIM kartu do telefonu');
    await waitFor(() => expect(shown()).toContain('simSwapActivationProcessing'));

    // Another modal is opened and closed while the activation is under way. Coming back from it
    // must not order the activation again, so the count is taken after loading has ended.
    act(() => opener.openModal(ModalEnum.SUCCESS_MODAL, { header: 'my_sim_header_title' }));
    fireEvent.press(await screen.findByRole('button', { name: 'Zavřít' }));
    await waitFor(() => expect(screen.queryByTestId('loadingView')).not.toBeOnTheScreen());
    expect(sent('CompleteSimSwap')).toBe(1);
  });

  test('are not activated without a delivered card', async () => {
    await show('tereza.lipova');
    act(() => opener.openModal(ModalEnum.ACTIVATE_SIM, { serviceNumber: undefined }));
    await see('SIM kartu se nepodařilo aktivovat. Zkuste to znovu.');
    // Counted before the retry, so the test can tell that pressing it reads the orders exactly
    // once more. No delivered card turns up, so the message returns and nothing is ordered.
    const readings = sent('GetSubscriberOrders');
    await press('Zkusit znovu');
    await waitFor(() => expect(sent('GetSubscriberOrders')).toBe(readings + 1));
    await see('SIM kartu se nepodařilo aktivovat. Zkuste to znovu.');
    expect(sent('mutation')).toBe(0);
  });

  test('get a new eSIM only once the products are known', async () => {
    await show('stepan.urban');
    // Set after rendering and before the modal opens, so the failure meets a reading of the
    // products made for the modal.
    await operator.failOnce('GetProducts');
    act(() => opener.openModal(ModalEnum.REISSUE_ESIM));
    await press('Zkusit znovu');
    // The retry may just read again; the order waits for 'Ano, objednat'.
    expect(sent('mutation')).toBe(0);
    await press('Ano, objednat');
    await see('Připravujeme vaši novou eSIM');
  });
});

describe('the move to an eSIM', () => {
  // Declares the phone able to take an eSIM before the wizard is rendered. `void` keeps the
  // dispatched action from becoming the hook's return value.
  beforeAll(() => void store.dispatch(setIseSIMSupported(true)));
  const swapOf = (digits: string): Destination => ({
    name: 'ESimSwapWizardScreen',
    params: {
      serviceNumber: `4206091${digits}`,
      baNumber: `20${digits}`,
      caNumber: `10${digits}`,
    },
  });
  afterEach(() => {
    // The spies on navigation and on `setTimeout` end here. The connection is set afterwards,
    // because restoring can strip a `jest.fn` of its implementation and the hook would then answer
    // undefined.
    jest.restoreAllMocks();
    jest.mocked(useConnectionKind).mockReturnValue('wifi');
  });

  test('does not begin on mobile data', async () => {
    jest.mocked(useConnectionKind).mockReturnValue('cellular');
    await show('tereza.lipova', <ESimSwapWizardScreen />, swapOf('00301'));
    expect(await screen.findByRole('button', { name: 'Připojte se k Wi-Fi' })).toBeDisabled();
  });

  test('returns to its beginning after a failed order', async () => {
    await show('tereza.lipova', <ESimSwapWizardScreen />, swapOf('00301'));
    await operator.setOrdering({ rejects: true });
    await press('Pokračovat');
    await press('Zkusit znovu');
    // Lifted before the second attempt, so the same steps now lead to an accepted order; the
    // enabled button for later is the sign of it. Two `CreateSimSwap` requests are the failed one
    // and its repeat.
    await operator.setOrdering({ rejects: false });
    await press('Pokračovat');
    await waitFor(() => expect(screen.getByRole('button', { name: /později/ })).toBeEnabled());
    expect(sent('CreateSimSwap')).toBe(2);
  });

  test('returns to its beginning after an order that nobody knows of', async () => {
    await show('tereza.lipova', <ESimSwapWizardScreen />, swapOf('00301'));
    // The order is refused without having been carried out. The wizard first shows that it is
    // processing, then finds no order to wait for and offers the start again.
    await operator.addFault({ operation: 'CreateProductOrder', answer: { refuse: true } });
    await press('Pokračovat');
    await see('Zpracováváme…');
    await see('Pokračovat');
  });

  test('waits on when one reading of its order fails', async () => {
    await show('tereza.lipova', <ESimSwapWizardScreen />, swapOf('00301'));
    await press('Pokračovat');
    await waitFor(() => expect(screen.getByRole('button', { name: /později/ })).toBeEnabled());
    // The fault comes after the order was accepted, so it hits the readings that follow and not
    // the order.
    await operator.addFault({ operation: 'GetResource', answer: { status: 503 } });
    await act(() => queryClient.invalidateQueries());
    // Waits until no query is fetching, repeated attempts included; checked earlier, the absence
    // of the failure text would mean little.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 30_000 });
    expect(screen.queryByText(/se nedokončila/)).toBeNull();
    await see('Zpracováváme…');
  });

  test('goes on without a second order after a lost answer', async () => {
    await show('tereza.lipova', <ESimSwapWizardScreen />, swapOf('00301'));
    // Here the operator carries the order out and then refuses the answer, so the wizard has to
    // find the order by reading. In the test of an order that nobody knows of, the same refusal
    // comes without the order.
    const answer = { afterActing: true, refuse: true };
    await operator.addFault({ operation: 'CreateProductOrder', answer });
    await press('Pokračovat');
    await waitFor(() => expect(screen.getByRole('button', { name: /později/ })).toBeEnabled());
    // Asks the operator itself, as requests in the log do not tell how many orders came into
    // being.
    expect(await operator.read('orders')).toHaveLength(1);
  });

  test('says when the phone has not taken the eSIM, and tries again', async () => {
    const navigate = jest.spyOn(navigationAdapter, 'navigate');
    // With a count of one the first download fails and the second goes through. Leaving for the
    // dashboard must wait for the second.
    await operator.addFault({ service: 'esim', count: 1, answer: { status: 503 } });
    await show('barbora.rihova', <ESimSwapWizardScreen />, swapOf('00315'));
    await press('Aktivovat eSIM');
    await see(/eSIM se do telefonu nepodařilo stáhnout/);
    expect(navigate).not.toHaveBeenCalled();
    await press('Zkusit znovu');
    await waitFor(() => expect(navigate).toHaveBeenCalledWith('Dashboard'));
  });

  test('waits for an earlier order without a second one, and not for ever', async () => {
    const navigate = jest.spyOn(navigationAdapter, 'navigate');
    // The spy has to be in place before rendering, so that the wizard's own timer is among the
    // recorded calls.
    const timers = jest.spyOn(globalThis, 'setTimeout');
    await show('patrik.holub', <ESimSwapWizardScreen />, swapOf('00314'));
    await see('Zpracováváme…');
    expect(navigate).not.toHaveBeenCalled();
    // Runs the callbacks of the five-minute timers by hand instead of waiting for them; timers
    // with other delays are left alone.
    act(() => timers.mock.calls.forEach(([run, delay]) => delay === 300_000 && run()));
    expect(navigate).toHaveBeenCalledWith('Dashboard');
    expect(sent('mutation')).toBe(0);
  });
});

/*
 * Checks that a change goes out for the intended line and its accounts, whether the line comes
 * from a link, a screen's parameters or the chosen account. Real screens and modals talk to a
 * started operator, and `fetch` is wrapped so that requests and answers land in `calls`. A test
 * logs in and draws with `show`, acts through `follow`, `press` or the functions that `Openers`
 * hands out, and mostly ends in `expectTaken`, which searches `calls` for the mutation. Operator
 * and payment gates are shared, so they are reset before each test.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useContext, useEffect, type ReactElement } from 'react';
import { Text } from 'react-native';

import { useLinkModalOpener } from '@/core/links/useLinkModalOpener';
import { ModalEnum } from '@/core/modals/modalEnum';
import { ModalStackContext } from '@/core/modals/modalManagerContext';
import type { OpenModal } from '@/core/modals/modalStack';
import { useModalOpener } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { Destination } from '@/core/navigation/routeParams';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { setPickedItem, setServiceNumberFromDashboard } from '@/core/store/slices/currentAccount';
import { clearStorage, setResidenceDraft } from '@/core/store/slices/krtvPurchase';
import { store } from '@/core/store/store';
import { useSender } from '@/features/chat/state/usePimoMessage';
import { useProductSelectorConfig } from '@/features/dashboard/productSelector/useProductSelectorConfig';
import { DiscoverLinksSection } from '@/features/dashboard/sections/DiscoverLinksSection';
import QMA12MessagesScreen from '@/features/messages/QMA12MessagesScreen';
import PaymentSummaryScreen from '@/features/payments/PaymentSummaryScreen/PaymentSummaryScreen';
import { gates } from '@/features/payments/transactions/gate';
import KRTVPurchase3Screen from '@/features/purchase/tv/KRTVPurchase3Screen';
import RoamingScreen from '@/features/roaming/RoamingScreen/RoamingScreen';
import { SubscriptionOverviewContent } from '@/features/subscriptions';
import MySIMScreen from '@/features/subscriptions/sim/MySIMScreen/MySIMScreen';
import JubilConsents from '@/features/web/rewards/JubilConsents';
import { renderWithProviders } from '@/testing/render';
import { modalsRegister } from './modalsRegister';

// That one flag makes every line roam.
jest.mock('@/core/flags/isFeatureAllowed', () => ({
  // Other flags count as allowed, so the features behind them are switched on.
  isFeatureAllowed: (flag: string) => !flag.includes('2905'),
}));
jest.mock('@/core/ui/LottieLoader/LottieLoader', () => ({ LottieLoader: () => null }));
jest.mock('@/platform/webView', () => ({}));
jest.mock('@/packages/framework/WebView/WebView', () => ({ WebView: () => null }));

// Alena's login opens her household. Its first line, 609 100 711, is what nothing here may touch.
const children = { payer: '2000712', unpaid: '420609100712', unpaidTv: '80100713' };
/**
 * `id` is the customer account and `payer` its billing account, as `whole` spells out further
 * down. The rest are its lines, named by the state that a test needs.
 */
const studio = {
  id: '1000721',
  payer: '2000721',
  running: '420609100721',
  suspended: '420609100722',
  lost: '420609100723',
  tv: '80100724',
};
/**
 * Either number in a change counts as touching the first line.
 */
const FIRST = /420609100711|2000711/;

let operator: RunningOperator;
let modals: ReturnType<typeof useModalOpener>;
let openLink: ReturnType<typeof useLinkModalOpener>;
let stack: readonly OpenModal[];
let calls: { request: string; answer: string }[] = [];

beforeAll(async () => {
  operator = await startOperator();
  const send = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const answer = await send(input, init);
    // A body can be read only once, so the text is taken from a clone and the app gets the answer
    // unread. The entry is made before the app sees the answer.
    calls.push({ request: String(init?.body), answer: await answer.clone().text() });
    return answer;
  };
});
beforeEach(async () => {
  await operator.reset();
  // The journals are reached through `gates`, so their records have to go before the map is
  // cleared.
  for (const { journal } of gates.values()) {
    for (const record of journal.all()) await journal.remove(record);
  }
  gates.clear();
});
afterAll(() => operator.stop());

function Openers() {
  const found = [useModalOpener(), useLinkModalOpener(), useContext(ModalStackContext)] as const;
  // Hooks work only inside a component, so this one copies their results to the variables above.
  // Without a dependency list it does so after each of its renders, which keeps `stack` up to
  // date.
  useEffect(() => void ([modals, openLink, stack] = found));
  return null;
}

/**
 * Switches the account straight in the store, without the dialog, so a test can do it at any
 * moment.
 */
const choose = (id: string) =>
  act(() => void store.dispatch(setPickedItem({ id, entityType: 'customer' })));

/**
 * The language is fixed because the tests find elements by their Czech texts. Drawing is apart
 * from `show` so that a screen can be drawn again without a new login.
 */
const draw = (element?: ReactElement, route?: Destination) =>
  renderWithProviders(
    <>
      <Openers />
      {element}
    </>,
    { language: 'cs', modals: modalsRegister, route },
  );

/**
 * By default the account of the first line is chosen. A change for another line then proves that
 * the line given won over the choice.
 */
async function show(element?: ReactElement, account = '1000711', route?: Destination) {
  await operator.logIn('alena.brozova@example.com', 'customer', account);
  // Drops the requests of the login, so that only what is sent from the drawing on is searched.
  calls = [];
  draw(element, route);
}

const see = (text: string | RegExp) => screen.findAllByText(text);
/**
 * Where several elements carry the text, the one latest in the tree is pressed.
 */
const press = async (text: string | RegExp) => fireEvent.press((await see(text)).at(-1)!);
/**
 * Without a number no parameters are passed at all, which leaves the dialog to find a line itself.
 */
const follow = (target: string, serviceNumber?: string) =>
  act(() => openLink(target, serviceNumber ? { serviceNumber } : undefined));
/**
 * Only mutations count as changes. Queries may well name the first line, since its account is
 * often the chosen one.
 */
const changes = () => calls.filter(({ request }) => request.includes('mutation '));

/** The operator has taken a change that names all of these, and none was for the first line. */
async function expectTaken(operation: string, ...named: string[]) {
  // The bracket ends the name, so an operation that merely begins with the same words does not
  // match. The first match is taken, which is why tests with two changes of one kind empty `calls`
  // in between.
  const find = () => changes().find(({ request }) => request.includes(`${operation}(`));
  await waitFor(() => expect(find()).toBeDefined());
  named.forEach((id) => expect(find()?.request).toContain(id));
  // GraphQL reports failures in the body, even under a successful status, so the texts are
  // searched. This covers queries too, back to the last time `calls` was emptied.
  expect(calls.filter(({ answer }) => answer.includes('"errors"'))).toEqual([]);
  changes().forEach(({ request }) => expect(request).not.toMatch(FIRST));
}

describe('a link for a line of another account than the chosen one', () => {
  // A row gives the link's target, the line, the texts to press in order and the mutation that
  // must follow.
  test.each([
    ['cancel-subscription', studio.running, ['Zrušit předplatné'], 'createProductOrder'],
    ['cancel-subscription', studio.tv, ['Zrušit předplatné'], 'createProductOrder'],
    ['suspend-subscription', studio.running, ['Pozastavit předplatné'], 'createProductOrder'],
    ['change-subscription', studio.running, ['10 Mb/s', 'Potvrdit výběr'], 'createProductOrder'],
    ['renew-plan', studio.suspended, ['10 Mb/s', 'Obnovit předplatné'], 'createProductOrder'],
    ['block-sim', studio.running, ['Zablokovat SIM'], 'createServiceOrder'],
    ['unblock-sim', studio.lost, ['Odblokovat SIM'], 'createServiceOrder'],
  ])('%s names %s and acts on it', async (target, number, presses, operation) => {
    await show();
    follow(target, number);
    // Mobile numbers are shown in groups and without their prefix, so 420609100721 appears as 609
    // 100 721. The last three digits fit that form as well as the plain 80100724 of the TV.
    await see(new RegExp(`^Pro číslo .*${number.slice(-3)}$`));
    for (const name of presses) {
      // A speed is picked from radio buttons. Asking for the role also keeps a heading with the
      // same words from being pressed.
      const role = name.includes('Mb/s') ? 'radio' : 'button';
      fireEvent.press(await screen.findByRole(role, { name }));
    }
    await expectTaken(operation, number, studio.payer);
  });

  // None of these may send a change. A billing account's number, as in `studio.payer`, is not
  // accepted for a line, and without a number `cancel-subscription` asks which one is meant. The
  // last row shows that spaces and a missing prefix do no harm: 609 100 721 still finds
  // 420609100721.
  test.each([
    ['cancel-subscription', '420609100301', 'Tohle číslo u vás nevidíme'],
    ['cancel-subscription', undefined, 'Které předplatné chcete zrušit?'],
    ['suspend-subscription', 'x', 'Tohle číslo u vás nevidíme'],
    ['suspend-subscription', studio.tv, 'U tohoto čísla to nejde'],
    ['block-sim', studio.payer, 'Tohle číslo u vás nevidíme'],
    ['block-sim', studio.tv, 'SIM kartu mají jen mobilní čísla.'],
    ['card-details', '420609100301', 'Tohle číslo u vás nevidíme'],
    ['card-details', studio.payer, 'Tohle číslo u vás nevidíme'],
    ['suspend-subscription', '609 100 721', 'Pro číslo 609 100 721'],
  ])('%s with %s says "%s"', async (target, number, text) => {
    await show();
    follow(target, number);
    await see(text);
    expect(changes()).toEqual([]);
  });
});

describe('a second link for the dialog that is open', () => {
  test('is not answered with the success of the first', async () => {
    await show();
    follow('block-sim', studio.running);
    await press('Zablokovat SIM');
    await see('Vaše SIM karta bude zablokována');
    // Forgets the first block. Otherwise `expectTaken` would find that request, which names the
    // other line.
    calls = [];
    follow('block-sim', children.unpaid);
    await see('Pro číslo 609 100 712');
    await press('Zablokovat SIM');
    await expectTaken('createServiceOrder', children.unpaid, children.payer);
  });

  test('does not put its number over the payment page of the first', async () => {
    await show();
    follow('card-details', studio.running);
    await press('Změnit kartu');
    await expectTaken('establishPayment', studio.payer);
    // The dialog is on the payment page of the first line by now. The card ending in 0712 belongs
    // to the second line, so seeing it shows that the dialog has turned to that one.
    follow('card-details', children.unpaid);
    await see(/0712$/);
  });
});

test('a dialog that the switch of account covers does not come back for another account', async () => {
  await show();
  follow('suspend-subscription');
  await see('Pro číslo 609 100 711');
  follow('switch-account');
  // A dialog that has just taken the place of another is deaf for a moment.
  await waitFor(() => {
    fireEvent.press(screen.getByText(/ateliér/));
    expect(selectCurrentAccountId(store.getState())).toBe(studio.id);
  });
  // An array has to match in length too, so a suspension dialog left anywhere in the stack would
  // fail this.
  await waitFor(() => expect(stack).toMatchObject([{ modalName: ModalEnum.ACCOUNT_SWITCHER }]));
});

describe('an order of a SIM card carries the accounts of its own line', () => {
  const { running, lost, payer, id } = studio;

  test('a new eSIM', async () => {
    await show();
    act(() => modals.openModal(ModalEnum.REISSUE_ESIM, { serviceNumber: running }));
    await press('Ano, objednat');
    await expectTaken('createProductOrder', running, payer, id);
  });

  test('a new card', async () => {
    await show();
    // `contact` is declared further down, which works because this body runs only after the whole
    // module has been evaluated.
    const delivery = { ...contact, selectedMethod: 'CzechPost', streetNr: '12', streetNrLast: '3' };
    // Nothing is pressed afterwards: opened with a delivery, the modal sends the order by itself.
    // The activation below does the same.
    act(() => modals.openModal(ModalEnum.REISSUE_SIM, { ...delivery, serviceNumber: running }));
    await expectTaken('createProductOrder', running, payer, id);
  });

  test('its activation', async () => {
    await show();
    act(() => modals.openModal(ModalEnum.ACTIVATE_SIM, { serviceNumber: lost }));
    await expectTaken('createProductOrder', lost, payer, id);
  });
});

// The customer account is the chosen one here and only the billing account differs, 2000712
// against 2000711, so looking at the chosen account alone would not tell the lines apart.
describe('the second billing account of a customer account', () => {
  test('has its own line’s state, and its failed payment can be made', async () => {
    await show(<SubscriptionOverviewContent serviceNumber={children.unpaid} />);
    await press(/^Zaplatit/);
    await expectTaken('establishPayment', children.unpaid, children.payer);
  });

  test('has its own saved card, which a link with its line’s number changes', async () => {
    await show();
    follow('card-details', children.unpaid);
    await see('Pro číslo 609 100 712');
    await press('Změnit kartu');
    await expectTaken('establishPayment', children.payer, `PI${children.unpaid}`);
  });

  test('has a card on the home that tells of its line’s failed payment', async () => {
    // Draws the card of a single line, so the text about the failed payment cannot come from the
    // card of another. It is a component because the configuration comes from a hook.
    function Card() {
      const entry = useProductSelectorConfig().data.find(
        ({ header }) => header.name === '609 100 712',
      );
      return entry?.renderCard?.(entry, { index: 0, shouldStretch: false, testID: 'card' });
    }
    await show(<Card />);
    await see('Platba se nezdařila');
  });

  test('has its planned payments in the summary, and its TV is repaid from there', async () => {
    await show(<PaymentSummaryScreen />);
    await see(children.unpaidTv);
    await see('**** **** **** 0712');
    await press(/^Zaplatit 349/);
    await see(`Pro číslo ${children.unpaidTv}`);
    // The id speaks of cancelling, yet it is after this press that the repayment is expected.
    fireEvent.press(await screen.findByTestId('Payment_Modal_Cancel_Button'));
    await expectTaken('patchPaymentInstruction', children.unpaidTv);
    await see(/Předplatné služby Korimo TV Plus/);
  });
});

const contact = {
  givenName: 'Alena',
  familyName: 'Brožová',
  phone: '777 123 456',
  streetName: 'Česká',
  houseNo: '12/3',
  city: 'Brno',
  postcode: '602 00',
};

async function chooseTv() {
  // The store keeps a purchase between tests, so the old one is cleared before the address is
  // filled in.
  act(() => [clearStorage(), setResidenceDraft(contact)].forEach((one) => store.dispatch(one)));
  fireEvent.press(await screen.findByTestId('selectPlan-Korimo TV Plus'));
  await press('Pokračovat');
  await screen.findByTestId('KRTVtermsAndCondition');
}

async function payForTv() {
  // Stubbed so that the end of the purchase does not really navigate. The call itself is the sign
  // that the purchase went through.
  const goHome = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  fireEvent.press(await screen.findByTestId('KRTVtermsAndCondition'));
  // The button can be pressed only once the terms are accepted, and that takes a render to show.
  await waitFor(() => expect(screen.getByTestId('onboarding_step_button_continue')).toBeEnabled());
  await press('Pokračovat');
  await press('Dokončit objednávku');
  await press(/^Zaplatit \d/);
  await expectTaken('createProductOrder', studio.payer, 'RelatedPartyWithContactInfoIndividual');
  await waitFor(() => expect(goHome).toHaveBeenCalled());
  goHome.mockRestore();
}

describe('without a number, the chosen account holds', () => {
  test('for the card, whose change waits for the payment that it is to make', async () => {
    await show(undefined, studio.id);
    // While the payment instruction cannot be read, it is unknown which one the new card belongs
    // to. The press has to end in an offer to try again, without any change sent.
    await operator.addFault({ operation: 'GetPaymentInstruction', answer: { status: 503 } });
    follow('card-details');
    await see(/0721/);
    await press('Změnit kartu');
    await see('Zkusit znovu');
    expect(changes()).toEqual([]);
    await operator.removeFaults();
    calls = [];
    await press('Zkusit znovu');
    await expectTaken('establishPayment', studio.payer, `PI${studio.running}`);
  });

  test('for packs, though the home showed another account’s line last', async () => {
    const navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation();
    await show(<DiscoverLinksSection />, studio.id);
    // Leaves behind the number of a line in the other account. The packs must still open for
    // 420609100721, the line of the chosen account.
    act(() => void store.dispatch(setServiceNumberFromDashboard('420609100711')));
    await press('Cesty do zahraničí');
    const serviceNumber = studio.running;
    expect(navigate).toHaveBeenCalledWith('RoamingScreen', { serviceNumber });
    navigate.mockRestore();
  });

  test('for a TV, even if its purchase was begun for another account', async () => {
    await show(<KRTVPurchase3Screen />);
    await chooseTv();
    // The begun purchase stays in the store when the screen goes. `calls` is emptied next, so that
    // a cart made for the first account is neither found nor judged.
    screen.unmount();
    calls = [];
    choose(studio.id);
    draw(<KRTVPurchase3Screen />);
    await expectTaken('createCart', studio.payer, studio.id);
    await payForTv();
  });

  test('for the inbox and the chat', async () => {
    // Prints the number with which the chat would send, so that it can be looked for like any
    // other text.
    const Sender = () => <Text>{useSender(false).options.serviceNumber}</Text>;
    await show(
      <>
        <Sender />
        <QMA12MessagesScreen />
      </>,
    );
    choose(studio.id);
    await see(studio.running);
    // The first request for messages may have gone out before the switch, so all of them are
    // joined and it is enough that one names the new line.
    const asked = () => calls.filter(({ request }) => request.includes('GetMessages'));
    await waitFor(() =>
      expect(
        asked()
          .map(({ request }) => request)
          .join(),
      ).toContain(studio.running),
    );
  });
});

describe('a screen keeps the line for which it was begun, whatever is chosen meanwhile', () => {
  // The line together with its billing and customer account. Handing on all three spares the next
  // screen from asking what is chosen by then.
  const whole = { serviceNumber: studio.running, baNumber: studio.payer, caNumber: studio.id };
  let navigate: jest.SpyInstance;
  beforeEach(() => (navigate = jest.spyOn(navigationAdapter, 'navigate').mockImplementation()));
  afterEach(() => navigate.mockRestore());

  test('up to the payment of a pack', async () => {
    const params = { serviceNumber: studio.running };
    await show(<RoamingScreen />, studio.id, { name: 'RoamingScreen', params });
    // The switch has to wait for this text: before it, the screen might not have settled on its
    // line yet.
    await see('Pro číslo 609 100 721');
    choose('1000711');
    await press('Vybrat zemi');
    expect(navigate).toHaveBeenCalledWith('CountryPicker', { isEu: false, line: whole });
  });

  test('up to the order of a SIM card', async () => {
    await show(<MySIMScreen />, studio.id, { name: 'MySIMScreen' });
    await see('Zablokovat a objednat novou');
    choose('1000711');
    await press('Zablokovat a objednat novou');
    await see('Pro číslo 609 100 721');
    await press('Zablokovat SIM');
    await expectTaken('createServiceOrder', studio.running, studio.payer, studio.id);
  });

  test('up to the order of a TV', async () => {
    await show(<KRTVPurchase3Screen />, studio.id);
    await chooseTv();
    // Falls between picking the TV and paying, and `payForTv` still expects the order for
    // `studio.payer`.
    choose('1000711');
    await payForTv();
  });

  test('up to the rewards, which are for the line that has consented', async () => {
    const replace = jest.spyOn(navigationAdapter, 'replace').mockImplementation();
    const { serviceNumber } = whole;
    const params = { serviceNumber };
    await show(<JubilConsents />, studio.id, { name: 'JubilConsents', params });
    // Both the number from the home and the chosen account now point to the first line, so only
    // the route's parameter can lead to the right one.
    act(() => void store.dispatch(setServiceNumberFromDashboard('420609100711')));
    choose('1000711');
    // A consent is confirmed by its own dialog, which has to be answered before the next switch is
    // pressed.
    for (const name of ['Obchodní nabídky', 'Nabídky třetích stran']) {
      fireEvent.press(await screen.findByRole('switch', { name }));
      await press('Souhlasím');
    }
    await press('Pokračovat');
    await expectTaken('changePrivacyProfileConsents', studio.running);
    await waitFor(() =>
      expect(replace).toHaveBeenCalledWith(
        'WebViewScreen',
        expect.objectContaining({ serviceNumber }),
      ),
    );
  });
});

test('a top-up goes to the number that was typed, and a line of the chosen account pays', async () => {
  await show(undefined, studio.id);
  follow('top-up');
  fireEvent.changeText(await screen.findByLabelText(/číslo/i), '609100101');
  await press('Potvrdit');
  await press('Pokračovat');
  // Whole fragments are compared because the two numbers alone would not tell who pays:
  // 420609100721 must be the payer and 609100101, just as typed, the receiver. The match depends
  // on the order of the keys in the request.
  await expectTaken(
    'establishPayment',
    JSON.stringify({ role: 'payer', id: [{ value: studio.running }] }),
    JSON.stringify({ role: 'receiver', id: [{ value: '609100101' }] }),
  );
});

/*
 * Takes the whole phone app through one long journey against a real operator process: first
 * launch, logins of several customers, main screens and payments. Each step starts from the
 * screen, login and ledger that the one before left behind, so their order matters. Screens are
 * reached by links, and faults are planted in the operator through its HTTP interface.
 */
import { fireEvent, screen } from '@testing-library/react-native/pure';
import * as SplashScreen from 'expo-splash-screen';
import { AccessibilityInfo, Platform } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { spawnOperator } from '@/graphql/testing/operatorProcess';
import { cookies } from './network';
import { launch, openLink, PATIENCE, press, see, setAppState, switchOff, until } from './phone';

/**
 * One process serves the whole journey, so payments add up in its ledger.
 */
let operator: Awaited<ReturnType<typeof spawnOperator>>;

beforeAll(async () => {
  operator = await spawnOperator();
}, PATIENCE);

afterAll(() => {
  operator.stop();
  switchOff();
});

/**
 * The query throws while the element is missing, and is repeated until it succeeds.
 */
const find = (testID: string) => until(() => screen.getByTestId(testID));

async function logInAs(name: string) {
  await find('webPage');
  await press(name);
}

/** Opens screens by their links, each until a text shows that is there once all has loaded. */
async function visit(stops: Record<string, string>) {
  // One after another, since a link opened too early would replace a screen that is still loading.
  for (const [name, text] of Object.entries(stops)) {
    openLink(`tarvo://screen/${name}`);
    await see(text);
  }
}

async function startForTheFirstTime() {
  launch(operator.url);
  // On iOS the answer to the system's question about tracking is the choice of cookies.
  if (Platform.OS === 'android') fireEvent.press(await find('AcceptNecessary'));
  await see('Souhlasím');
  // By the time the terms can be read, the splash screen must no longer cover them.
  expect(SplashScreen.hide).toHaveBeenCalled();
}

async function followGuardedLinkDuringTheTerms() {
  // The screen needs a login, so the link has to be remembered through both the login and the
  // terms.
  openLink('tarvo://screen/MessagesScreen');
  await logInAs('Jana Malinová');
  await press('Souhlasím');
  await find('messages_list');
}

async function goThroughTheOnboarding() {
  await press('Jdeme na to');
  await press('Pokračovat');
  await press('Začít');
  await see('Pro vás');
}

async function topUp() {
  openLink('tarvo://open/top-up');
  fireEvent.press(await find('MemberCard_0'));
  // The wheel ends where it began, at 300, which is the amount that the ledger is compared with.
  await turnTheWheel();
  await press('Pokračovat');
  await find('webPage');
  await press('Zaplatit');
}

const paid = { amount: 300, status: 'Completed' };
const ask = async (path: string) => (await fetch(`${operator.url}/operator/${path}`)).json();

const addFault = (fault: object) =>
  fetch(`${operator.url}/operator/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(fault),
  });

const findWheel = (text: string) =>
  until(() => screen.getByRole('adjustable', { name: 'Částka', value: { text } }));
const turn = (wheel: ReactTestInstance, actionName: string) =>
  fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });

/** Turns it as VoiceOver and TalkBack do, by what the system is told of it. */
async function turnTheWheel() {
  const wheel = await findWheel('300 Kč');
  // A phone's scroll view would hand on neither name nor value.
  expect(wheel.type).toBe('View');
  expect(wheel.props.accessibilityActions).toEqual([{ name: 'increment' }, { name: 'decrement' }]);
  turn(wheel, 'increment');
  // The wheel is looked up again after each turn, because the new value has to be rendered first:
  // 300, 400 and back to 300.
  turn(await findWheel('400 Kč'), 'decrement');
  await findWheel('300 Kč');
}

/** Android speaks by itself of what changes in a live region. */
function expectTopUpWasHeardOnce() {
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  const news = expect.stringContaining('Platba proběhla úspěšně');
  // Comparing the whole list also catches a second announcement of the same payment.
  expect(calls.map(([text]) => text)).toEqual(Platform.OS === 'ios' ? [news] : []);
}

async function topUpByCard() {
  await topUp();
  await see('Platba proběhla úspěšně');
  expect(await ask('ledger')).toMatchObject([paid]);
  // The announcement may come a little after the text, so it is waited for.
  await until(expectTopUpWasHeardOnce);
}

async function topUpOnAPageThatDiesAfterTheCharge() {
  // The card is charged before the page answers with 503, so the app can't take the error for a
  // failed payment.
  await addFault({ operation: 'payCard', answer: { afterActing: true, status: 503 } });
  await topUp();
  await see('Platba proběhla úspěšně');
  await press('Zavřít');
  // One entry is from the earlier top-up and one from this; a third would mean that the card was
  // charged twice.
  expect(await ask('ledger')).toMatchObject([paid, paid]);
}

function stayAway() {
  setAppState('background');
  // The clock jumps ten minutes ahead only while the app becomes active, enough for it to notice a
  // long absence. It is put back at once, so that later waiting runs on real time.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 10 * 60_000);
  setAppState('active');
  clock.mockRestore();
}

async function comeBackLateToTheOpenSheet() {
  // Without its cookies the login page no longer knows the customer, so a name has to be chosen
  // again.
  cookies.clear();
  stayAway();
  await logInAs('Jana Malinová');
  await see('312 Kč');
}

async function comeBackToTheOpenSheetThoughCallsAreLost() {
  // The earlier success must have left the screen, or the new sheet could be mistaken for the old.
  await until(() => expect(screen.queryByText(/Platba proběhla/)).toBeNull());
  openLink('tarvo://open/top-up');
  fireEvent.press(await find('MemberCard_0'));
  // Moved away from the initial 300, so that a kept amount can be told from a reset one.
  turn(await findWheel('300 Kč'), 'increment');
  await findWheel('400 Kč');
  for (const operation of ['session', 'tokenExchange']) {
    // Only the next call is lost. The two operations fail in separate rounds, so that each is
    // recovered from by itself.
    await addFault({ operation, count: 1, answer: { refuse: true } });
    stayAway();
    // The wheel has to disappear first; otherwise the next line could find the one from before the
    // absence.
    await until(() => expect(screen.queryByRole('adjustable')).toBeNull());
    await findWheel('400 Kč');
    // A used-up fault leaves the list, which proves that the call was really made and refused.
    expect(await ask('faults')).not.toContainEqual(expect.objectContaining({ operation }));
  }
  await press('Zavřít');
}

async function logOutFromTheSheetAndInAs(name: string) {
  openLink('tarvo://open/switch-account');
  await press('Odhlásit se');
  await logInAs(name);
}

// The app can be started once in a test file, so this is one journey.
it(
  'runs from the first launch through logins, the main screens and a payment',
  async () => {
    await startForTheFirstTime();
    await followGuardedLinkDuringTheTerms();
    await visit({
      Dashboard: 'Pro vás',
      MyAccountScreen: 'Správa účtu',
      AppSettings: 'Režim zobrazení',
      MyPlanScreen: 'Korimo Karta',
    });
    await topUpByCard();
    // Relies on the payment's sheet still being open from the step before.
    await comeBackLateToTheOpenSheet();
    // Checked once more, because coming back to the sheet must not announce the same payment
    // again.
    expectTopUpWasHeardOnce();
    await topUpOnAPageThatDiesAfterTheCharge();
    await comeBackToTheOpenSheetThoughCallsAreLost();

    await logOutFromTheSheetAndInAs('Petr Dvořáček');
    // This customer logs in for the first time and meets the onboarding, while the two after him
    // land at home directly.
    await goThroughTheOnboarding();
    await visit({ BillingScreenSecond: 'Nezaplaceno', MessagesScreen: 'Síť 5G' });

    await logOutFromTheSheetAndInAs('Tereza Lipová');
    await see('Pro vás');
    await visit({
      Subscription: 'Vaše předplatné',
      MySIMScreen: 'Podrobnosti',
      PrivacySettings: 'Marketingové profilování',
    });

    await logOutFromTheSheetAndInAs('Pavla Kučerová');
    await see('Pro vás');
    await visit({
      BusinessOverview: 'Mobilní tarify',
      UsersAndGroups: 'Bohumil Čermák',
      Marketplace: 'Lipa Office',
    });
  },
  5 * PATIENCE,
);

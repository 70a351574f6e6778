/*
 * Runs the whole onboarding against a simulated operator, from login to the closing text, and then
 * asks that operator which consents it holds. Most tests start from a stored progress, answer a
 * consent step and make some requests fail on the way. They cover what is sent, what is tried
 * again and whether the step comes back later. The operator is started once and reset before each
 * test, while the store and the query cache are shared and have to be cleared by the helpers.
 */
import { answerOf, startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getPrivacyManagementProfile } from '@/api/privacyManagement/privacyProfiles';
import { announceLoginEnd } from '@/core/session/loginEnd';
import { selectUserId } from '@/core/session/loginSelectors';
import { ModalEnum } from '@/core/modals/modalEnum';
import { EntityTypes } from '@/core/session/userModel';
import { clearStorage, reopenSteps, updateStep } from '@/core/store/slices/onboarding';
import { dispatch, store } from '@/core/store/store';
import { getRelatedParty } from '@/graphql/billing/relatedParty';
import { queryClient } from '@/graphql/client/queryClient';
import { useGetPartyPrivacyProfiles } from '@/graphql/privacy/partyPrivacyProfiles';
import { renderWithProviders } from '@/testing/render';
import KROffersConsentModal from '../consents/KROffersConsentModal';
import ThirdPartyOffersConsentModal from '../consents/ThirdPartyOffersConsentModal';
import OnboardingScreen from './OnboardingScreen';

const { OWNING_ACCOUNT, BILLING_ACCOUNT, PRODUCT } = EntityTypes;
/**
 * The default account for each kind of login; a test that needs other services passes its own id.
 */
const ids = {
  [OWNING_ACCOUNT]: '1000101',
  [BILLING_ACCOUNT]: '2000101',
  [PRODUCT]: '420609100101',
};
type Kind = keyof typeof ids;

const modals = {
  [ModalEnum.KR_OFFERS_CONSENT]: { component: KROffersConsentModal },
  [ModalEnum.THIRD_PARTY_CONSENT]: { component: ThirdPartyOffersConsentModal },
};

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
beforeEach(() => operator.reset());
afterAll(() => operator.stop());

/**
 * Logs in, forgets the progress of earlier tests and marks the first steps as completed. For a
 * customer or product, stepsDone 1 opens the usage consents and 2 the marketing consents.
 */
async function resume(kind: Kind, stepsDone: number, name = 'jana.malinova', id = ids[kind]) {
  await operator.logIn(`${name}@example.com`, kind, id);
  dispatch(clearStorage());
  for (let id = 0; id < stepsDone; id += 1) dispatch(updateStep({ id, status: 'COMPLETED' }));
  renderWithProviders(<OnboardingScreen />, { modals, language: 'en' });
}

const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));
/**
 * The closing text appears only when no step is left, so it stands for a finished onboarding.
 */
const findEnd = () => screen.findByText('Congratulations!');

/** The consents that the operator holds as given. */
async function givenFor(kind: Kind) {
  // Without this the answer could come from the app's own cache instead of the operator.
  queryClient.clear();
  const { data } = await answerOf(() =>
    useGetPartyPrivacyProfiles(getRelatedParty(kind, ids[kind])),
  );
  return data?.partyPrivacyProfiles?.[0]?.partyPrivacyProfileCharacteristic
    ?.filter((entry) => entry?.value === true)
    .map((entry) => entry?.name);
}

it('takes more stored steps than there are for a finished onboarding', async () => {
  // A billing account has a single step, so two stored ones are more than enough: 2 >= 1.
  await resume(BILLING_ACCOUNT, 2);
  await findEnd();
  expect(screen.queryByText('Marketing consents')).toBeNull();
  expect(store.getState().onboarding.isDone).toBe(true);
});

// The same toggle gives the consent to the account for a customer, but to the product for a
// product login. The partners' offers are declined in their modal and so appear in neither list.
it.each<[Kind, string[], string[]]>([
  [OWNING_ACCOUNT, ['CAKRCommercialCommunication'], []],
  [PRODUCT, [], ['SubKRCommercialCommunication']],
])('stores the offers of a %s once they are confirmed', async (kind, ofAccount, ofProduct) => {
  await resume(kind, 2);
  await press('toggleCommercialCommunication');
  await press('KROffersModalPrimaryButton');
  await press('toggleSubKR3rdPartyCommunication');
  // Any kind of space may separate the groups of the number, a non-breaking one included.
  expect(await screen.findByText(/609\s100\s101/)).toBeTruthy();
  await press('ThirdPartyOffersModalSecondaryButton');
  await press('continueMarketingButton');
  await findEnd();
  expect(await givenFor(OWNING_ACCOUNT)).toEqual(ofAccount);
  expect(await givenFor(PRODUCT)).toEqual(ofProduct);
});

it('does not take a refusal for a success, keeps the choice, and asks nothing twice', async () => {
  // The request itself succeeds and only the body speaks of a refusal, so checking the HTTP status
  // would not be enough.
  const body = { data: { changePrivacyProfileConsents: { status: 'Rejected' } } };
  await operator.addFault({
    operation: 'ChangePrivacyProfileConsents',
    count: 1,
    answer: { body },
  });
  await resume(PRODUCT, 1);
  await press('toggle_marketing_SERVICES');
  await press('toggle_marketing_PERSONALISATION');
  await press('continueMarketingButton');
  const tryAgain = await screen.findByText('Try again');
  // Only the step stored by resume is there, so the refused one has not been taken as completed.
  expect(store.getState().onboarding.checkedSteps).toHaveLength(1);
  // Nothing is toggled again before this, so the names found below prove that the first choice was
  // kept.
  fireEvent.press(tryAgain);
  await screen.findByTestId('toggleCommercialCommunication');
  screen.unmount();
  expect(await givenFor(PRODUCT)).toEqual([
    'SubKROperData',
    'SubKRLocalData',
    'SubPersonalIdentification',
  ]);

  // The progress is back at the same step, but its consents are now given, so it passes by itself
  // and the marketing step appears.
  await resume(PRODUCT, 1);
  await screen.findByTestId('toggleCommercialCommunication');
});

it('sets the rest when one service fails, and tries only that one again', async () => {
  const calls = jest.spyOn(globalThis, 'fetch');
  // Lists the service numbers of all change requests so far, in the order sent. Requests without a
  // body are read as an empty object and drop out.
  const sentTo = () =>
    calls.mock.calls.flatMap(([, init]) => {
      const { variables, operationName } = JSON.parse(String(init?.body ?? '{}'));
      return operationName === 'ChangePrivacyProfileConsents' ? [variables.serviceNumber] : [];
    });
  await resume(OWNING_ACCOUNT, 1, 'karel.sykora', '1000501');
  await press('toggle_marketing_SERVICES');
  await operator.failOnce('ChangePrivacyProfileConsents');
  await press('continueMarketingButton');
  const tryAgain = await screen.findByText('Try again');
  // Taken before the second try, so that later calls can be compared with it.
  const numbers = sentTo();
  expect(numbers.length).toBeGreaterThan(2);
  fireEvent.press(tryAgain);
  await screen.findByTestId('toggleCommercialCommunication');
  // The retry adds exactly one call, and it goes to a number that was already tried.
  expect(numbers).toContain(sentTo().at(-1));
  expect(sentTo()).toHaveLength(numbers.length + 1);
  for (const number of numbers) {
    // The profile is asked for by the bare number, while the mutation carries it with the prefix
    // "SN:".
    const { data } = await getPrivacyManagementProfile(number.replace('SN:', ''));
    expect(data[0]?.partyPrivacyProfileCharacteristic).toContainEqual(
      expect.objectContaining({ name: 'SubKRLocalData', value: true }),
    );
  }
});

// The first case cuts off the network alone; the second ends the login as well.
it.each([
  ['a lost network', () => {}],
  ['the end of the login', announceLoginEnd],
])(
  'asks a company again whose answer %s cut off, and sends only what is missing',
  async (_, end) => {
    const REFUSED = '420609601003';
    const reach = globalThis.fetch;
    let sent: string[] = [];
    let isCut = false;
    // Sits between the app and the operator. Changes of consents are noted by number, one number
    // is refused each time, and everything else passes through. Once cut, further changes fail as
    // they do offline.
    globalThis.fetch = async (input, init) => {
      const body = String(init?.body);
      const number = /mutation Change.*"SN:(\d+)"/s.exec(body)?.[1];
      if (!number) return reach(input, init);
      if (isCut) throw new TypeError('Offline');
      // Noted only after the check for the cut, so numbers that never got out are not counted as
      // sent.
      sent.push(number);
      const data = { changePrivacyProfileConsents: { status: 'Rejected' } };
      return number === REFUSED ? Response.json({ data }) : reach(input, init);
    };
    async function answer() {
      await press('toggle_marketing_SERVICES');
      // Starts the sending; the button pressed next exists only while more than 20 changes are
      // being saved.
      await press('continueMarketingButton');
      await press('passConsentsButton');
    }
    async function leave() {
      // Changes go on after the customer has passed the step, so the screen may go only when none
      // is running.
      await waitFor(() => expect(queryClient.isMutating()).toBe(0));
      screen.unmount();
    }
    /** Whether the customer is spared the onboarding. */
    async function comeBack() {
      await operator.logIn('pavla.kucerova@example.com', OWNING_ACCOUNT, '1000601');
      // Reopens the steps that this user left unsent, which is what decides whether the onboarding
      // is done.
      act(() => void dispatch(reopenSteps(selectUserId(store.getState()))));
      return store.getState().onboarding.isDone;
    }

    // The delay keeps changes under way long enough for the cut to fall in the middle of them.
    await operator.addFault({ operation: 'ChangePrivacyProfileConsents', answer: { delay: 50 } });
    await resume(OWNING_ACCOUNT, 1, 'pavla.kucerova', '1000601');
    await answer();
    // Confirms the marketing step with nothing chosen, which leads straight to the end.
    await press('continueMarketingButton');
    await findEnd();
    // More than 20 of the 48 have gone out by now, and the rest meet the cut.
    await waitFor(() => expect(sent.length).toBeGreaterThan(20));
    isCut = true;
    act(end);
    await leave();
    expect(await comeBack()).toBe(false);

    const first = sent;
    // A new array, so that the numbers kept in first are not added to.
    sent = [];
    isCut = false;
    renderWithProviders(<OnboardingScreen />, { modals, language: 'en' });
    // No marketing step follows this time, since its answer is still stored from the first round.
    await answer();
    await findEnd();
    await leave();
    // The refused number is refused again, but on a repeated step that no longer keeps the step
    // open.
    expect(await comeBack()).toBe(true);
    globalThis.fetch = reach;
    // Of the numbers sent in the first round only the refused one goes out again, and both rounds
    // together reach all 48 services.
    expect(sent.filter((number) => first.includes(number))).toEqual([REFUSED]);
    expect(new Set([...first, ...sent]).size).toBe(48);
  },
);

it('sends nothing for a customer who chooses nothing', async () => {
  // A change that was sent would fail here and bring up the retry view instead of the end.
  await operator.addFault({ operation: 'ChangePrivacyProfileConsents', answer: { status: 500 } });
  await resume(OWNING_ACCOUNT, 2);
  await press('continueMarketingButton');
  await findEnd();
  await operator.removeFaults();
});

it('offers nothing to confirm until the products are known', async () => {
  await operator.addFault({ operation: 'GetProductList', answer: { status: 500 } });
  await resume(OWNING_ACCOUNT, 1);
  // Without the products there is no telling which consents are given, so no form may be shown.
  expect(screen.queryByTestId('continueMarketingButton')).toBeNull();
  const tryAgain = await screen.findByText('Try again');
  await operator.removeFaults();
  fireEvent.press(tryAgain);
  await screen.findByTestId('toggle_marketing_SERVICES');
});

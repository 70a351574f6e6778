/*
 * Checks which privacy sections each kind of account gets, that the cookie of personalised
 * targeting follows the consent, and that a failed reading can be repeated. The screen tests share
 * one running operator, started before all tests and stopped after them, and log in before they
 * render. The table of sections calls getPrivacySections directly.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, fireEvent, screen } from '@testing-library/react-native';

import { EntityTypes } from '@/core/session/userModel';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { acceptSomeCookies } from '@/core/store/slices/cookies';
import { store } from '@/core/store/store';
import { queryClient, renderWithProviders } from '@/testing/render';
import { getPrivacySections } from './privacySettingsConfig';
import QMA12PrivacySettings from './QMA12PrivacySettings';

// The switches move at once.
jest.mock('@/packages/foundation/hooks/useReducedMotion', () => ({ useReducedMotion: () => true }));

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
}, 30_000);
afterAll(() => operator.stop());

// Each row gives the entity type, whether there is a product, and the expected ids in order. An
// owning account without a product loses MARKETING, because that section has product items only
// and would be empty.
it.each([
  [EntityTypes.OWNING_ACCOUNT, true, ['MARKETING', 'THIRD_PARTY_OFFERS', 'COOKIES']],
  [EntityTypes.PRODUCT, true, ['MARKETING', 'THIRD_PARTY_OFFERS', 'COOKIES']],
  [EntityTypes.OWNING_ACCOUNT, false, ['THIRD_PARTY_OFFERS', 'COOKIES']],
  [EntityTypes.BILLING_ACCOUNT, true, ['COOKIES']],
  [undefined, false, ['COOKIES']],
])('shows to %s (with a product: %s) %j', (entityType, hasProduct, ids) =>
  expect(getPrivacySections(entityType, hasProduct).map(({ id }) => id)).toEqual(ids),
);

// The test begins with the cookie accepted and the consent off. The first flip gives the consent
// and must leave the cookie alone, where blind toggling would remove it; the second withdraws the
// consent and must remove it.
it('sets the cookie of personalised targeting to the consent, also where they differed', async () => {
  const { PERSONALIZED } = ICookieConsentType;
  const accepted = () => store.getState().cookies.acceptedCookies;
  const flip = () =>
    act(async () => {
      fireEvent.press(screen.getByTestId('toggle_SubPersonalIdentification'));
      // Waiting before the first look gives the press time to start its mutation; a check made at
      // once could find none and end too early.
      do await new Promise((resolve) => setTimeout(resolve, 20));
      while (queryClient.isMutating());
    });
  await operator.logIn('jana.malinova@example.com');
  store.dispatch(acceptSomeCookies([PERSONALIZED]));
  renderWithProviders(<QMA12PrivacySettings />);
  expect(await screen.findByTestId('toggle_SubPersonalIdentification')).not.toBeChecked();

  await flip();
  expect(screen.getByTestId('toggle_SubPersonalIdentification')).toBeChecked();
  expect(accepted()).toEqual([PERSONALIZED]);
  await flip();
  expect(accepted()).toEqual([]);
}, 30_000);

// Several cards can fail at once, so all retry buttons are looked up and the first is pressed. The
// last check demands that this one press clears every button.
it('offers another try for consents that could not be read', async () => {
  await operator.logIn('radek.benda@example.com');
  await operator.addFault({ operation: 'GetPartyPrivacyProfiles', answer: { status: 503 } });
  renderWithProviders(<QMA12PrivacySettings />);
  const [retry] = await screen.findAllByTestId('retryButton');
  expect(screen.queryByTestId('toggle_SubKROperData')).toBeNull();

  // The fault has to go before the press, or the repeated reading would fail too.
  await operator.removeFaults();
  fireEvent.press(retry!);
  await screen.findByTestId('toggle_SubKROperData');
  expect(screen.queryByTestId('retryButton')).toBeNull();
}, 30_000);

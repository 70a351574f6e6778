/*
 * Runs the observer against the real store, after a login at a test operator, and reads what ends
 * up in the tag manager's data. It goes through a login, a switch to a service number with a
 * poorer profile, a logout and a bare reset, each step building on the state that the last one
 * left.
 */
import { startOperator } from '@/graphql/testing/runningOperator';

import { act, waitFor } from '@testing-library/react-native';

import { storeLanguage } from '@/core/store/slices/appLanguage';
import { removeUser, setSelectedAccount } from '@/core/store/slices/login';
import { resetData } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import { renderWithProviders } from '@/testing/render';
import { TealiumObserver } from './TealiumObserver';

// The profile of 'other' lacks the entry '0', and the entry '50' holds a boolean in both cases. An
// id that is not a string has to be left out, which is why no visitorIdAccount is expected.
jest.mock('@/api/privacyManagement/privacyProfiles', () => ({
  getPrivacyManagementProfile: async (serviceNumber: string) => ({
    data: [
      {
        partyPrivacyProfileCharacteristic: [
          ...(serviceNumber === 'other' ? [] : [{ name: '0', value: 'LINE' }]),
          { name: '50', value: true },
        ],
      },
    ],
  }),
}));

const tealium = () => store.getState().tealium;

it('tells who the visitor is, and after a logout still their language and consents', async () => {
  const operator = await startOperator();
  // The operator is stopped whether or not the login succeeds, so a failure leaves no server
  // running.
  await operator.logIn('jana.malinova@example.com').finally(operator.stop);
  store.dispatch(storeLanguage('en'));
  renderWithProviders(<TealiumObserver />);
  await waitFor(() => expect(tealium().isPrivacyLoaded).toBe(true));
  expect(tealium().data).toMatchObject({
    visitorIdAssetPrimary: 'LINE',
    visitorIdAssetActive: 'LINE',
    visitorLoginStatus: 'logged in',
  });
  expect(tealium().data).not.toHaveProperty('visitorIdAccount');

  await act(async () => void store.dispatch(setSelectedAccount('other')));
  await waitFor(() => expect(tealium().isPrivacyLoaded).toBe(true));
  // The new profile brings no such id, so its absence shows that the ids of the account before
  // were removed.
  expect(tealium().data).not.toHaveProperty('visitorIdAssetPrimary');

  act(() => {
    store.dispatch(removeUser());
    store.dispatch(resetData());
  });
  expect(tealium().data).toMatchObject({
    visitorLoginStatus: 'logged out',
    pageLanguage: 'EN',
    visitorPermissionsGdpr: expect.any(String),
  });
  expect(tealium().data).not.toHaveProperty('visitorIdAssetPrimary');

  // Going back from a failed login is a logout too, in which nothing else changes.
  act(() => void store.dispatch(resetData()));
  // Only the emptied data can have set off the refill here, because language, consents and login
  // status are the same as before the reset.
  expect(tealium().data).toMatchObject({ pageLanguage: 'EN', visitorLoginStatus: 'logged out' });
}, 30_000);

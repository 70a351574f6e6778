/*
 * Runs one whole login and logout against faked native modules and a faked network, then searches
 * all that was left behind for the secrets used on the way. The mocks hand out known values, and
 * the test drives the login page through the props of its WebView. Console output, file writes,
 * crash and tag records, storage, routes, request addresses and the store's state are joined into
 * one string, which must hold none of those values.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import { initLoggerManager } from '@/core/logger/initLoggerManager';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { persistor, store } from '@/core/store/store';
import { crashRecord } from '@/platform/crashReporting';
import { appendText } from '@/platform/files';
import { LoginPageHost } from '@/platform/identity/LoginPageHost';
import { trackedTags } from '@/platform/tagManager';
import { renderWithProviders } from '@/testing/render';
import { getOnLogout } from './getOnLogout';
import LoginScreen from './LoginScreen/LoginScreen';

/**
 * Each value is distinctive, so finding it in the traces means that this very secret got there.
 * The name starts with "mock" because Jest lets a hoisted mock factory refer only to outside
 * variables named that way.
 */
const mockSecrets = {
  appCredential: 'YXBwOnNlY3JldA==',
  grant: 'grant-4f1b2c',
  identityToken: 'identity-8d0e1f',
  accessToken: 'access-77aa31',
  refreshToken: 'refresh-91bc02',
  shareCode: 'share-5e6f70',
  verifier: 'known when the login begins',
};

jest.mock('@/platform/buildConfiguration', () => ({
  getBuildUrl: (key: string) => `https://${key.toLowerCase()}.example.com`,
  getBuildValue: (key: string) =>
    ({
      orvixToken: 'YXBwOnNlY3JldA==',
      buildType: 'develop',
      oauthTokenExchangePath: '/oauth2/tokenExchange',
    })[key] ?? key,
}));
/**
 * Stands in for the device's storage, so that what is persisted can be read back as plain entries.
 */
const mockStorage = new Map<string, string>();
jest.mock('@/platform/keyValueStorage', () => ({
  keyValueStorage: {
    getItem: async (key: string) => mockStorage.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStorage.set(key, value),
    removeItem: async (key: string) => void mockStorage.delete(key),
  },
}));
jest.mock('@/platform/files', () => ({
  documentPath: (name: string) => name,
  externalPath: (name: string) => name,
  appendText: jest.fn(async () => undefined),
}));
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: {},
  CryptoEncoding: {},
  // The verifier is made during the login and can't be known beforehand. The text handed over for
  // hashing is kept here, replacing the placeholder, so the last check looks for the real one.
  digestStringAsync: async (_: string, text: string) => {
    mockSecrets.verifier = text;
    return 'hash';
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/**
 * Keyed by the path of the request alone; any other path is answered with an empty object.
 */
const answers: Record<string, object> = {
  '/token': { accessToken: mockSecrets.identityToken },
  '/shareCode': { shareCode: mockSecrets.shareCode },
  '/oauth2/tokenExchange': {
    access_token: mockSecrets.accessToken,
    token_type: 'Bearer',
    refresh_token: mockSecrets.refreshToken,
    user_info: { sub: 'jan@example.com', userAssets: [{ id: 'C1', role: 'owner' }] },
  },
};

it('leaves no secret of a login in any log, record or address', async () => {
  const printed: unknown[] = [];
  (['log', 'info', 'debug', 'warn', 'error'] as const).forEach((level) =>
    jest.spyOn(console, level).mockImplementation((...values) => void printed.push(...values)),
  );
  const calls = jest.spyOn(global, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL(request instanceof Request ? request.url : String(request));
    return Response.json(answers[pathname] ?? {});
  });
  const reset = jest.spyOn(navigationAdapter, 'reset').mockImplementation();
  jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  initLoggerManager();

  renderWithProviders(
    <>
      <LoginPageHost Cover={() => null} />
      <LoginScreen />
    </>,
  );
  const page = await waitFor(() => screen.UNSAFE_getByType(WebView).props);
  // Plays the end of the login page: the redirect carries the grant, and the login goes on from
  // there.
  act(() => {
    page.onShouldStartLoadWithRequest({
      url: `tarvo://identity?code=200&grant=${mockSecrets.grant}`,
    });
  });
  await waitFor(() => expect(reset).toHaveBeenCalled());
  await KRIDClient.getSharedCode(ShareCodeConsumer.WSC);
  await persistor.flush();
  // Copied before the logout, so that later changes to the map don't alter what is examined.
  const keptWhileLoggedIn = [...mockStorage];
  jest.useFakeTimers();
  await act(getOnLogout(undefined, store.dispatch));

  const traces = JSON.stringify({
    printed: printed.map(String),
    file: jest.mocked(appendText).mock.calls,
    crashRecord,
    trackedTags,
    keptWhileLoggedIn,
    routes: reset.mock.calls,
    addresses: calls.mock.calls.map(([call]) => (call instanceof Request ? call.url : call)),
    page: page.source,
    state: store.getState(),
  });
  // These three show that requests, log lines and storage were really captured. Without them,
  // empty traces would pass the check for secrets too.
  expect(traces).toContain('oauth2/tokenExchange');
  expect(traces).toContain('authenticate response');
  expect(traces).toContain('persist:primary');
  // Comparing the list of found secrets with an empty one makes a failure name those that leaked.
  expect(Object.values(mockSecrets).filter((secret) => traces.includes(secret))).toEqual([]);
});

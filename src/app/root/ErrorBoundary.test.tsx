/*
 * Runs the error boundary around a small component that fails for as long as a shared variable
 * holds an error. Each test sets that variable before it renders, then clears it to let the next
 * try succeed. Between them the tests cover the fallback whose code doesn't load, the full error
 * screen with its log entry, and the unseen part that recovers by timer.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { setCrashlyticsId } from '@/core/store/slices/privacyManagement';
import { store } from '@/core/store/store';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { ErrorBoundary } from './ErrorBoundary';

jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const open = (app: ReactNode) =>
  render(
    <Provider store={store}>
      <ErrorBoundary>{app}</ErrorBoundary>
    </Provider>,
  );

const log = jest.spyOn(LoggerManager, 'error').mockImplementation();
// React itself reports caught rendering errors to the console, which would fill the output of
// tests that fail on purpose.
jest.spyOn(console, 'error').mockImplementation();

let failure: Error | undefined;
/**
 * Jest lifts `jest.mock` above the other statements, and lets its factory use an outer variable
 * only if the name begins with `mock`.
 */
let mockIsOffline = false;

// The factory runs when the module is first imported, not when this file starts, so a test can
// still decide whether the load fails.
jest.mock('@/core/ui/ErrorScreen/DetailedErrorScreen', () => {
  if (mockIsOffline) throw new Error('Not loaded');
  return jest.requireActual('@/core/ui/ErrorScreen/DetailedErrorScreen');
});

beforeEach(() => {
  // Clears the recorded calls but keeps the silent implementation, so each test counts its own log
  // entries from zero.
  log.mockClear();
  mockIsOffline = false;
});

function App() {
  if (failure) throw failure;
  return <Text>The app</Text>;
}

// First, since code that has been loaded once stays.
it('offers a new try even when the code of the error screen cannot be loaded', async () => {
  mockIsOffline = true;
  failure = new Error('Broken');
  open(<App />);
  await screen.findByTestId('failureView');

  failure = undefined;
  fireEvent.press(screen.getByTestId('retryButton'));
  expect(screen.getByText('The app')).toBeTruthy();
});

it('shows who failed to start the app where the crash is reported, until a new try succeeds', async () => {
  ContentManager.configureI18nTranslations({ en: { error_id: 'Instance {{id}}' } });
  store.dispatch(setCrashlyticsId('a1b2'));
  failure = new Error('Broken');
  open(<App />);

  expect(await screen.findByText(/Instance a1b2/)).toBeTruthy();
  expect(log).toHaveBeenCalledWith(
    expect.any(String),
    expect.any(String),
    failure,
    expect.anything(),
  );

  fireEvent.press(screen.getByTestId('retryButton'));
  expect(screen.getByTestId('retryButton')).toBeTruthy();
  // The cause is still there, so the retry fails as well: one entry from the first rendering and
  // one from the retry make two.
  expect(log).toHaveBeenCalledTimes(2);

  failure = undefined;
  fireEvent.press(screen.getByTestId('retryButton'));
  expect(screen.getByText('The app')).toBeTruthy();
  expect(store.getState().privacyManagement.crashlyticsId).toBe('a1b2');
});

it('goes on without a part that draws nothing, which begins anew by itself', () => {
  // Must come before rendering, since the boundary sets its timer as soon as the child has failed,
  // and a real timer wouldn't follow the advanced clock.
  jest.useFakeTimers();
  const Observer = () => {
    if (failure) throw failure;
    return <Text>Observing</Text>;
  };
  failure = new Error('Broken');
  open(
    <>
      <Text>The app</Text>
      <ErrorBoundary isUnseen>
        <Observer />
      </ErrorBoundary>
    </>,
  );
  expect(screen.getByText('The app')).toBeTruthy();
  // One entry shows that the inner boundary kept the error to itself; the outer one neither logged
  // it nor replaced the text beside it.
  expect(log).toHaveBeenCalledTimes(1);

  failure = undefined;
  // Exactly the delay that the boundary waits before it resets; a longer delay there needs a
  // longer one here.
  act(() => void jest.advanceTimersByTime(30_000));
  expect(screen.getByText('Observing')).toBeTruthy();
  jest.useRealTimers();
});

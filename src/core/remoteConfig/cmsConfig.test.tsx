/*
 * Runs `useCmsConfig` against a mocked request and fake timers, to see when it loads again and
 * what the cache keeps after a bad answer.
 */
import { act } from '@testing-library/react-native';

import { queryClient, renderHookWithProviders } from '@/testing/render';
import { CMS_KEY_NAME, findSetting } from './appConfiguration';
import { cachedCMSResponse, connectRemoteConfig, useCmsConfig } from './cmsConfig';

const fetchConfiguration = jest.fn();
connectRemoteConfig({ queryClient, fetchConfiguration });

const answer = (...content: unknown[]) =>
  fetchConfiguration.mockResolvedValue({ data: { content } });
const entry = (value: string) => ({ keyName: 'currentVersion', value });

const openScreen = () => renderHookWithProviders(() => useCmsConfig());
const pass = (minutes: number) => act(() => jest.advanceTimersByTimeAsync(minutes * 60_000));
const currentVersion = () => findSetting(cachedCMSResponse(), CMS_KEY_NAME.CURRENT_VERSION);

it('keeps the configuration for five minutes, and for as long as no readable one comes', async () => {
  jest.useFakeTimers();
  expect(currentVersion()).toBeUndefined();

  // Both entries have the same name, and `findSetting` takes the first, hence 12.0.0 below.
  answer(entry('12.0.0'), entry('13.0.0'));
  openScreen();
  await pass(4);
  openScreen();
  // Moves the clock by nothing, but lets the pending promises settle.
  await pass(0);
  expect(fetchConfiguration).toHaveBeenCalledTimes(1);
  expect(currentVersion()).toBe('12.0.0');

  answer(null);
  // Now 4 + 2 = 6 minutes have passed since the load, more than the 300,000 ms for which it is
  // fresh, so the next mount fetches. `content: null` fails `isAppConfiguration`, and the failed
  // query keeps its earlier data.
  await pass(2);
  openScreen();
  await pass(0);
  expect(fetchConfiguration).toHaveBeenCalledTimes(2);
  expect(currentVersion()).toBe('12.0.0');

  answer(entry('14.0.0'));
  openScreen();
  await pass(0);
  expect(currentVersion()).toBe('14.0.0');
  queryClient.clear();
});

/*
 * Checks that a farewell stays owed until the service has heard it, whatever goes wrong in
 * between. The tests run it with one mocked `tell`, which fails while `isReachable` is false. What
 * is written down lies in the shared storage under one name, so a second `start()` finds what the
 * first one left.
 */
import { createFarewell } from './farewell';
import { keyValueStorage } from './keyValueStorage';

let isReachable = true;
const tell = jest.fn(async () => {
  if (!isReachable) throw new Error('offline');
});
/** A new one is what a restart of the app makes. */
const start = () => createFarewell('push', tell);

beforeEach(() => {
  isReachable = true;
  tell.mockClear();
});

it('what could not be told is told after a restart, once', async () => {
  isReachable = false;
  await expect(start().say()).rejects.toThrow('offline');
  const next = start();
  // The new one has nothing in memory: it rejects because it has read the note and tried again.
  await expect(next.whenTold()).rejects.toThrow('offline');

  isReachable = true;
  tell.mockClear();
  // Both calls wait for the same round; the calls after it find nothing owed.
  await Promise.all([next.whenTold(), next.whenTold()]);
  await next.whenTold();
  await start().whenTold();
  expect(tell).toHaveBeenCalledTimes(1);
});

it('an end that comes while the last one is told is told as well', async () => {
  const { say } = start();
  let next: Promise<void> | undefined;
  // Runs inside the first telling and replaces what is owed, so the loop goes round once more.
  tell.mockImplementationOnce(async () => void (next = say()));
  await say();
  await next;
  expect(tell).toHaveBeenCalledTimes(2);
});

it('a service that is silent holds nobody up for ever, and is told again', async () => {
  jest.useFakeTimers({ doNotFake: ['nextTick'] });
  tell.mockReturnValueOnce(new Promise<never>(() => undefined));
  const { say, whenTold } = start();
  const saying = say().catch((error: Error) => error);
  // Well past the limit of 10 seconds, so the silent call has been given up.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await saying).toBeInstanceOf(Error);
  await whenTold();
  expect(tell).toHaveBeenCalledTimes(2);
});

it('a full storage keeps nothing from being told', async () => {
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValueOnce(new Error('full'));
  isReachable = false;
  const { say, whenTold } = start();
  await expect(say()).rejects.toThrow();
  isReachable = true;
  await whenTold();
  await whenTold();
  expect(tell).toHaveBeenCalledTimes(2);
});

/*
 * Holds each call open until the test settles it by hand, so that `sent` shows which have started.
 */
import { inTurn } from './inTurn';

it('sends three calls at a time, never one that was given up, and goes on after a failure', async () => {
  const sent = new Map<number, { resolve: () => void; reject: () => void }>();
  const givenUp = new AbortController();
  const calls = Promise.allSettled(
    [0, 1, 2, 3, 4, 5].map((id) =>
      inTurn(
        () => new Promise<void>((resolve, reject) => sent.set(id, { resolve, reject })),
        (id === 3 ? givenUp : new AbortController()).signal,
      ),
    ),
  );
  const settle = () => new Promise((resolve) => setTimeout(resolve));
  expect([...sent.keys()]).toEqual([0, 1, 2]);

  givenUp.abort();
  sent.get(0)?.reject();
  await settle();
  // The failure of 0 hands its place to 3, which throws unsent and passes it on to 4, while 5
  // still waits.
  expect([...sent.keys()]).toEqual([0, 1, 2, 4]);

  sent.forEach(({ resolve }) => resolve());
  await settle();
  sent.get(5)?.resolve();
  expect((await calls).filter(({ status }) => status === 'fulfilled')).toHaveLength(4);
});

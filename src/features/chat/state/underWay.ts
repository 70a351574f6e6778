import { onLoginEnd } from '@/core/session/loginEnd';

let all: Promise<unknown> = Promise.resolve();

// The calls of a login that has ended never come to a result.
onLoginEnd(() => {
  all = Promise.resolve();
});

/** Notes a call that changes the conversation. It goes on when the chat is closed. */
export function underWay<Result>(call: Promise<Result>) {
  all = Promise.allSettled([all, call]);
  return call;
}

/** What is read after all of these holds each of their answers, and holds it once. */
export const afterAllUnderWay = <Result>(read: () => Promise<Result>) => underWay(all.then(read));

/** A browser keeps six connections to a host: the rest stay free for what the user taps. */
const AT_ONCE = 3;

let running = 0;
const waiting: (() => void)[] = [];

/** Runs calls that come in numbers a few at a time. One that is given up while it waits is never sent. */
export async function inTurn<Answer>(call: () => Promise<Answer>, signal?: AbortSignal) {
  if (running < AT_ONCE) running += 1;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  try {
    if (signal?.aborted) throw new Error('The answer is no longer wanted.');
    return await call();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else running -= 1;
  }
}

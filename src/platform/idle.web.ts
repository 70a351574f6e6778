const LATEST = 3000;

/** Resolves when there is time for work that nobody waits for. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if (typeof requestIdleCallback === 'function') {
      requestIdleCallback(() => resolve(), { timeout: LATEST });
    } else {
      setTimeout(resolve, LATEST / 10);
    }
  });

/** Resolves when there is time for work that nobody waits for. A phone has its code at hand. */
export const whenIdle = () => Promise.resolve();

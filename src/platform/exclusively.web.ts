import { takeTurn } from './turns';

/** Old browsers, and addresses without encryption, have no locks. */
const locks = navigator.locks as LockManager | undefined;

export const exclusively = <Result>(name: string, step: () => Promise<Result>): Promise<Result> =>
  locks ? locks.request(name, step) : takeTurn(name, step);

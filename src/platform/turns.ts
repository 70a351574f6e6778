const turns = new Map<string, Promise<unknown>>();

/** Runs the steps of one name one after another. */
export function takeTurn<Result>(name: string, step: () => Promise<Result>): Promise<Result> {
  const turn = (turns.get(name) ?? Promise.resolve()).then(step, step);
  turns.set(name, turn);
  return turn;
}

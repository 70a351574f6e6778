/** Runs the steps of one name one after another, in all tabs. */
export const exclusively = async <Result>(
  name: string,
  step: () => Promise<Result>,
): Promise<Result> => navigator.locks.request(name, step);

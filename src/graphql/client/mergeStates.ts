/** What a view waits for before it can show anything or offer an order. */
export interface Readiness {
  isLoading: boolean;
  isError: boolean;
}

export const mergeStates = (...states: Readiness[]): Readiness => ({
  isLoading: states.some(({ isLoading }) => isLoading),
  isError: states.some(({ isError }) => isError),
});

/** The state of a screen that waits for a login. */
interface LoginState {
  isLoading: boolean;
  isError: boolean;
}

export enum LoginReducerAction {
  START_LOADING = 'START_LOADING',
  SET_ERROR = 'SET_ERROR',
  END_LOADING = 'END_LOADING',
}

type LoginAction =
  | { type: LoginReducerAction.START_LOADING | LoginReducerAction.SET_ERROR; payload: boolean }
  | { type: LoginReducerAction.END_LOADING };

/**
 * The state begins as loading, so a screen that starts from it waits before any action has been
 * dispatched.
 */
export const defaultState: LoginState = { isLoading: true, isError: false };

export function loginReducer(state: LoginState, action: LoginAction): LoginState {
  switch (action.type) {
    case LoginReducerAction.START_LOADING:
      // Clears an earlier error whatever the payload is; with false the result is neither loading
      // nor an error.
      return { isLoading: action.payload, isError: false };
    case LoginReducerAction.SET_ERROR:
      return { isLoading: false, isError: action.payload };
    case LoginReducerAction.END_LOADING:
      // Keeps isError, so an error that was set before survives the end of loading.
      return { ...state, isLoading: false };
    default:
      return state;
  }
}

import { AppState } from 'react-native';

/** Calls back when the user leaves the app, after which the system may end it without notice. */
export function onAppHidden(callback: () => void) {
  AppState.addEventListener('change', (state) => {
    if (state === 'background') {
      callback();
    }
  });
}

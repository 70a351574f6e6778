import { Alert, AppState } from 'react-native';

import { forgetAlerts, noteAlert } from './openAlerts';

export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** A touch beside the box closes it. iOS knows no such thing. */
  cancelable?: boolean;
}

// A phone drops a box that comes just before the app is left, or while it is, and never tells.
AppState.addEventListener('change', (state) => {
  if (state === 'background') forgetAlerts();
});

/** The platform's own message box. Every button closes it; without any it has an "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) {
  const noteClosed = AppState.currentState === 'background' ? () => undefined : noteAlert();
  const closing = buttons.map(({ onPress, ...button }) => ({
    ...button,
    onPress() {
      noteClosed();
      onPress?.();
    },
  }));
  Alert.alert(title, message, closing, { ...options, onDismiss: noteClosed });
}

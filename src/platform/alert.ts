import { Alert, AppState } from 'react-native';

import { noteAlert } from './openAlerts';

export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** A touch beside the box closes it. iOS knows no such thing. */
  cancelable?: boolean;
}

/** The platform's own message box. Every button closes it; without any it has an "OK". */
export function showAlert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: 'OK' }],
  options?: AlertOptions,
) {
  // Android may drop one that comes while nobody has the app open, and never tells.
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

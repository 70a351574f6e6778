import { Alert } from 'react-native';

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
export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => Alert.alert(title, message, buttons, options);

import type { ViewProps } from 'react-native';

export interface QrScannerProps extends Pick<ViewProps, 'style' | 'testID'> {
  /** Once for a code, however long it stays before the camera. */
  onRead: (text: string) => void;
  onNoCamera?: () => void;
}

export interface CameraProps {
  onCode: (text: string) => void;
  onError: () => void;
}

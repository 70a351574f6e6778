/*
 * Reads QR codes with the camera view of expo-camera, and draws nothing until useLibrary has
 * loaded it. Codes go to onCode as often as the view reports them, and a view that cannot start
 * calls onError.
 */
import { StyleSheet } from 'react-native';

import { useLibrary } from '../useLibrary';
import type { CameraProps } from './contract';

const load = () => import('expo-camera');

/** Phones have a camera, and need no way round it. */
export const scanPicture = undefined as (() => Promise<string | undefined>) | undefined;

export function Camera({ onCode, onError }: CameraProps) {
  const CameraView = useLibrary(load, onError)?.CameraView;

  return CameraView ? (
    <CameraView
      facing="back"
      flash="auto"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      onMountError={onError}
      style={StyleSheet.absoluteFill}
    />
  ) : null;
}

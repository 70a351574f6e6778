import { useRef, useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import { platformText } from '../texts';
import { Camera, scanPicture } from './Camera';
import type { QrScannerProps } from './contract';

export type { QrScannerProps } from './contract';

/** Where this holds, the scanner is of use without a camera too: it reads a picture file. */
export const canScanPictures = !!scanPicture;

/** A square view through the back camera that reads QR codes. A phone needs the permission first. */
export function QrScanner({ onRead, onNoCamera, style, testID }: QrScannerProps) {
  const lastCode = useRef<string>(undefined);
  const [hasCamera, setHasCamera] = useState(true);
  const [wasPictureEmpty, setWasPictureEmpty] = useState(false);

  function readFromCamera(text: string) {
    if (text === lastCode.current) return;
    lastCode.current = text;
    onRead(text);
  }

  function doWithoutCamera() {
    setHasCamera(false);
    onNoCamera?.();
  }

  function readFromPicture() {
    setWasPictureEmpty(false);
    scanPicture?.().then(
      (text) => text !== undefined && onRead(text),
      () => setWasPictureEmpty(true),
    );
  }

  const notice = wasPictureEmpty ? 'qr_scanner_no_code' : !hasCamera && 'qr_scanner_no_camera';

  return (
    <View style={[styles.scanner, style]} testID={testID}>
      {hasCamera && <Camera onCode={readFromCamera} onError={doWithoutCamera} />}
      <View style={styles.finder}>
        {notice && (
          <Text role="alert" style={[styles.text, styles.notice]}>
            {platformText(notice)}
          </Text>
        )}
      </View>
      {canScanPictures && (
        <Pressable role="button" onPress={readFromPicture} style={styles.button}>
          <Text style={styles.text}>{platformText('qr_scanner_choose_picture')}</Text>
        </Pressable>
      )}
    </View>
  );
}

// All of it lies over the camera's picture, so it is the same in both themes.
const styles = StyleSheet.create({
  scanner: {
    width: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    overflow: 'hidden',
    backgroundColor: 'black',
  },
  finder: {
    height: '62%',
    aspectRatio: 1,
    justifyContent: 'center',
    padding: 8,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: 'white',
  },
  text: {
    color: 'white',
    fontFamily: Platform.OS === 'android' ? 'KorimoRg' : 'Korimo Rg',
    fontSize: 16,
    textAlign: 'center',
  },
  notice: { padding: 8, borderRadius: 8, backgroundColor: '#000b' },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: '#333',
  },
});

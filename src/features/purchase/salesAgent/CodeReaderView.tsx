/*
 * Shows a camera that reads codes, with a badge that tells how the last reading fared. The caller
 * brings the rule for a valid code, the looks and the texts; the view itself keeps the permission,
 * the presence of a camera and the state. The permission is settled once after mounting, and only
 * then does the scanner appear, unless pictures can be scanned. Each reading goes through read,
 * which moves the state and hands a valid code to the caller.
 */
import { useEffect, useState } from 'react';
import { Platform, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { Badge } from '@/packages/foundation/components/Badge/Badge';
import { Translator } from '@/packages/foundation/services/translator';
import { showAlert } from '@/platform/alert';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { canScanPictures, QrScanner } from '@/platform/QrScanner';

/**
 * INVALID gives way to the next reading, but VALID is final, since read returns early on it.
 */
export enum CodeReaderState {
  VALID = 'valid',
  INVALID = 'invalid',
  INITIAL = 'initial',
}

interface CodeReaderViewProps {
  title: string;
  onBack: () => void;
  validateCode: (code: string) => boolean;
  /** Called for the first valid code only. */
  onCodeValid: (code: string) => void;
  getStyles: (state: CodeReaderState) => {
    screenStyle: StyleProp<ViewStyle>;
    badgeContainer: StyleProp<ViewStyle>;
    labelText: StyleProp<TextStyle>;
  };
  /** The badge of each state: its colour and the key of its text. */
  codeReaderConfig: Record<CodeReaderState, { frameColor: string; labelText: string }>;
}

/**
 * The system is asked only while the answer is 'denied'; any other answer is taken as it stands.
 * 'denied' turning into 'blocked' calls onBlocked on Android but nothing on iOS, while 'blocked'
 * from the start calls it on both. A request that ends in 'denied' again calls neither callback.
 */
async function checkCameraPermission(onGranted: () => void, onBlocked: () => void) {
  const before = await checkPermission('camera');
  const status = before === 'denied' ? await requestPermission('camera') : before;
  if (status === 'granted') onGranted();
  // On iOS a first refusal blocks, and whoever has just refused needs no word about it.
  if (status === 'blocked' && (before === 'blocked' || Platform.OS === 'android')) onBlocked();
}

/** A screen with the camera, and under it a badge that tells what has been read. */
export function CodeReaderView({
  title,
  onBack,
  validateCode,
  onCodeValid,
  getStyles,
  codeReaderConfig,
}: CodeReaderViewProps) {
  const [canScan, setCanScan] = useState(canScanPictures);
  // Starts as true, so the prompt to point the camera is there while the permission is still being
  // settled.
  const [hasCamera, setHasCamera] = useState(true);
  const [state, setState] = useState(CodeReaderState.INITIAL);
  const { frameColor, labelText } = codeReaderConfig[state];
  const styles = getStyles(state);

  useEffect(() => {
    if (canScanPictures) return;
    void checkCameraPermission(
      () => setCanScan(true),
      () => {
        setHasCamera(false);
        showAlert(Translator.translate('purchase_camera_denied'));
      },
    );
  }, []);

  function read(code: string) {
    // The camera may go on seeing the same code, so readings after a valid one are dropped, as are
    // empty ones.
    if (!code || state === CodeReaderState.VALID) return;
    const isValid = validateCode(code);
    setState(isValid ? CodeReaderState.VALID : CodeReaderState.INVALID);
    if (isValid) onCodeValid(code);
  }

  return (
    <AppScreenContainer
      title={title}
      showBack
      showClose={false}
      onBack={onBack}
      testID="code_readerScreen"
    >
      <View style={styles.screenStyle}>
        {canScan && <QrScanner onRead={read} onNoCamera={() => setHasCamera(false)} />}
        {/* The first state asks to point the camera. */}
        {(hasCamera || state !== CodeReaderState.INITIAL) && (
          <View role="status" style={styles.badgeContainer} testID="code_reader_label_text">
            <Badge
              type=""
              text={labelText}
              style={{ backgroundColor: frameColor }}
              textStyle={styles.labelText}
            />
          </View>
        )}
      </View>
    </AppScreenContainer>
  );
}
